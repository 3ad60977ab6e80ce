namespace Corvanta.Look.Games.DinoRace;

/// <summary>Dinosaurs that run and throw.</summary>
public static class DinoParts
{
    /// <summary>
    /// Dinosaur looking to the right; feet on y, about 400 high. kind 0 spikes, 1 horns and frill, 2 long neck.
    /// step = running phase -1..1. arms = turn of the arms (140 = both up). 440 × 470.
    /// </summary>
    public static void Dino(
        SKCanvas c,
        float x,
        float y,
        float s,
        int kind,
        string col,
        string trim,
        Pose p,
        float step = 0,
        float arms = 0,
        float rot = 0,
        bool flip = false,
        string scarf = ""
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            flip,
            () =>
            {
                string d = Tone(col, -.22f);
                void Leg(float a, float r, string k) =>
                    At(
                        c,
                        a,
                        -104,
                        1,
                        r,
                        () =>
                        {
                            Cut(c, Oval(0, -4, 48, 52), k, 5);
                            Cut(c, Strip(D("M4 20 L0 80"), 36), k, 4);
                            Cut(c, D("M-30 104 Q-32 72 0 70 Q54 72 60 104Z"), Tone(k, .08f), 4);
                            foreach (int i in new[] { 0, 1, 2 })
                                Cut(c, Oval(20 + i * 16, 98, 7.5f), Colour.Cream, 1.5f, null, 0);
                        }
                    );
                float hx = kind == 2 ? 84 : 58;
                float hy = kind == 2 ? -400 : -300;
                // tail
                Cut(
                    c,
                    D("M-40 -210 C-130 -200 -180 -210 -268 -276 C-236 -160 -150 -76 -30 -84Z"),
                    col,
                    7,
                    Stripes(d, 9, 38, 20, .35f)
                );
                for (int i = 0; i < 4; i++)
                    Cut(
                        c,
                        Move(
                            Poly(5, -22, 8, 0, -40, 22, 8),
                            -222 + i * 50,
                            -246 + i * 17,
                            1 - i * .04f + .1f,
                            -32 + i * 8
                        ),
                        trim,
                        4
                    );
                Leg(46, -step * 40, d);
                At(
                    c,
                    66,
                    -186,
                    1,
                    -arms * .9f,
                    () =>
                    {
                        Cut(c, Strip(D("M0 0 Q14 26 44 34"), 26), d, 4);
                        Cut(c, Oval(52, 34, 17), d, 3);
                    }
                );
                if (kind == 2)
                    Cut(c, Strip(D("M0 -190 Q60 -250 74 -380"), 74), col, 6, Stripes(d, 9, 44, 90, .3f));
                Cut(
                    c,
                    Blob(-6, -256, 64, -238, 100, -160, 70, -76, -10, -60, -80, -84, -106, -160, -72, -236),
                    col,
                    9,
                    Dots(Tone(col, .3f), 7, 48, .45f)
                );
                Cut(
                    c,
                    Blob(44, -220, 88, -160, 68, -88, 10, -72, -14, -130, 4, -196),
                    Tone(col, .55f),
                    3,
                    Stripes(Tone(col, .3f), 4, 22, 90, .45f)
                );
                Leg(-36, step * 40, col);
                for (int i = 0; i < 3; i++)
                    Cut(c, Move(Poly(6, -26, 8, 0, -46, 26, 8), -84 + i * 32, -218 - i * 20, 1, -42 + i * 16), trim, 4);
                At(
                    c,
                    20,
                    -184,
                    1,
                    -arms,
                    () =>
                    {
                        Cut(c, Strip(D("M0 0 Q14 30 46 40"), 28), Tone(col, .06f), 5);
                        Cut(c, Oval(54, 40, 18), Tone(col, .12f), 4);
                        Brad(c, 0, 0, 6);
                    }
                );
                At(
                    c,
                    hx,
                    hy,
                    1,
                    -rot * .5f,
                    () =>
                    {
                        if (kind == 1)
                        {
                            Cut(c, Scallop(-12, -46, 122, 11, .05f), trim, 6, Dots(Colour.Cream, 8, 42, .6f));
                            Cut(c, Oval(-10, -44, 92), Tone(trim, .2f), 3);
                        }
                        else if (kind == 0)
                            for (int i = 0; i < 3; i++)
                                Cut(
                                    c,
                                    Move(
                                        Poly(6, -25, 10, 0, -48, 25, 10),
                                        -66 + i * 50,
                                        -106 - (i == 1 ? 14 : 0),
                                        1,
                                        -32 + i * 30
                                    ),
                                    trim,
                                    4
                                );
                        else
                            foreach (int k in new[] { -1, 1 })
                            {
                                Cut(c, Strip(D($"M{k * 26} -92 V-124"), 12), d, 3);
                                Cut(c, Oval(k * 26, -132, 15), trim, 3);
                            }
                        Cut(
                            c,
                            Blob("0 -116, 66 -100, 92 -44, 112 8, 86 50, 0 62, -76 46, -100 0, -88 -52, " + "-62 -100"),
                            col,
                            9
                        );
                        Cut(
                            c,
                            Blob(6, -8, 78, -6, 108, 14, 82, 48, 4, 58, -66, 44, -82, 12, -56, -8),
                            Tone(col, .55f),
                            3
                        );
                        Faces.WideFace(c, 0, -44, 18, p, 42, 3.3f, 1.2f);
                        foreach (int k in new[] { -1, 1 })
                            Fill(c, Oval(10 + k * 18 + p.Lx * 8, 2, 5, 4), d, .9f);
                        if (kind == 1)
                        {
                            foreach (int k in new[] { -1, 1 })
                                Cut(c, D($"M{k * 52 - 16} -92 L{k * 76} -150 L{k * 52 + 16} -88Z"), Colour.Cream, 4);
                            Cut(c, D("M-10 -20 L4 -62 L20 -20Z"), Colour.Cream, 3);
                        }
                        if (scarf != "")
                        {
                            Cut(
                                c,
                                D("M-80 -74 Q0 -108 84 -74 L86 -50 Q0 -84 -84 -50Z"),
                                scarf,
                                4,
                                Stripes(Colour.Cream, 7, 22, 0, .8f)
                            );
                            Cut(
                                c,
                                Join(
                                    Move(Faces.Feather(58, 16), -82, -62, 1, 76),
                                    Move(Faces.Feather(52, 14), -82, -60, 1, 106)
                                ),
                                Tone(scarf, -.16f),
                                4
                            );
                        }
                    }
                );
            }
        );

