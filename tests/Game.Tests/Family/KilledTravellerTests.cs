using Corvanta.ArtApp;
using Corvanta.OriginDataSystem;
using Corvanta.PetRoom;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.ProgressionSystem.Schema;
using Corvanta.ServerSystem;
using Progression = Corvanta.ProgressionSystem.ProgressionSystem;
using Rewards = Corvanta.OriginDataSystem.Rewards;

namespace Corvanta.Game.Tests;

/// <summary>The real program, killed again and again while a child travels the classic half, paints, or minds its bunnies.</summary>
public sealed class KilledTravellerTests(ITestOutputHelper output)
{
    static readonly DateTime firstMorning = new(2027, 1, 4, 10, 0, 0);

    [Fact]
    public void A_kill_costs_a_traveller_nothing() => Kill(1, scene: null);

    [Theory(Explicit = true)]
    [InlineData("China_Umbrella")]
    [InlineData("AUS_Dot")]
    [InlineData("PetRoom Full")]
    public void Fifty_kills_cost_it_nothing(string scene) => Kill(50, scene);

    /// <summary>After a few more the child would be through the whole story, and begin anew.</summary>
    [Theory(Explicit = true)]
    [InlineData(11)]
    [InlineData(12)]
    [InlineData(13)]
    [InlineData(14)]
    public void A_dozen_kills_cost_a_traveller_nothing(int times) => Kill(times, scene: null);

    void Kill(int times, string? scene)
    {
        using var home = SettleInClassicHalf();
        var dice = new Random(times);
        Belongings? before = null;
        for (var day = 0; day < times; day++)
        {
            var morning = firstMorning.AddDays(day + 1);
            string[] place = scene == null ? [] : ["--scene", scene];
            using (
                var game = Launched.Game([
                    .. $"--headless --child clever --seconds 100000 --seed {day} --clock {morning:s} --data {home.Path}".Split(
                        ' '
                    ),
                    .. place,
                ])
            )
            {
                game.HearLines(dice.Next(day % 4 == 0 ? 60 : 1500));
                Thread.Sleep(dice.Next(50));
            }
            var found = ComeBack(morning.AddHours(12), home.Path, scene);
            output.WriteLine($"{day}: {found}");
            before?.MustBeIn(found);
            if (scene == null)
                found.MustFitLevel();
            before = found;
        }
    }

    /// <summary>A family whose child has finished the newer half. Its levels take two games each.</summary>
    static ScratchFolder SettleInClassicHalf()
    {
        using var game = GameRehearsal.WithFamily(5);
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>();
        var child = family.UserData.AllChildProfiles[0];
        Assert.True(
            game.Show.Finish(
                UpdateCurrentPlatform.UpdateCurrentPlatformToServer(child.profID, Constants.PLATFORM_ORIGIN)
            )
        );
        game.Show.Finish(Files.Save(GameSettings.File, """{ "FastTrack": true }"""));
        game.Show.Play(1);
        return PulledPlug.Pull();
    }

    static Belongings ComeBack(DateTime time, string folder, string? scene)
    {
        using var home = new FamilyHome(new(time, PulledPlug.Copy(folder)));
        home.LetPlay(Temper.Clever, until: () => Progression.HasLoadedData);
        // A level whose gifts were saved, and it was not yet, is reached once more.
        ProgressEventCheckHandler.Ask();
        var found = Belongings.Found;
        if (scene != null)
        {
            home.Game.Open(scene);
            home.Show.Play(2);
        }
        Assert.All(home.Show.Take(Severity.Warning), line => Assert.Contains("FAST TRACK", line));
        return found;
    }

    sealed record Belongings(int Level, int Points, int Grade, int Places, int Bunnies, int Pictures)
    {
        public static Belongings Found =>
            new(
                Progression.CurrentLevel,
                Progression.CurrentPoints,
                ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!.level,
                Rewards.Locations.LocationRewardLevel,
                PetSaveManager.LoadPetSaveData().ListBunnyType.Count,
                Exhibition.All.Count
            );

        /// <summary>None of it may have gone.</summary>
        public void MustBeIn(Belongings later)
        {
            Assert.True(
                later.Level >= Level
                    && (later.Points >= Points || later.Level > Level)
                    && later.Grade >= Grade
                    && later.Places >= Places
                    && later.Bunnies >= Bunnies
                    && later.Pictures >= Pictures,
                $"{later} is left of {this}"
            );
        }

        /// <summary>Whoever has reached a level has what it gives, and no more.</summary>
        public void MustFitLevel()
        {
            var schema = ProgressionSchema.ParseJsonString(
                File.ReadAllText(ContentFolder.PathOf("OriginsDataSystem/Progression.json"))
            );
            var given = schema.Levels.Where(level => level.Number <= Level).SelectMany(level => level.Rewards).ToList();
            Assert.Equal((Highest(nameof(Reward.Location)), Highest(nameof(Reward.Pet))), (Places, Bunnies));
            // One grade more comes with the first comic.
            Assert.InRange(Grade, 1 + Level, 2 + Level);

            int Highest(string name) =>
                given.Where(reward => reward.Name == name).Select(reward => reward.Level).Append(0).Max();
        }
    }
}
