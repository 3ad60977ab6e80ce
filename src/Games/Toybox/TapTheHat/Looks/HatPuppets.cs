using Corvanta.Look.Games.TapTheHat;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>Four hats with somebody in them.</summary>
static class HatPuppets
{
    // The brim hangs so far below the middle of a hat.
    const float Brim = 36;

    static readonly Sheet sheet = Puppet.NewSheet("Hats", zoom: 1.2f);

    public static readonly Puppet[] All =
    [
        Hat("TopHat", 0, Colour.Coral, Colour.Marigold, eyes: -108, gap: 30),
        Hat("BobbleHat", 3, Colour.Marigold, Colour.Coral, eyes: -78, gap: 30),
        Hat("Bowler", 1, Colour.Lilac, Colour.Plum, eyes: -76, gap: 30),
        Hat("SunHat", 2, Tone(Colour.Marigold, .3f), Colour.Coral, eyes: -72, gap: 30),
    ];

    static Puppet Hat(string name, int kind, string colour, string band, float eyes, float gap) =>
        new Puppet(name, sheet)
            .Ground(230)
            .Part("root")
            .Part("body", "root", (0, -Brim), 0, (c, _) => HatParts.Hat(c, 0, 0, 1, kind, colour, band), lift: 9)
            .Part("face", "body", (0, eyes), 1, limit: (-9, 9), soft: true)
            .Part("eyes", "face", (0, 0), 2, (c, mood) => Eyes(c, gap, mood), Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, 31), 3, Faces.Mouth(13), Faces.Mouths, lift: 0, soft: true)
            .Knowing(HopperMotions.Text);

    static void Eyes(SKCanvas c, float gap, string mood)
    {
        c.Cut(Join(Oval(-gap, 0, gap * .92f, gap), Oval(gap, 0, gap * .92f, gap)), Colour.Cream, 3);
        Faces.Pair(gap, 14)(c, mood);
    }
}
