namespace Corvanta.Vadavizeza;

/// <summary>Owns the sheet of paper behind which a game opens. Of several, the newest counts.</summary>
public sealed class FadeInOutController(PaperCover cover) : Component
{
    public float fadeinTime = 2;

    public PaperCover FadeIn => cover;

    static FadeInOutController? Current => Theatre.Keep<State>().Current.OrNone();

    /// <summary>The sheet leaves during a pause too; whoever waits for it counts game time.</summary>
    public static Story FadeInOnEnterGame()
    {
        var entry = Current ?? throw new InvalidOperationException("The scene has no entry cover.");
        Log.Info($"StartTime : {(float)Clock.Time}");
        entry.FadeIn.Shut();
        entry.FadeIn.Open(entry.fadeinTime);
        yield return Wait.Seconds(entry.fadeinTime);
    }

    /// <summary>Covers the stage again, at once.</summary>
    public static void ResetAlphaOfFadeInImage() => Current?.FadeIn.Shut();

    [Operation]
    public void DebugFadein() => FadeInOnEnterGame().Start(this);

    protected override void OnCreated()
    {
        Theatre.Keep<State>().Current = this;
        cover.TakeOver();
    }

    sealed class State
    {
        public FadeInOutController? Current { get; set; }
    }
}
