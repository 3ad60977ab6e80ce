namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>The first part of each word has one colour, the second another. They come with the game's row.</summary>
static class PartColours
{
    public static Rgba OfPart(this ColorCode? colours, int part) =>
        (part % 4) switch
        {
            0 => colours?.SkillHighlightColor1 ?? Colour.Coral,
            1 => colours?.SkillHighlightColor2 ?? Colour.Lapis,
            2 => colours?.SkillHighlightColor3 ?? Colour.Moss,
            _ => colours?.SkillHighlightColor4 ?? Colour.Bark,
        };
}
