using Corvanta.LoadingScreens;
using Corvanta.Look.Widgets;
using Corvanta.Onboarding.AppFlow.Controller;
using static Corvanta.AnalyticsSystem.Zadarid.AnalyticsSystemEventsConstantOrigins;
using Sounds = Corvanta.Games.Town.WordPop.PopSounds;

namespace Corvanta.Games.Town.WordPop;

/// <summary>
/// The way into the game for which a grown-up has to be fetched: until one has come, the child pops rocks; then somebody
/// has to read a question, and to type its answer.
/// </summary>
[Scene("GameRevoVerGrownUpVerification")]
[NeedsClassicChild]
public sealed class GameRevoVerGrownUpVerification : Storyboard
{
    const int Rocks = 18;
    const float UntilHand = 5;

    static readonly AudioDB<Sounds> sounds = new(table: "RevoVer.Data.sounds");
    static readonly SoundTable grownUpSounds = SoundTable.Named("RevoVer.Data.GrownUpSounds");

    static readonly (string Question, string Hint, string Answer)[] questions =
    [
        ("How many minutes are one hour and a half?", "Type the number.", "90"),
        ("How many days are two weeks and three days?", "Type the number.", "17"),
        ("What is a quarter of sixty?", "Type the number.", "15"),
    ];

    readonly List<PopElement> rocks = [];
    readonly SpriteRenderer space = new(Heavens.Backdrops[0]) { Order = Heavens.Farthest };
    readonly SoundSource voice = new();
    readonly Vodo vodo = new();
    FUEHand hand = null!;
    bool isAnswered;

    protected override IEnumerable<Asset> Needs =>
        [Heavens.Sheet, MenuScenery.Sheet, sounds, grownUpSounds, Widget.Kit, FUEHand.Template, .. Vodo.Needs];

    static string IsCleared => $"RevoVerGrownUpAstroidDestroyed_{Constants.USER_CHILD_PROFILE_ID}";

    protected override void Cast()
    {
        GameConstantsRevoVer.CURRICULUM_TYPE = GameConstantsRevoVer.WORD_TO_PIC;
        Put("Volumes", new ChildsVolumes());
        Put("Gate", new InputController());
        Put("Sounds", new AudioHandler(sounds));
        Object.Add(voice);
        Put("Space", space, Heavens.Corner);
        Put("Vodo", vodo, Heavens.BelowAll);
        hand = FUEHand.Create();
        hand.Speaks = false;
    }

    protected override Story Play()
    {
        if (Settings.GetInt(IsCleared) != 1)
            yield return Wait.For(ClearRocks());
        Settings.SetInt(IsCleared, 1);
        Report(AsteroidsCompleted);
        voice.Play(grownUpSounds["RocksAreGone"]);
        yield return vodo.FlyTo(new Vector2(-5.4f, -2));
        voice.Play(grownUpSounds["QuestionComes"]);
        PutQuestion();
        space.With(new Tappable { Tapped = { AskAgain } });
        yield return AskForGrownUp();
    }

    Playback AskForGrownUp() => voice.Play(grownUpSounds["FetchSomebody"]);

    // For whoever taps beside the question.
    void AskAgain()
    {
        Sounds.OnlyTapped.Play();
        Particles.Burst(ParticleKind.Sparks, Input.InWorld);
        if (!voice.IsPlaying)
            AskForGrownUp();
    }

    static void Report(string name) => AnalyticsSystemManager.LogAnalyticsPropertiesGameEvents?.Invoke(name, false);

    Story ClearRocks()
    {
        for (var number = 0; number < Rocks; number++)
        {
            var rock = Put("Rock", new Asteroid(number), Heavens.PlaceInTheWay(number, stage: 0));
            rock.Tapped = Pop;
            rock.Enter(0.04f * number);
            rocks.Add(rock);
        }
        Sounds.RocksCome.Play();
        yield return Wait.Seconds(1.2f);
        Sounds.PopThemFirst.Play();
        Report(AsteroidsStarted);
        while (rocks.Count > 0)
        {
            var left = rocks.Count;
            yield return Wait.Any(Wait.Until(() => rocks.Count < left), Wait.Seconds(UntilHand));
            if (rocks.Count == left)
                hand.Tap(rocks[0]);
        }
        Sounds.AllGone.Play();
    }

    void Pop(PopElement rock)
    {
        hand.Hide();
        rocks.Remove(rock);
        rock.Pop();
    }

    void PutQuestion()
    {
        var (question, hint, answer) = Chance.Pick(questions);
        var canvas = Put("VerificationCode", new Canvas { Order = PlayedGame.ButtonsOrder });
        var card = canvas.Object.Put("Card", new Panel(1100, 560), new Vector2(140, 0));
        card.PutPicture("Paper", MenuScenery.QuestionCard);
        card.PutLabel(question, new(0, 150), size: 54, width: 960);
        card.PutLabel(hint, new(0, 50), width: 960);
        var field = card.PutField("", new(0, -80), pretended: answer).Input;
        field.Changed += text => Check(text, isWhole: false);
        field.Submitted += text => Check(text, isWhole: true);
        var back = canvas.PutRoundButton(Sign.Back, Canvas.Spot(104, 108), Colour.Marigold, radius: 62);
        back.TakesEscape = true;
        back.Clicked.Add(GoBack);

        // The right answer counts as soon as it stands there.
        void Check(string text, bool isWhole)
        {
            if (isAnswered)
                return;
            if (text == answer)
            {
                isAnswered = true;
                StartRoutine(LetIn(card.Object));
            }
            else if (isWhole)
            {
                Sounds.AnswerIsOther.Play();
                card.Object.Shake(12, 0.5f);
                // Or the next key would lead out.
                field.Focus();
            }
        }
    }

    Story LetIn(StageObject card)
    {
        Report(RevoverGrownupVerificationCompleted);
        voice.Stop();
        yield return Wait.Seconds(0.5f);
        Sounds.AnswerFits.Play();
        yield return card.PunchScale(0.1f, 0.8f, vibrato: 4);
        DataSystem.SetCurrentGameData(HeroPop.SceneName);
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(HeroPop.SceneName, LoadSceneWithCanvasFading.BLUE);
    }

    static void GoBack()
    {
        (Constants.IN_BETWEEN_WORLD_SYNCING, Constants.LAUNCH_WORLD_SCREEN) = (false, false);
        Constants.LAUNCH_ONLY_PROFILE_SELECTION = true;
        Constants.CURRENT_GAME_SCENE = ChildProfileSelectionStateController.SceneName;
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(
            ChildProfileSelectionStateController.SceneName,
            LoadSceneWithCanvasFading.BLUE
        );
    }
}
