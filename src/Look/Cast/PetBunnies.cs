namespace Corvanta.Look.Cast;

/// <summary>
/// The eight bunnies as puppets, in the order of <see cref="PetBunny.Names"/>. Each knows its "own" little act and its
/// own "dance", and can dance the others' as well.
/// </summary>
public static class PetBunnies
{
    static readonly Sheet sheet = Puppet.NewSheet("Pet bunnies", zoom: 1.2f);

    public static IReadOnlyList<Puppet> All { get; } =
    [.. Enumerable.Range(0, PetBunny.Names.Length).Select(kind => Make(kind, sheet))];

    /// <summary>Curled up like buns: each in place of its puppet.</summary>
    public static IReadOnlyList<Sprite> Asleep { get; } =
    [.. PetBunny.Names.Select((name, kind) => sheet.Add($"{name} asleep", c => PetBunny.Asleep(c, 0, 0, 1, kind)))];

    /// <summary>Another one, for a scene that shows it larger than usual, or teaches it more.</summary>
    /// <param name="sheet">From <see cref="Puppet.NewSheet"/>.</param>
    public static Puppet Make(int kind, Sheet sheet)
    {
        var tilt = -PetBunny.EarTilt[kind];
        var pose = PetBunny.Mood(kind);
        // Ears that hang can only be lifted: laid back, they would be out of sight.
        (float, float) limit = kind == 0 ? (-8, 200) : (-70, 200);
        return new Puppet(PetBunny.Names[kind], sheet)
            .Ground(170)
            .Knowing(Embedded.Text("PetMotions.txt"))
            .Part("root")
            .Pair("foot", "root", (33, 0), 2, (c, _) => PetBunny.Foot(c, pose), lift: 4)
            .Part("body", "root", (0, -8), 0, (c, _) => PetBunny.Body(c, pose), lift: 5)
            .Part("tail", "body", (58, -22), -2, (c, _) => PetBunny.Tail(c), lift: 4, loose: 1)
            .Pair("arm", "body", (44, -80), 3, (c, _) => PetBunny.Arm(c, pose), rest: 22, late: .05f)
            .Part("head", "body", (0, -88), 4, (c, _) => PetBunny.Head(c, pose), lift: 6, late: .03f)
            .Part(
                "earL",
                "head",
                (-PetBunny.EarX[kind], -112),
                -1,
                DrawEar(-1),
                lift: 5,
                rest: tilt,
                limit: limit,
                late: .06f,
                loose: .8f
            )
            .Part(
                "earR",
                "head",
                (PetBunny.EarX[kind], -112),
                -1,
                DrawEar(1),
                lift: 5,
                rest: tilt,
                limit: limit,
                late: .06f,
                loose: .8f
            )
            .Part("face", "head", (0, 0), 5, (c, _) => PetBunny.Muzzle(c, kind), lift: 2, limit: (-9, 9))
            .Part("eyes", "face", (0, -61), 6, DrawEyes, $"{Faces.Eyes} cross", lift: 0)
            .Part("mouth", "face", (0, -28), 6, DrawMouth, $"{Faces.Mouths} cross", lift: 0)
            .Part("nose", "face", (0, -38), 7, (c, _) => PetBunny.Nose(c), lift: 1.5f)
            .Pair("paw", "head", (34, -44), 8, (c, _) => PetBunny.Paw(c, kind), "none on", lift: 4);

        Action<SKCanvas, string> DrawEar(int side) => (c, _) => PetBunny.Ear(c, pose, side);
    }

    static void DrawEyes(SKCanvas c, string mood)
    {
        Faces.Eye(c, -38, 0, 14.5f, mood);
        Faces.Eye(c, 38, 0, 14.5f, mood);
        if (mood == "cross")
            c.Ink(D("M-56 -27 L-26 -19 M56 -27 L26 -19"), Colour.Ink, 5);
    }

    static void DrawMouth(SKCanvas c, string mood)
    {
        if (mood == "cross")
            c.Ink(D("M-12 8 Q0 -4 12 8"), Colour.Ink, 4.2f);
        else if (mood is "open" or "talk")
            PetBunny.OpenMouth(c, -28);
        else if (mood == "o")
            c.Cut(Oval(0, 7, 8, 10), "#7A2B3C", 1, null, 0);
        else
            c.Ink(D("M-16 0 Q-8 10 0 -1 Q8 10 16 0"), Colour.Ink, 3.8f);
    }
}
