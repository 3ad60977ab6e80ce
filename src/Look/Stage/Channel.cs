namespace Corvanta.Look.Stage;

/// <summary>What a track of a motion changes.</summary>
public enum Channel
{
    Turn,
    X,
    Y,
    Squash,
    Size,
    Look,
}
