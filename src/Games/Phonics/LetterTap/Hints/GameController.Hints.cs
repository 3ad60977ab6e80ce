using Corvanta.Dovodizudud.AnalyticsSystem;
using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

// Counting the child's idle time, and showing what to do.
abstract partial class GameController
{
    readonly HashSet<string> lettersShown = [];
    float lastTimeInteraction;
    float untilStir;
    Routine? hint;

    public IdleHints Hints { get; } = new();

    // A door that stands open for its second tap is the one thing to do next.
    List<Door> NextDoors =>
        DoorsInPlay.FindAll(door => door.ActiveState == Door.State.Opened) is [_, ..] opened
            ? opened
            : DoorsInPlay.FindAll(door => door.ActiveState == Door.State.Closed);

    public void ResetScaffoldingTime() => lastTimeInteraction = 0;

    /// <summary>It is the child's turn.</summary>
    public void AwaitChild()
    {
        Session.ActiveState = Session.State.Idle;
        ResetScaffoldingTime();
    }

    /// <summary>Only a tap that no hint has asked for shows that the child has understood.</summary>
    public void NoteTap(Door door)
    {
        if (Session.ActiveState != Session.State.Scaffolding)
        {
            GameData?.ApplyMechanicUnderstood();
            Analytics.QuestionInteracted();
        }
        Hints.NoteTap();
        EndHint();
        Onlookers.ForEach(onlooker => onlooker.LookAt(door.Middle));
    }

    /// <summary>From the first door to the last, while the child is asked what is behind them.</summary>
    protected Story StirInTurn()
    {
        foreach (var door in DoorsInPlay)
        {
            Stir(door);
            yield return Wait.Seconds(0.45f);
        }
    }

    protected override void Update()
    {
        if (Session.ActiveState != Session.State.Idle || Input.IsPressed || Back.IsLeaving)
            return;
        StirNow();
        lastTimeInteraction += Clock.Delta;
        if (lastTimeInteraction >= Hints.Threshold)
            hint = StartRoutine(Show(Hints.Next));
    }

    void EndHint()
    {
        hint?.Stop();
        if (Hand.IsShowing)
            Hand.Hide();
    }

    Story Show(Hint due)
    {
        Session.ActiveState = Session.State.Scaffolding;
        if (due != Hint.DotPulse)
            GameData?.ApplyTutorialShown();
        yield return due switch
        {
            Hint.DoorPulse => Wait.For(PulseDoors()),
            Hint.HandTap => Hand.Tap(DoorsInPlay[0].Handle, touched: DoorsInPlay[0].AnswerHand),
            Hint.DotPulse => traceDoor.BrushableTextHandler.PulseDots(pulsed: SoundDot),
            _ => traceDoor.BrushableTextHandler.Demonstrate(Hand),
        };
        Hints.NoteShown(due);
        if (Session.ActiveState == Session.State.Scaffolding)
            AwaitChild();
    }

    // The child need not wait for the end: its own finger ends it.
    Story ShowWriting()
    {
        Session.ActiveState = Session.State.Scaffolding;
        yield return traceDoor.BrushableTextHandler.DemonstrateWriting(Hand);
        if (Session.ActiveState == Session.State.Scaffolding)
            AwaitChild();
    }

    // While the child looks on, now here, now there.
    void StirNow()
    {
        untilStir -= Clock.Delta;
        if (untilStir > 0 || Hints.tracing || NextDoors is not [_, ..] waiting)
            return;
        untilStir = Chance.Range(1.5f, 2.5f);
        Stir(waiting.Random());
    }

    void Stir(Door door)
    {
        door.Stir();
        Onlookers.ForEach(onlooker => onlooker.LookAt(door.Middle));
    }

    Story PulseDoors()
    {
        foreach (var door in NextDoors)
        {
            var calling = door.Object.Add(Cue.Hint());
            try
            {
                yield return door.CallAttention();
            }
            finally
            {
                calling.Destroy();
            }
        }
    }

    void SoundDot()
    {
        Sounds.DotScaleUp.Play();
        if (!Configuration.IsTrainRedo)
            Sounds.ScaleUp.Play();
    }
}
