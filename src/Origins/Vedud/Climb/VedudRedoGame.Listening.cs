namespace Corvanta.Origin.VedudRedo;

// Holding the button, and speaking.
public sealed partial class VedudRedoGame
{
    const float AfterLifting = 0.8f;
    const float LongestWithoutEars = 4;
    const float Loudest = 40;
    const int TimesToBeTold = 3;

    readonly Dictionary<Dialogues, int> told = [];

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
        if (!Mic.IsRecording && !Horns.IsPlaying && Asked is { } challenge)
            StartRoutine(Instruct(challenge));
    }

    /// <summary>When the cable is plugged in, his ears come out, and everybody else is quiet.</summary>
    protected override Story Listen(float answerTime)
    {
        button.Open();
        yield return Offer(Wait.Until(() => button.IsPluggedIn), Remind, ShowHowToHold);
        FallSilent();
        Horns.Stop();
        if (!Mic.IsDeaf)
        {
            Vedud.Play("listen");
            Vedud.Play("perk");
        }
        Mic.StartMic();
        var (left, lifted) = (Mic.IsDeaf ? LongestWithoutEars : answerTime, 0f);
        for (; left > 0 && !HasSpoken(lifted); left -= Clock.Delta)
        {
            yield return Wait.Frame;
            lifted = button.IsHeld ? 0 : lifted + Clock.Delta;
            cable.Loudness = Mic.Measure.IsSpeaking ? Math.Min(1, Mic.Measure.Volume / Loudest) : 0;
        }
        Mic.StopMic();
        cable.Loudness = 0;
        if (button.IsHeld)
            Say(Dialogues.LiftFinger);
        button.Close();
        Vedud.Play("idle");
    }

    // Many press first, let go, and then speak.
    bool HasSpoken(float lifted) =>
        lifted > AfterLifting
        && (Mic.IsDeaf || Mic.Measure.IsOver || Mic.Measure is { HasSaidSomething: true, IsSpeaking: false });

    protected override Beat Say(Reply reply) =>
        Say(
            reply switch
            {
                Reply.OtherWord when !Asked!.IsPicture => Dialogues.WrongAnswer,
                Reply.Unsure => Dialogues.DontKnow,
                Reply.WantsToJump => Dialogues.JumpDetected,
                Reply.Thinking => Dialogues.ProcessingNow,
                Reply.Together => Dialogues.Together,
                _ => Dialogues.TryAgain,
            }
        );

    Beat Remind()
    {
        button.Call();
        Vedud.Play(Tower.SideOf(step) < 0 ? "pointL" : "pointR");
        return SayAFewTimes(Dialogues.TapAndHold);
    }

    Beat ShowHowToHold()
    {
        SayAFewTimes(Dialogues.Mechanic);
        return Hand.Tap(button, move: HandMoves.TapAndHold);
    }

    Beat SayAFewTimes(Dialogues line) =>
        (told[line] = told.GetValueOrDefault(line) + 1) > TimesToBeTold ? Wait.Seconds(1) : Say(line);
}
