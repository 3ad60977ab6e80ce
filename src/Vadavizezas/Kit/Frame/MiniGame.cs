using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.GameUI;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.Vadavizeza;

/// <summary>
/// The storyboard of a game. It brings the cover, the input gate, the player of its sounds, the back and pause buttons,
/// the hand and the analytics handler. Its story begins with <see cref="Enter"/> and ends with <see cref="Finish"/>.
/// </summary>
/// <param name="sounds">Its table, as in <c>new AudioDB&lt;PondAudioDB&gt;()</c>.</param>
/// <param name="paper">The colour of its cover.</param>
[NeedsPlayer]
public abstract class MiniGame(BaseAudioContainer? sounds = null, string paper = Colour.Teal) : Storyboard
{
    /// <summary>The order of the buttons' canvas. A game's own canvases stay below it.</summary>
    public const int ButtonsOrder = 500;

    static readonly AudioDB<GameUIAudioDB.Clips> buttonSounds = new();

    Action? hush;

    public BackButton Back { get; private set; } = null!;

    public AnalyticsHandler Analytics { get; private set; } = null!;

    public FUEHand Hand { get; private set; } = null!;

    protected sealed override IEnumerable<Asset> CommonNeeds =>
        [
            buttonSounds,
            FUEHand.Template,
            PauseMenuSceneCaller.Template,
            .. PaperCover.Needs,
            .. sounds == null ? [] : (Asset[])[sounds],
        ];

    protected sealed override void CastCommon()
    {
        Object.Add(new Spotlight());
        Put("Gate", new InputController());
        if (sounds != null)
            Put("Sounds", new AudioHandler(sounds));
        Put("Button sounds", new AudioHandler(buttonSounds));
        Analytics = Put("Analytics", new AnalyticsHandler());
        Hand = VadavizezaUtilities.CreateFueHand();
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

    /// <summary>Plays a line in place of the one before it, so that nobody talks over themselves.</summary>
    protected Beat Say<T>(T line)
        where T : struct, Enum
    {
        hush?.Invoke();
        hush = () => line.Stop();
        return line.Play();
    }

    /// <summary>For the scenery: a finger that lands beside everything gets an answer, too.</summary>
    protected static Tappable Sparkling<T>(T sound)
        where T : struct, Enum =>
        new() { Tapped = { () => sound.Play(), () => Particles.Burst(ParticleKind.Sparks, Input.InWorld) } };

    /// <summary>Waits for the child, and gives a hint whenever it has left the screen alone for so many seconds.</summary>
    protected Beat Ask(Beat answer, Func<Beat> hint, float hintAfter = 6) => Wait.For(Asking(answer, hint, hintAfter));

    /// <summary>Reports the game as completed, and leaves it.</summary>
    protected void Finish() => StartRoutine(Leave());

    Story Asking(Beat answer, Func<Beat> hint, float hintAfter)
    {
        var touch = Wait.Until(() => Input.IsPressed && !PauseMenuController.Pause);
        while (!answer.IsOver)
        {
            if (touch.IsOver)
                yield return Wait.Until(() => answer.IsOver || !touch.IsOver);
            var silence = Wait.Seconds(hintAfter);
            yield return Wait.Any(answer, touch, silence);
            if (answer.IsOver || !silence.IsOver)
                continue;
            yield return Wait.Any(answer, touch, hint());
            Hand.Hide();
        }
    }

    Story Leave()
    {
        while (PauseMenuController.Pause)
            yield return Wait.Frame;
        if (Back.IsLeaving)
            yield break;
        Analytics.CompleteGame();
        Back.OnBackToMissionArea();
    }

    /// <summary>A game opens beside other scenes; what it makes must be its own from the first hook on.</summary>
    sealed class Spotlight : Component
    {
        protected override void OnCreated() => Scenes.Active = Object.Scene;
    }
}
