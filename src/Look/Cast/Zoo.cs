namespace Corvanta.Look.Cast;

/// <summary>
/// Animals of the worlds. Feet at (x, y); t = surprise from 0 (rest) to 1; negative s mirrors.
/// </summary>
public static partial class Zoo
{
    static void TailOf(SKCanvas c, Fur f, float x, float y, float t)
    {
        switch (f.Tail)
        {
            case "paddle":
                using (c.At(x, y, rot: 10 - 24 * t))
                    c.Cut(Blob(0, 8, -30, -6, -78, -22, -116, 6, -82, 36, -30, 26), f.Dark, 4, Check(f.Coat, 15, .5f));
                break;
            case "long":
                c.Cut(
                    Strip(
                        D(
                            $"M{x} {y} Q{x - 64} {y + 10} {x - 66} {y - 46 - 22 * t} Q{x - 66} {y - 76 - 20 * t} {x - 44} {y - 84 - 20 * t}"
                        ),
                        16
                    ),
                    f.Coat,
                    4,
                    f.Pr
                );
                break;
            case "thick":
                c.Cut(
                    D(
                        $"M{x + 14} {y - 26} Q{x - 40} {y + 4} {x - 120} {y + 10 - 26 * t} Q{x - 60} {y + 40} {x + 18} {y + 26}Z"
                    ),
                    f.Coat,
                    4
                );
                break;
            case "brush":
                using (c.At(x, y, rot: -16 * t))
                {
                    c.Cut(
                        D("M0 14 C-40 20 -94 -8 -88 -70 C-84 -110 -50 -126 -34 -122 C-42 -90 -40 -60 0 -32Z"),
                        f.Coat,
                        4
                    );
                    c.Cut(
                        D("M-86 -78 C-82 -110 -52 -126 -34 -122 C-40 -104 -42 -90 -40 -78 L-56 -88 L-66 -72Z"),
                        f.Light,
                        2
                    );
                }
                break;
            case "ring":
                using (c.At(x, y, rot: -14 * t))
                    c.Cut(
                        Strip(D("M0 0 Q-62 10 -74 -42 Q-78 -74 -56 -90"), 27),
                        f.Coat,
                        4,
                        Stripes(f.Dark, 13, 30, 14, .85f)
                    );
                break;
            case "tuft":
                using (c.At(x, y, rot: 40 * t))
                {
                    c.Cut(Strip(D("M0 0 Q-22 24 -18 58"), 8), f.Coat, 3);
                    c.Cut(D("M-30 52 Q-18 40 -8 52 Q-6 76 -18 90 Q-34 76 -30 52Z"), f.Dark, 3);
                }
                break;
            case "stub":
                c.Cut(Oval(x - 4, y, 16, 12), f.Coat, 3);
                break;
            case "puff":
                c.Cut(Leafy(x - 6, y, 22, 21, 7, 2), Colour.Cream, 4);
                break;
        }
    }

