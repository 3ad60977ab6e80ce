namespace Corvanta.Look.Paper;

/// <summary>
/// For things whose colour a child hears or has to name. The palette is warmer: what it has for yellow, a child calls orange.
/// </summary>
public static class Crayon
{
    public const string Red = "#D93F31";
    public const string Orange = "#EE8430";
    public const string Yellow = "#FBDB38";
    public const string Green = "#74C060";
    public const string Blue = "#407ED8";
    public const string Purple = "#72358F";
    public const string Pink = "#F08DB4";
    public const string Brown = Colour.Bark;
    public const string Black = "#2B2630";
    public const string White = "#FFFBF2";
}
