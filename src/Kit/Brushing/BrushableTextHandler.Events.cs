namespace Corvanta.Dovodizudud;

// What it tells. Listeners hear every handler, and leave when they are destroyed.
public sealed partial class BrushableTextHandler
{
    /// <summary>A dot was taken: with the share of all dots that are done.</summary>
    public static event Action<float, BrushingSegment>? OnBrushed
    {
        add => Listeners.Brushed += value;
        remove => Listeners.Brushed -= value;
    }

    /// <summary>After the last dot, once for each text.</summary>
    public static event Action? OnBrushingComplete
    {
        add => Listeners.Complete += value;
        remove => Listeners.Complete -= value;
    }

    /// <summary>In every frame in which the finger is on the text.</summary>
    public static event Action? OnBrushedInsideText
    {
        add => Listeners.Inside += value;
        remove => Listeners.Inside -= value;
    }

    /// <summary>In every frame in which it is beside it.</summary>
    public static event Action? OnBrushedOutsideText
    {
        add => Listeners.Outside += value;
        remove => Listeners.Outside -= value;
    }

    public static event Action? OnBrushingStarted
    {
        add => Listeners.Started += value;
        remove => Listeners.Started -= value;
    }

    /// <summary>The finger was lifted or lost, or brushing was switched off.</summary>
    public static event Action? OnBrushingEnded
    {
        add => Listeners.Ended += value;
        remove => Listeners.Ended -= value;
    }

    public static event Action? OnStartedBrushingOutsideText
    {
        add => Listeners.StartedOutside += value;
        remove => Listeners.StartedOutside -= value;
    }

    static Ears Listeners => Theatre.Keep<Ears>();

    sealed class Ears
    {
        public Action<float, BrushingSegment>? Brushed;
        public Action? Complete;
        public Action? Inside;
        public Action? Outside;
        public Action? Started;
        public Action? Ended;
        public Action? StartedOutside;
    }
}
