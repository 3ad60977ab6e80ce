using Corvanta.Look.Paper;

namespace Corvanta.Vadavizeza;

/// <summary>The colours of a game's letters. A lesson brings them.</summary>
public record LetterColours
{
    public Rgba TextNormalColor { get; set; } = Colour.Ink;
    public Rgba TextHighlightColor { get; set; } = Colour.Teal;
    public Rgba StrokeNormalColor { get; set; } = Colour.Cream;
    public Rgba StrokeHighlightColor { get; set; } = Colour.Cream;

    /// <summary>Of letters that have been learnt.</summary>
    public Rgba Skill1Color { get; set; } = Colour.Coral;

    /// <summary>One that cannot be read stays as it is.</summary>
    public void Take(ColorCode? row)
    {
        TextNormalColor = Read(row?.BaseColor, TextNormalColor);
        TextHighlightColor = Read(row?.AudioHighlightColor, TextHighlightColor);
        StrokeNormalColor = Read(row?.BaseOutlineColor, StrokeNormalColor);
        StrokeHighlightColor = Read(row?.AudioHighlightOutlineColor, StrokeHighlightColor);
        Skill1Color = Read(row?.SkillHighlightColor1, Skill1Color);
    }

    /// <summary>Gives letters the colours of being spoken, or takes them back.</summary>
    public void Highlight(TextRenderer text, bool isSpoken, float seconds = 0.2f)
    {
        text.TintTo(isSpoken ? TextHighlightColor : TextNormalColor, seconds);
        text.TintOutlineTo(isSpoken ? StrokeHighlightColor : StrokeNormalColor, seconds);
    }

    static Rgba Read(string? html, Rgba otherwise) => Rgba.TryParse(html, out var colour) ? colour : otherwise;
}
