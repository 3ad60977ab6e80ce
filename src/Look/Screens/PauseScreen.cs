namespace Corvanta.Look.Screens;

/// <summary>Curtains close over the darkened game.</summary>
public static class PauseScreen
{
    /// <summary>Draws a running game with the lamp turned down.</summary>
    public static void Dim(SKCanvas c, Action<SKCanvas> game, string tint = "#5E4E8E", float k = .62f)
    {
        game(c);
        Fill(c, Box(-20, -20, 1960, 1240, 0), Mix("#FFFFFF", tint, k + .2f), 1, 0, SKBlendMode.Multiply);
        Fill(c, Box(-20, -20, 1960, 1240, 0), "#2A2148", k * .5f);
    }

    /// <summary>Stage curtain, hanging from (side, 0); `open` = width that stays covered at the top.</summary>
    public static void Curtain(SKCanvas c, bool right, float w, string col, float tie = 700)
    {
        c.Save();
        if (right)
        {
            c.Translate(1920, 0);
            c.Scale(-1, 1);
        }
        for (int i = 4; i >= 0; i--)
        {
            float a = w * (i + 1) / 5f;
            float b = a * (.52f + i * .012f);
            float e = a * .78f;
            Cut(
                c,
                D(
                    $"M-60 -40 H{a} C{a + 6} {tie * .45f} {b + 60} {tie * .8f} {b} {tie} C{b + 24} {tie + 150} {e} {tie + 330} {e + 8} 1240 H-60Z"
                ),
                Tone(col, i % 2 == 0 ? 0 : -.13f),
                12,
                Stripes(Tone(col, -.28f), 6, 34, 3, .35f)
            );
        }
        Cut(
            c,
            D(
                $"M-40 {tie - 30} Q{w * .3f} {tie + 26} {w * .56f} {tie - 22} L{w * .56f} {tie + 22} Q{w * .3f} {tie + 76} -40 {tie + 22}Z"
            ),
            Colour.Marigold,
            9,
            Stripes(Tone(Colour.Marigold, -.25f), 5, 18, 0, .5f)
        );
        c.Restore();
    }

    /// <summary>
    /// Interval: the curtain has almost closed, the game waits in the dark. wine-red curtain, dark game.
    /// Curtains close, menu drops and swings; reverse to resume.
    /// </summary>
    [Picture("screens/pause")]
    public static void Draw(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Dim(c, MissionAreaScenery.Still, "#4A3D7C", .76f);
        Ground(c, 476, 1150, 220);
        Rurizu.Front.Draw(
            c,
            470,
            1150,
            1.3f,
            new Pose
            {
                Lx = .9f,
                Ly = -.3f,
                Mouth = "smile",
            }
                .Turn("armR", -62)
                .Turn("body", 8)
        );
        string red = Mix(Colour.Coral, Colour.Plum, .36f);
        Curtain(c, false, 540, red, 760);
        Curtain(c, true, 540, red, 760);
        float x = 960; // the hanging menu
        Thread(c, x - 210, -20, 236);
        Thread(c, x + 210, -20, 236);
        Cut(c, Box(x - 360, 226, 720, 34, 15), Colour.Kraft, 12, Wood(Colour.Bark, 8, .4f));
        foreach (int k in new[] { -1, 1 })
        {
            Cut(c, Oval(x + k * 360, 243, 25), Colour.Marigold, 7);
            Thread(c, x + k * 296, 260, 560);
        }
        Thread(c, x - 90, 260, 350);
        Thread(c, x + 90, 260, 350);
        Thread(c, x - 90, 700, 850);
        Thread(c, x + 90, 700, 850);
        Controls.Round(c, x, 520, 206, Colour.Teal, Signs.Play);
        Controls.Round(c, x - 296, 660, 104, Colour.Marigold, Signs.Home);
        Controls.Round(c, x + 296, 660, 104, Colour.Plum, Signs.Again);
        Cut(c, Controls.Plate(x, 912, 700, 176, 70, 36, 4), Colour.Cream, 14);
        At(
            c,
            x - 266,
            912,
            1,
            () =>
            {
                Cut(c, Oval(0, 0, 55), Colour.Teal, 3);
                c.Scale(.72f);
                Signs.Note(c);
            }
        );
        Controls.Slider(c, x - 140, 912, 390, .66f, Colour.Coral, null, 0, ControlState.Normal, 71);
        Ground(c, 1476, 1150, 230);
        Bots.Front.Draw(
            c,
            1470,
            1150,
            1.3f,
            new Pose
            {
                Shell = Colour.Marigold,
                Costume = "cap",
                Eyes = "open",
                Mouth = "open",
                Lx = -.9f,
                Ly = -.5f,
            }
                .Turn("armL", 30)
                .Turn("armR", -112)
                .Turn("body", -5)
        );
        Props.Valance(c, W, 84, "#34264F");
        LampLight(c, W, H, .44f, .3f, 1);
    }
}
