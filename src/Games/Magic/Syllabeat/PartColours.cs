namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>The first part of each word has one colour, the second another. They come with the game's row.</summary>
static class PartColours
{
    static readonly Rgba[] usual = [Colour.Coral, Colour.Lapis, Colour.Moss, Colour.Bark];

    public static Rgba OfPart(this ColorCode? colours, int part)
    {
        string?[] given =
        [
            colours?.SkillHighlightColor1,
            colours?.SkillHighlightColor2,
            colours?.SkillHighlightColor3,
            colours?.SkillHighlightColor4,
        ];
        return Rgba.TryParse(given[part % given.Length], out var colour) ? colour : usual[part % usual.Length];
    }
}
