using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.GameUI;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.Vadavizeza;

/// <summary>
/// The storyboard of a game. It brings the cover, the input gate, the player of its sounds, the back and pause buttons,
/// the hand, the voice that leads the child, the lesson and the analytics handler. Its story begins with
/// <see cref="Enter"/> and ends with <see cref="Finish"/>.
/// </summary>
/// <param name="sounds">Its table, as in <c>new AudioDB&lt;PondAudioDB&gt;()</c>.</param>
/// <param name="paper">The colour of its cover.</param>
[NeedsPlayer]
public abstract partial class MiniGame(BaseAudioContainer? sounds = null, string paper = Colour.Teal) : Storyboard
{
    /// <summary>The order of the buttons' canvas. A game's own canvases stay below it.</summary>
    public const int ButtonsOrder = 500;

    static readonly AudioDB<GameUIAudioDB.Clips> buttonSounds = new();

    Action? hush;
    SoundTable? guideLines;
    bool isComplete;

    /// <summary>What the child is asked. It is there before the story begins.</summary>
    public Lesson Lesson { get; private set; } = Lesson.None;

    public BackButton Back { get; private set; } = null!;

    public AnalyticsHandler Analytics { get; private set; } = null!;

    public FUEHand Hand { get; private set; } = null!;

    /// <summary>Says what there is to do, and praises, by itself.</summary>
    public Guide Guide { get; private set; } = null!;

    protected sealed override IEnumerable<Asset> CommonNeeds =>
        [
            buttonSounds,
            FUEHand.Template,
            PauseMenuSceneCaller.Template,
            .. PaperCover.Needs,
            .. sounds == null ? [] : (Asset[])[sounds],
            .. (guideLines = Guide.TableOf(OpenedAs)) == null ? [] : (Asset[])[guideLines],
        ];

    protected sealed override void CastCommon()
    {
        Object.Add(new Spotlight());
        Put("Gate", new InputController());
        if (sounds != null)
            Put("Sounds", new AudioHandler(sounds));
        Put("Button sounds", new AudioHandler(buttonSounds));
        Analytics = Put("Analytics", new AnalyticsHandler());
        Put("Lesson", new LessonListener(Take));
        Hand = VadavizezaUtilities.CreateFueHand();
        Guide = Put("Guide", new Guide(guideLines));
        if (Guide.Knows(Moment.Help))
            (Hand.Speaks, Hand.Shown) = (false, Guide.Help);
        Put("Entry", new FadeInOutController(Put("Entry cover", new PaperCover(paper))));
        Back = BackButton.PutOn(
            Put("Back button", new Canvas { Order = ButtonsOrder }),
            Put("Exit cover", new PaperCover(paper))
        );
        VadavizezaUtilities.ShowPauseMenu();
    }

    /// <summary>Pulls the cover away. If the curriculum has sent the game back, the story goes no further.</summary>
    protected Beat Enter() =>
        Back.IsLeaving ? Wait.Until(() => false) : StartRoutine(FadeInOutController.FadeInOnEnterGame());

    /// <summary>The lesson has come; nobody has had a first frame yet. For games that prepare their questions.</summary>
    protected virtual void Learn(Lesson lesson) { }

    /// <summary>For the scenery: a finger that lands beside everything gets an answer, too.</summary>
    protected static Tappable Sparkling<T>(T sound)
        where T : struct, Enum =>
        new() { Tapped = { () => sound.Play(), () => Particles.Burst(ParticleKind.Sparks, Input.InWorld) } };

    /// <summary>Reports the game as completed. Before a long ending, since a child may leave during that.</summary>
    protected void Complete()
    {
        if (!isComplete && !Back.IsLeaving)
            Analytics.CompleteGame();
        isComplete = true;
    }

    /// <summary>Reports the game as completed, lets the last words be heard, and leaves.</summary>
    protected void Finish() => StartRoutine(Leave());

    void Take(Lesson lesson) => Learn(Lesson = lesson);

    Story Leave()
    {
        yield return Wait.While(() => PauseMenuController.Pause);
        Complete();
        yield return Guide.SayOnce(Moment.Done);
        yield return Wait.While(() => Guide.IsSpeaking || PauseMenuController.Pause);
        Back.OnBackToMissionArea();
    }

    /// <summary>A game opens beside other scenes; what it makes must be its own from the first hook on.</summary>
    sealed class Spotlight : Component
    {
        protected override void OnCreated() => Scenes.Active = Object.Scene;
    }
}
