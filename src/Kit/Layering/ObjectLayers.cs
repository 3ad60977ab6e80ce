namespace Corvanta.Kit;

/// <summary>Names for the <see cref="StageObject.Layer"/>s by which cameras and casters choose.</summary>
public static class ObjectLayers
{
    public const int Default = 0;
    public const int UI = 5;

    /// <summary>For what a second camera shows in front of all else.</summary>
    public const int Foreground = 8;

    static readonly Dictionary<string, int> numbers = new()
    {
        [nameof(Default)] = Default,
        ["TransparentFX"] = 1,
        ["Ignore Raycast"] = 2,
        ["Water"] = 4,
        [nameof(UI)] = UI,
        [nameof(Foreground)] = Foreground,
        ["Map"] = 9,
        ["Food"] = 10,
        ["MsRidav"] = 11,
    };

    public static int Named(string name) =>
        numbers.TryGetValue(name, out var number)
            ? number
            : throw new ArgumentException($"There is no layer \"{name}\".");
}
