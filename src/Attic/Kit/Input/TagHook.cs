namespace Corvanta.Dovodizudud;

/// <summary>A text by which a game finds an object.</summary>
public sealed class TagHook(string tag) : Component
{
    public string Tag { get; set; } = tag;
}
