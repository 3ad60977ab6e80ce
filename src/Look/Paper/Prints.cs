namespace Corvanta.Look.Paper;

/// <summary>Patterns printed on paper, beyond those of Craft.</summary>
public static class Prints
{
    /// <summary>Square tiles with thin joints.</summary>
    public static Print FloorTiles(string joint, float g = 110, float w = 5, float a = .6f) =>
        (c, b) =>
        {
            for (float x = b.Left + g * .5f; x < b.Right; x += g)
                c.Ink(Line(x, b.Top, x, b.Bottom), joint, w, a);
            for (float y = b.Top + g * .5f; y < b.Bottom; y += g)
                c.Ink(Line(b.Left, y, b.Right, y), joint, w, a);
        };

    /// <summary>Print: the joints of a brick wall.</summary>
    public static Print BrickJoints(string col, float w = 84, float h = 38, float a = .35f) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top; y < b.Bottom; y += h, j++)
            {
                c.Ink(Line(b.Left, y, b.Right, y), col, 3, a);
                for (float x = b.Left + j % 2 * w / 2; x < b.Right; x += w)
                    c.Ink(Line(x, y, x, y + h), col, 3, a);
            }
        };

    /// <summary>Print: ripples on water.</summary>
    public static Print Ripples(string col, float gap = 54, float a = .4f) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top + 30; y < b.Bottom; y += gap * .6f, j++)
            for (float x = b.Left + j * 61 % gap * 2; x < b.Right; x += gap * 3.1f)
                c.Ink(
                    D($"M{x} {y} q{gap * .25f} {gap * .16f} {gap * .5f} 0 q{gap * .25f} {-gap * .16f} {gap * .5f} 0"),
                    col,
                    3,
                    a
                );
        };

    /// <summary>Board with round holes, for workshop walls.</summary>
    public static Print PegHoles(string col = "#8B78A8", float gap = 56) =>
        (c, b) =>
        {
            for (float y = gap / 2; y < 1200; y += gap)
            for (float x = gap / 2; x < 1920; x += gap)
            {
                c.Fill(Oval(x, y, 7), col, .55f);
                c.Fill(Oval(x + 1, y + 3, 5.4f), Tone(col, -.2f), .5f);
            }
        };

    /// <summary>Print: n rays from one point.</summary>
    public static Print Sunburst(float x, float y, string col, int n = 14, float a = .26f) =>
        (c, b) =>
        {
            for (int i = 0; i < n; i++)
            {
                float t = i * MathF.Tau / n;
                float u = t + MathF.PI / n;
                float R = 1600;
                using var p = new SKPathBuilder();
                p.MoveTo(x, y);
                p.LineTo(x + R * MathF.Cos(t), y + R * MathF.Sin(t));
                p.LineTo(x + R * MathF.Cos(u), y + R * MathF.Sin(u));
                p.Close();
                c.Fill(p.Detach(), col, a);
            }
        };

    /// <summary>Sunburst print whose first ray starts at `off` degrees.</summary>
    public static Print Rays(
        float x,
        float y,
        string col,
        int n = 16,
        float a = .4f,
        float off = 8,
        float part = .5f
    ) =>
        (c, b) =>
        {
            for (int i = 0; i < n; i++)
            {
                float t = off / 57.3f + i * MathF.Tau / n;
                float u = t + MathF.Tau / n * part;
                float R = 2400;
                using var p = new SKPathBuilder();
                p.MoveTo(x, y);
                p.LineTo(x + R * MathF.Cos(t), y + R * MathF.Sin(t));
                p.LineTo(x + R * MathF.Cos(u), y + R * MathF.Sin(u));
                p.Close();
                c.Fill(p.Detach(), col, a);
            }
        };

    /// <summary>Print: floor boards running to a vanishing point.</summary>
    public static Print Boards(string col, float vx = 960, float vy = -400, int n = 20) =>
        (c, b) =>
        {
            for (int i = -n; i <= n; i++)
            {
                float x0 = vx + i * 130;
                c.Ink(
                    Line(vx + (x0 - vx) * 1f, b.Top, vx + (x0 - vx) * (1 + b.Height / (b.Top - vy)), b.Bottom),
                    col,
                    3,
                    .45f
                );
            }
        };

    /// <summary>Rows of stones or bricks.</summary>
    public static Print Bricks(string col, float w = 90, float h = 44, float a = .4f) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top + 8; y < b.Bottom; y += h, j++)
            for (float x = b.Left - w + j % 2 * w * .5f; x < b.Right; x += w)
                if ((int)(x * 3 + y * 7) % 4 != 0)
                    c.Fill(Box(x + 4, y + 4, w - 9, h - 9, h * .16f), col, a * (.6f + .4f * MathF.Sin(x + y * 2)));
        };
}
