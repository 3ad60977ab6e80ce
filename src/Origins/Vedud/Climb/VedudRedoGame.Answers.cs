using static Corvanta.Origin.VedudRedo.VedudRedoSFX;

namespace Corvanta.Origin.VedudRedo;

// What the child says, and what he makes of it. Nobody is told that it was wrong who may have been right.
public sealed partial class VedudRedoGame
{
    const float AfterLifting = 0.8f;
    const float LongestWithoutEars = 4;
    const float ShortestThought = 0.9f;
    const int ScoreOfVoice = 60;
    const int TimesToBeTold = 3;

    static readonly Vector2 overStep = new(0, 2.1f);
    static readonly Vector2 rackAway = Tower.RackPlace + new Vector2(0, 3);

    readonly Dictionary<Dialogues, int> told = [];
    Challenge asked = null!;
    Recording? taken;
    int score;
    int wrongCount;
    bool wrongAnswer;
    bool wasThereWrongAnswerOnLastStep;

    SoundEntry Instruction =>
        asked == practice
            ? SoundTable.Named("VedudRedo.ChallengeDB_Tut")["instructionPic"]
            : ChallengeData.InstructionOf(asked.ChallengeType, step);

    /// <summary>What there is to do, and the question itself.</summary>
    Story Instruct()
    {
        board.OnChallengePlaying();
        yield return horns.Play(Instruction);
        if (asked.Audio is { } question)
            yield return horns.Play(question);
        board.OnChallegeStopPlaying();
    }

    void Repeat()
    {
        if (!mic.IsRecording && !horns.IsPlaying && asked != null)
            StartRoutine(Instruct());
    }

    /// <summary>Until the child has said something that will do.</summary>
    Story Answer(Challenge challenge)
    {
        for (wrongCount = 0, wrongAnswer = false; ; )
        {
            yield return Wait.For(Listen(challenge.AnswerTime));
            if (mic.IsDeaf || !taken!.HasVoice && (IsHelped || ++wrongCount > 1))
            {
                yield return Wait.For(SayTogether(challenge));
                yield break;
            }
            if (!taken!.HasVoice)
            {
                yield return Wait.For(Wonder(Dialogues.TryAgain));
                continue;
            }
            Dialogues.ProcessingNow.Play();
            Processing.Play();
            var response = Response.To(taken, challenge.Text, $"{challenge.ChallengeType}", step + 1);
            yield return Wait.All(Wait.For(response), Wait.Seconds(ShortestThought));
            Processing.Stop();
            vedud.Play("idle");
            if (Refuses(challenge, response.Result) is not { } why)
                yield break;
            yield return Wait.For(Wonder(why));
        }
    }

    /// <summary>The cable is plugged in, the ears come out, and everybody else is quiet.</summary>
    Story Listen(float answerTime)
    {
        button.Open();
        yield return Offer(Wait.Until(() => button.IsPluggedIn), Remind, ShowHowToHold);
        FallSilent();
        horns.Stop();
        if (!mic.IsDeaf)
        {
            vedud.Play("listen");
            vedud.Play("perk");
        }
        mic.StartMic();
        var began = Clock.Time;
        for (var lifted = 0f; !HasSpoken(lifted) && Clock.Time - began < answerTime; )
        {
            yield return Wait.Frame;
            lifted = button.IsHeld ? 0 : lifted + Clock.Delta;
            cable.Loudness = mic.Measure.IsSpeaking ? Math.Min(1, mic.Measure.Volume / 40) : 0;
        }
        taken = mic.StopMic();
        cable.Loudness = 0;
        if (button.IsHeld && Clock.Time - began >= answerTime)
            Say(Dialogues.LiftFinger);
        button.Close();
        vedud.Play(taken.HasVoice ? "think" : "idle");

        bool HasSpoken(float lifted) =>
            mic.IsDeaf
                ? lifted > AfterLifting || Clock.Time - began > LongestWithoutEars
                : lifted > AfterLifting
                    && (mic.Measure.IsOver || mic.Measure.HasSaidSomething && !mic.Measure.IsSpeaking);
    }

    /// <summary>Answers what he says then; none if it will do.</summary>
    Dialogues? Refuses(Challenge challenge, Response? response)
    {
        score = response?.Score ?? ScoreOfVoice;
        var words = response?.Transcription ?? "";
        var (isJump, isUnsure) = (Verdict.IsJump(words), Verdict.IsUnsure(words));
        var isRight =
            response == null
            || !isJump && !isUnsure && (!challenge.IsWord || Verdict.CheckFirstLastLetters(challenge.Text, words));
        Log.Info($"Result {words}, {score}, {(isRight ? "taken" : "asked again")}");
        if (isRight || wasThereWrongAnswerOnLastStep && !isJump && !isUnsure || ++wrongCount > 1)
            return null;
        (score, wrongAnswer) = (0, true);
        return isJump ? Dialogues.JumpDetected
            : isUnsure ? Dialogues.DontKnow
            : challenge.IsPicture ? Dialogues.TryAgain
            : Dialogues.WrongAnswer;
    }

    Story Wonder(Dialogues line)
    {
        Confused.Play();
        if (line == Dialogues.JumpDetected)
            board.Jiggle();
        yield return Wait.All(vedud.Play("puzzled"), Say(line));
    }

    /// <summary>Who has not been heard says it with him.</summary>
    Story SayTogether(Challenge challenge)
    {
        (score, taken) = (0, null);
        if (challenge.Word?.Item.Audio is not { } word)
        {
            yield return vedud.Play("giggle");
            yield break;
        }
        yield return Say(Dialogues.Together);
        vedud.Play("giggle");
        yield return Tell(word);
    }

    Beat Remind()
    {
        button.Call();
        vedud.Play(Tower.SideOf(step) < 0 ? "pointL" : "pointR");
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
