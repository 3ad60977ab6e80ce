using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Vadavizeza.TimeOut;

namespace Corvanta.Game.Tests;

/// <summary>A family whose machine loses its power again and again, and who must not lose anything else.</summary>
public sealed class PulledPlugTests
{
    const string Locked = TImeOutLockedScreen.SceneName;

    // What a frame has changed is on the disk a few frames later, a drawing after a few more.
    const int FramesToWrite = 15;

    readonly List<(long Frame, Belongings Had)> had = [];
    readonly List<Outage> outages = [];
    readonly Random dice = new(1);
    int chalk;

    [Fact]
    public void A_few_pulled_plugs_cost_a_family_nothing() => PlayWithOutages(5);

    [Fact(Explicit = true)]
    public void Four_hundred_pulled_plugs_cost_a_family_nothing() => PlayWithOutages(400);

    void PlayWithOutages(int times)
    {
        using (var home = new FamilyHome())
        {
            ActivitySaver.saveMudEvent += dabs => chalk = dabs.Count;
            Theatre.Current.On(FrameStage.Sweep, () => Watch(times));
            while (outages.Count < times)
            {
                home.LetPlay(
                    (Temper)dice.Next(2),
                    until: () => outages.Count == times || FamilyHome.IsAtHome || Scenes.IsLoaded(Locked)
                );
                if (FamilyHome.IsAtHome)
                    home.Draw();
                if (Scenes.IsLoaded(Locked))
                    Clock.Skip(TimeSpan.FromDays(1));
                home.LetPlay(
                    Temper.Clever,
                    until: () => !Scenes.IsLoaded(HomeRoomScene.SceneName) && !Scenes.IsLoaded(Locked)
                );
            }
        }
        // More at a time would starve their servers, on whose answers they wait.
        Parallel.ForEach(outages, new() { MaxDegreeOfParallelism = 4 }, ComeBackAfter);
    }

    void Watch(int times)
    {
        var has = Belongings.With(chalk);
        if (had.Count == 0 || had[^1].Had != has)
            had.Add((Clock.Frame, has));
        // Most of the time nothing is on its way to the disk, so half of them come while something is.
        var chance = Clock.Frame - had[^1].Frame < FramesToWrite ? 0.05 : 0.001;
        if (outages.Count < times && dice.NextDouble() < chance)
            outages.Add(
                new(PulledPlug.Pull(), Clock.Now, Recent(), $"{string.Join(", ", Scenes.All)} at {Clock.Now:t}")
            );
    }

    List<Belongings> Recent()
    {
        var last = had.FindLastIndex(each => each.Frame <= Clock.Frame - FramesToWrite);
        return [.. had.Skip(Math.Max(0, last)).Select(each => each.Had)];
    }

    static void ComeBackAfter(Outage outage)
    {
        // The next day, since on the same one the child's time may be up.
        using var home = new FamilyHome(new(outage.At.AddDays(1), outage.Disk));
        Assert.Equal(outage.Had.Exists(had => had.Children > 0), Scenes.Active.Name == "ChildProfileSelectionScn");
        if (outage.Had[0].Children == 0)
            return;
        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsInARoom);
        var found = Belongings.Found;
        // Of steps of the opening that follow each other in one frame, the server may have heard only the first ones.
        Assert.InRange(found.Opening, outage.Had.Min(had => had.Opening), outage.Had.Max(had => had.Opening));
        Assert.True(
            outage.Had.Exists(had => had with { Opening = found.Opening } == found),
            $"{outage.Where}: {found} is left of {outage.Had[^1]}"
        );
        if (!OpeningExperienceSaveData.GetInstance().IsInOpeningExperience())
        {
            home.LetPlay(Temper.Clever, until: () => FamilyHome.IsAtHome);
            Assert.Equal(FamilyHome.Standing.Games, FamilyHome.Standing.Bots);
        }
        Assert.Empty(home.Show.Take(Severity.Warning));
    }

    sealed record Outage(ScratchFolder Disk, DateTime At, List<Belongings> Had, string Where);

    /// <summary>What a family would miss. Chalk is counted in dabs.</summary>
    sealed record Belongings(int Children, int Games, int Step, int Opening, int Chalk)
    {
        public static Belongings With(int chalk) =>
            new(
                ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.UserData.AllChildProfiles.Count ?? 0,
                FamilyHome.Standing.Games,
                DataSystem.CurriculumIndex,
                OpeningExperienceSaveData.GetInstance().checkPoint,
                chalk
            );

        public static Belongings Found =>
            With(
                Files.ReadText(BlackBoardUtils.FileOfDrawing()) is { } drawing
                    ? RecordXml.Read<AllMudData>(drawing)!.total
                    : 0
            );
    }
}