    /// <summary>Sits upright and waves when tapped; `hold` draws something between its paws. 240 × 250.</summary>
    public static void Sit(
        SKCanvas c,
        float x,
        float y,
        float s,
        Fur f,
        float t = 0,
        float lx = 0,
        Action? hold = null,
        string eyes = ""
    )
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 150);
        TailOf(c, f, -44, -24, t);
        Trunk(c, f);
        hold?.Invoke();
        using (c.At(-48, -104, rot: hold != null ? -12 : 6))
            Paw(c, f, -.08f);
        using (c.At(48, -104, -1, hold != null ? 12 : -6 - 150 * t))
            Paw(c, f);
        Head(
            c,
            0,
            -168,
            1,
            f,
            eyes != "" ? eyes
                : t > .5f ? "happy"
                : "open",
            t > .5f ? "open" : "smile",
            lx,
            5 * t
        );
    }

    static string Limb(Fur f) =>
        f.Marks == "panda" ? f.Dark
        : f.Marks == "badger" ? Grey
        : f.Coat;

    // Of one that sits: belly and feet.
    static void Trunk(SKCanvas c, Fur f)
    {
        string body =
            f.Marks == "badger" ? Grey
            : f.Marks == "wool" ? Colour.Cream
            : f.Coat;
        c.Cut(
            Blob(0, -140, 44, -124, 64, -60, 54, -10, 0, 2, -54, -10, -64, -60, -44, -124),
            body,
            5,
            f.Pr ?? (f.Marks == "wool" ? Dots(Colour.Sand, 4, 22, .8f) : null)
        );
        c.Cut(
            Blob(0, -100, 30, -88, 40, -44, 28, -10, 0, -4, -28, -10, -40, -44, -30, -88),
            f.Marks is "panda" or "badger" ? Colour.Cream : f.Light,
            2
        );
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Oval(k * 38, -8, 28, 16), Limb(f), 4);
            c.Cut(Oval(k * 40, -9, 13, 8), f.Light == f.Coat ? Colour.Rose : f.Light, 1);
        }
    }

    // The left one, about its shoulder.
    static void Paw(SKCanvas c, Fur f, float tone = 0)
    {
        c.Cut(Strip(D("M0 0 Q8 30 26 44"), 25), Tone(Limb(f), tone), 4);
        c.Brad(0, 0, 4.5f);
    }

    /// <summary>
    /// Stands on four legs, head to the right; neck lengthens it (giraffe 190). Nods when tapped. 380 × 240.
    /// </summary>
    public static void Stand(
        SKCanvas c,
        float x,
        float y,
        float s,
        Fur f,
        float t = 0,
        float neck = 0,
        float leg = 62,
        float lx = .4f,
        Action? back = null
    )
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 240);
        StandBody(c, f, t, leg);
        float b = -leg;
        back?.Invoke();
        using (c.At(78, b - 80, rot: 7 * t))
        {
            if (neck > 0)
                c.Cut(
                    D($"M-46 36 Q-20 {-neck * .5f} -22 {-neck} H30 Q34 {-neck * .4f} 44 30 Q0 66 -46 36Z"),
                    f.Coat,
                    5,
                    f.Pr
                );
            Head(
                c,
                neck > 0 ? 6 : 16,
                -neck - 26,
                .94f,
                f,
                t > .5f ? "happy" : "open",
                t > .5f ? "open" : "smile",
                lx,
                7 * t
            );
        }
    }

    /// <summary>All of one that stands but its head.</summary>
    internal static void StandBody(SKCanvas c, Fur f, float t, float leg)
    {
        bool wool = f.Marks == "wool";
        string body =
            wool ? Colour.Cream
            : f.Marks == "badger" ? Grey
            : f.Coat;
        float b = -leg;
        foreach (int k in new[] { 0, 1 })
            c.Cut(Strip(D($"M{-36 + k * 112} {b - 20} V-12"), 33, false), Tone(f.Coat, -.24f), 3, f.Pr);
        TailOf(c, f, -96, b - 60, t);
        c.Cut(
            wool
                ? Leafy(-4, b - 50, 112, 66, 11, 6, .05f)
                : Blob(
                    $"-104 {b - 60}, -76 {b - 104}, 0 {b - 108}, 74 {b - 104}, 104 {b - 60}, "
                        + $"76 {b - 2}, 0 {b + 8}, -78 {b}"
                ),
            body,
            6,
            f.Pr ?? (wool ? Dots(Colour.Sand, 5, 26, .8f) : null)
        );
        foreach (int k in new[] { 0, 1 })
        {
            c.Cut(
                D(
                    $"M{-90 + k * 116} {b - 24} Q{-88 + k * 116} 0 {-86 + k * 116} 0 H{-52 + k * 116} Q{-50 + k * 116} {b} {-42 + k * 116} {b - 24}Z"
                ),
                f.Coat,
                4,
                f.Pr
            );
            c.Cut(Box(-88 + k * 116, -12, 38, 13, 5), f.Dark, 2);
        }
    }
}
