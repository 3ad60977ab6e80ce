namespace Corvanta.Stage;

/// <summary>What a cue invites a hand to do.</summary>
abstract record Gesture
{
    public sealed record Press(float Seconds) : Gesture
    {
        public override string ToString() => Seconds > 0 ? "hold" : "tap";
    }

    public sealed record Drag(StageObject To) : Gesture
    {
        public override string ToString() => $"drag to {To.Name}";
    }

    public sealed record Trace(IReadOnlyList<Vector2> Points) : Gesture
    {
        public override string ToString() => "trace";
    }

    /// <summary>It may be a password, so its text is never told.</summary>
    public sealed record Write(string Text) : Gesture
    {
        public override string ToString() => "type";
    }
}
