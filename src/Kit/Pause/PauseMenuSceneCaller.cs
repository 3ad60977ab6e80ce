using Corvanta.Look.Paper;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.Vadavizeza;

/// <summary>A game's pause button, which loads the menu's scene. Escape pauses too, and so does leaving the window.</summary>
public sealed class PauseMenuSceneCaller(Animator figure) : Component
{
    SceneLoad? load;

    [BuiltIn("Prefabs/PauseMenu")]
    public static Template Template { get; } = new("PauseMenu", Build, Widget.Kit, PauseScenery.ButtonSheet);

    public static event Action<Animator>? OnPauseButtonSelected
    {
        add => Kept.Selected += value;
        remove => Kept.Selected -= value;
    }

    /// <summary>The menu's scene begins to load.</summary>
    public static event Action<SceneLoad>? Loading
    {
        add => Kept.Loading += value;
        remove => Kept.Loading -= value;
    }

    public Animator RobinButtonAnimator => figure;

    static State Kept => Theatre.Keep<State>();

    /// <summary>Nothing happens before the menu has loaded, or while the game is being left.</summary>
    [Operation]
    public void OnPauseClick()
    {
        if (Kept.Caller != this || Find.First<WayOut>() is { IsLeaving: true })
            return;
        Log.Info("pause button tapped");
        Kept.Selected?.Invoke(figure);
    }

    protected override void OnCreated()
    {
        if (Kept.Caller.IsAlive())
        {
            Object.IsOn = false;
            return;
        }
        Kept.Caller = this;
        Input.FocusChanged += PauseWhileAway;
        // The menu stays through a restart.
        if (!Scenes.IsLoaded(PauseMenu.SceneName))
        {
            load = Scenes.LoadInBackground(PauseMenu.SceneName, LoadMode.Additive);
            Kept.Loading?.Invoke(load);
        }
    }

    protected override void OnDestroyed()
    {
        if (Kept.Caller != this)
            return;
        Kept.Caller = null;
        Input.FocusChanged -= PauseWhileAway;
        load?.Drop();
        Find.First<PauseMenuController>()?.OnBackToGame();
    }

    static void Build(StageObject made)
    {
        var canvas = made.Add(new Canvas { Order = PlayedGame.ButtonsOrder });
        var figure = canvas.Object.Put("Hook", new Panel(), Canvas.Spot(1816, 108)).Object.Put("Robin", new Animator());
        var button = figure.PutRoundButton(Sign.Pause, colour: Colour.Teal, radius: 62);
        button.Face!.Put("Roof", new Image(PauseScenery.Roof) { Catches = false });
        button.TakesEscape = true;
        button.Pressed.Clear();
        button.Clicked.Add(made.Add(new PauseMenuSceneCaller(figure)).OnPauseClick);
    }

    void PauseWhileAway(bool hasFocus)
    {
        if (!hasFocus)
            OnPauseClick();
    }

    sealed class State
    {
        public PauseMenuSceneCaller? Caller { get; set; }
        public Action<Animator>? Selected { get; set; }
        public Action<SceneLoad>? Loading { get; set; }
    }
}
