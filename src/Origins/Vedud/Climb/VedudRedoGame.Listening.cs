using static Corvanta.Origin.VedudRedo.VedudRedoSFX;

namespace Corvanta.Origin.VedudRedo;

// Holding the button, and speaking.
public sealed partial class VedudRedoGame
{
    const float AfterLifting = 0.8f;

    // Others in the room may talk on.
    const float LongestAfterLifting = 2.5f;
    const float LongestWithoutEars = 4;
    const float Loudest = 40;

    // Each time something else: when nothing was heard, to a child that doesn't know, and to one that does not press.
    static readonly Dialogues[] unheard = [Dialogues.TryAgain, Dialogues.SpeakLoudly];
    static readonly Dialogues[] encouragements = [Dialogues.DontKnow, Dialogues.DontKnowDetected];
    static readonly Dialogues[] reminders = [Dialogues.TapAndHold, Dialogues.Mechanic, Dialogues.FingerDown];

    int timesUnheard;
    int timesUnsure;
    int timesReminded;

    /// <summary>What there is to do, and the question itself.</summary>
    Story Instruct(Challenge challenge)
    {
        board.OnChallengePlaying();
        yield return Horns.Play(
            challenge == practice
                ? ChallengeData.PracticeInstruction
                : ChallengeData.InstructionOf(challenge.ChallengeType, step)
        );
        if (challenge.Audio is { } question)
            yield return Horns.Play(question);
        board.OnChallegeStopPlaying();
    }

    void Repeat()
    {
        if (button.IsOpen && !button.IsPluggedIn && !Ducking.IsAnyoneHeard() && Asked is { } challenge)
            StartRoutine(Instruct(challenge));
    }

    void AskToHold()
    {
        if (!Ducking.IsAnyoneHeard())
            Say(Dialogues.TapAndHold);
    }

    /// <summary>When the cable is plugged in, his ears come out, and everybody else is quiet.</summary>
    protected override Story HearOut(float answerTime)
    {
        button.Open();
        yield return Offer(Wait.Until(() => button.IsPluggedIn), Remind, ShowHowToHold);
        if (!Mic.IsDeaf)
        {
            Vedud.Play("listen");
            Vedud.Play("perk");
            if (Asked == null)
                yield return Say(Dialogues.HelpRobot);
        }
        HearChild();
        var (left, lifted) = (Mic.IsDeaf ? LongestWithoutEars : answerTime, 0f);
        for (; left > 0 && !HasSpoken(lifted) && (Mic.IsDeaf || Mic.IsRecording); left -= Clock.Delta)
        {
            yield return Wait.Frame;
            lifted = button.IsHeld ? 0 : lifted + Clock.Delta;
            cable.Loudness = Mic.Measure.IsSpeaking ? Math.Min(1, Mic.Measure.Volume / Loudest) : 0;
        }
        Mic.StopMic();
        cable.Loudness = 0;
        if (button.IsHeld)
            yield return Say(Dialogues.LiftFinger);
        button.Close();
        Vedud.Play("idle");
    }

    protected override Beat Ask() =>
        Asked is { } challenge ? StartRoutine(Instruct(challenge)) : Say(Dialogues.TapAndHold);

    // Many press first, let go, and then speak.
    bool HasSpoken(float lifted) =>
        lifted > AfterLifting
        && (Mic.IsDeaf || Mic.Measure.IsOver || lifted > LongestAfterLifting && Mic.Measure.HasSaidSomething);

    protected override Beat Say(Reply reply)
    {
        // It would like to jump, too.
        if (reply == Reply.WantsToJump)
            board.Jiggle();
        return Say(
            reply switch
            {
                Reply.OtherWord => Asked!.IsPicture ? Dialogues.Incorrect : Dialogues.WrongAnswer,
                Reply.Unsure => encouragements[timesUnsure++ % encouragements.Length],
                Reply.NoWord => Dialogues.GoogleZero,
                Reply.WantsToJump => Asked!.IsWord ? Dialogues.JumpDetected : Dialogues.JumpLater,
                Reply.Understood => Asked!.IsWord ? Dialogues.Understood : Dialogues.HeardAll,
                Reply.Thinking => Dialogues.ProcessingNow,
                Reply.Together => Dialogues.Together,
                _ => unheard[timesUnheard++ % unheard.Length],
            }
        );
    }

    Beat Remind()
    {
        button.Call();
        VedudPointAtButton.Play();
        Vedud.Play(Tower.SideOf(step) < 0 ? "pointL" : "pointR");
        return RemindOfButton();
    }

    // In turn with the question, which is easily forgotten over a button.
    Beat RemindOfButton() =>
        timesReminded++ % 2 == 1 && Asked is { } challenge
            ? StartRoutine(Instruct(challenge))
            : Say(reminders[timesReminded / 2 % reminders.Length]);

    Beat ShowHowToHold()
    {
        RemindOfButton();
        return Hand.Tap(button, move: HandMoves.TapAndHold);
    }
}
