namespace Corvanta.Look.Cast;

/// <summary>The sea turtle with the patchwork shell. She swims to the right; the middle of her shell is at (0, 0), 420 wide.</summary>
public static class PatchworkTurtle
{
    public const string Skin = "#9CBF5A";

    /// <summary>The papers of her shell, which her family wears, too.</summary>
    public static readonly string[] Patches =
    [
        Colour.Coral,
        Colour.Marigold,
        Colour.Rose,
        Colour.Cream,
        Colour.Teal,
        Tone(Colour.Marigold, -.2f),
    ];

    // Each is a polygon; together they cover the shell but for its seams.
    static readonly float[][] pieces =
    [
        [-150, 34, -136, -28, -78, -36, -60, 48],
        [-48, 52, -66, -38, 6, -50, 24, 54],
        [36, 53, 18, -50, 92, -40, 104, 46],
        [116, 42, 106, -34, 140, -14, 156, 34],
        [-126, -44, -88, -94, -34, -112, -12, -60, -74, -48],
        [-22, -116, 0, -122, 62, -112, 86, -52, 12, -60, 0, -66],
        [74, -106, 116, -72, 134, -36, 98, -48],
    ];

    /// <summary>The flippers are flip1 and flip2 on the near side, in front and behind, and flip3 and flip4 on the far one.</summary>
    public static readonly Figure Body = new Figure()
        .Add("root", null, 0, 0, 0, (c, p) => { })
        .Add("flip3", "root", 84, 30, -4, (c, p) => DrawFlipper(c, 130, -.26f), -14)
        .Add("flip4", "root", -96, 36, -4, (c, p) => DrawFlipper(c, 90, -.26f), 20)
        .Add("tail", "root", -166, 34, -3, (c, p) => c.Cut(Poly(5, 14, -14, -40, 10, 14, 16), Tone(Skin, -.1f), 3))
        .Add("shell", "root", 0, 0, 0, DrawShell)
        .Add("flip2", "root", -104, 52, 2, (c, p) => DrawFlipper(c, 100, -.04f), 26)
        .Add("flip1", "root", 88, 50, 3, (c, p) => DrawFlipper(c, 150, 0), -6)
        .Add("head", "root", 158, 26, -1, DrawHead);

    static void DrawFlipper(SKCanvas c, float length, float tone)
    {
        c.Cut(
            D(
                $"M-22 -8 C-70 {length * .4f} -66 {length * .9f} -38 {length} C0 {length * .86f} 26 {length * .4f} 24 -4Z"
            ),
            Tone(Skin, tone),
            6,
            Dots(Tone(Skin, tone - .18f), 7, 26, .5f)
        );
        c.Brad(0, 4, 6);
    }

    static void DrawShell(SKCanvas c, Pose p)
    {
        c.Cut(D("M-176 44 Q0 92 170 44 Q150 84 0 88 Q-150 84 -176 44Z"), Tone(Colour.Sand, -.05f), 5);
        var shell = D("M-178 46 C-170 -70 -90 -132 0 -134 C92 -132 162 -70 172 46 Q0 84 -178 46Z");
        c.Cut(shell, Colour.Bark, 9);
        for (var i = 0; i < pieces.Length; i++)
        {
            var paper = Patches[i % Patches.Length];
            c.Cut(
                And(shell, Poly(9, pieces[i])),
                paper,
                3,
                (i % 3) switch
                {
                    0 => Dots(Tone(paper, .4f), 5, 22, .7f),
                    1 => Check(Tone(paper, -.3f), 22, .3f),
                    _ => Stripes(Tone(paper, .35f), 5, 18, 30, .6f),
                }
            );
        }
        c.Cut(Strip(D("M-178 46 Q0 86 172 46"), 17), Colour.Cream, 4, Stripes(Colour.Coral, 7, 24, 0, .7f));
    }

    static void DrawHead(SKCanvas c, Pose p)
    {
        c.Cut(Strip(D("M-40 14 Q10 20 46 -16"), 62), Tone(Skin, -.08f), 5);
        c.Cut(
            Blob(70, -112, 126, -96, 152, -46, 134, 4, 74, 22, 14, 4, -4, -46, 18, -96),
            Skin,
            7,
            Dots(Tone(Skin, -.18f), 6, 34, .4f)
        );
        Faces.Face(c, 76, -46, 17, p, 1.95f, 1.8f, 1.15f);
        c.Cut(
            D("M4 -78 Q24 -132 76 -134 Q130 -132 146 -78 Q76 -106 4 -78Z"),
            Colour.Teal,
            5,
            Stripes(Colour.Cream, 8, 26, 0, .7f)
        );
        c.Cut(Oval(76, -134, 11), Colour.Marigold, 3);
    }
}
