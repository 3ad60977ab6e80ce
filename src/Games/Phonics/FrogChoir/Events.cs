namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>What the blocks listen for.</summary>
public static class Events
{
    /// <summary>Whoever raises it ends a block's call for attention.</summary>
    public static ref Action? OnObjectTapped => ref Theatre.Keep<State>().ObjectTapped;

    sealed class State
    {
        public Action? ObjectTapped;
    }
}
