using Corvanta.Look.Games.LetterChoir;

namespace Corvanta.Look.Games.GameEndings;

/// <summary>Four ways to end a game.</summary>
public static class GameEndingPictures
{
    /// <summary>
    /// Colours: red, teal night, yellow, rose. Moves: Curtains open; balloons rise; confetti t; dancers turn at
    /// brads.
    /// </summary>
    [Picture("games/endings")]
    public static void FourEndings(SKCanvas c)
    {
        var B = Bots.Front;
        SKRect a = new(20, 20, 1130, 560);
        SKRect b = new(1154, 20, 1900, 690);
        SKRect d = new(790, 714, 1900, 1180);
        SKRect e = new(20, 584, 766, 1180);
        void In(SKRect r, Action f)
        {
            c.Save();
            c.ClipRect(SKRect.Inflate(r, 8, 8));
            c.Translate(r.Left, r.Top);
            f();
            c.Restore();
        }
        // 1 curtain call: dark red and plum
        In(
            a,
            () =>
            {
                float w = a.Width;
                float h = a.Height;
                float y = 440;
                Cut(c, Box(-20, -20, w + 40, h + 40, 0), "#4A2F56", 0, Stripes("#5E3C68", 18, 60, 0, .6f));
                Fill(
                    c,
                    D($"M{w / 2 - 60} -20 L{w / 2 - 420} {y + 40} H{w / 2 + 420} L{w / 2 + 60} -20Z"),
                    "#FFE6A8",
                    .2f,
                    22
                );
                Cut(c, Box(-20, y, w + 40, 140, 0), "#A5663F", 10, Wood(Colour.Ink, 16, .3f));
                y += 42;
                Ground(c, 300, y, 130);
                Singers.Frog.Draw(
                    c,
                    300,
                    y,
                    .84f,
                    new Pose
                    {
                        Shell = Colour.Leaf,
                        Costume = "c",
                        Eyes = "happy",
                        Mouth = "open",
                    }
                        .Turn("armL", 40)
                        .Turn("armR", -70)
                        .Turn("head", 8)
                );
                Ground(c, 815, y, 130);
                Singers.Seal.Draw(
                    c,
                    815,
                    y,
                    .82f,
                    new Pose
                    {
                        Shell = Tone(Colour.Lilac, -.1f),
                        Costume = Colour.Teal,
                        Eyes = "happy",
                        Mouth = "open",
                    }
                        .Turn("finL", 60)
                        .Turn("finR", -30)
                        .Turn("head", -8)
                );
                Ground(c, 555, y + 6, 200);
                Pellix.Front.Draw(
                    c,
                    555,
                    y + 4,
                    .96f,
                    new Pose { Eyes = "happy", Mouth = "open" }
                        .Turn("body", 8)
                        .Turn("head", 4)
                        .Turn("armL", 74)
                        .Turn("armR", -78)
                        .Turn("hat", -12, 1, 1, -10, -26)
                );
                for (int i = 0; i < 5; i++)
                    PartyParts.Footlight(c, 215 + i * 170, 538, 1);
                foreach (var (x, yy, r) in new[] { (430f, 505f, 70f), (690f, 500f, -60f) })
                    At(
                        c,
                        x,
                        yy,
                        .95f,
                        () =>
                        {
                            Ground(c, 0, -16, 60);
                            At(c, 0, 0, 1, r, () => Props.Flower(c, 0, 20, 1.2f, Colour.Rose));
                        }
                    );
                PartyParts.Curtains(c, 0, 0, w, h, .74f);
                c.Save();
                c.Scale(.62f);
                Props.Valance(c, w / .62f, 92, "#8E3340", 11);
                c.Restore();
            }
        );
        // 2 flying pictures: evening teal
        In(
            b,
            () =>
            {
                float w = b.Width;
                float h = b.Height;
                Cut(
                    c,
                    Box(-20, -20, w + 40, h + 40, 0),
                    "#1F4E5C",
                    0,
                    (k, q) =>
                    {
                        using var g = SKShader.CreateLinearGradient(
                            new(0, 0),
                            new(0, h),
                            [Rgb("#1D3E54"), Rgb("#4E9A92")],
                            SKShaderTileMode.Clamp
                        );
                        using var p = new SKPaint { Shader = g };
                        k.DrawPaint(p);
                        Flecks(Colour.Sand, 50, 5, 6)(k, q);
                    },
                    0,
                    .3f
                );
                Cut(c, Minus(Oval(98, 106, 52), Oval(122, 92, 44)), Colour.Marigold, 6);
                Thread(c, 70, -20, 66);
                Cut(c, Box(60, h - 90, 300, 200, 3), "#5F4A74", 8);
                Cut(
                    c,
                    Poly(6, 30, h - 82, 110, h - 166, 316, h - 166, 392, h - 82),
                    Colour.Plum,
                    8,
                    Stripes(Colour.Ink, 3, 18, 90, .35f)
                );
                Cut(c, Box(430, h - 120, 270, 240, 3), "#7A4A5C", 8);
                Cut(
                    c,
                    Poly(6, 400, h - 112, 470, h - 196, 660, h - 196, 730, h - 112),
                    "#A5525A",
                    8,
                    Stripes(Colour.Ink, 3, 18, 90, .3f)
                );
                PartyParts.Cat(c, 650, h - 190, .8f, Colour.Ink, -1);
                PartyParts.RoofSign(c, 210, h - 160, 58, "a", Colour.Marigold);
                PartyParts.RoofSign(c, 520, h - 190, 58, "b", Colour.Marigold);
                foreach (
                    var (n, x, y, q, r, k, tx, ty) in new[]
                    {
                        ("apple", 212f, 276f, 124f, -6f, Colour.Coral, 0f, 0f),
                        ("ball", 640f, 232f, 116f, 6f, Colour.Lilac, 0f, 0f),
                        ("bee", 366f, 402f, 118f, -3f, Colour.Cream, 0f, 0f),
                    }
                )
                    if (q > 0)
                    {
                        PartyParts.Balloon(c, x + r * 4, y - q * 1.62f, .92f, k, x, y - q * .4f);
                        Sticker(c, n, x, y, q, r, 9);
                    }
            }
        );
        // 3 dance: lilac and rose
        In(
            d,
            () =>
            {
                float w = d.Width;
                float h = d.Height;
                float y = 408;
                Cut(
                    c,
                    Box(-20, -20, w + 40, h + 40, 0),
                    "#E9B9AE",
                    0,
                    Prints.Sunburst(w / 2, 300, "#F4D2C0", 13, .75f)
                );
                Cut(
                    c,
                    D($"M-20 {h - 130} Q{w / 2} {h - 168} {w + 20} {h - 130} V{h + 20} H-20Z"),
                    "#7C5A8E",
                    9,
                    Check(Colour.Lilac, 74, .3f)
                );
                Ink(c, D($"M-10 14 Q{w / 2} 104 {w + 10} 14"), Colour.Cream, 3, .9f);
                for (int i = 0; i < 6; i++)
                {
                    float x = 95 + i * 184;
                    float u = x / w;
                    float yy = 14 + 4 * 45 * u * (1 - u);
                    PartyParts.Lantern(
                        c,
                        x,
                        yy + 44,
                        29,
                        new[] { Colour.Coral, Colour.Marigold, Colour.Teal }[i % 3],
                        yy
                    );
                }
                Ground(c, 176, y + 6, 130, .3f);
                Singers.Octopus.Draw(
                    c,
                    176,
                    y - 22,
                    .8f,
                    new Pose
                    {
                        Shell = Colour.Lilac,
                        Costume = Colour.Plum,
                        Eyes = "happy",
                        Mouth = "open",
                    }
                        .Turn("armL", 50)
                        .Turn("armR", -90)
                        .Turn("body", -8)
                );
                Ground(c, 394, y + 18, 150);
                B.Draw(
                    c,
                    394,
                    y + 18,
                    1.06f,
                    new Pose
                    {
                        Shell = Colour.Marigold,
                        Eyes = "happy",
                        Mouth = "open",
                        Costume = "party",
                    }
                        .Turn("body", 10)
                        .Turn("armL", 110)
                        .Turn("armR", -40)
                        .Turn("footL", 16, 1, 1, -6, -12)
                );
                Ground(c, 640, y + 24, 170);
                Robin.Front.Draw(
                    c,
                    640,
                    y + 26,
                    .76f,
                    new Pose { Eyes = "happy", Mouth = "open" }
                        .Turn("armL", 96)
                        .Turn("foreL", 66)
                        .Turn("armR", -60)
                        .Turn("foreR", -40)
                        .Turn("body", -4)
                        .Turn("head", 10)
                );
                Ground(c, 838, y + 12, 150, .3f);
                Rurizu.Front.Draw(
                    c,
                    838,
                    y - 8,
                    .98f,
                    new Pose { Eyes = "happy", Mouth = "open" }
                        .Turn("armL", 96)
                        .Turn("armR", -70)
                        .Turn("body", 8)
                );
                BlockRobot.Draw(
                    c,
                    1006,
                    y + 26,
                    .62f,
                    new Pose
                    {
                        Shell = Colour.Coral,
                        Eyes = "happy",
                        Mouth = "open",
                    }
                        .Turn("armL", 90)
                        .Turn("armR", -100),
                    "a"
                );
            }
        );
        // 4 confetti: sunny yellow
        In(
            e,
            () =>
            {
                float w = e.Width;
                float h = e.Height;
                Cut(
                    c,
                    Box(-20, -20, w + 40, h + 40, 0),
                    "#F3BE58",
                    0,
                    Prints.Sunburst(w / 2, h * .62f, "#FBDD95", 12, .8f)
                );
                Torn(
                    c,
                    Blob(-60, h - 96, 200, h - 116, 480, h - 96, w + 60, h - 112, w + 60, h + 60, -60, h + 60),
                    Colour.Moss,
                    9,
                    7,
                    Leaves(Colour.Leaf, 46, .3f)
                );
                PartyParts.Popper(c, 96, h - 120, 1.1f, 24, Colour.Coral);
                PartyParts.Popper(c, w - 96, h - 120, 1.1f, -24, Colour.Teal);
                PartyParts.Confetti(c, new SKRect(20, 20, w - 20, h - 150), 92, 5, 1.25f);
                Ground(c, w / 2, h - 44, 190, .28f);
                B.Draw(
                    c,
                    w / 2,
                    h - 128,
                    1.72f,
                    new Pose
                    {
                        Shell = Colour.Coral,
                        Eyes = "happy",
                        Mouth = "open",
                        Costume = "chef",
                    }
                        .Turn("armL", 112)
                        .Turn("armR", -112)
                        .Turn("footL", 16)
                        .Turn("footR", -16)
                        .Turn("hat", 6, 1, 1, 0, -14)
                );
            }
        );
        var box = Box(-30, -30, 1980, 1260, 0);
        foreach (var r in new[] { a, b, d, e })
            box = Minus(box, Box(r.Left, r.Top, r.Width, r.Height, 30));
        Cut(c, box, Colour.Ink, 13, Stripes(Colour.Plum, 3, 30, 45, .4f));
        Cut(c, Star(960, 638, 50, 5, .5f, -90, 7), Colour.Marigold, 6);
        Cut(c, Star(866, 644, 33, 5, .5f, -100, 6), Colour.Cream, 5);
        Cut(c, Star(1054, 644, 33, 5, .5f, -80, 6), Colour.Cream, 5);
        LampLight(c, 1920, 1200, .3f, .1f, .7f);
    }
}
