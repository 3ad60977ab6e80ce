namespace Corvanta.Zadarid;

/// <summary>The way from a classic game back to the place on the map where it is played.</summary>
public sealed class BackToWorld(Button button, Cover clouds) : WayOut(button, clouds)
{
    public static BackToWorld PutOn(Canvas canvas, Cover clouds) =>
        PutOn(canvas, button => new BackToWorld(button, clouds));

    /// <summary>A scene to which it leads instead, as on a child's first day.</summary>
    public string? LeadsTo { get; set; }

    protected override void OnCreated() => FadeTime = CloudTransitionHandlerInUICanvas.Seconds;

    protected override Action GetReady()
    {
        Constants.LAUNCH_WORLD_SCREEN = LeadsTo == null;
        return () =>
        {
            Clock.Scale = IsAutomating ? Clock.Scale : 1;
            Intermission.GoOnTo(LeadsTo ?? Loading.SceneName);
        };
    }
}
