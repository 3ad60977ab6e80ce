using Corvanta.Origin.VedudRedo;

namespace Corvanta.HearMeVedud;

/// <summary>The first of Vedud's games: he listens when his belly is tapped, until nobody speaks any more.</summary>
[Scene("Vedud")]
[NeedsClassicChild]
public sealed class VedudOnTheSteps : SpeechGame
{
    const float Size = 0.72f;
    const string GameName = "GameHearMeVedud";
    const float LongestWithoutEars = 3;
    const float LongestHello = 6;
    const int TimesToBeTold = 3;

    // He is the only one there, so many tap him at once.
    const float SecondsToTry = 2;
    const int MostHellos = 2;

    static readonly SoundTable lines = SoundTable.Named("HearMeVedud.AudioDB.audioData");
    static readonly SoundTable sounds = SoundTable.Named("HearMeVedud.AudioDB.sfxData");
    static readonly SoundTable instructions = SoundTable.Named("HearMeVedud.ChallengeDB");

    static readonly Vector2 overStep = new(0, 0.6f);

    readonly ChallengeManagerRedo challenges = new() { IsFirstVersion = true };
    readonly SoundSource effects = new();
    readonly Board board = new();
    readonly List<SpriteRenderer> steps = [];
    readonly List<SpriteRenderer> stars = [];
    Toy belly = null!;
    Cue cue = null!;
    Challenge? asked;
    int step;
    int told;
    bool isTapped;
    bool isTappable;

