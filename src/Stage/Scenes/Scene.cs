using System.Diagnostics;

namespace Corvanta.Stage;

/// <summary>The objects that come and go together. A <see cref="Storyboard"/> says who they are.</summary>
public sealed class Scene
{
    internal Scene(string name) => Name = name;

    public string Name { get; }

    /// <summary>From its first creation hook until it is unloaded.</summary>
    public bool IsLoaded { get; internal set; }

    /// <summary>A snapshot, inactive ones included.</summary>
    public IReadOnlyList<StageObject> Roots => [.. RootList];

    /// <summary>Since it was asked for, but for the time in which it was ready and held back.</summary>
    public TimeSpan Awaited => Waiting.Elapsed;

    internal Storyboard? Storyboard { get; init; }

    internal Stopwatch Waiting { get; init; } = new();

    internal List<StageObject> RootList { get; } = [];

    internal IReadOnlyList<Asset> Assets { get; init; } = [];

    public override string ToString() => Name;
}
