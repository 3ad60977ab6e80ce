using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class DripDropDrum
{
    // The washing lines have five rows. What hangs there can be played.
    static void Band(SKCanvas c)
    {
        Backdrop.Sky(c, "#4F6480", "#8C9DAA", 900);
        c.Torn(Backdrop.HillShape(200, 720, 700, 690, 1300, 720, 1900, 690), "#4C7A6B", 8, 7);
        foreach (var x in new[] { 60f, 960f, 1860f })
            c.Cut(Strip(Line(x, 40, x, 700), 22), Colour.Bark, 7);
        for (var i = 0; i < 5; i++)
            c.Ink(
                D(
                    $"M60 {130 + i * 84} Q510 {170 + i * 84} 960 {130 + i * 84} Q1410 {170 + i * 84} 1860 {130 + i * 84}"
                ),
                Colour.Cream,
                6,
                .9f
            );
        // drops for notes, and for a clef somebody who only wanted a dry place
        (float X, int Row, string Colour)[] notes =
        [
            (470, 3, Brass),
            (640, 1, "#7F8CA0"),
            (810, 2, Colour.Coral),
            (1130, 3, Brass),
            (1310, 1, "#7F8CA0"),
            (1490, 2, Colour.Coral),
            (1700, 0, Brass),
        ];
        foreach (var (x, row, colour) in notes)
        {
            var y = 150 + row * 84;
            c.Cut(Strip(Line(x + 30, y + 10, x + 30, y - 150), 10), Colour.Ink, 3);
            Drop(c, x, y, 1.2f, 0, colour);
        }
        c.Cut(
            Strip(
                D(
                    "M230 560 Q300 600 290 520 L230 180 Q220 90 280 110 Q320 150 220 280 Q130 390 230 430 Q330 420 300 330 Q250 290 210 350"
                ),
                30
            ),
            "#A39DAE",
            7
        );
        using (c.At(250, 150, .62f, -10))
            Cat(c, 0, 140, 1, "open", "shy");
        c.Cut(Box(-20, 700, 1960, 540, 0), "#B85C48", 10, FloorTiles("#D58A6C", 170, 7, .6f));
        Pot(c, 1090, 1090, 1.5f);
        Pan(c, 1400, 1100, 1.3f);
        Drum(c, 1740, 1120, 1.15f);
        foreach (var (x, y) in new[] { (1090f, 850f), (1400f, 970f), (1740f, 790f) })
            Splash(c, x, y, .9f);
        for (var i = 0; i < 60; i++)
            c.Ink(Line(i * 211 % 1960, i * 137 % 660, i * 211 % 1960 - 12, i * 137 % 660 + 46), Colour.Cream, 3, .35f);
    }

    // From above: a skirt opens like a flower.
    static void Dance(SKCanvas c)
    {
        Backdrop.Wall(c, "#7D3B52", FloorTiles("#94506A", 210, 8, .6f));
        const float x = 1180;
        const float y = 590;
        foreach (
            var (r, petals, colour) in new[]
            {
                (580f, 24, Colour.Cream),
                (520f, 24, Colour.Teal),
                (450f, 18, Colour.Marigold),
            }
        )
            c.Cut(Scallop(x, y, r, petals, .05f), colour, 5, Dots(Tone(colour, .35f), 10, 64, .7f));
        for (var i = 0; i < 12; i++)
            using (c.At(x, y, rot: i * 30))
                c.Cut(Move(Backdrop.LeafShape(120, 40), 0, -330), i % 2 == 0 ? Colour.Coral : Colour.Plum, 4);
        c.Cut(
            Scallop(x, y, 330, 14, .07f),
            Colour.Coral,
            18,
            Both(Dots(Colour.Marigold, 11, 60, .9f), Rays(x, y, Tone(Colour.Coral, -.18f), 28, .6f))
        );
        c.Cut(Minus(Scallop(x, y, 322, 14, .07f), Scallop(x, y, 292, 14, .07f)), Colour.Marigold, 3);
        foreach (var turn in new[] { 60, 240 })
            using (c.At(x, y, rot: turn))
            {
                c.Cut(Strip(D("M0 -60 Q60 -190 20 -310"), 52), Colour.Coral, 10);
                c.Cut(Oval(16, -336, 32), Brown, 6);
            }
        foreach (var turn in new[] { 150, 330 })
            using (c.At(x, y, rot: turn))
            {
                for (var i = 6; i >= 0; i--)
                    c.Cut(Oval(i * 7, -96 - i * 32, 25 - i * 1.6f, 21), i % 2 == 0 ? Hair : Tone(Hair, .16f), 5);
                c.Cut(Oval(48, -318, 15), Colour.Marigold, 3);
            }
        c.Cut(Oval(x, y, 104, 100), Hair, 14);
        c.Ink(D($"M{x - 6} {y - 98} Q{x + 12} {y} {x - 4} {y + 98}"), Brown, 6);
        foreach (var (i, turn) in new[] { -168, -118, -78, -38, 2, 42, 84 }.Index())
        {
            var a = turn * MathF.PI / 180;
            Frog(
                c,
                x + 590 * MathF.Cos(a),
                y + 40 + 470 * MathF.Sin(a),
                .95f,
                i,
                i % 2 == 0 ? "happy" : "open",
                i * 23 % 30 - 15
            );
        }
        Gran.Draw(
            c,
            270,
            850,
            1.75f,
            Mood("happy", "open", lx: .8f).Turn("armL", -74).Turn("armR", 74).Turn("legL", 20)
        );
        foreach (var (px, py, turn) in new[] { (170f, 560f, -30f), (270f, 520f, 0f), (370f, 560f, 30f) })
            using (c.At(px, py, rot: turn))
                c.Cut(Box(-5, -50, 10, 36, 5), Colour.Marigold, 3);
    }

    static void Stop(SKCanvas c)
    {
        Room(c, 880);
        // every hole in the roof is a lamp now
        foreach (var (x, w) in new[] { (330f, 70f), (800f, 60f), (1260f, 80f), (1660f, 60f) })
        {
            c.Cut(Blob(x - w, 10, x - w * .6f, 60, x, 76, x + w * .7f, 56, x + w, 10), "#FFE9A8", 3);
            using var beam = Poly(2, x - w, 40, x + w, 40, x + w * 3.4f - 200, 1260, x - w * 2.6f - 200, 1260);
            c.Fill(beam, "#FFF1C0", .34f, 10);
        }
        Portrait(c, 1480, 420, 1.05f, "wide", "o");
        Pot(c, 250, 1100, 1.2f);
        Drop(c, 250, 640, .9f);
        Asha.Draw(c, 560, 1100, 1.5f, Mood("wide", "o", ly: -1).Turn("armL", 130).Turn("armR", -100).Turn("legR", -70));
        Gran.Draw(
            c,
            1180,
            860,
            1.2f,
            Mood("wide", "o", ly: -1).Turn("armL", 120).Turn("armR", -120).Turn("legL", 60),
            ground: .8f
        );
        foreach (var (x, y, k) in new[] { (800f, 1130f, 0), (900f, 960f, 1), (1420f, 830f, 3), (1560f, 850f, 2) })
            Frog(c, x, y, .8f, k, "wide", k * 9 - 12);
        Cat(c, 1740, 866, .8f, "happy", "smile");
    }

    // The sun looks down. Somebody there has a spoon.
    static void Scolding(SKCanvas c)
    {
        Backdrop.Wall(c, "#7FBFC6", Rays(880, 120, "#9ACDD0", 26, .8f));
        c.Cut(Star(880, 40, 640, 26, .87f, -84, 9), Tone(Colour.Marigold, .1f), 16);
        c.Cut(Oval(880, 40, 500), Tone(Colour.Marigold, .36f), 7);
        Faces.Blush(c, 640, 250, 62);
        Faces.Blush(c, 1120, 250, 62);
        Faces.Eye(c, 740, 180, 46, "wide");
        Faces.Eye(c, 1070, 180, 46, "wide");
        Faces.Lips(c, 905, 330, 52, "o");
        c.Torn(Backdrop.HillShape(200, 900, 700, 870, 1300, 900, 1900, 860), "#6FA07C", 8, 7);
        foreach (var (x, y, s) in new[] { (1650f, 880f, .8f), (1820f, 900f, .6f) })
            Props.Palm(c, x, y, s, Colour.Moss);
        c.Cut(Box(60, 900, 860, 360, 6), Colour.Cream, 14, Both(Stripes(Wall, 20, 90, 0, .5f), Blossoms(Wall)));
        foreach (var x in new[] { 180f, 640f })
        {
            c.Cut(Arch(x + 70, 1260, 170, 240), Colour.Teal, 5);
            c.Hole(Arch(x + 70, 1260, 130, 210), "#4A3350", 10);
        }
        Asha.Draw(
            c,
            480,
            874,
            1.12f,
            Mood("open", "open", lx: .8f, ly: -1.4f).Turn("armR", -150).Turn("armL", 40),
            holds: new()
            {
                ["armR"] = () =>
                {
                    using var _ = c.At(0, 10, rot: 10);
                    c.Cut(Strip(D("M0 -20 V120"), 12), Colour.Bark, 3);
                    c.Cut(Oval(0, 138, 24, 32), Colour.Bark, 3);
                },
            }
        );
        Gran.Draw(c, 220, 874, 1.12f, Mood("happy", "smile", lx: 1).Turn("armR", -50));
        c.Cut(Box(30, 804, 920, 120, 10), Colour.Teal, 8, Dots(Colour.Marigold, 7, 40));
        Cat(c, 790, 808, .78f, "shut", "smile");
    }

    static void Splat(SKCanvas c)
    {
        Backdrop.Wall(c, "#3D5E86", Rays(760, 760, "#4C6E98", 24, .8f));
        // he has only been round the corner
        using (c.At(620, 190))
        {
            c.Cut(
                Join(Oval(0, 0, 210, 120), Oval(-180, 40, 130, 88), Oval(180, 36, 140, 92), Oval(60, -70, 120, 90)),
                "#A9B4C6",
                14
            );
            Faces.Blush(c, -110, 48, 30);
            Faces.Blush(c, 110, 48, 30);
            Faces.Eye(c, -60, 8, 26, "happy");
            Faces.Eye(c, 60, 8, 26, "happy");
            Faces.Lips(c, 0, 60, 34, "open");
        }
        Asha.Draw(c, 250, 1120, 2f, Mood("happy", "open", lx: 1.2f).Turn("armR", -70));
        Gran.Draw(c, 1240, 1040, 1.9f, Mood("happy", "open", lx: -1.2f).Turn("armL", 70));
        Drum(c, 700, 1420, 3.1f);
        Splash(c, 700, 700, 3.2f);
        c.Cut(
            D("M560 690 L590 560 L630 660 L664 520 L700 650 L740 520 L772 660 L812 560 L840 690 Q700 740 560 690Z"),
            "#8CC6DC",
            9
        );
        Drop(c, 700, 440, 1.5f);
        Portrait(c, 1680, 640, 1.3f, "happy", "open", -1, umbrella: true, rot: 4);
        foreach (var (x, k) in new[] { (1230f, 0), (1400f, 1) })
            Frog(c, x, 1120, 1.25f, k, "happy", k * 14 - 6);
        Cat(c, 1680, 1150, 1.1f, "shut", "shy");
        // one learns
        c.Cut(
            D(
                "M1560 930 Q1580 850 1680 840 Q1780 850 1800 930 Q1760 906 1720 930 Q1680 906 1640 930 Q1600 906 1560 930Z"
            ),
            Colour.Coral,
            7,
            Dots(Colour.Cream, 6, 26, .8f)
        );
    }
}
