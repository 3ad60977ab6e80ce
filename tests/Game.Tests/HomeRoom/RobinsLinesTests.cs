using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Homeroom.Rurizu;
using Corvanta.Dovodizudud.PellixRobin;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using static Corvanta.Game.Tests.AtHome;

namespace Corvanta.Game.Tests;

/// <summary>A line counts as heard when Robin's figure is on the stage and speaks it.</summary>
public sealed class RobinsLinesTests : IDisposable
{
    const int MostVisits = 300;

    // Recorded, but no story asks for them.
    static readonly string[] spare =
    [
        "RobinBusy",
        "RobinSaveBots",
        "RobinRetry",
        "RobinPhoto",
        "RobinPortalOpen",
        "RobinWelcome11",
        "NoBotsCollected1",
        "NoBotsCollected2",
        "NoBotsCollected3",
        "RobinTime4",
        "RobinTime5",
        "RobinTime6",
        "clockLearningNumbers[12]",
    ];

    readonly AtHome home = new();

    public void Dispose() => home.Dispose();

    [Fact(Explicit = true)]
    public void All_that_he_can_say_at_home_is_heard_in_some_visit()
    {
        var lines = SoundTable
            .Named("PellixRobinAudioDB")
            .Entries.Concat(PellixRobinAudio.Words.Entries)
            .Where(entry => !spare.Contains(entry.Name))
            .ToList();
        Tune(settings => settings with { AllowRurizuToAppearOnSameDay = true });

        for (var visit = 0; visit < MostVisits && Unheard(lines).Count > 0; visit++)
        {
            // Through all months, days and places on the dial.
            Clock.Skip(new TimeSpan(days: 4, hours: 7, minutes: 23, seconds: 0));
            Tune(settings => settings with { PercentChanceOfRurizuEvent = visit % 5 == 4 ? 100 : 0 });
            if (visit % 5 == 3)
                ComeBackWithABot();
            else
                ComeInAndPlay(idles: visit == 0);
            // Now and then it goes to bed.
            home.Tap(Clock.Now.Hour >= 18 && visit % 2 == 0 ? Room.BackButton : Room.Door);
            home.Show.Play(0.5f);
        }

        Assert.Equal("", string.Join(' ', Unheard(lines)));
        Assert.Empty(home.Said.Intersect(spare));
    }

    [Theory(Explicit = true)]
    [InlineData(false)]
    [InlineData(true)]
    public void All_that_his_hologram_can_say_is_heard_in_some_call(bool hasABot)
    {
        var (fitting, other) = (
            RobinButtonInMissionAreaHandler.BotNotCollectedDialogues,
            RobinButtonInMissionAreaHandler.BotCollectedDialogues
        );
        if (hasABot)
            (fitting, other) = (other, fitting);
        var lines = SoundTable
            .Named("PellixRobinButtonAudioDB")
            .Entries.Where(entry => entry.Name.StartsWith("ARButton"))
            .ToList();
        if (hasABot)
            PouchData.Rescue(ScatterbotType.Round);
        home.Show.Open(MissionAreaManager.SceneName);

        for (var call = 0; call < MostVisits && Unheard(lines).Count > other.Length; call++)
        {
            HologramTests.CallHome(home);
            home.Show.PlayUntil(() => Clock.Scale > 0);
        }

        Assert.Equal(other.Select(line => $"{line}").Order(), Unheard(lines).Order());
    }

    List<string> Unheard(List<SoundEntry> lines) =>
        [.. lines.Where(entry => ClipsOf(entry).Except(home.Heard).Any()).Select(entry => entry.Name)];

    void AskTheTime()
    {
        home.Show.Play(4);
        home.Tap(Room.featureHandler.clockCalendarFeature!.featureInteractable!);
        home.WaitForTheChildsTurn();
        home.Show.Play(0.5f);
        var cupboard = Find.First<ClockCalendarZoomedIn>()!;
        foreach (var thing in (SortingGroup[])[cupboard.clockGroup, cupboard.calendarGroup])
        {
            home.Tap(thing);
            home.WaitForTheChildsTurn();
        }
        home.PressBack();
        home.Show.Play(1.5f);
    }

    void ComeBackWithABot()
    {
        Win("Polly");
        home.ComeBack();
        home.WaitForTheChildsTurn();
    }

    void ComeInAndPlay(bool idles)
    {
        home.ComeIn();
        if (Find.First<RurizuEventHandler>()!.IsRurizuEventRunning)
            home.WaitForTheChildsTurn();
        if (idles)
        {
            home.Show.Play(80);
            home.ZoomIn<BlackBoardFeature>();
            home.Show.Play(20);
            home.PressBack();
        }
        AskTheTime();
        home.BringTheDoor();
        home.Tap(Room.robinHandler.interactable);
        home.Show.Play(1);
    }
}
