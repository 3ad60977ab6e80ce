namespace Corvanta.Kit;

/// <summary>Tells a child that plays from one that only taps the scenery, and wants to see what comes next.</summary>
static class Pastime
{
    // Whatever fills so much of the stage is no toy, even if it rustles.
    const float ShareOfScenery = 0.5f;

    static Memory Kept => Theatre.Keep<Memory>();

    /// <summary>The last touch has met nothing but scenery, or nobody at all.</summary>
    public static bool IsIdle
    {
        get
        {
            if (Kept.Press != Input.Presses)
                (Kept.Press, Kept.IsOnScenery) = (Input.Presses, MeetsScenery());
            return Kept.IsOnScenery || Input.IsUnanswered;
        }
    }

    /// <summary>The one of this moment has.</summary>
    public static void NoteIdlePress() => (Kept.Press, Kept.IsOnScenery) = (Input.Presses, true);

    static bool MeetsScenery() =>
        Picking.Front(Input.Position)?.Object is not { } touched
        || Sight.Extent(touched) is { Size: var size }
            && size.X * size.Y >= ShareOfScenery * Screen.Width * Screen.Height;

    sealed class Memory
    {
        public int Press { get; set; } = -1;

        public bool IsOnScenery { get; set; }
    }
}
