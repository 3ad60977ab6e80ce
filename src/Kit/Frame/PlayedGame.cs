using Corvanta.Dovodizudud.GameUI;

namespace Corvanta.Kit;

/// <summary>
/// The storyboard of a game, in either half. It brings the input gate, the player of the game's sounds, the back and
/// pause buttons, the hand, and the voice that leads the child. Its half adds what it asks, and keeps, of the child.
/// </summary>
/// <param name="sounds">Its table, as in <c>new AudioDB&lt;PondAudioDB&gt;()</c>.</param>
public abstract partial class PlayedGame(BaseAudioContainer? sounds) : Storyboard
{
    /// <summary>The order of the buttons' canvas. A game's own canvases stay below it.</summary>
    public const int ButtonsOrder = 500;

    static readonly AudioDB<GameUIAudioDB.Clips> buttonSounds = new();

    Action? hush;
    Func<Beat>? task;
    Func<Beat>? named;
    Enum? said;
    Question? saidOf;
    Beat? saying;
    SoundTable? guideLines;
    WayOut way = null!;

    public FUEHand Hand { get; private set; } = null!;

    /// <summary>Says what there is to do, and praises, by itself.</summary>
    public Guide Guide { get; private set; } = null!;

    /// <summary>The child has chosen to go, or the game has come to its end.</summary>
    public bool IsLeaving => way.IsLeaving;

    /// <summary>For tests: it has been won.</summary>
    internal bool IsComplete { get; private set; }

    /// <summary>The scene whose lines the guide speaks; most have their own.</summary>
    protected virtual string GuidedAs => OpenedAs;

    /// <summary>What is said at a moment for which the scene has no words of its own.</summary>
    protected virtual SoundEntry? SpareLine(Moment moment) => null;

    protected override IEnumerable<Asset> CommonNeeds =>
        [
            buttonSounds,
            FUEHand.Template,
            PauseMenuSceneCaller.Template,
            .. PaperCover.Needs,
            .. sounds == null ? [] : (Asset[])[sounds],
            .. (guideLines = Guide.TableOf(GuidedAs)) == null ? [] : (Asset[])[guideLines],
        ];

    protected sealed override void CastCommon()
    {
        Object.Add(new Spotlight());
        Put("Gate", new InputController());
        if (sounds != null)
            Put("Sounds", new AudioHandler(sounds));
        Put("Button sounds", new AudioHandler(buttonSounds));
        Hand = FUEHand.Create();
        Guide = Put("Guide", new Guide(guideLines, SpareLine));
        // What speaks of the first letter, or of closed doors, is true only then.
        foreach (var moment in Enum.GetValues<Moment>())
            Guide.Add(moment, $"{moment}AtFirst", () => IsAtFirst);
        Guide.IsHelped = () => IsHelped || DoneBy == Doer.Hand;
        // "You found them all!"
        Guide.Add(Moment.Done, "DoneByChild", () => Bookmark.HasTried && Tutor.Pupil.IsAllByChild);
        if (Guide.Knows(Moment.Help))
            (Hand.Speaks, Hand.Shown) = (false, Guide.Help);
        way = CastHalf(Put("Back button", new Canvas { Order = ButtonsOrder }));
        PauseMenuSceneCaller.Template.Copy();
    }

    /// <summary>Puts on stage what the games of this half have besides, and its way out on the canvas.</summary>
    protected abstract WayOut CastHalf(Canvas buttons);

    /// <summary>For the scenery: a finger that lands beside everything gets an answer, too.</summary>
    protected static Tappable Sparkling<T>(T sound)
        where T : struct, Enum => new() { Tapped = { () => sound.Play(), Sparkle } };

    /// <summary>The finger has met nothing that has more to answer.</summary>
    protected static void Sparkle()
    {
        Particles.Burst(ParticleKind.Sparks, Input.InWorld);
        Pastime.NoteIdlePress();
    }

    /// <summary>
    /// Reports the game as completed. Before a long ending, since a child may leave during that; and also while it leaves.
    /// </summary>
    protected void Complete()
    {
        if (IsComplete)
            return;
        IsComplete = true;
        OnCompleted();
    }

    /// <summary>Reports the game as completed, lets the last words be heard, and leaves.</summary>
    /// <param name="isStageEmpty">All have gone, and whoever still touches something has nothing to play with.</param>
    protected void Finish(bool isStageEmpty = false) => StartRoutine(Leave(isStageEmpty));

    /// <summary>Once, when the child has come to the end.</summary>
    protected virtual void OnCompleted() { }

    Story Leave(bool isStageEmpty)
    {
        yield return Wait.While(() => PauseMenuController.Pause);
        Complete();
        yield return Guide.SayOnce(Moment.Done);
        // Nobody is taken away from what it is playing with. Who taps the scenery wants to see what comes next.
        yield return Wait.Until(() =>
            isStageEmpty || Pastime.IsIdle || !Input.IsPressed && Clock.Time > Guide.LastTouch + Patience.Thinking
        );
        yield return Wait.While(() => Guide.IsSpeaking || PauseMenuController.Pause);
        way.Leave();
    }

    /// <summary>A game opens beside other scenes; what it makes must be its own from the first hook on.</summary>
    sealed class Spotlight : Component
    {
        protected override void OnCreated() => Scenes.Active = Object.Scene;
    }
}
