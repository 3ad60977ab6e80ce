using Corvanta.Look.Areas;
using Corvanta.Look.Paper;
using Corvanta.Look.Worlds;
using Corvanta.Zadarid.LostCompass;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.MiniMission;

/// <summary>Behind what the friends hide, and Hazel's car. All stand on their feet.</summary>
static class MissionParts
{
    public static readonly Sheet Sheet = new("mission hideouts");

    public static readonly Sprite Coral = Sheet.Add("coral", DrawCoral, lift: 9);
    public static readonly Sprite Lodge = Sheet.Add("lodge", DrawLodge, lift: 9);
    public static readonly Sprite Palm = Sheet.Add("palm", c => Props.Palm(c, 0, 0, 2.3f, Colour.Leaf), lift: 9);
    public static readonly Sprite Hedge = Sheet.Add("hedge", DrawHedge, lift: 9);

    /// <summary>Its front hides the lower half of whoever drives.</summary>
    public static readonly Sprite Car = Sheet.Add("car", DrawCar, lift: 9);

    static void DrawCoral(SKCanvas c)
    {
        foreach (
            var (x, height, paper) in new[]
            {
                (-150f, 330f, Colour.Rose),
                (150f, 300f, Colour.Marigold),
                (0f, 430f, Colour.Coral),
            }
        )
        {
            c.Cut(
                Join(
                    Strip(D($"M{x} 10 Q{x - 20} {-height * .5f} {x + 10} {-height}"), 92),
                    Strip(D($"M{x} {-height * .3f} Q{x - 120} {-height * .45f} {x - 110} {-height * .8f}"), 66),
                    Strip(D($"M{x} {-height * .4f} Q{x + 110} {-height * .5f} {x + 120} {-height * .85f}"), 62)
                ),
                paper,
                9,
                Dots(Tone(paper, .35f), 7, 34, .6f)
            );
        }
    }

    static void DrawLodge(SKCanvas c)
    {
        using (c.At(0, 0, 1.35f))
            ComicParts.DrawLodge(c);
        c.TornWide(Blob(-170, -330, -60, -400, 70, -392, 170, -326, 60, -350, -60, -346), Colour.Cream, 5, 4);
    }

    static void DrawHedge(SKCanvas c)
    {
        c.Ground(0, 0, 700);
        c.Cut(Leafy(-130, -150, 400, 330, 13, 3), Colour.Moss, 9, Leaves(Colour.Leaf, 50, .5f));
        c.Cut(Leafy(140, -130, 420, 300, 13, 5), Colour.Leaf, 9, Leaves(Colour.Moss, 50, .5f));
        foreach (var (x, y) in new[] { (-190f, -180f), (-40f, -90f), (180f, -170f), (250f, -70f) })
            c.Cut(Scallop(x, y, 24, 6, .2f), Colour.Rose, 4);
    }

    static void DrawCar(SKCanvas c)
    {
        c.Ground(0, 0, 380);
        c.Cut(
            D("M-190 -40 Q-196 -120 -120 -124 L110 -124 Q196 -116 196 -40 Z"),
            Colour.Coral,
            9,
            Dots(Tone(Colour.Coral, .25f), 5, 36, .5f)
        );
        c.Cut(Box(-196, -62, 396, 30, 14), Tone(Colour.Coral, -.2f), 4);
        foreach (var x in (int[])[-112, 112])
        {
            c.Cut(Oval(x, -34, 50), Colour.Ink, 6);
            c.Cut(Oval(x, -34, 24), Colour.Cream, 3);
        }
        c.Cut(Oval(170, -92, 17), Colour.Marigold, 3);
        AreaParts.Flag(c, -170, -110, 150, Colour.Teal);
    }
}
