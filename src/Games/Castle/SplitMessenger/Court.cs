/*
 * Draws the paper pieces of the message game and keeps them as sprites on one shared sheet. Each
 * sprite is made once, when the class is first used, from the Draw method that it is given. Horse
 * and Gap hand a plain and a shining sprite to Place, which swaps one for the other, so the two of
 * a pair have to keep the same middle and size of hole.
 */
using Corvanta.Look.Cast;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.SplitMessengerGame;

/// <summary>What both courts have to write a message with, and to read it.</summary>
static class Court
{
    /// <summary>A free piece is larger than the saddle that it is made for.</summary>
    public const float TileSize = 1.35f;

    /// <summary>
    /// Must stay above the sprites: static fields are set from top to bottom, and each Add below
    /// needs it.
    /// </summary>
    public static readonly Sheet Sheet = new("royal-post") { Zoom = 1.3f };

    static readonly Sprite tile = Sheet.Add("tile", DrawTile, lift: 7);
    public static readonly Sprite Saddle = Sheet.Add("saddle", c => DrawSaddle(c, isShining: false));
    public static readonly Sprite ShiningSaddle = Sheet.Add("shining saddle", c => DrawSaddle(c, isShining: true));
    public static readonly Sprite Gap = Sheet.Add("gap", c => DrawGap(c, isShining: false));
    public static readonly Sprite ShiningGap = Sheet.Add("shining gap", c => DrawGap(c, isShining: true));
    public static readonly Sprite Line = Sheet.Add("line", DrawLine, area: new SKRect(330, 20, 1930, 220));
    public static readonly Sprite Snail = Sheet.Add("snail", DrawSnail, lift: 8);
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 12);

    /// <summary>
    /// The 0.74 and the 1.02 by 0.76 are written again in Gap's hint. Change both together, or hint
    /// and letters no longer have the same size.
    /// </summary>
    public static readonly CardCut Letter = new(tile, TileSize, Letters: 0.74f, Room: new Vector2(1.02f, 0.76f));

    static void DrawTile(SKCanvas c) =>
        c.Cut(
            Poly(14, -69, -47, 69, -49, 67, 49, -67, 47),
            Colour.Cream,
            8,
            (k, _) => k.Ink(Box(-61, -41, 122, 82, 9), Colour.Marigold, 3, .9f)
        );

    static void DrawSaddle(SKCanvas c, bool isShining)
    {
        // Cut first, so that only a rim of it stays in sight: 98 - 78 = 20 units on every side of
        // the saddle.
        if (isShining)
            c.Cut(Box(-98, -78, 196, 156, 32), Colour.Marigold, 5);
        c.Cut(Box(-78, -58, 156, 116, 18), isShining ? Colour.Cream : Colour.Sand, 3);
        c.Hole(Box(-68, -48, 136, 96, 12), "#5A2438", 8);
    }

    // Side by side, they are one banner.
    static void DrawGap(SKCanvas c, bool isShining)
    {
        foreach (var side in new[] { -1, 1 })
            c.Thread(side * 60, -400, -72);
        c.Cut(Box(-86, -78, 172, 18, 5), Colour.Marigold, 7);
        c.Cut(D("M-85 -66 H85 V70 L0 92 L-85 70Z"), Colour.Teal, 7, Dots(Tone(Colour.Teal, .2f), 5, 40, .5f));
        // Over the banner but under the hole, which leaves a light rim of 8 units, 78 - 70 across
        // and 57 - 49 down.
        if (isShining)
            c.Cut(Box(-78, -57, 156, 114, 20), "#FFE9B0", 4);
        c.Hole(Box(-70, -49, 140, 98, 12), "#1E4C50", 8);
    }

    static void DrawLine(SKCanvas c) =>
        c.Cut(Strip(D("M340 150 Q1150 250 1960 40"), 9), Colour.Kraft, 5, Stripes(Colour.Bark, 4, 12, 30, .6f));

    // It creeps to the right, with a letter on its house.
    static void DrawSnail(SKCanvas c)
    {
        const string skin = "#E3B98C";
        foreach (var (x, y) in new[] { (78, -104), (108, -96) })
        {
            // The body is cut after the stalks and hides their lower ends, which start at -40.
            c.Cut(Strip(D($"M{x - 4} -40 L{x} {y}"), 10), skin, 3);
            Faces.Eye(c, x, y - 8, 13, "open");
        }
        c.Cut(D("M-128 2 Q-110 -20 -60 -22 H40 Q44 -66 84 -66 Q124 -62 118 -20 Q112 4 80 4Z"), skin, 6);
        Faces.Blush(c, 98, -30, 9);
        c.Ink(D("M100 -20 Q110 -12 116 -24"), Colour.Ink, 4);
        c.Cut(Oval(-22, -74, 68, 64), Colour.Plum, 8, Stripes(Tone(Colour.Plum, .2f), 5, 26, 60, .5f));
        c.Ink(D("M-22 -74 q14 -18 26 0 q6 30 -28 32 q-40 -4 -36 -42 q8 -38 48 -34"), Colour.Rose, 8, .9f);
        c.Sticker("envelope", -32, -146, 74, -8);
    }

    // For the whole message, when it has been understood.
    static void DrawCard(SKCanvas c)
    {
        c.Thread(-380, -700, -110);
        c.Thread(380, -700, -110);
        c.Cut(Box(-470, -150, 940, 300, 26), Colour.Marigold, 12, Dots(Tone(Colour.Marigold, .25f), 5, 40, .6f));
        c.Cut(Box(-446, -126, 892, 252, 18), Colour.Cream, 4);
    }
}
