using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

// Showing a child that waits what there is to do.
abstract partial class GameController
{
    readonly HashSet<string> lettersAsked = [];
    readonly HashSet<string> lettersShown = [];
    float untilStir;

    // A door that stands open for its second tap is the one thing to do next.
    protected List<Door> NextDoors =>
        DoorsInPlay.FindAll(door => door.ActiveState == Door.State.Opened) is [_, ..] opened
            ? opened
            : DoorsInPlay.FindAll(door => door.ActiveState == Door.State.Closed);

    // A word without a clip leaves a silence, in which a child that looks on seems to wait.
    Beat ChildsTurn => Wait.Until(() => IsChildsTurn);

    public void NoteTap(Door door)
    {
        // The letter sounds with the tap, whoever is speaking of something else.
        FallSilent();
        // Hearing once more what is known leads nowhere.
        if (door.ActiveState != Door.State.Appear)
            Hit();
        Onlookers.ForEach(onlooker => onlooker.LookAt(door.Middle));
    }

    /// <summary>The child has its time again for the next one.</summary>
    public void NoteStroke() => Advance();

    /// <summary>The next doors call, one after another, until the child goes on.</summary>
    protected Beat PulseDoors() => IsChildsTurn ? StartRoutine(CallFromDoors()) : ChildsTurn;

    /// <summary>The hand taps the next door.</summary>
    protected Beat TapWithHand() =>
        IsChildsTurn && NextDoors is [var door, ..] ? Hand.Tap(door.Handle, touched: door.AnswerHand) : ChildsTurn;

    /// <summary>From the first door to the last, while the child is asked what is behind them.</summary>
    protected Story StirInTurn()
    {
        foreach (var door in DoorsInPlay.Where(door => door.ActiveState == Door.State.Closed))
        {
            Stir(door);
            yield return Wait.Seconds(0.45f);
        }
    }

    protected virtual void SoundDot() => Sounds.DotScaleUp.Play();

    // While the child looks on, a door stirs, now here, now there.
    protected override void Update()
    {
        if (!IsChildsTurn || IsHinting || Input.IsPressed || Back.IsLeaving)
            return;
        untilStir -= Clock.Delta;
        if (untilStir > 0 || NextDoors is not [_, ..] waiting)
            return;
        untilStir = Chance.Range(1.5f, 2.5f);
        Stir(waiting.Random());
    }

    Beat PulseDots() => traceDoor.BrushableTextHandler.PulseDots(pulsed: SoundDot);

    Story CallFromDoors()
    {
        foreach (var door in NextDoors.TakeWhile(_ => Guide.IsHinting))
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

    void Stir(Door door)
    {
        door.Stir();
        Onlookers.ForEach(onlooker => onlooker.LookAt(door.Middle));
    }
}
