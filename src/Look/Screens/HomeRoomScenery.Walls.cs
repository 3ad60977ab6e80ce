namespace Corvanta.Look.Screens;

public static partial class HomeRoomScenery
{
    static void DrawWall(SKCanvas c)
    {
        const float W = 1920;
        const float H = 1200;
        c.Cut(
            Box(-20, -20, W + 40, H + 40, 0),
            "#EBC596",
            0,
            Both(Stripes("#F5D9AE", 40, 92, 0, .55f), Leaves(Colour.Kraft, 92, .3f)),
            0,
            .4f
        );
        using (
            var g = SKShader.CreateRadialGradient(
                new(262, 360),
                640,
                [new SKColor(255, 238, 190, 190), new SKColor(255, 238, 190, 0)],
                SKShaderTileMode.Clamp
            )
        )
        using (var gp = new SKPaint { Shader = g })
            c.DrawRect(0, 0, W, H, gp);
        c.Cut(Box(-20, 830, W + 40, 110, 0), "#B98A78", 8, Stripes(Colour.Bark, 4, 62, 0, .35f));
        c.Cut(Box(-20, 818, W + 40, 22, 4), Colour.Cream, 6);
        c.Cut(
            Box(-20, 930, W + 40, 300, 0),
            "#965A4C",
            8,
            (k, b) =>
            {
                for (int i = -14; i <= 14; i++)
                    k.Ink(D($"M{960 + i * 110} 920 L{960 + i * 250} 1220"), Colour.Ink, 3, .3f);
                Wood(Colour.Ink, 22, .12f)(k, b);
            }
        );
        At(c, window, DrawWindowFrame);
        c.Fill(D("M170 288 L-100 900 H700 L332 288Z"), "#FFE6A8", .16f, 30);
        c.LampGlow(W, H, .26f, .24f);
    }

    static void DrawWindowFrame(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 252), Colour.Bark, 10, Wood(Colour.Ink, 14, .3f));
        c.Cut(Oval(0, 0, 236), Colour.Cream, 4);
    }

    static void DrawView(SKCanvas c)
    {
        using var _ = c.InHole(Oval(0, 0, 214), "#F7C3A6", 16);
        Shade("#EFAE9C", "#FDE3B4", -210, 80)(c, default);
        c.Fibre(44);
        Props.Sun(c, -110, -96, 44, -300);
        Props.Cloud(c, 96, -110, .66f, -300);
        c.Torn(Blob("-300 50, -140 6, 20 60, 150 0, " + "300 50, 300 300, -300 300"), "#A9CDBD", 6, 5);
        c.Torn(Blob("-300 110, -60 96, 120 120, " + "300 84, 300 300, -300 300"), Tone(Colour.Leaf, .2f), 7, 5);
        Props.Tree(c, 150, 120, .42f, Tone(Colour.Moss, .15f), 1);
        Props.Tree(c, -158, 118, .38f, Tone(Colour.Moss, .1f), 0);
    }

    static void DrawCurtains(SKCanvas c)
    {
        foreach (int k in new[] { -1, 1 })
        {
            c.Save();
            c.Scale(k, 1);
            c.Cut(
                D("M-292 -276 Q-190 -262 -120 -270 Q-150 -130 -232 -60 Q-212 60 -236 250 L-300 256 Q-282 0 -292 -276Z"),
                Colour.Coral,
                10,
                Stripes(Tone(Colour.Coral, -.25f), 9, 26, 4, .4f)
            );
            c.Cut(Strip(D("M-286 -48 Q-258 -30 -222 -52"), 17), Colour.Marigold, 4);
            c.Restore();
        }
        c.Cut(Strip(D("M-318 -276 H318"), 17), Colour.Kraft, 8, Wood(Colour.Bark, 5, .4f));
        foreach (int k in new[] { -1, 1 })
            c.Cut(Oval(k * 326, -276, 17), Colour.Marigold, 5);
    }

    static void DrawLamp(SKCanvas c)
    {
        c.Thread(0, -20, 170);
        c.Fill(Oval(0, 294, 100, 50), "#FFE9B0", .75f, 28);
        c.Cut(Oval(0, 288, 84, 15), Tone(Colour.Marigold, .75f), 0, null, 0);
        c.Cut(Oval(0, 290, 24), Colour.Cream, 0, null, 0, 0, 0);
        c.Cut(
            D("M-90 286 Q-80 162 0 156 Q82 162 92 286 Q0 264 -90 286Z"),
            Colour.Marigold,
            14,
            Stripes(Colour.Coral, 7, 30, 0, .55f)
        );
        c.Cut(Box(-16, 144, 34, 20, 6), Colour.Bark, 3);
    }

    static void DrawLeaves(SKCanvas c)
    {
        Props.BigLeaf(c, 1930, 1300, .8f, -30, "#2A2A4C");
        Props.Fern(c, 1830, 1330, .7f, -12, "#1F3F4A", 12);
        Props.BigLeaf(c, 1760, 1300, .5f, -52, "#2A2A4C");
    }
}
