using Corvanta.Accounts.Tests;

namespace Corvanta.Game.Tests;

/// <summary>A family in whose home one file or another breaks, each time in another way. No child may lose a won game.</summary>
public sealed class DamagedHomeTests
{
    static readonly Dictionary<string, Func<byte[], byte[]?>> harms = new()
    {
        ["cut short"] = bytes => bytes[..(bytes.Length / 2)],
        ["emptied"] = _ => [],
        ["filled with zeros"] = bytes => new byte[bytes.Length],
        ["scribbled over"] = bytes => [.. Enumerable.Repeat((byte)'#', bytes.Length)],
        ["deleted"] = _ => null,
    };

    [Fact]
    public void A_few_damaged_homes_cost_a_child_nothing() =>
        Damage(homes: 6, until: () => FamilyHome.Standing.Games == 2);

    [Fact(Explicit = true)]
    public void A_hundred_damaged_homes_cost_a_child_nothing()
    {
        Damage(homes: 50, until: () => FamilyHome.Standing.Games == 2);
        Damage(homes: 50, until: () => FamilyHome.Standing.Games == OpeningExperienceSaveData.Bots + 1);
    }

    static void Damage(int homes, Func<bool> until)
    {
        int games;
        ScratchFolder whole;
        using (var home = new FamilyHome())
        {
            home.LetPlay(Temper.Clever, until);
            games = FamilyHome.Standing.Games;
            home.Show.Play(3);
            whole = PulledPlug.Pull();
        }
        using (whole)
        {
            var files = Directory.GetFiles(whole.Path, "*", SearchOption.AllDirectories);
            Array.Sort(files, StringComparer.Ordinal);
            var dice = new Random(homes);
            // The file of the back end holds most of what there is to lose.
            var damages = Enumerable
                .Range(0, homes)
                .Select(index =>
                    (
                        File: index % 4 == 0
                            ? Path.Combine("BackEnd", "corvanta.db")
                            : Path.GetRelativePath(whole.Path, files[dice.Next(files.Length)]),
                        Harm: harms.Keys.ElementAt(dice.Next(harms.Count))
                    )
                );
            Parallel.ForEach(
                damages,
                new() { MaxDegreeOfParallelism = 4 },
                damage => Assert.Equal((damage, games), (damage, GamesAfter(damage.File, damage.Harm, whole.Path)))
            );
        }
    }

    static int GamesAfter(string file, string harm, string whole)
    {
        var folder = PulledPlug.Copy(whole);
        var harmed = harms[harm](File.ReadAllBytes(folder[file]));
        File.Delete(folder[file]);
        if (harmed != null)
            File.WriteAllBytes(folder[file], harmed);

        using var home = new FamilyHome(new(DateTime.Today.AddHours(34), folder));
        Assert.Equal((file, harm, "ChildProfileSelectionScn"), (file, harm, Scenes.Active.Name));
        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsInARoom);
        return FamilyHome.Standing.Games;
    }
}
