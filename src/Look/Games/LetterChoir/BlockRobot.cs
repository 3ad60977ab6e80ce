/*
 * Draws a singing block robot and the machines around it: a conveyor belt, a lever and a scissor
 * lift. Draw places the robot and stacks feet, curl, arms, body and letter, so that the block
 * covers the joints behind it. Its pieces are public and can be used alone, but they draw around
 * the current origin and leave placing to the caller. The machines share nothing with the robot
 * and take their positions as arguments.
 */
namespace Corvanta.Look.Games.LetterChoir;

/// <summary>A toy block that is a robot itself: face in the upper window, letter below.</summary>
public static class BlockRobot
{
    /// <summary>A block with a letter that sings. 310 × 360.</summary>
    public static void Draw(SKCanvas c, float x, float y, float s, Pose p, string letter, bool hi = false)
    {
        using var _ = c.At(x, y, s);
        string col = p.Shell;
        // The pose's angles are added to a rest of ±22° that spreads the arms outwards. The signs
        // are not mirrored: a positive Rot lifts the left arm further out but brings the right one
        // in, so a symmetrical move needs opposite values.
        var a = p["armL"];
        var b = p["armR"];
        Feet(c, col);
        using (c.At(4, -306, 1.15f))
            Faces.Curl(c, Tone(col, -.1f));
        using (c.At(-112, -170, rot: 22 + a.Rot))
            Arm(c, col, -1);
        using (c.At(112, -170, rot: -22 + b.Rot))
            Arm(c, col, 1);
        Body(c, p);
        if (letter != "")
        {
            c.Cut(Poly(12, -82, -158, 82, -158, 80, -28, -80, -28), Colour.Cream, 4);
            // Two or more characters get a smaller size to fit the panel. Its middle is y = -93,
            // and 0.3 of the size is added to centre the text: 112 gives -59.4, 88 gives -66.6.
            // letter must not be null, as just "" skips this block.
            float z = letter.Length > 1 ? 88 : 112;
            c.Word(letter, 0, -93 + z * .3f, z, hi ? Colour.Coral : Colour.Ink, lift: 2);
        }
    }

    public static void Feet(SKCanvas c, string col)
    {
        foreach (int k in new[] { -1, 1 })
            c.Cut(
                D($"M{k * 54 - 34} 0 Q{k * 54 - 36} -30 {k * 54} -32 Q{k * 54 + 36} -30 {k * 54 + 34} 0Z"),
                Tone(col, -.36f),
                4
            );
    }

    /// <summary>It hangs from (0, 0); side is -1 for the left one.</summary>
    public static void Arm(SKCanvas c, string col, int side)
    {
        c.Cut(Strip(D("M0 0 Q6 22 0 46"), 20), Tone(col, -.24f), 4);
        // -side points the thumb towards the body: to the right on the left arm, to the left on
        // the right one.
        c.Cut(Join(Oval(0, 58, 19, 20), Strip(D($"M0 54 L{-side * 18} 42"), 13)), Colour.Cream, 4);
        c.Brad(0, 0, 6);
    }

    /// <summary>The block with its face, without a letter.</summary>
    public static void Body(SKCanvas c, Pose p)
    {
        string col = p.Shell;
        string d = Tone(col, -.24f);
        c.Cut(Poly(20, -120, -312, 120, -312, 116, -18, -116, -18), col, 10, Wood(Tone(col, -.4f), 17, .2f));
        c.Cut(Poly(12, -124, -190, 124, -190, 122, -168, -122, -168), d, 4);
        foreach (var (u, v) in new[] { (-104f, -298f), (104f, -298f), (-102f, -34f), (102f, -34f) })
            c.Brad(u, v, 5);
        c.Cut(Box(-96, -300, 192, 116, 50), Tone(col, .4f), 3);
        using (c.InHole(Box(-86, -291, 172, 98, 42), Colour.Cream, 7))
        {
            // The face moves inside the upper window, whose middle is y = -242; blush, eyes and
            // lips share u and v, so they shift as one.
            float u = p.Lx * 12;
            float v = p.Ly * 8 - 242;
            Faces.Blush(c, u - 56, v + 20, 12);
            Faces.Blush(c, u + 56, v + 20, 12);
            Faces.Eye(c, u - 30, v - 4, 15, p.Eyes);
            Faces.Eye(c, u + 31, v - 4, 15, p.Eyes);
            Faces.Lips(c, u, v + 18, 14, p.Mouth);
        }
    }

