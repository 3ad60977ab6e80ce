/*
 * Builds a hammock on stage and plays its entrance. Initialize hangs a sorting group, has
 * HammockController fill it with pouches, hands over the go-home story and starts BringOnScreen,
 * which takes a short or a long way in and then raises HammockInitialized. Hammock is null until
 * Initialize has run, so GetPouchesInHammock must be called after it.
 */
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Look.Screens;
using Corvanta.MissionArea;
using static Corvanta.Dovodizudud.Hammock.HammockAudioHandler;

namespace Corvanta.Dovodizudud.Hammock;

/// <summary>Lets a hammock down into the mission area, and numbers its pouches.</summary>
/// <param name="goHome">What follows a full hammock.</param>
public sealed class HammockManager(Func<Story>? goHome = null) : Component
{
    const int UsualSize = 6;
    const int Order = 900;

    public static event Action? HammockInitialized
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static Asset[] Needs => [HammockParts.Sheet, MACollectableBot.Template, MACollectableBot.PuzzleTemplate];

    public VariableSettings VariableSettings { get; init; } = new();

    public HammockController Hammock { get; private set; } = null!;

    /// <param name="size">From two to ten pouches; any other number gives six.</param>
    public void Initialize(int size)
    {
        // The hanger starts at the height where the entrance ends. With the default settings the
        // long way goes from 4.4 down to 2 and back up to 4.4.
        var hanger = Object.Put(
            "Hammock",
            new SortingGroup { Order = Order },
            new(0, VariableSettings.moveToAfterInitPouch)
        );
        Hammock = HammockController.PutIn(hanger.Object, size is >= 2 and <= 10 ? size : UsualSize, VariableSettings);
        Hammock.GoHome = goHome;
        StartRoutine(BringOnScreen(hanger.Object));
    }

    public List<Pouch> GetPouchesInHammock() => Hammock.Pouches;

    Story BringOnScreen(StageObject hanger)
    {
        var settings = VariableSettings;
        Hammock.SeatBots();
        Hammock.ShowHammock();
        yield return Wait.Seconds(settings.waitForCameraZoom);
        if (MissionAreaManager.GetTransitionState() == TransitionStates.FromGame)
        {
            // After a game the pouches are set up at once, with neither the sounds nor the long
            // wait.
            Hammock.InitPouchesInstantly();
            yield return hanger.MoveYTo(settings.moveToAfterInitPouch, 0.1f);
        }
        else
        {
            Clips.Hammock_Down.Play();
            // Neither this slide nor InitPouches is waited for, so both run while the pause below
            // is counted. The hammock rises when that pause is over, whether or not InitPouches
            // has finished.
            hanger.MoveYTo(settings.moveToAfterPopIn, settings.moveToAfterPopInDuration);
            StartRoutine(Hammock.InitPouches());
            yield return Wait.Seconds(settings.waitBeforeInitPouch);
            Clips.Hammock_Up.Play();
            yield return hanger.MoveYTo(settings.moveToAfterInitPouch, settings.moveToAfterInitPouchDuration);
        }
        Events.Raise(nameof(HammockInitialized), this);
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
