namespace Corvanta.Look.Worlds.Travel;

/// <summary>Zore in the air, for particles.</summary>
public static class ZoreParts
{
    public static Sheet Sheet { get; } = new("zore");

    /// <summary>One unit across.</summary>
    public static Sprite Zore { get; } = Sheet.Add("zore", c => HeadquartersPictures.Zore(c, 0, 0, 47), lift: 5);

    /// <summary>A sun of paper, behind what has been earned.</summary>
    public static Sprite Rays { get; } =
        Sheet.Add(
            "rays",
            c =>
            {
                c.Cut(Star(0, 0, 370, 16, .8f), Colour.Marigold, 9, Dots(Tone(Colour.Marigold, .3f), 5, 40, .6f));
                c.Cut(Star(0, 0, 300, 16, .84f, -79), "#FFE9B0", 6);
            }
        );
}
