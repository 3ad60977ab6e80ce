/*
 * Gives the hand game its wardrobe look: pictures, sounds, and how hands come and go. Wall and
 * wardrobe are cut in pixels of the whole screen, but an arm is cut from its shoulder. PutHand
 * hangs the hand on the arm and the card on the hand, so Bring and TakeAway need only scale the
 * arm, which ArmOf finds as the hand's parent. PutHand must come first, and leaves the arm at
 * scale zero until Bring. The static fields are set in the order they stand in: sheet before its
 * sprites, places before arms.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>A monster lives in a wardrobe, and stretches its long arms out of it.</summary>
sealed class Wardrobe : HandLook
{
    const string Fur = "#9A7CC4";
    const float Middle = 1000;
    const float HandSize = 0.8f;
    const float ArmWidth = 76;

    static readonly Sheet sheet = new("monster-finger") { Zoom = 1.3f };

    static readonly Sprite wall = sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);
    static readonly Sprite wardrobe = sheet.Add("wardrobe", DrawWardrobe, area: new SKRect(300, 20, 1720, 1200));
    static readonly HandPaper hand = HandPaper.Furry(sheet, "hand", Fur);
    static readonly (Sprite, Sprite) card = (
        sheet.Add("card", DrawCard, lift: 5),
        sheet.Add("card back", c => c.Cut(Box(-78, -66, 156, 132, 18), Colour.Coral, 5), lift: 5)
    );

    // Where each arm leaves the wardrobe, and where its wrist ends.
    static readonly (Vector2 Shoulder, Vector2 Wrist)[] places =
    [
        (new(850, 740), new(352, 520)),
        (new(1150, 740), new(1590, 500)),
        (new(880, 930), new(392, 1010)),
        (new(1130, 930), new(1560, 1020)),
    ];

    /// <summary>
    /// Each lambda keeps its own index, so that DrawArm reads the same row of places as PutHand
    /// does for that number.
    /// </summary>
    static readonly Sprite[] arms = [.. places.Select((_, i) => sheet.Add($"arm {i}", c => DrawArm(c, i), lift: 8))];

    public override IEnumerable<Asset> Needs => [sheet];

    public override Troupe Troupe => Troupe.Monsters;

    public override float CloseUpSize => 3.15f;

    public override Sounds Music => Sounds.bgm;
    public override Sounds Victory => Sounds.victory;
    public override Sounds HandComes => Sounds.handIntro;
    public override Sounds FingerRises => Sounds.fingerUp;
    public override Sounds Jazz => Sounds.handJazz;

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Wall", new SpriteRenderer(wall), Corner);
        stage.Put("Wardrobe", new SpriteRenderer(wardrobe), Corner);
    }

    /// <summary>
    /// The number picks a row of places, so it must be from 0 to 3; beyond that the array throws.
    /// </summary>
    public override Hand PutHand(
        StageObject stage,
        int number,
        int count,
        Question question,
        LetterColours colours,
        Lesson lesson
    )
    {
        var (shoulder, wrist) = places[number];
        var arm = stage
            .Put($"Arm {number}", new SpriteRenderer(arms[number]), Screen.Spot(shoulder.X, shoulder.Y))
            .Object;
        var label = new Card(question, lesson, colours, card, isSecret: false);
        // As a child of the arm, the hand is placed by the way from shoulder to wrist: for number
        // 0 that is 498 pixels to the left and 220 up.
        var made = arm.Put(
            $"Hand {question}",
            new Hand(question, colours, hand, label),
            Screen.Spot(wrist.X, wrist.Y) - Screen.Spot(shoulder.X, shoulder.Y)
        );
        made.Sized(HandSize);
        made.Object.Put("Card", label, new Vector2(0, -0.72f)).With(new BoxCollider(1.6f, 1.4f));
        arm.LocalScale = default;
        return made;
    }

    public override void PutHost(StageObject stage, Performer host)
    {
        stage.Put("Host", host, Screen.Spot(Middle, 1062)).Sized(1.86f);
        // The host's own arms are taken off, since the long ones reach out of the wardrobe
        // instead.
        host.Wear("none", on: "arm");
    }

    public override Tween Bring(Hand hand) => ArmOf(hand).ScaleTo(1, 0.6f).Eased(Ease.OutBack);

    public override Beat TakeAway(Hand hand) => ArmOf(hand).ScaleTo(0, 0.4f).Eased(Ease.InBack);

    /// <summary>
    /// The cards are not secret here, so nothing has to be turned over, and a single frame serves
    /// as the Beat.
    /// </summary>
    public override Beat Reveal(Hand hand) => Wait.Frame;

    static StageObject ArmOf(Hand hand) => hand.Object.Parent!;

    static void DrawArm(SKCanvas c, int number)
    {
        var (shoulder, wrist) = places[number];
        var way = wrist - shoulder;
        // The curve is pulled down to 70 below the lower of its two ends: arm 0 rises by 220 and
        // gets 70, arm 2 falls by 80 and gets 150.
        var sag = MathF.Max(0, way.Y) + 70;
        // A path needs a point in its decimals, so the numbers must not follow the culture of the
        // machine.
        var line = FormattableString.Invariant($"M0 0 Q{way.X / 2} {sag} {way.X} {way.Y}");
        c.Cut(Strip(D(line), ArmWidth), Tone(Fur, -.16f), 8, Leaves(Tone(Fur, -.34f), 40, .4f));
    }

    static void DrawCard(SKCanvas c)
    {
        c.Cut(Box(-78, -66, 156, 132, 18), Colour.Coral, 5);
        c.Cut(Box(-69, -57, 138, 114, 12), Colour.Cream, 2);
    }

    static void DrawWall(SKCanvas c)
    {
        Backdrop.Wall(c, "#B9DCC4", Both(Stripes("#A5CDB4", 46, 120, 0, .55f), Dots(Colour.Cream, 5, 60, .5f)));
        c.Cut(Box(-20, 1010, 1960, 220, 0), "#E6A98E", 10, Wood(Colour.Bark, 26, .28f));
        // Laid last, from 986 to 1020, over the seam where the floor begins at 1010.
        c.Cut(Box(-20, 986, 1960, 34, 4), Colour.Cream, 7);
    }

    static void DrawWardrobe(SKCanvas c)
    {
        c.Ground(Middle, 1086, 900);
        c.Cut(Box(Middle - 400, 120, 800, 950, 20), Colour.Teal, 16, Stripes(Tone(Colour.Teal, -.12f), 5, 60, 0, .4f));
        c.Cut(Box(Middle - 440, 92, 880, 62, 16), Tone(Colour.Teal, .16f), 9);
        c.Cut(Scallop(Middle, 104, 60, 12, .06f), Colour.Marigold, 6);
        c.Cut(GameParts.SymbolShape("heart", Middle, 104, 28), Colour.Coral, 3);
        // The using closes the hole before the doors are cut, since they reach beyond it: from 504
        // to 1496, against 660 to 1340.
        using (c.InHole(Box(Middle - 340, 186, 680, 830, 12), "#3A2A56", 18))
            DrawClothes(c);
        foreach (var side in new[] { -1, 1 })
            DrawDoor(c, side);
    }

    static void DrawClothes(SKCanvas c)
    {
        c.Cut(Box(Middle - 340, 236, 680, 16, 4), Colour.Kraft, 4);
        // The shirts hang at 750 and 1250 and are 144 wide at the hem, which leaves 822 to 1178
        // free in the middle, where PutHost sets the host.
        foreach (var (x, colour) in new[] { (Middle - 250, Colour.Coral), (Middle + 250, Colour.Marigold) })
        {
            c.Cut(Strip(Line(x, 246, x, 280), 6), Colour.Cream, 2);
            var shirt = FormattableString.Invariant($"M{x - 60} 300 Q{x} 262 {x + 60} 300 L{x + 72} 560 H{x - 72}Z");
            c.Cut(D(shirt), Tone(colour, -.2f), 6, Stripes(Tone(colour, .1f), 8, 30, 90, .5f));
        }
    }

    /// <summary>
    /// One drawing serves both doors, as X mirrors it about the middle: X(340) is 660 for side -1
    /// and 1340 for side 1, the edges of the hole. The outer edge, from 132 to 1084, is taller than
    /// the inner one, from 180 to 1026, so the door seems to swing towards the viewer.
    /// </summary>
    static void DrawDoor(SKCanvas c, int side)
    {
        float X(float fromMiddle) => Middle + side * fromMiddle;
        c.Cut(
            Poly(6, X(340), 180, X(496), 132, X(496), 1084, X(340), 1026),
            Tone(Colour.Teal, side < 0 ? .12f : -.08f),
            11,
            Stripes(Tone(Colour.Teal, -.2f), 4, 40, 0, .35f)
        );
        c.Cut(Poly(6, X(368), 232, X(470), 204, X(470), 560, X(368), 562), Tone(Colour.Teal, .3f), 3);
        c.Cut(Poly(6, X(368), 620, X(470), 622, X(470), 1010, X(368), 976), Tone(Colour.Teal, .3f), 3);
        c.Brad(X(478), 590, 10);
    }
}