    /// <summary>Rock with a word. state 0 free, 1 glows (right one), 2 cracked. 350 × 230.</summary>
    public static void Rock(
        SKCanvas c,
        float x,
        float y,
        float s,
        string word,
        string col = "#8F86A8",
        int state = 0
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 360);
                if (state == 1)
                    Cut(c, Star(0, -110, 236, 18, .84f, -84, 8), Colour.Marigold, 6);
                Cut(
                    c,
                    Poly(38, -168, 4, -156, -130, -84, -216, 40, -226, 146, -158, 172, 4),
                    col,
                    11,
                    Flecks(Tone(col, .35f), 70, 7)
                );
                Cut(c, Poly(26, -84, -214, 40, -224, 100, -186, -10, -166, -120, -170), Tone(col, .22f), 4);
                Cut(c, Blob(-170, -22, -130, -60, -84, -28, -60, 4, -166, 6), Colour.Leaf, 4);
                using var f = Font(96);
                float z = MathF.Min(104, 96 * 236 / f.MeasureText(word));
                Cut(c, Poly(16, -140, -150, 142, -154, 138, -32, -136, -28), Colour.Cream, 4);
                Word(c, word, 0, -91 + z * .31f, z, state == 1 ? Colour.Coral : Colour.Ink);
            }
        );

    /// <summary>Log across one lane. 310 × 170.</summary>
    public static void Log(SKCanvas c, float x, float y, float s, string col = Colour.Bark) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 330);
                Cut(c, Box(-150, -92, 300, 96, 44), col, 10, Wood(Colour.Ink, 14, .35f));
                Cut(c, Oval(124, -44, 36, 48), Colour.Kraft, 4);
                Ink(c, Oval(124, -44, 20, 28), Colour.Bark, 4, .6f);
                Ink(c, Oval(124, -44, 8, 12), Colour.Bark, 4, .6f);
                Cut(c, Strip(D("M-50 -84 Q-56 -120 -30 -134"), 18), col, 4);
                Cut(c, Move(Faces.Feather(46, 18), -30, -132, 1, -120), Colour.Leaf, 3);
            }
        );

    /// <summary>Flying helper that calls the word; hangs on a thread. 510 × 270.</summary>
    public static void Caller(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        string col = Colour.Plum,
        float flap = 0,
        float top = -40,
        bool flip = false
    )
    {
        if (top < y)
            Thread(c, x, top, y - 90 * s);
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                    At(
                        c,
                        k * 44,
                        10,
                        1,
                        k * flap,
                        () =>
                            Cut(
                                c,
                                D(
                                    $"M0 -26 Q{k * 90} -96 {k * 214} -78 Q{k * 176} -46 {k * 168} 2 Q{k * 126} -18 {k * 108} 30 Q{k * 66} 6 {k * 40} 52 Q{k * 10} 40 0 30Z"
                                ),
                                Tone(col, .14f),
                                7,
                                Stripes(Tone(col, .4f), 4, 30, 70 * k, .4f)
                            )
                    );
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        Join(Strip(D($"M{k * 22} 70 V104"), 12), Strip(D($"M{k * 22 - 10} 106 H{k * 22 + 16}"), 11)),
                        Colour.Marigold,
                        3
                    );
                Cut(c, Blob(0, -40, 50, -20, 62, 34, 36, 82, 0, 90, -36, 82, -62, 34, -50, -20), col, 8);
                Cut(c, Blob(0, 0, 32, 16, 36, 50, 0, 80, -36, 50, -32, 16), Tone(col, .55f), 3);
                Cut(c, D("M-30 -120 Q-110 -170 -150 -160 Q-110 -120 -52 -84Z"), Colour.Coral, 5);
                Cut(c, Blob(0, -140, 56, -124, 74, -78, 54, -36, 0, -24, -54, -36, -74, -78, -56, -124), col, 8);
                Faces.WideFace(c, 0, -92, 14, p, 31, 0, 0);
                if (p.Mouth == "open")
                    Cut(c, D("M-20 -66 Q30 -16 104 -34 L12 -66Z"), Tone(Colour.Marigold, -.2f), 3);
                Cut(c, D("M-26 -70 Q0 -90 26 -78 L128 -52 Q40 -48 -14 -54Z"), Colour.Marigold, 5);
            }
        );
    }

    /// <summary>A smoking volcano. 670 × 370.</summary>
    public static void Volcano(SKCanvas c, float x, float y, float s, string col, string lava = Colour.Coral) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(
                    c,
                    D("M-330 20 Q-150 -60 -96 -330 Q0 -356 96 -330 Q150 -60 340 20Z"),
                    col,
                    9,
                    Flecks(Tone(col, .25f), 90, 8)
                );
                Cut(
                    c,
                    D(
                        "M-100 -316 Q-50 -350 0 -348 Q50 -350 100 -316 Q92 -250 74 -262 Q58 -276 50 -210 Q40 -150 20 -216 Q10 -262 -16 -240 Q-34 -130 -54 -236 Q-66 -290 -82 -262 Q-96 -250 -100 -316Z"
                    ),
                    lava,
                    4,
                    Dots(Colour.Marigold, 7, 36, .5f)
                );
            }
        );

    /// <summary>A prehistoric palm. 370 × 460.</summary>
    public static void Palm(SKCanvas c, float x, float y, float s, string leaf, string trunk = Colour.Bark) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 90);
                Cut(
                    c,
                    D("M-22 4 Q4 -140 -26 -300 L8 -306 Q42 -150 26 4Z"),
                    trunk,
                    6,
                    Stripes(Tone(trunk, -.3f), 6, 30, 90, .6f)
                );
                foreach (
                    var (r, l) in new[]
                    {
                        (76f, 190f),
                        (-76f, 180f),
                        (112f, 200f),
                        (-112f, 196f),
                        (150f, 170f),
                        (-150f, 176f),
                        (20f, 120f),
                    }
                )
                    Cut(c, Move(Faces.Feather(l, 44), -8, -304, 1, r), Tone(leaf, r * .0012f), 6);
            }
        );

    /// <summary>An arrow on the track that makes dinosaurs faster. 150 × 90.</summary>
    public static void SpeedArrow(SKCanvas c, float x, float y, float s, string col = Colour.Marigold) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                foreach (int i in new[] { 0, 1, 2 })
                    Cut(
                        c,
                        Poly(
                            5,
                            $"{i * 44 - 60} -44, {i * 44 - 30} -44, {i * 44 + 4} 0, {i * 44 - 30} 44, "
                                + $"{i * 44 - 60} 44, {i * 44 - 28} 0"
                        ),
                        Tone(col, .5f - i * .25f),
                        4
                    );
            }
        );

    /// <summary>A cup with the place won. 240 × 220.</summary>
    public static void Trophy(SKCanvas c, float x, float y, float s, string num, string col = Colour.Marigold) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 130);
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        Strip(D($"M{k * 66} -196 Q{k * 124} -190 {k * 108} -130 Q{k * 94} -96 {k * 52} -100"), 17),
                        Tone(col, -.15f),
                        4
                    );
                Cut(
                    c,
                    D("M-80 -216 H80 Q82 -110 20 -84 V-44 H54 V0 H-54 V-44 H-20 V-84 Q-82 -110 -80 -216Z"),
                    col,
                    8,
                    Stripes(Tone(col, .35f), 8, 34, 0, .4f)
                );
                GameParts.LetterDisc(c, num, 0, -158, 42);
            }
        );
}
