namespace Corvanta.Dovodizudud;

/// <summary>Names for the <see cref="StageObject.Layer"/>s by which cameras and casters choose.</summary>
public static class ObjectLayers
{
    public const int Default = 0;
    public const int UI = 5;

    /// <summary>For what a second camera shows in front of all else.</summary>
    public const int Foreground = 8;

    public static int Named(string name) =>
        name switch
        {
            nameof(Default) => Default,
            nameof(UI) => UI,
            nameof(Foreground) => Foreground,
            _ => throw new ArgumentException($"There is no layer \"{name}\"."),
        };
}
