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

    static readonly Vector2 overHead = new(0, 3);

    readonly SoundSource music = new(SoundClip.At("Music/painting.ogg"))
    {
        Group = Mixer.Music,
        Loops = true,
        PlaysByItself = true,
        Volume = 0.35f,
    };

    // Who was sent back in an earlier task may have been misheard, and is believed the next time.
    bool owesBelief;
    bool wasSentBack;
    bool isUnderstood;
    bool isShy;

    protected Actor Vedud { get; } = new(VedudPuppet.Front) { Order = Tower.Vedud };

    protected MicSystem Mic { get; } = new();

    /// <summary>His horns: they ask, and say after the child what it has said.</summary>
    protected SoundSource Horns { get; } = new();

    protected Challenge? Asked { get; private set; }

    /// <summary>How well the last answer was understood, in percent. One that was only let pass counts for nothing.</summary>
    protected int Score { get; private set; }

    /// <summary>An answer to an earlier question had to be given again. The practice does not count.</summary>
    protected bool WasWrongBefore => owesBelief;

    /// <summary>The child is invited to speak, and the microphone is open for as long as it does.</summary>
    protected abstract Story HearOut(float answerTime);

    /// <summary>What there is to say.</summary>
    protected abstract Beat Ask();

    protected abstract Beat Say(Reply reply);

    protected override Beat ShowTask() => Ask();

    /// <summary>The child has answered. What follows is only about how glad he is.</summary>
    protected virtual void OnAnswered() { }

    /// <summary>Until the child has had its say. After a pause it is asked once more: half a word is no answer.</summary>
    protected Story Listen(float answerTime)
    {
        yield return Wait.For(HearOut(answerTime));
        while (Mic.IsInterrupted)
        {
            yield return Ask();
            yield return Wait.For(HearOut(answerTime));
        }
    }

    /// <summary>He can't have heard the child: there is no microphone, or the hand has asked for it.</summary>
    protected bool IsDeaf => Mic.IsDeaf || IsHelped;

    /// <summary>Opens the microphone, unless the hand has asked for it: nobody is there then, and others would be heard.</summary>
    protected void HearChild()
    {
        if (IsHelped)
            Mic.Forget();
        else
            Mic.StartMic();
    }

    /// <summary>Until the child has said something that will do. At the latest, that is its second try.</summary>
    /// <param name="number">Of the question, counted from 1; 0 is the practice.</param>
    protected Story Answer(Challenge challenge, int number)
    {
        Asked = challenge;
        (owesBelief, wasSentBack) = (owesBelief || wasSentBack && number > 1, false);
        for (var tries = 1; ; tries++)
        {
            yield return Wait.For(Listen(challenge.AnswerTime));
            (Score, var objection) = (0, (Reply?)Unheard);
            if (Mic.Last.HasVoice)
            {
                Vedud.Play("think");
                VedudRedoSFX.Processing.Play();
                Say(Thinking);
                var kind = number == 0 ? "Tutorial" : $"{challenge.ChallengeType}";
                var answer = Response.To(Mic.Last, challenge.Text, kind, number);
                yield return Wait.All(Wait.For(answer), Wait.Seconds(ShortestThought));
                VedudRedoSFX.Processing.Stop();
                Vedud.Play("idle");
                objection = ObjectionTo(challenge, answer.Result);
                if (objection is OtherWord or NoWord && owesBelief && tries == 1)
                    (objection, owesBelief) = (null, false);
            }
            if (objection is not { } reply)
            {
                OnAnswered();
                yield return Wait.For(challenge.IsOpen ? Chat(challenge) : ShowWhatHeHeard(challenge));
                yield break;
            }
            if (tries > 1 || IsDeaf || isShy && reply == Unheard)
            {
                isShy = reply == Unheard;
                OnAnswered();
                yield return Wait.For(
                    reply is OtherWord or NoWord ? ShowWhatHeHeard(challenge) : SayTogether(challenge)
                );
                yield break;
            }
            wasSentBack |= reply != Unheard;
            VedudRedoSFX.Confused.Play();
            yield return Wait.All(Vedud.Play("puzzled"), Say(reply));
        }
    }

    // He would hear it, too.
    protected override void Update() => music.IsMuted = Mic.IsOpen;

    /// <summary>None if it will do.</summary>
    Reply? ObjectionTo(Challenge challenge, Response? response)
    {
        var words = response?.Transcription ?? "";
        isUnderstood = challenge.IsWord ? Verdict.CheckFirstLastLetters(challenge.Text, words) : words != "";
        // What a child has said is nobody else's business.
        Log.Info($"Result {(isUnderstood ? "understood" : "not understood")}");
        if (Verdict.IsJump(words))
            return WantsToJump;
        if (Verdict.IsUnsure(words))
            return Unsure;
        if (response != null && challenge.IsWord && !isUnderstood)
            return words == "" ? NoWord : OtherWord;
        Score = response?.Score ?? ScoreOfVoice;
        return null;
    }

    // The right word is cheered, and any other heard as the one that was asked.
    Story ShowWhatHeHeard(Challenge challenge)
    {
        if (isUnderstood)
        {
            VedudRedoSFX.GemHit.Play();
            Vedud.Play("cheer");
            Particles.Burst(ParticleKind.Confetti, Vedud.Object.Position.AsVector2() + overHead);
            yield return Say(Understood);
        }
        if (challenge.Word?.Item.Audio is { } word)
            yield return Tell(word);
    }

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
