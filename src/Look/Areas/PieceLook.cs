namespace Corvanta.Look.Areas;

/// <summary>
/// What a piece shows now: T = its surprise (0 rest, 1 fully out), a bot in it, how far the bot peeks (0
/// hidden, 1 out), two colours.
/// </summary>
public sealed record PieceLook(float T = 0, Pose? Bot = null, float Peek = 1, string? A = null, string? B = null);
