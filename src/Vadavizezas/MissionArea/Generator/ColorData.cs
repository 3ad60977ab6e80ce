using Corvanta.Look.Paper;
using SkiaSharp;

namespace Corvanta.MissionArea;

/// <summary>The papers that an area can be cut from. Each generation has its own, as rules change their brightness.</summary>
public sealed class ColorData(IReadOnlyList<ColorData.Colors> palette)
{
    static readonly (string Name, string Colour)[] families =
    [
        ("rose", Colour.Rose),
        ("coral", Colour.Coral),
        ("marigold", Colour.Marigold),
        ("kraft", Colour.Kraft),
        ("leaf", Colour.Leaf),
        ("moss", Colour.Moss),
        ("teal", Colour.Teal),
        ("egg", Colour.Egg),
        ("lapis", Colour.Lapis),
        ("lilac", Colour.Lilac),
        ("plum", Colour.Plum),
    ];

    static readonly (string Kind, string Intensity, float Tone)[] tones =
    [
        ("saturated", "deep", -0.14f),
        ("saturated", "full", 0),
        ("pastel", "soft", 0.22f),
        ("pastel", "soft", 0.3f),
        ("pastel", "pale", 0.72f),
        ("pastel", "faint", 0.93f),
    ];

    /// <summary>The theatre's colours, each in six tones.</summary>
    public ColorData()
        : this([
            .. families.SelectMany(
                _ => tones,
                (family, tone) =>
                    Colors.Of(family.Name, tone.Kind, tone.Intensity, Craft.Tone(family.Colour, tone.Tone))
            ),
        ]) { }

    public List<string> GetAllHUE() => [.. palette.Select(entry => entry.HUE).Distinct()];

    public static List<string> GetAllSaturatedOrPastel() => ["saturated", "pastel"];

    public List<string> GetAllIntensity() => [.. palette.Select(entry => entry.Intensity).Distinct()];

    /// <summary>Any one of those that fit, or none.</summary>
    public Colors? GetColor(Func<Colors, bool> fits, Random dice) => palette.Where(fits).MinBy(_ => dice.Next());

    /// <summary>One paper: its family, its hue in degrees, and its saturation and brightness from 0 to 100.</summary>
    public sealed class Colors(string family, string kind, string intensity, int h, int s, int v)
    {
        public string HUE => family;
        public string SaturatedOrPastel => kind;
        public string Intensity => intensity;
        public int H => h;
        public int S => s;
        public int V { get; set; } = v;

        /// <summary>"#RRGGBB".</summary>
        public string Html => $"#{(uint)SKColor.FromHsv(H, S, V) & 0xFFFFFF:X6}";

        public static Colors Of(string family, string kind, string intensity, string html)
        {
            SKColor.Parse(html).ToHsv(out var h, out var s, out var v);
            return new Colors(family, kind, intensity, (int)h, (int)s, (int)v);
        }
    }
}
