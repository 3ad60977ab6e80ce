using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>What is played with at once: it is there to be picked, popped and eaten up.</summary>
static class GiftDrawings
{
    static readonly string[] scoops = [Colour.Rose, "#F3DFA8"];

    /// <summary>In a can, without its petals.</summary>
    public static void DrawFlower(SKCanvas c)
    {
        c.Cut(Strip(Line(0, -60, 6, -120, 0, -196), 13), Colour.Moss, 4);
        c.Cut(Leafy(44, -128, 34, 15, 5), Colour.Leaf, 3);
        c.Cut(Box(-44, -84, 88, 84, 8), "#B8B4BE", 6, Stripes(Colour.Cream, 4, 18, 90, .5f));
        c.Cut(Box(-44, -62, 88, 40, 2), Colour.Teal, 2);
        c.Cut(Scallop(0, -196, 38, 12, .07f), Colour.Marigold, 6);
        Faces.WideFace(c, 0, -192, 7, Faces.Mood("happy", "smile"), 12, 2f, 1.2f);
    }

    /// <summary>A piece of newspaper, upright on the flower's middle.</summary>
    public static void DrawPetal(SKCanvas c) =>
        c.Cut(Oval(0, -66, 27, 42), "#EFE4CE", 4, Stripes("#8E8296", 3, 13, 90, .5f));

    /// <summary>With so many bites gone.</summary>
    public static void DrawBroccoli(SKCanvas c, int bites)
    {
        c.Cut(D("M-26 0 Q-20 -60 -48 -96 H48 Q20 -60 26 0Z"), "#B9CF86", 6);
        var crown = Join(
            Oval(-62, -122, 44),
            Oval(62, -122, 44),
            Oval(-30, -168, 46),
            Oval(34, -170, 48),
            Oval(0, -122, 56)
        );
        if (bites > 0)
            crown = Minus(crown, Join(Oval(88, -176, 34), Oval(62, -206, 30), Oval(104, -140, 24)));
        if (bites > 1)
            crown = Minus(crown, Join(Oval(-20, -214, 38), Oval(-66, -190, 36), Oval(-100, -148, 30)));
        c.Cut(crown, "#6E9E4E", 8, Dots("#8DBB66", 8, 30, .6f));
        Faces.WideFace(c, 0, -118, 11, Faces.Mood("happy", "smile"), 20, 2f, 1.2f);
    }

    /// <summary>With so many scoops left in the cone.</summary>
    public static void DrawIceCream(SKCanvas c, int left)
    {
        for (var i = left - 1; i >= 0; i--)
            c.Cut(Scallop(0, -142 - i * 58, 52 - i * 6, 9, .06f), scoops[i], 6, Dots(Colour.Coral, 4, 24, .5f));
        c.Cut(Poly(8, -50, -128, 50, -128, 0, 0), Colour.Kraft, 7, Check(Colour.Bark, 18, .45f));
        c.Cut(Strip(Line(-50, -126, 50, -126), 17), Tone(Colour.Kraft, .2f), 4);
    }

    public static void DrawBubble(SKCanvas c)
    {
        c.Cut(Minus(Oval(0, 0, 46), Oval(0, 0, 37)), Colour.Egg, 2);
        c.Fill(Oval(0, 0, 38), Colour.Egg, .35f);
        c.Fill(Oval(-15, -17, 9, 13), Colour.Cream, .95f);
    }
}
