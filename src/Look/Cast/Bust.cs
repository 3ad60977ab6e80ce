namespace Corvanta.Look.Cast;

/// <summary>
/// An avatar's head and shoulders in three moods, the pivot at the lower edge. Each has a sheet of its own, so that
/// only a family's own faces are ever baked.
/// </summary>
public sealed class Bust
{
    const float Size = 1.28f;

    internal Bust(string name, int face)
    {
        Sheet = new Sheet($"bust-{name}") { Zoom = 1.35f };
        Smiling = Add("smiling", new Pose());
        Blinking = Add("blinking", new Pose { Eyes = "shut" });
        Laughing = Add("laughing", new Pose { Eyes = "happy", Mouth = "open" });

        Sprite Add(string mood, Pose pose) => Sheet.Add(mood, c => Folk.Bust(c, 0, 0, Size, face, pose));
    }

    public Sheet Sheet { get; }
    public Sprite Smiling { get; }
    public Sprite Blinking { get; }
    public Sprite Laughing { get; }
}
