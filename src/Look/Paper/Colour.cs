namespace Corvanta.Look.Paper;

/// <summary>The whole palette. Nothing else may be used.</summary>
public static class Colour
{
    public const string Ink = "#2B2340";
    public const string Plum = "#5B3C66";
    public const string Cream = "#FFF4DF";
    public const string Sand = "#F3D9AC";
    public const string Kraft = "#CB9660";
    public const string Bark = "#85523B";
    public const string Coral = "#E25A3E";
    public const string Rose = "#F3A892";
    public const string Marigold = "#F3B03E";
    public const string Leaf = "#86B04F";
    public const string Moss = "#46825A";
    public const string Pine = "#215250";
    public const string Teal = "#2F8B8B";
    public const string Egg = "#9BD2CB";
    public const string Lapis = "#3450A6";
    public const string Lilac = "#B9A0D3";
}
