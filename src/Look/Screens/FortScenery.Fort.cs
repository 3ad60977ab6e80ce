namespace Corvanta.Look.Screens;

// The fort itself.
public static partial class FortScenery
{
    const string Flex = "M520 372 Q800 500 1070 250 Q1340 500 1620 372";
    const string Tent =
        "M470 1090 C500 800 500 560 520 360 Q800 470 1070 220 Q1340 470 1620 360 C1640 560 1650 800 1690 1090Z";
    const string Entrance = "M770 1092 C790 860 880 640 1070 596 C1260 640 1350 860 1370 1092Z";

    static readonly string[] cloths = ["#D9566A", Colour.Cream, "#EFA79C", Colour.Marigold, "#D9566A", "#F6E3BE"];

    static void DrawFort(SKCanvas c)
    {
        var evening = Both(Shade("#35524F", "#86A08A", 0, 1100), Stripes("#9CB49C", 20, 90, 0, .13f));
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#5E7F74", 0, evening, 0);
        c.Cut(Box(-40, 960, 2000, 300, 0), "#A86A4E", 10, Wood(Colour.Ink, 26, .2f));
        c.Cut(Box(-40, 940, 2000, 30, 4), Colour.Cream, 5);
        DrawGrownUp(c);
        DrawTent(c);
        c.Ink(D(Flex), Colour.Ink, 4);
        DrawSign(c);
        Props.Valance(c, Screen.Width, 50, "#2C2A4C");
    }

    // Too tall to come in: only the legs are seen.
    static void DrawGrownUp(SKCanvas c)
    {
        var cord = Stripes("#5E7090", 5, 24, 0, .5f);
        c.Cut(Poly(6, 96, -40, 190, -40, 182, 900, 112, 900), "#4A5A78", 7, cord);
        c.Cut(Poly(6, 206, -40, 300, -40, 284, 900, 214, 900), "#4A5A78", 7, cord);
        foreach (var boot in new[] { 148f, 250f })
        {
            c.Ground(boot, 1000, 150);
            c.Cut(
                D($"M{boot - 44} 880 H{boot + 38} V950 Q{boot + 96} 960 {boot + 98} 1000 H{boot - 46}Z"),
                Colour.Bark,
                8
            );
            c.Cut(Box(boot - 48, 990, 150, 16, 6), Colour.Ink, 3);
        }
    }

    static void DrawTent(SKCanvas c)
    {
        c.Ground(1060, 1080, 1380);
        foreach (var pole in new[] { 520f, 1620f })
        {
            c.Cut(Box(pole - 15, 330, 30, 750, 8), Colour.Kraft, 8, Wood(Colour.Bark, 7, .4f, true));
            c.Cut(Oval(pole, 326, 27), Colour.Marigold, 5);
        }
        c.Cut(D(Tent), "#D9566A", 14, SewPatches);
        using (c.InHole(D(Entrance), "#FFD98C", 18))
        {
            c.Fill(Oval(1070, 860, 240, 260), "#FFF3C4", .8f, 50);
            c.Cut(Oval(940, 1080, 170, 70), Colour.Teal, 6, Dots(Colour.Egg, 6, 34));
            c.Cut(Oval(1210, 1084, 170, 66), Colour.Lilac, 6, Stripes(Colour.Cream, 10, 34, 0, .5f));
        }
        DrawFlap(c, -1);
        DrawFlap(c, 1);
    }

    // Dotted, striped, with a star, or plain.
    static void SewPatches(SKCanvas c, SKRect tent)
    {
        for (var column = 0; column < 11; column++)
        for (var row = 0; row < 8; row++)
        {
            var cloth = cloths[(column * 5 + row * 2) % cloths.Length];
            var isCream = cloth == Colour.Cream;
            var patch = Box(470 + column * 118, 200 + row * 118, 112, 112, 6);
            c.Fill(patch, cloth);
            c.Save();
            c.ClipPath(patch);
            switch ((column + row * 3) % 4)
            {
                case 0:
                    Dots(Tone(cloth, isCream ? -.22f : .4f), 7, 34, .8f)(c, patch.Bounds);
                    break;
                case 1:
                    Stripes(Tone(cloth, isCream ? -.14f : .3f), 9, 26, 45, .6f)(c, patch.Bounds);
                    break;
                case 2:
                    var star = Star(patch.Bounds.MidX, patch.Bounds.MidY, 34);
                    c.Fill(star, Tone(cloth, isCream ? -.2f : .4f), .8f);
                    break;
            }
            c.Restore();
        }
    }

    // Side 1 hangs at the right of the entrance.
    static void DrawFlap(SKCanvas c, int side)
    {
        using var _ = c.At(1070 + side * 330, 1094);
        var cloth = D(
            $"M0 0 C{In(20)} -240 {In(90)} -430 {In(322)} -500 C{In(150)} -380 {In(120)} -200 {In(130)} -150 C{In(80)} -100 {In(60)} -40 {In(-4)} 0Z"
        );
        c.Cut(cloth, Colour.Cream, 9, Stripes("#EFA79C", 12, 40, 0, .7f));
        c.Cut(Scallop(In(118), -158, 25, 8, .1f), Colour.Marigold, 5);

        int In(int distance) => -side * distance;
    }

    // For children.
    static void DrawSign(SKCanvas c)
    {
        c.Thread(1000, 250, 400);
        c.Thread(1140, 250, 400);
        c.Cut(Box(890, 392, 360, 176, 30), Colour.Cream, 11);
        c.Cut(Box(904, 406, 332, 148, 20), Colour.Teal, 2, Dots(Colour.Egg, 5, 32, .4f));
        for (var child = 0; child < 3; child++)
            Folk.Avatar(c, 968 + child * 102, 480, 46, child * 2 + 1, child == 1 ? Colour.Marigold : Colour.Cream);
    }
}
