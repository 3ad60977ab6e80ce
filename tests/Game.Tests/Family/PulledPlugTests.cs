using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Game.Tests;

/// <summary>A family whose machine loses its power again and again, and who must not lose anything else.</summary>
public sealed class PulledPlugTests
{
    // What a frame has changed is on the disk a few frames later, a drawing after a few more.
    const int FramesToWrite = 15;

    readonly List<(long Frame, Belongings Had)> had = [];
    readonly List<Outage> outages = [];
    readonly Random dice = new(1);

    [Fact]
    public void A_few_pulled_plugs_cost_a_family_nothing() => PlayWithOutages(5);

    [Fact(Explicit = true)]
    public void Four_hundred_pulled_plugs_cost_a_family_nothing() => PlayWithOutages(400);

    void PlayWithOutages(int times)
    {
        using (var home = new FamilyHome())
        {
            Theatre.Current.On(FrameStage.Sweep, () => Watch(times));
            while (outages.Count < times)
            {
                home.LetPlay(Temper.Clumsy, until: () => FamilyHome.IsAtHome || outages.Count == times);
                home.Draw();
                home.LetPlay(Temper.Clever, until: () => !FamilyHome.IsAtHome);
            }
        }
        Assert.All(outages, ComeBackAfter);
    }

    void Watch(int times)
    {
        var has = Belongings.Now;
        if (had.Count == 0 || had[^1].Had != has)
            had.Add((Clock.Frame, has));
        // Most of the time nothing is on its way to the disk, so half of them come while something is.
        var chance = Clock.Frame - had[^1].Frame < FramesToWrite ? 0.05 : 0.001;
        if (outages.Count < times && dice.NextDouble() < chance)
            outages.Add(new(PulledPlug.Pull(), Clock.Now, Recent(), $"{string.Join(", ", Scenes.All)} at {Clock.Now:t}"));
    }

    List<Belongings> Recent()
    {
        var last = had.FindLastIndex(each => each.Frame <= Clock.Frame - FramesToWrite);
        return [.. had.Skip(Math.Max(0, last)).Select(each => each.Had)];
    }

    static void ComeBackAfter(Outage outage)
    {
        using var game = new GameRehearsal(outage.At.AddMinutes(1), found: outage.Disk);
        var first = game.PlayToFirstScreen();
        game.Show.Play(1);
    }

    sealed record Outage(ScratchFolder Disk, DateTime At, List<Belongings> Had, string Where);

    /// <summary>What a family would miss.</summary>
    sealed record Belongings(int Children, int Games, int Step, int Chalk)
    {
        public static Belongings Now => throw new NotImplementedException();
    }
}
