using static Corvanta.Origin.VedudRedo.Reply;

namespace Corvanta.Origin.VedudRedo;

/// <summary>
/// Vedud asks, and a child answers by speaking. Nobody is told that it was wrong who may have been right: where it cannot
/// be understood in time, the voice alone will do, and who says nothing says it with him.
/// </summary>
public abstract partial class SpeechGame(BaseAudioContainer? sounds = null) : PlayedGame(sounds)
{
    const float ShortestThought = 0.9f;
    const int ScoreOfVoice = 60;

    readonly SoundSource music = new(SoundClip.At("Music/painting.ogg"))
    {
        Group = Mixer.Music,
        Loops = true,
        PlaysByItself = true,
        Volume = 0.35f,
    };
    bool owesBelief;
    bool isShy;

    protected Actor Vedud { get; } = new(VedudPuppet.Front) { Order = Tower.Vedud };

    protected MicSystem Mic { get; } = new();

    /// <summary>His horns: they ask, and say after the child what it has said.</summary>
    protected SoundSource Horns { get; } = new();

    protected Challenge? Asked { get; private set; }

    /// <summary>How well the last answer was understood, in percent.</summary>
    protected int Score { get; private set; }

    /// <summary>An earlier answer had to be given again.</summary>
    protected bool WasWrongBefore { get; private set; }

    /// <summary>The child is invited to speak, and the microphone is open for as long as it does.</summary>
    protected abstract Story Listen(float answerTime);

    protected abstract Beat Say(Reply reply);

    /// <summary>Until the child has said something that will do. At the latest, that is its second try.</summary>
    /// <param name="number">Of the question, counted from 1.</param>
    protected Story Answer(Challenge challenge, int number)
    {
        Asked = challenge;
        for (var tries = 1; ; tries++)
        {
            yield return Wait.For(Listen(challenge.AnswerTime));
            var objection = (Reply?)Unheard;
            if (Mic.Last.HasVoice)
            {
                Vedud.Play("think");
                VedudRedoSFX.Processing.Play();
                Say(Thinking);
                var answer = Response.To(Mic.Last, challenge.Text, $"{challenge.ChallengeType}", number);
                yield return Wait.All(Wait.For(answer), Wait.Seconds(ShortestThought));
                VedudRedoSFX.Processing.Stop();
                Vedud.Play("idle");
                objection = ObjectionTo(challenge, answer.Result);
            }
            if (objection is not { } reply)
            {
                if (challenge.IsOpen)
                    yield return Wait.For(Chat(challenge));
                yield break;
            }
            if (tries > 1 || Mic.IsDeaf || IsHelped || isShy && reply == Unheard)
            {
                isShy = reply == Unheard;
                if (reply is not (OtherWord or NoWord))
                    yield return Wait.For(SayTogether(challenge));
                yield break;
            }
            (Score, WasWrongBefore) = (0, WasWrongBefore || reply != Unheard);
            yield return Wait.All(Vedud.Play("puzzled"), Say(reply));
        }
    }

    // He would hear it, too.
    protected override void Update() => music.IsMuted = Mic.IsRecording;

    /// <summary>None if it will do.</summary>
    Reply? ObjectionTo(Challenge challenge, Response? response)
    {
        Score = response?.Score ?? ScoreOfVoice;
        Log.Info($"Result {response}");
        var words = response?.Transcription ?? "";
        return Verdict.IsJump(words) ? WantsToJump
            : Verdict.IsUnsure(words) ? Unsure
            : response == null || !challenge.IsWord || Verdict.CheckFirstLastLetters(challenge.Text, words) ? null
            : Believes() ? null
            : words == "" ? NoWord
            : OtherWord;
    }

    // Who was sent back once may have been misheard, and is believed the next time.
    bool Believes() => !(owesBelief = !owesBelief);

    // He has thought about his questions, too.
    Story Chat(Challenge challenge)
    {
        Vedud.Play("giggle");
        yield return Horns.Play(ChallengeData.Thanks);
        if (challenge.ChallengeType == Challenge.TYPE.QUESTION)
            yield return Wait.For(SayOwn(challenge));
    }

    Story SayTogether(Challenge challenge)
    {
        Score = 0;
        if (challenge.IsOpen)
        {
            yield return Wait.For(SayOwn(challenge));
            yield break;
        }
        yield return Say(Together);
        Vedud.Play("giggle");
        if (challenge.Word?.Item.Audio is { } word)
            yield return Tell(word);
        else if (challenge.Own is { } sentence)
            yield return Horns.Play(sentence);
    }

    Story SayOwn(Challenge challenge)
    {
        yield return Horns.Play(ChallengeData.Mine);
        Vedud.Play("giggle");
        yield return Horns.Play(challenge.Own!);
    }
}
