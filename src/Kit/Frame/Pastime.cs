namespace Corvanta.Kit;

/// <summary>Tells a child that plays from one that only taps the scenery, and wants to see what comes next.</summary>
static class Pastime
{
    // Whatever fills so much of the stage is no toy, even if it rustles.
    const float ShareOfScenery = 0.5f;

    static Memory Kept => Theatre.Keep<Memory>();

    /// <summary>The last touch has met nothing but scenery, or nobody at all.</summary>
    public static bool IsIdle => Kept.IsOnScenery || Input.IsUnanswered;

    /// <summary>From now on.</summary>
    public static void Watch() => Theatre.Keep<Memory>();

    /// <summary>The one of this moment has.</summary>
    public static void NoteIdlePress() => Kept.IsOnScenery = true;

    static bool MeetsScenery() =>
        Picking.Front(Input.Position)?.Object is not { } touched
        || Sight.Extent(touched) is { Size: var size }
            && size.X * size.Y >= ShareOfScenery * Screen.Width * Screen.Height;

    sealed class Memory
    {
        // Before the toy hears of it, which may burst or fly off.
        public Memory() => Theatre.Current.On(FrameStage.Tasks, Look);

        public bool IsOnScenery { get; set; }

        void Look()
        {
            if (Input.PressBegan)
                IsOnScenery = MeetsScenery();
        }
    }
}
