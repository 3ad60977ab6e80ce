namespace Corvanta.Look.Worlds;

/// <summary>
/// One sheet or thing of a world screen, drawn at its place. Kind: ' ' scenery, 't' answers taps, 'p' opens
/// the game, 'f' hidden factoid. Draw's number is the surprise, 0 to 1.
/// </summary>
public sealed record WorldItem(char Kind, string Name, string Does, Action<SKCanvas, float> Draw);