    protected override IEnumerable<Asset> Needs => [Staircase.Sheet, Tower.Sheet, lines, sounds, .. challenges.Needs];

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(Staircase.Sky), Tower.Corner)
            .With(new BoxCollider { Size = new(16, 10), Offset = new(8, -5) })
            .With(new Tappable { Tapped = { () => Particles.Burst(ParticleKind.Sparks, Input.InWorld) } });
        foreach (var (index, paper) in Staircase.Steps.Index())
        {
            steps.Add(Put("Step", new SpriteRenderer(paper) { Order = 10 - index }, Staircase.PlaceOf(index + 1)));
            stars.Add(
                Put(
                    "Star",
                    new SpriteRenderer(Staircase.Reward) { Order = 15 },
                    Staircase.PlaceOf(index + 1) + overStep
                )
            );
        }
        Put("Meadow", new SpriteRenderer(Staircase.Meadow) { Order = 20 }, Tower.Corner);
        belly = new Toy(OnTapped);
        Put("Vedud", Vedud.SpeaksAs("Vedud"), Staircase.PlaceOf(0) - new Vector2(5, 0))
            .Sized(Size)
            .With(Horns)
            .With(belly);
        cue = Vedud.Object.Add(Cue.Tap().While(() => isTappable));
        Put("Voice", new AudioParticle(Mic, Vedud));
        Put("Board", board);
        board.Tapped = () =>
        {
            // Before he listens again, it would be what was just answered.
            if (isTappable && !Ducking.IsAnyoneHeard())
                StartRoutine(Instruct());
        };
        Put("Effects", effects);
    }

    protected override Story Play()
    {
        yield return Enter();
        if (!Mic.IsDeaf)
            yield return Mic.StartMicPre();
        ReportToServer(started: 0, completed: 0);
        Horns.Play(lines["ThisIsVedud"]);
        yield return Vedud.WalkTo(Staircase.PlaceOf(0));
        yield return Horns.Play(lines["Tutorial"]);
        yield return Wait.For(HearHello());
        AnalyticsSystemManager.LogAnalyticsPropertiesGameMechanicsUnderstood?.Invoke();
        ReportToServer(started: 1, completed: 0);
        yield return Horns.Play(lines["acStartGame"]);
        yield return Horns.Play(lines["HelpToJump"]);
        for (step = 0; step < ChallengeManagerRedo.Steps; step++)
        {
            var challenge = challenges.GetChallenge();
            yield return board.SetChallenge(challenge, Staircase.Board);
            asked = challenge;
            yield return Wait.For(Instruct());
            yield return Wait.For(Answer(challenge, step + 1));
            Report("step_completed");
            yield return Wait.For(Climb());
            challenges.UpdateChallengeType(Score, step + 1, WasWrongBefore);
        }
        Complete();
        ReportToServer(started: 1, completed: 1);
        yield return Wait.For(FlyOff());
        Finish(isStageEmpty: true);
    }

    // Whatever is said the second time will do. For whom he can't hear at all, a grown-up may know why.
    Story HearHello()
    {
        for (var (silences, hellos) = (0, 0); silences < TimesToBeTold && hellos < MostHellos; )
        {
            yield return Wait.For(Listen(LongestHello));
            if (IsDeaf)
                yield break;
            if (!Mic.Last.HasVoice)
            {
                effects.Play(sounds["Couldn_tHear"]);
                Vedud.Play("puzzled");
                yield return Horns.Play(lines[++silences < TimesToBeTold ? "acSilent" : "MicNotWorking"]);
                continue;
            }
            var answer = Response.To(Mic.Last, "Hello", "Tutorial", 0);
            yield return Wait.For(answer);
            Log.Info(Mic.Measure.CalculateResult() ? "A child says hello." : "A grown-up says hello.");
            if (answer.Result is not { } heard || Verdict.CheckFirstLastLetters("hello", heard.Transcription))
                yield break;
            if (++hellos == MostHellos)
                yield break;
            Vedud.Play("puzzled");
            yield return Horns.Play(lines["acHellowRobot"]);
        }
    }

    Story Instruct()
    {
        if (asked is not { } challenge || Mic.IsRecording || Horns.IsPlaying)
            yield break;
        var kind = challenge.IsPicture ? "IMAGE" : $"{challenge.ChallengeType}";
        var number = step switch
        {
            1 => "2",
            3 when challenge.IsPicture => "3",
            3 => "2",
            _ => "",
        };
        board.OnChallengePlaying();
        yield return Horns.Play(instructions[$"{kind}_instruction{number}"]);
        if (challenge.Audio is { } question)
            yield return Horns.Play(question);
        board.OnChallegeStopPlaying();
    }

    protected override Story HearOut(float answerTime)
    {
        (isTapped, isTappable) = (false, true);
        cue.Renew();
        var hearing = StartRoutine(HearWhoHasNotTapped());
        var tapped = Wait.Until(() => isTapped);
        if (told == 0)
        {
            yield return Wait.Any(tapped, Wait.Seconds(SecondsToTry));
            if (isTapped || Horns.IsPlaying)
                told = 1;
            else
                yield return Wait.Any(tapped, SayWhereToTap());
        }
        yield return Offer(tapped, ShowBelly);
        hearing.Stop();
        isTappable = false;
        Vedud.Play("listen");
        Vedud.Play("perk");
        // He finishes his sentence before he listens.
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        effects.Play(sounds["RecordStart"]);
        HearChild();
        var began = Clock.Time;
        // Only now it may turn out that nothing can be heard.
        yield return Wait.Until(() =>
            Clock.Time - began > (Mic.IsDeaf ? LongestWithoutEars : answerTime)
            || !Mic.IsDeaf && (Mic.Measure.IsOver || !Mic.IsRecording)
        );
        Mic.StopMic();
        effects.Play(sounds["RecordEnd"]);
        Vedud.Play("idle");
    }

    protected override Beat Ask() => asked == null ? SayWhereToTap() : StartRoutine(Instruct());

    // Whoever speaks at once would speak in vain.
    Story HearWhoHasNotTapped()
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        yield return Wait.For(Mic.AwaitVoice(() => Horns.Play(lines["TapHear"])));
    }

    protected override Beat Say(Reply reply) =>
        reply switch
        {
            Reply.Thinking or Reply.Understood => Wait.Frame,
            Reply.Together => Horns.Play(instructions["answer"]),
            Reply.Unheard or Reply.NoWord => Horns.Play(lines["acGoogleZero"]),
            _ => Horns.Play(lines["acIncorrect"]),
        };

    Beat ShowBelly() => Wait.All(SayWhereToTap(), Hand.Tap(belly));

    Beat SayWhereToTap() => ++told > TimesToBeTold ? Wait.Frame : Horns.Play(lines[told == 1 ? "TapBelly" : "TapHear"]);

    void OnTapped()
    {
        isTapped = true;
        effects.Play(sounds["Tap"]);
        if (!isTappable && !Mic.IsRecording)
            Vedud.Play("giggle");
    }

    Story Climb()
    {
        board.MoveUp();
        effects.Play(sounds["CorrectAnswer"]);
        steps[step].Sprite = Staircase.Lit[step];
        Vedud.Play("leap");
        yield return Wait.Seconds(0.25f);
        yield return Vedud.JumpTo(Staircase.PlaceOf(step + 1), 1.2f, 0.8f);
        effects.Play(sounds[$"StepNote{step + 1}"]);
        Particles.Burst(ParticleKind.Sparks, Staircase.PlaceOf(step + 1));
        effects.Play(sounds["StepStar"]);
        stars[step].PunchScale(0.6f, 0.5f, vibrato: 3);
        stars[step].JumpTo(Staircase.InTheSky(step), 1, 0.9f);
        yield return Horns.Play(lines[$"Star{step + 1}"]);
    }

    static void ReportToServer(int started, int completed) =>
        ProfileHandlingBackendMethods
            .PostUserAnalyticsToServer(
                ("CurrentGame", GameName),
                ("CurrentGameStarted", $"{started}"),
                ("CurrentGameCompleted", $"{completed}")
            )
            .Forget();

    // The whole staircase lights up, and a spring under his feet shoots him off.
    Story FlyOff()
    {
        effects.Play(sounds["FullStairs"]);
        foreach (var lit in steps)
        {
            lit.PunchScale(0.08f, 0.4f, vibrato: 3);
            yield return Wait.Seconds(0.15f);
        }
        yield return Vedud.Play("cheer");
        var spring = Put("Spring", new SpriteRenderer(Staircase.Spring) { Order = 25 }, Staircase.PlaceOf(6));
        effects.Play(sounds["SpringJump"]);
        spring.Object.LocalScale = new Vector3(1, 0.2f, 1);
        spring.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
        Vedud.Play("leap");
        effects.Play(sounds["Boost"]);
        yield return Vedud.MoveBy(new Vector2(0, 12), 1.2f).Eased(Ease.InQuad);
    }
}
