namespace Corvanta.Core;

/// <summary>Tells a child that plays from one that only taps the scenery, and waits for what comes next.</summary>
static class Pastime
{
    /// <summary>The last touch has met nothing but scenery.</summary>
    public static bool IsIdle => Theatre.Keep<Memory>().IdlePress == Input.Presses;

    /// <summary>The one of this moment has.</summary>
    public static void NoteIdlePress() => Theatre.Keep<Memory>().IdlePress = Input.Presses;

    sealed class Memory
    {
        public int IdlePress { get; set; } = -1;
    }
}
