using Corvanta.Look.Classic.HandWash;
using SkiaSharp;
using static Corvanta.Games.Town.HandWash.WashSounds;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.HandWash;

/// <summary>One way to wash: how both hands are held, where germs like to sit, and what is said about it.</summary>
/// <param name="still">The left hand: its thumb is on the right when its back is seen, and on the left with its palm.</param>
/// <param name="rubbing">The right one, from behind.</param>
/// <param name="germs">In pixels, from the wrist to where they would be with the thumb on the right.</param>
/// <param name="name">For who washes without seeing any germs.</param>
/// <param name="words">Before it, and what is answered.</param>
sealed class WashPose(
    int number,
    (float Spread, bool IsBack, float Curl) still,
    (float Spread, float Curl) rubbing,
    float[] germs,
    WashSounds name,
    params WashSounds[] words
)
{
    const float StillSize = 1.25f;
    const float RubbingSize = 1.15f;
    const float RubbingTurn = -42;
    const float Palm = 110;
    const float MedalRadius = 59;
    const string Skin = "#C98A64";
    const string Sleeve = Colour.Coral;

    public static readonly Sheet Sheet = new("washing hands");

    public static readonly IReadOnlyList<WashPose> All =
    [
        new(0, (.3f, false, 0), (.1f, 0), [-52, -96, 44, -158, 4, -52, 66, -78], HandPositions_Palms),
        new(
            1,
            (.3f, true, 0),
            (.3f, 0),
            [-62, -146, 28, -118, -14, -52, 72, -172],
            HandPositions_BackHands,
            Dialogue_Pellix_BackHand,
            Dialogue_Vizi_BackHand
        ),
        new(
            2,
            (1, true, 0),
            (.9f, 0),
            [-62, -238, 0, -252, 62, -236, 116, -150],
            HandPositions_InbetweenFingers,
            Dialogue_Pellix_BetweenFingers,
            Dialogue_Vizi_BetweenFingers
        ),
        new(
            3,
            (.2f, true, .7f),
            (0, .9f),
            [-80, -236, -28, -262, 28, -264, 78, -246],
            HandPositions_BackFingers,
            Dialogue_Pellix_BackFingers,
            Dialogue_Vizi_BackFingers
        ),
        new(
            4,
            (1, false, 0),
            (0, .8f),
            [4, -36, 72, -62, 138, -120, 190, -216],
            HandPositions_Thumbs,
            Dialogue_Pellix_Thumbs
        ),
        new(
            5,
            (.5f, false, 0),
            (.2f, .3f),
            [-102, -326, -36, -370, 36, -380, 104, -352],
            HandPositions_Fingertips,
            Dialogue_Pellix_Fingertips,
            Dialogue_Vizi_FingerTips
        ),
        new(
            6,
            (.4f, true, 0),
            (0, .6f),
            [-40, 26, 38, 52, 4, -14, -22, 78],
            HandPositions_Wrists,
            Dialogue_Pellix_Wrist
        ),
    ];

    /// <summary>Its wrist is its foot, as that of its arm.</summary>
    public static readonly Sprite Arm = Sheet.Add(
        "arm",
        c =>
        {
            using var _ = c.At(0, 0, StillSize);
            DrawSleeve(c, 520);
        },
        lift: 12
    );

    /// <summary>Its palm is its foot, and so it is for the arm.</summary>
    public static readonly Sprite RubbingArm = Sheet.Add(
        "rubbing arm",
        c => DrawRubbing(c, () => DrawSleeve(c, 1250)),
        lift: 16
    );

    /// <summary>The left one from behind, as who claps sees it. The right one is its mirror image.</summary>
    public static readonly Sprite Clean = Sheet.Add(
        "clean",
        c => WashParts.Hand(c, 0, 0, StillSize, 0, Skin, Sleeve, .8f, back: true, arm: false),
        lift: 12
    );

    public static readonly Sprite Tick = Sheet.Add("tick", DrawTick, lift: 4);

    public Sprite Still { get; } =
        Sheet.Add(
            $"still {number}",
            c =>
                WashParts.Hand(
                    c,
                    0,
                    0,
                    StillSize,
                    0,
                    Skin,
                    Sleeve,
                    still.Spread,
                    right: still.IsBack,
                    back: still.IsBack,
                    curl: still.Curl,
                    arm: false
                ),
            lift: 12
        );

    public Sprite Rubbing { get; } =
        Sheet.Add(
            $"rubbing {number}",
            c =>
                DrawRubbing(
                    c,
                    () =>
                        WashParts.Hand(
                            c,
                            0,
                            0,
                            1,
                            0,
                            Tone(Skin, .05f),
                            Sleeve,
                            rubbing.Spread,
                            right: false,
                            back: true,
                            curl: rubbing.Curl,
                            arm: false
                        )
                ),
            lift: 16
        );

    /// <summary>For the line over the washstand.</summary>
    public Sprite Medal { get; } = Sheet.Add($"medal {number}", c => DrawMedal(c, number), lift: 6);

    public WashSounds Name => name;

    public IReadOnlyList<WashSounds> Words => words;

    /// <summary>So much soap is on it that its germs float off in bubbles.</summary>
    public bool IsFoamy => number % 2 == 1;

    /// <summary>In units from the wrist.</summary>
    public IEnumerable<Vector2> Germs =>
        germs
            .Chunk(2)
            .Select(place =>
                new Vector2(still.IsBack ? place[0] : -place[0], -place[1]) * StillSize / Screen.PixelsPerUnit
            );

    static void DrawRubbing(SKCanvas c, Action draw)
    {
        var (sin, cos) = MathF.SinCos(RubbingTurn * MathF.PI / 180);
        using var _ = c.At(-sin * Palm * RubbingSize, cos * Palm * RubbingSize, RubbingSize, RubbingTurn);
        draw();
    }

    static void DrawSleeve(SKCanvas c, float length)
    {
        const float cuff = 112;
        c.Cut(Strip(Line(0, cuff + 30, 0, -30), 118), Tone(Skin, -.1f), 7);
        c.Cut(
            Poly(14, -92, cuff + 16, 92, cuff + 16, 130, length, -130, length),
            Sleeve,
            9,
            Stripes(Tone(Sleeve, .35f), 16, 50, 90, .7f)
        );
        c.Cut(Box(-100, cuff, 200, 50, 22), Tone(Sleeve, .2f), 5);
    }

    static void DrawMedal(SKCanvas c, int number)
    {
        c.Cut(Box(-9, -92, 18, 40, 5), Colour.Kraft, 4);
        c.Cut(Scallop(0, 0, 72, 16, .04f), Colour.Cream, 7);
        var window = Oval(0, 0, MedalRadius);
        c.Cut(window, "#DCE6EE", 2);
        c.Save();
        c.ClipPath(window, SKClipOperation.Intersect, true);
        WashParts.WashingStep(c, number, 0, 6, .125f, Skin, Sleeve, Sleeve);
        c.Restore();
    }

    static void DrawTick(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 30), Colour.Leaf, 5);
        c.Cut(Strip(Line(-13, 1, -3, 12, 15, -11), 8), Colour.Cream, 2);
    }
}
