using Corvanta.Look;
using Corvanta.Look.Paper;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Vadavizeza;

/// <summary>An item of the lesson as a word, a picture or a mere sound. It swells while it is said.</summary>
/// <param name="size">The width that it has, in units.</param>
public sealed class Emblem(LetterColours colours, float size, int order) : Component
{
    public static readonly Sheet Sheet = new("emblem");

    // As many of them as wide as high fill a line.
    const float WidthOfLetters = 1.8f;

    static readonly Sprite waves = Sheet.Add("waves", DrawWaves, lift: 3);

    readonly TextRenderer text = new("", size * 0.62f)
    {
        Area = new Vector2(size, size * 0.75f),
        AutoSize = (size * 0.15f, size * 0.62f),
        Wraps = false,
        HasTags = true,
        Order = order,
    };

    StandardCurriculumData? item;
    StageObject? picture;

    /// <summary>Of the longest word among its neighbours: all of them are written in one size.</summary>
    public int Letters
    {
        init => text.AutoSize = (size * 0.15f, size * Math.Min(0.62f, WidthOfLetters / value));
    }

    /// <summary>An item that has no picture shows its text.</summary>
    public void Show(StandardCurriculumData shown, Guise guise, bool isColoured)
    {
        Clear();
        item = shown;
        if (guise == Guise.Sound)
            picture = Object.Put("Waves", new SpriteRenderer(waves) { Order = order }).Object;
        else if (guise == Guise.Picture && shown.Image != null)
            picture = Object.PutPicture(shown.Image, size * 0.9f, order).Object.Parent;
        else
            text.Text = isColoured && shown.IsColored ? shown.ColoredText : shown.Text;
    }

    public void Clear()
    {
        picture?.Destroy();
        picture = null;
        item = null;
        text.Text = "";
        text.Colour = colours.TextNormalColor;
    }

    /// <summary>Until it has been said.</summary>
    public Beat Read() =>
        this.DoAudioHighlight(item?.Audio, text, colours.TextHighlightColor, colours.StrokeHighlightColor, scale: 1.2f);

    protected override void OnCreated() => Object.Add(text);

    // What can only be heard.
    static void DrawWaves(SKCanvas c)
    {
        c.Cut(Join(Box(-66, -24, 40, 48, 8), D("M-40 -22 L0 -56 V56 L-40 22Z")), Colour.Teal, 3);
        foreach (var reach in new[] { 26, 54 })
            c.Cut(
                Strip(D($"M{reach - 4} {-reach * .7f} Q{reach + 18} 0 {reach - 4} {reach * .7f}"), 13),
                Colour.Coral,
                2
            );
    }
}
