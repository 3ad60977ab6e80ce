namespace Corvanta.Look.Screens;

/// <summary>Thirteen bots in one bed.</summary>
public static class BedtimeScreen
{
    /// <summary>Evening: the room goes dark, a pool of light stays at (x, y).</summary>
    public static void Night(SKCanvas c, float x, float y, float r, string dark = "#6A6098", float k = 1)
    {
        using var g = SKShader.CreateRadialGradient(
            new(x, y),
            r,
            [SKColors.White, Rgb(Mix("#FFFFFF", dark, .3f * k)), Rgb(Mix("#FFFFFF", dark, k))],
            [0, .42f, 1],
            SKShaderTileMode.Clamp
        );
        using var p = new SKPaint { Shader = g, BlendMode = SKBlendMode.Multiply };
        c.DrawRect(-20, -20, 1960, 1240, p);
    }

    /// <summary>Patchwork print for quilts.</summary>
    public static Print Patches(string[] cols, float w, float h) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top; y < b.Bottom; y += h, j++)
            {
                int i = 0;
                for (float x = b.Left - j % 2 * w / 2; x < b.Right; x += w, i++)
                {
                    string k = cols[(i * 3 + j * 2) % cols.Length];
                    var r = Box(x, y, w, h, 0);
                    Fill(c, r, k);
                    c.Save();
                    c.ClipPath(r);
                    (
                        (i + j) % 4 == 0 ? Dots(Tone(k, .45f), 7, 36, .6f)
                        : (i + j) % 4 == 2 ? Stripes(Tone(k, .35f), 10, 28, 45, .55f)
                        : (i + j) % 4 == 3 ? Check(Tone(k, .5f), 34, .4f)
                        : Dots(k, 1, 90)
                    )(c, r.Bounds);
                    c.Restore();
                    using var p = new SKPaint
                    {
                        Color = Faint(Colour.Cream, .75f),
                        StrokeWidth = 3,
                        IsAntialias = true,
                        Style = SKPaintStyle.Stroke,
                        PathEffect = SKPathEffect.CreateDash([11, 9], 0),
                    };
                    c.DrawRect(x + 9, y + 9, w - 18, h - 18, p);
                }
            }
        };

    /// <summary>A bot in its nightcap. 190 × 220.</summary>
    public static void Sleeper(
        SKCanvas c,
        float x,
        float y,
        float s,
        string shell,
        string cap,
        string eyes = "shut",
        string mouth = "smile",
        float rot = 0,
        bool left = false,
        float ly = 0
    )
    {
        Bots.Front.Draw(
            c,
            x,
            y,
            s,
            new Pose
            {
                Shell = shell,
                Eyes = eyes,
                Mouth = mouth,
                Ly = ly,
            }
                .Turn("armL", 0, .01f, .01f)
                .Turn("armR", 0, .01f, .01f)
                .Turn("curl", 0, .01f, .01f),
            false,
            rot
        );
        At(c, x, y, s, rot, () => GrownupsScreen.Cap(c, 0, -146, 1, cap, left ? -1 : 1));
    }

    /// <summary>
    /// Thirteen in one bed. Twelve sleep already; the last one needs a pat. indigo, warm lamp. A pat shuts the
    /// eyes; blankets breathe; the lamp dims when all thirteen sleep.
    /// </summary>
    [Picture("screens/bedtime")]
    public static void Draw(SKCanvas c)
    {
        BedroomParts.Room(c);
        BedroomParts.Headboard(c);
        Row(BedtimeScenery.BackRow);
        BedroomParts.Blanket(c);
        Row(BedtimeScenery.FrontRow);
        BedroomParts.Quilt(c);
        Ground(c, 1716, 1172, 280);
        var reading = new Pose
        {
            Mouth = "talk",
            Lx = -1,
            Ly = -.1f,
        };
        Pellix.Front.Draw(c, 1712, 1168, 1.2f, reading.Turn("armL", 52).Turn("armR", -6).Turn("head", -5));
        At(c, 1640, 1000, 1.1f, -7, () => BedroomParts.Book(c));
        Night(c, 720, 800, 1420, "#5A52A0", .92f);
        BedroomParts.Window(c, 1680, 282);
        Fill(c, D("M212 232 L40 1000 H1260 L392 232Z"), "#FFD98E", .15f, 50, SKBlendMode.Screen);
        Fill(c, Oval(300, 240, 110, 50), "#FFE9B0", .65f, 34);
        BedroomParts.Lamp(c);
        Props.Pointer(c, 800, 1050, .86f, -12, 300);
        Props.Valance(c, Screen.Width, 46, "#241F47", 17);
        LampLight(c, Screen.Width, Screen.Height, .34f, .4f, .7f);

        void Row(IEnumerable<Berth> berths)
        {
            foreach (var berth in berths)
            {
                var isAwake = berth == BedtimeScenery.FrontRow[2];
                var (shell, eyes) = (Bots.Shell(berth.Shell), isAwake ? "open" : "shut");
                Sleeper(c, berth.X, berth.Y, berth.Size, shell, berth.Cap, eyes, isAwake ? "o" : "smile");
            }
        }
    }
}
