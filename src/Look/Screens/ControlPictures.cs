namespace Corvanta.Look.Screens;

/// <summary>All controls on a cutting mat.</summary>
public static class ControlPictures
{
    /// <summary>All controls in all states, laid out on the cutting mat.</summary>
    [Picture("screens/ui-kit")]
    public static void AllControls(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Cut(c, Box(-20, -20, W + 40, H + 40, 0), "#C78F62", 0, Wood(Colour.Bark, 20, .4f));
        Cut(
            c,
            Box(24, 24, W - 48, H - 48, 26),
            "#38606A",
            12,
            (k, b) =>
            {
                for (int i = 1; i < 38; i++)
                    Ink(k, Line(24 + i * 50, 24, 24 + i * 50, H - 24), Colour.Egg, i % 5 == 0 ? 3 : 1.5f, .22f);
                for (int i = 1; i < 24; i++)
                    Ink(k, Line(24, 24 + i * 50, W - 24, 24 + i * 50), Colour.Egg, i % 5 == 0 ? 3 : 1.5f, .22f);
            }
        );
        // buttons: normal, focus, pressed, off, chosen
        Action<SKCanvas>[] g = [Signs.Home, Signs.Play, Signs.Again, Signs.Speaker, Signs.Check];
        ControlState[] st =
        [
            ControlState.Normal,
            ControlState.Focus,
            ControlState.Pressed,
            ControlState.Off,
            ControlState.Chosen,
        ];
        string[] k = [Colour.Coral, Colour.Teal, Colour.Plum, Colour.Moss, Colour.Teal];
        string[] nm = ["ready", "focus", "pressed", "off", "chosen"];
        for (int i = 0; i < 5; i++)
        {
            float x = 146 + i * 196;
            Controls.Round(c, x, 146, 74, k[i], g[i], st[i]);
            Controls.Text(c, nm[i], x, 284, 40, Colour.Cream, false, true);
        }
        for (int i = 0; i < 3; i++)
            Controls.Push(
                c,
                212 + i * 330,
                378,
                284,
                116,
                i == 0 ? "Play"
                    : i == 1 ? "Next"
                    : "Stop",
                k[i],
                i == 0 ? Signs.Play
                    : i == 1 ? Signs.Next
                    : Signs.Cross,
                st[i]
            );
        // a sheet with the form controls
        Cut(c, Box(64, 474, 960, 668, 22), Colour.Cream, 9);
        Controls.Field(c, 104, 560, 410, "Name", "Mila", true, null, ControlState.Focus);
        Controls.Field(c, 560, 560, 420, "E-mail", "mila@", false, "Not complete");
        Controls.Drop(c, 104, 756, 410, "Age", ["5 years", "6 years", "7 years"], 0, true);
        Controls.Toggle(c, 660, 806, true);
        Controls.Toggle(c, 868, 806, false);
        Controls.Slider(c, 590, 914, 360, .6f, Colour.Teal, null, 4);
        Controls.Pages(c, 770, 1008, 5, 1);
        Controls.Toggle(c, 660, 1084, false, ControlState.Off, .74f);
        Controls.Toggle(c, 868, 1084, true, ControlState.Focus, .74f);
        // right: list, popup, waiting
        string[] w = ["cat", "dog", "duck", "fish", "cow", "pig"];
        Controls.Scroll(
            c,
            1100,
            96,
            300,
            380,
            108,
            6,
            .3f,
            i =>
            {
                Sticker(c, w[i], 66, 54, 78, 0, 3);
                Controls.Text(c, w[i], 128, 68, 46, Colour.Ink, true);
            }
        );
        Controls.Windmill(c, 1690, 206, 128, 14, 0);
        Controls.Hold(c, 1690, 508, 80, .5f, Colour.Plum, Signs.Lock);
        Controls.Progress(
            c,
            1110,
            636,
            340,
            .58f,
            Colour.Coral,
            () =>
                Bots.Front.Draw(
                    c,
                    -8,
                    8,
                    .5f,
                    new Pose
                    {
                        Shell = Colour.Marigold,
                        Eyes = "happy",
                        Mouth = "open",
                    }
                        .Turn("armL", 70)
                        .Turn("armR", -70)
                )
        );
        Controls.Tip(c, 1694, 694, "For grown-ups", 1576, 566);
        Controls.Popup(
            c,
            1270,
            936,
            428,
            400,
            Colour.Coral,
            () =>
            {
                Word(c, "Stop?", 0, -66, 66, lift: 1);
                Controls.Round(c, -88, 56, 72, Colour.Coral, Signs.Check);
                Controls.Round(c, 88, 56, 72, Colour.Teal, Signs.Cross);
            },
            712
        );
        Controls.Tabs(c, 1512, 886, 360, 248, ["One", "Two"], 0);
        Ground(c, 1690, 1104, 150);
        Bots.Front.Draw(
            c,
            1690,
            1104,
            .92f,
            new Pose
            {
                Shell = Colour.Teal,
                Costume = "leafhat",
                Mouth = "open",
            }.Turn("armR", -110)
        );
        LampLight(c, W, H, .3f, .2f, .6f);
    }
}