    /// <summary>
    /// Conveyor belt: x = middle, y = top, floor = where its feet stand. turn moves the wheels, unless others put them
    /// there.
    /// </summary>
    public static void Belt(
        SKCanvas c,
        float x,
        float y,
        float w,
        float floor,
        string wheel = Colour.Marigold,
        string foot = Colour.Teal,
        float turn = 0,
        bool wheels = true
    )
    {
        float l = x - w / 2;
        c.Cut(Box(l, y - 8, w, 96, 48), Colour.Ink, 14, Stripes(Colour.Plum, 8, 34, 20, .7f));
        c.Cut(Box(l + 26, y + 16, w - 52, 48, 24), "#4B3A62", 2);
        // One wheel per full 170 of width, spread from l + 70 to the same margin on the right: w =
        // 1020 gives six wheels 176 apart. The spacing divides by n - 1, so a belt with wheels
        // needs w of 340 or more.
        int n = (int)(w / 170);
        for (int i = 0; i < n && wheels; i++)
            Wheel(c, l + 70 + i * (w - 140) / (n - 1), y + 40, i % 2 == 0 ? wheel : Colour.Egg, i * 13 + turn);
        // The legs start at y + 84, inside the belt's lower edge at y + 88, and end at floor,
        // which is a canvas y and not a length.
        foreach (float u in new[] { l + 120, l + w - 120 })
        {
            c.Ground(u, floor, 90);
            c.Cut(
                Poly(6, u - 22, y + 84, u + 22, y + 84, u + 34, floor, u - 34, floor),
                Tone(foot, -.2f),
                9,
                Stripes(Colour.Ink, 4, 14, 0, .25f)
            );
        }
    }

    public static void Wheel(SKCanvas c, float x, float y, string col, float turn = 0, float lift = 4) =>
        GameParts.Cog(c, x, y, 32, 9, col, turn, lift, false);

    /// <summary>A lever turned by rot degrees. 95 × 160.</summary>
    public static void Lever(SKCanvas c, float x, float y, float s, float rot, string knob = Colour.Coral)
    {
        using var _ = c.At(x, y, s);
        // Just rod and knob turn, about a pivot 12 above the foot. The housing comes afterwards,
        // stands still and hides the lower end of the rod.
        using (c.At(0, -12, rot: rot))
        {
            c.Cut(Strip(D("M0 0 V-114"), 14), Colour.Kraft, 5);
            c.Cut(Oval(0, -122, 22), knob, 6);
        }
        c.Cut(D("M-46 0 Q-44 -42 0 -42 Q44 -42 46 0Z"), Tone(Colour.Teal, -.2f), 7);
        c.Brad(0, -20, 8);
    }

    /// <summary>Scissor lift: y = floor, h = height of the platform, w = width.</summary>
    public static void Lift(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string col = Colour.Marigold,
        string bar = Colour.Teal,
        int n = 3
    )
    {
        using var _ = c.At(x, y);
        c.Ground(0, 6, w * 1.2f);
        // Rise of one storey of crossed bars. For h = 360 and n = 3 it is 100: the bars start at
        // -34, inside the base, and end at -334, behind the platform, which spans -360 to -326.
        // The sideways reach a does not change with h.
        float q = (h - 60) / n;
        float a = w * .36f;
        for (int i = 0; i < n; i++)
        {
            float u = -34 - i * q;
            float v = u - q;
            c.Cut(Strip(D($"M{a} {u} L{-a} {v}"), 19), Tone(bar, -.22f), 5);
            c.Cut(Strip(D($"M{-a} {u} L{a} {v}"), 19), bar, 6);
            c.Brad(0, (u + v) / 2, 8);
            // Just the lower joints are pinned: a storey's upper joints are the next one's lower
            // ones, and the topmost lie behind the platform.
            c.Brad(-a, u, 6);
            c.Brad(a, u, 6);
        }
        // Base and platform come last to cover the ends of the bars.
        c.Cut(Box(-w * .46f, -38, w * .92f, 40, 10), Tone(col, -.2f), 8, Stripes(Colour.Ink, 14, 40, 30, .55f));
        c.Cut(Box(-w / 2, -h, w, 34, 12), col, 9, Stripes(Colour.Ink, 14, 40, 30, .55f));
    }
}
