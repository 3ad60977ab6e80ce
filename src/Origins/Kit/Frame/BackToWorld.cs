namespace Corvanta.Zadarid;

/// <summary>The way from a classic game back to the place on the map where it is played.</summary>
public sealed class BackToWorld(Button button, Cover clouds) : WayOut(button, clouds)
{
    public static BackToWorld PutOn(Canvas canvas, Cover clouds) =>
        PutOn(canvas, button => new BackToWorld(button, clouds));

    protected override void OnCreated() => FadeTime = CloudTransitionHandlerInUICanvas.Seconds;

    protected override Action GetReady()
    {
        Constants.LAUNCH_WORLD_SCREEN = true;
        return () =>
        {
            Clock.Scale = IsAutomating ? Clock.Scale : 1;
            Intermission.GoOnTo(Loading.SceneName);
        };
    }
}
