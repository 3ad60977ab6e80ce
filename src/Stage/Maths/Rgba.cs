using System.Globalization;

namespace Corvanta.Stage;

/// <summary>A colour: red, green, blue and alpha from 0 to 1, never rounded.</summary>
public readonly record struct Rgba(float R, float G, float B, float A = 1)
{
    /// <summary>As a tint, it leaves a picture as it is.</summary>
    public static Rgba White => new(1, 1, 1);

    public static Rgba Black => new(0, 0, 0);

    public static Rgba Clear => default;

    public static Rgba operator *(Rgba a, Rgba b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>So that the palette's texts can be used as they are.</summary>
    public static implicit operator Rgba(string html) =>
        TryParse(html, out var colour) ? colour : throw new FormatException($"\"{html}\" is no colour.");

    public static Rgba Lerp(Rgba from, Rgba to, float share) =>
        new(
            float.Lerp(from.R, to.R, share),
            float.Lerp(from.G, to.G, share),
            float.Lerp(from.B, to.B, share),
            float.Lerp(from.A, to.A, share)
        );

    /// <summary>Reads "#RGB", "#RGBA", "#RRGGBB", "#RRGGBBAA" and HTML's colour names.</summary>
    public static bool TryParse(string? html, out Rgba colour)
    {
        colour = White;
        if (html is not ['#', .. var digits])
            return TryName(html ?? "", ref colour);
        if (digits.Length is 3 or 4)
            digits = string.Concat(digits.Select(digit => new string(digit, 2)));
        if (digits.Length == 6)
            digits += "FF";
        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, null, out var packed))
            return false;
        colour = FromBytes((byte)(packed >> 24), (byte)(packed >> 16), (byte)(packed >> 8), (byte)packed);
        return true;
    }

    public static Rgba FromBytes(byte r, byte g, byte b, byte a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>"#RRGGBBAA".</summary>
    public string ToHtml() => $"#{ToByte(R):X2}{ToByte(G):X2}{ToByte(B):X2}{ToByte(A):X2}";

    internal static byte ToByte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);

    static bool TryName(string name, ref Rgba colour)
    {
        var known = System.Drawing.Color.FromName(name);
        if (known.IsKnownColor)
            colour = FromBytes(known.R, known.G, known.B, known.A);
        return known.IsKnownColor;
    }
}

/// <summary>Whatever has one colour that can be set, faded and tweened.</summary>
public interface ITinted
{
    Rgba Colour { get; set; }
}
