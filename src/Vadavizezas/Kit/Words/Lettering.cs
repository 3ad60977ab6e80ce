namespace Corvanta.Vadavizeza;

/// <summary>A letter or word that lights up while it is read. What is taught in it stands out.</summary>
/// <param name="colours">Those of the lesson.</param>
/// <param name="size">In units, as long as it fits its <paramref name="area"/>.</param>
public sealed class Lettering(LetterColours colours, float size, Vector2 area) : Component
{
    const float Smallest = 0.1f;

    readonly TextRenderer text = In(area, size);

    public int Order
    {
        set => text.Order = value;
    }

    /// <summary>The bare letters, for games that light them up in their own way: on one line, as large as fits the room.</summary>
    public static TextRenderer In(Vector2 room, float largest, int order = 0) =>
        new("", largest)
        {
            Area = room,
            AutoSize = (Smallest, largest),
            Wraps = false,
            Level = Level.Midline,
            Lift = 0.02f,
            Order = order,
        };

    /// <summary>Of all its letters, in place of the lesson's.</summary>
    public Rgba Colour
    {
        set => text.Colour = value;
    }

    /// <param name="taught">The part that the lesson is about; all of it, if none is named.</param>
    public void Write(string word, string? taught = null)
    {
        text.Text = word;
        text.Colour = colours.TextNormalColor;
        taught ??= word;
        var start = word.IndexOf(taught, StringComparison.OrdinalIgnoreCase);
        if (start >= 0)
            text.Tint(start, taught.Length, colours.Skill1Color);
    }

    /// <summary>Until it has been said.</summary>
    public Beat Read(SoundClip? clip) =>
        this.DoAudioHighlight(clip, text, colours.TextHighlightColor, colours.StrokeHighlightColor, scale: 1.2f);

    protected override void OnCreated() => Object.Add(text);
}
