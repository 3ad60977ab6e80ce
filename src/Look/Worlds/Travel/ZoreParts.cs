namespace Corvanta.Look.Worlds.Travel;

/// <summary>Zore in the air, for particles.</summary>
public static class ZoreParts
{
    public static Sheet Sheet { get; } = new("zore");

    /// <summary>One unit across.</summary>
    public static Sprite Zore { get; } = Sheet.Add("zore", c => HeadquartersPictures.Zore(c, 0, 0, 47), lift: 5);
}
