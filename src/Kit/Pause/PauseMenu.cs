using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.Vadavizeza;

/// <summary>The interval: curtains close over the darkened game, and the menu is let down between them.</summary>
[Scene(SceneName)]
public sealed class PauseMenu : Storyboard
{
    public const string SceneName = "PauseMenu";

    const int InFront = PlayedGame.ButtonsOrder + 100;
    const float SwitchRadius = 72;
    const float SwitchesApart = 210;

    static readonly AudioDB<PauseMenuAudioDB.Clips> sounds = new();

    readonly PauseMenuController menu = new();
    Button skip = null!;
    Button[] onPlate = [];

    protected override IEnumerable<Asset> Needs =>
        [sounds, PauseScenery.Sheet, Widget.Kit, Robin.Front, Rurizu.Front, .. PaperCover.Needs];

    protected override void Cast()
    {
        // Switched off, it plays on when all other handlers are paused.
        Put("Sounds", new AudioHandler(sounds) { Enabled = false });
        var canvas = Put("Interval", new Canvas { Order = InFront });
        canvas.Put("Dark", Panel.Whole(), new Image { Colour = "#2B1C4600" });
        canvas.PutPaper("Left curtain", PauseScenery.LeftCurtain);
        canvas.PutPaper("Right curtain", PauseScenery.RightCurtain);
        canvas.PutActor("Rurizu", new Actor(Rurizu.Front) { Unscaled = true, Gaze = new(0.9f, 0.3f) }, default, 1.3f);
        var robin = canvas.PutActor(
            "Robin",
            new Actor(Robin.Front) { Unscaled = true, FacesLeft = true },
            default,
            1.05f
        );
        robin.SpeaksAs("Robin");
        HangButtons(canvas.PutPaper("Mobile", PauseScenery.Mobile));
        canvas.PutPaper("Valance", PauseScenery.Valance);

        menu.RobinPauseIdleTimeline = canvas.Object.Add(new TimelinePlayer(PauseCues.Idling()) { Unscaled = true });
        menu.PauseTimeline = canvas.Object.Add(new TimelinePlayer(PauseCues.Interval(menu, Offer)) { Unscaled = true });
        menu.SpritesRoot = canvas.Object;
        menu.Cover = Put("Cover", new PaperCover(Colour.Plum) { Order = 1 });
        canvas.Object.IsOn = false;
        Object.Add(menu);
    }

    // Opened by itself, it pauses the empty stage.
    protected override Story Play()
    {
        if (Scenes.All.Count > 1)
            yield break;
        menu.OnPauseClick(null);
        yield return Wait.While(() => PauseMenuController.Pause);
        Object.Add(Cue.End());
    }

    void HangButtons(Image mobile)
    {
        var play = mobile.PutRoundButton(Sign.Play, new(0, -520), Colour.Teal, CueRole.Wanted, radius: 190);
        play.TakesEscape = true;
        play.Clicked.Add(() => menu.ToggleMainPauseTimeline(true));
        play.Object.Add(Cue.Hint().While(() => menu.RobinPauseIdleTimeline.Time > PauseCues.BeckonsAt));
        Hang(mobile, Sign.Back, -1, Colour.Marigold, menu.OnLeaveClick);
        Hang(mobile, Sign.Again, 1, Colour.Plum, menu.OnRestartClick);

        var music = mobile.PutRoundButton(Sign.Note, default, Colour.Teal, CueRole.Toy, SwitchRadius);
        var effects = mobile.PutRoundButton(Sign.Speaker, default, Colour.Coral, CueRole.Toy, SwitchRadius);
        skip = mobile.PutRoundButton(Sign.Next, default, Colour.Plum, radius: SwitchRadius);
        skip.Clicked.Add(menu.OnSkipClick);
        menu.BGMButton = AsSwitch(music, menu.OnMusic);
        menu.SFXButton = AsSwitch(effects, menu.OnSFX);
        onPlate = [music, effects, skip];
    }

    static void Hang(Image mobile, Sprite sign, int side, string colour, Action act)
    {
        var button = mobile.PutRoundButton(sign, new(side * 310, -660), colour, radius: 104);
        button.PutPaper("Thread", PauseScenery.Thread).Object.SiblingIndex = 0;
        button.Clicked.Add(act);
    }

    static Animator AsSwitch(Button button, Action flip)
    {
        button.Pressed.Clear();
        button.Clicked.Add(flip);
        button.Face!.PutPaper("Tape", PauseScenery.Tape);
        return button.Object.Add(new Animator(PauseCues.Switch) { Unscaled = true });
    }

    /// <summary>Shows only the buttons that would do something.</summary>
    void Offer()
    {
        skip.Object.IsOn = PauseMenuController.CanSkip;
        var middle = skip.Object.IsOn ? 1 : 0.5f;
        for (var place = 0; place < onPlate.Length; place++)
            onPlate[place].Object.LocalPosition = new Vector3((place - middle) * SwitchesApart, -912, 0);
    }
}
