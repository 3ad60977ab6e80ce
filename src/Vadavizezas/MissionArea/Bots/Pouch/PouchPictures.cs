using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.MissionArea.Pouch;

/// <summary>The pouch, wide open, with its foot on the pivot; and what shines and puffs around a rescued bot.</summary>
static class PouchPictures
{
    public static Sheet Sheet { get; } = new("pouch");

    public static Sprite Logo { get; } = Sheet.Add("logo", DrawLogo, lift: 2);
    public static Sprite Star { get; } = Sheet.Add("star", c => c.Cut(Craft.Star(0, 0, 34), Colour.Cream, 3), lift: 3);
    public static Sprite Rosette { get; } = Sheet.Add("rosette", DrawRosette, area: new(-400, -400, 400, 400));
    public static Sprite Puff { get; } = Sheet.Add("puff", DrawPuff, area: new(-290, -290, 300, 300));

    /// <summary>In pixels: where the star of a bot is sewn on, so many places from the middle.</summary>
    public static Vector2 StarSpot(float fromMiddle) => new(fromMiddle * 92, -78 - Math.Abs(fromMiddle) * 7);

    /// <summary>The socket is what a star is sewn into.</summary>
    public static (Sprite Back, Sprite Front, Sprite Socket) In(string name, string paper) =>
        (
            Sheet.Add($"{name} back", c => Back(c, paper), area: new(-500, -510, 510, -330)),
            Sheet.Add($"{name} front", c => Front(c, paper), area: new(-540, -470, 560, 30)),
            Sheet.Add($"{name} socket", c => c.Hole(Craft.Star(0, 0, 36), Tone(paper, -.35f), 4))
        );

    static void Back(SKCanvas c, string paper)
    {
        var frill = D(
            "M-468 -424 Q-440 -470 -360 -458 Q-300 -492 -222 -470 Q-150 -498 -76 -475 Q0 -500 76 -475 Q150 -498 222 -470"
                + " Q300 -492 360 -458 Q440 -470 468 -426 L420 -350 H-420Z"
        );
        c.Cut(frill, Tone(paper, .15f), 4, Stripes(Tone(paper, -.2f), 5, 38, 0, .4f));
        c.Hole(Oval(0, -404, 436, 44), Tone(paper, -.6f), 8);
    }

    static void Front(SKCanvas c, string paper)
    {
        var belly = D(
            "M-420 -350 Q0 -300 420 -350 Q520 -200 470 -70 Q420 6 0 6 Q-420 6 -474 -70 Q-516 -210 -420 -350Z"
        );
        c.Cut(belly, paper, 12, Dots(Tone(paper, .35f), 8, 58, .6f));
        foreach (var x in new[] { -350, -250, -150, 160, 260, 356 })
            c.Ink(Line(x, -320, x * 1.08f, -270, x * 1.11f, -220 - x % 3 * 14), Tone(paper, -.35f), 6, .5f);
        var frill = D(
            "M-468 -424 Q-420 -386 -350 -400 Q-290 -366 -220 -388 Q-150 -358 -76 -382 Q0 -354 76 -382 Q150 -358 220 -388"
                + " Q290 -366 350 -400 Q420 -386 468 -426 L424 -336 Q0 -276 -424 -336Z"
        );
        c.Cut(frill, Tone(paper, .3f), 7, Stripes(Tone(paper, -.1f), 5, 38, 0, .4f));
        Cord(c, D("M-426 -338 Q0 -274 426 -338"));
        foreach (var (x, y) in new[] { (500, -210), (436, -170) })
        {
            Cord(c, D($"M420 -336 Q{x + 10} -310 {x} {y}"));
            c.Cut(Oval(x, y + 12, 21), Colour.Kraft, 5, Wood(Colour.Bark));
        }
        c.Cut(Scallop(0, -222, 94, 16), Tone(paper, -.3f), 6);
        c.Cut(Oval(0, -222, 76), Colour.Cream, 3);
    }

    static void Cord(SKCanvas c, SKPath line) =>
        c.Cut(Strip(line, 17), Colour.Cream, 4, Stripes(Colour.Kraft, 6, 17, 35));

    static void DrawLogo(SKCanvas c)
    {
        using (c.At(0, -14, .8f))
            Faces.Curl(c, Colour.Kraft);
        c.Cut(Oval(0, 16, 42, 36), Colour.Kraft, 2, Stripes(Colour.Bark, 2, 12, 90, .4f));
        c.Hole(Oval(0, 16, 25, 23), Colour.Cream, 2);
        c.BothSides(() => c.Cut(Oval(9, 14, 4, 5), Colour.Ink, 0));
    }

    static void DrawRosette(SKCanvas c)
    {
        c.Cut(Craft.Star(0, 0, 376, 16, .8f, soft: 14), Colour.Marigold, 8);
        c.Cut(Craft.Star(0, 0, 316, 16, .82f, -79, 12), Colour.Sand, 5);
        c.Cut(Scallop(0, 0, 240, 24, .04f), Colour.Cream, 4, Dots(Colour.Sand, 6, 44));
    }

    static void DrawPuff(SKCanvas c)
    {
        c.Cut(Leafy(0, 0, 256, 250, 11, 4, .12f), Tone(Colour.Egg, .5f), 9);
        c.Cut(Leafy(-16, -14, 190, 180, 9, 2, .13f), Colour.Cream, 5);
        c.Ink(D("M-70 30 C-100 -70 40 -110 70 -30 C90 40 -10 70 -20 10 C-24 -24 24 -28 22 0"), Colour.Egg, 10);
    }
}
