namespace Corvanta.Stage.Desktop;

/// <summary>The size is for a display of the usual density; a denser one gets as many more pixels.</summary>
public sealed record WindowOptions(string Title, int Width, int Height)
{
    public bool UsesOpenGl { get; init; } = true;

    /// <summary>Each picture is shown between two of the display's, so that nothing tears.</summary>
    public bool WaitsForDisplay { get; init; } = true;
}
