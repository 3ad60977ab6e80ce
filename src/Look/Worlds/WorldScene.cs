namespace Corvanta.Look.Worlds;

/// <summary>A world screen: all items from back to front, and where the lamp hangs.</summary>
public sealed record WorldScene(
    string Scene,
    string Title,
    string Mood,
    WorldItem[] Items,
    float Lx = .3f,
    float Ly = .16f,
    float Lk = 1
);
