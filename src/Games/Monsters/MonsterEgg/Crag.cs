/*
 * Supplies the pictures, places and movements of one setting of the egg game through the overrides
 * of EggLook. The pictures are added once to a shared static sheet, while places come from
 * Screen.Spot or are given in units. A word's index picks its seat from one table, which both the
 * perch and the freed young read, so that they meet. The drawing methods paint from back to front,
 * so the order of their calls decides what hides what.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>A monster's nest on a rock above a waterfall.</summary>
sealed class Crag : EggLook
{
    const string Moss = "#C9A23C";

    /// <summary>
    /// Has to stay above the sprites, egg paper and twigs: static fields are initialised in textual
    /// order, and those below would otherwise get a null sheet.
    /// </summary>
    static readonly Sheet sheet = new("monster-egg");

    static readonly Sprite sky = sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    static readonly Sprite rock = sheet.Add("rock", DrawRock, area: Sheet.WholeScreen);
    static readonly Sprite cloud = sheet.Add("cloud", c => Props.Cloud(c, 0, 0, 2, -900), lift: 8);

    // The second word sits on the monster's head, from where its body turns.
    const int OnHead = 1;
    /// <summary>
    /// Indexed by word, from 0 to 3. Entry 1 is measured from the host's body, to which those young
    /// are attached before they jump; the others are spots on the screen.
    /// </summary>
    static readonly Vector2[] seats =
    [
        Screen.Spot(290, 800),
        new(-0.4f, 2.2f),
        Screen.Spot(790, 800),
        Screen.Spot(400, 440),
    ];
    static readonly EggPaper eggs = new(sheet, "monster", "#4C4A72", DrawCub);
    static readonly Twigs nest = new(sheet, "nest", 660, "#7A5040", 4);
    static readonly Twigs cradle = new(sheet, "cradle", 560, Colour.Bark, 7);

    public override Sheet Sheet => sheet;
    public override EggPaper Eggs => eggs;
    public override Twigs Nest => nest;
    public override Twigs Cradle => cradle;

    public override Puppet Host => Shaggy.Coral;
    public override string Speaker => "Momo";
    public override float HostSize => 1.15f;
    public override Vector2 HostPlace => Screen.Spot(1540, 640);

    public override float EggSize => 1.16f;
    public override Vector2 CradlePlace => Screen.Spot(430, 1190);
    public override Vector2 Waiting => Screen.Spot(430, 1108);

    public override Vector2 BigNest => Screen.Spot(1540, 690);
    /// <summary>
    /// BigNest subtracts this from its raised place to slide down, so a positive Y takes it lower.
    /// </summary>
    public override Vector2 NestDepth => new(0, 3.4f);
    /// <summary>
    /// BigNest lays its eggs by this height: the first word at 1 - 0.75 = 0.25, and each later word
    /// 0.34 higher.
    /// </summary>
    public override float NestRim => 1;

    public override MonsterEggAudioDB Music => MonsterEggAudioDB.BGM;
    public override MonsterEggAudioDB Victory => MonsterEggAudioDB.Victory;

    public override void PutScenery(StageObject stage) => stage.Put("Sky", new SpriteRenderer(sky), Corner);

    public override void PutFront(StageObject stage) =>
        stage.Put("Rock", new SpriteRenderer(rock) { Order = Depths.Front }, Corner);

    /// <summary>
    /// Spreads the places evenly about x 540, closer together as the count grows. Three lie at 240,
    /// 540 and 840, four at 174, 418, 662 and 906. A single one has offset 0 and lies at 540,
    /// whatever the gap.
    /// </summary>
    public override Vector2 PlaceOf(int number, int count)
    {
        var gap = count switch
        {
            2 => 340,
            3 => 300,
            _ => 244,
        };
        return Screen.Spot(540 + (number - (count - 1) / 2f) * gap, 806);
    }

    // Two words sit on the ledge, and a fourth one on a cloud above it.
    public override void PutPerch(StageObject stage, int word)
    {
        if (word < 3)
            return;
        // The cloud lies a little below the seat, because the young jump to the seat itself and
        // should come down on top of it.
        var seat = seats[word] - new Vector2(0, 0.35f);
        stage
            .Put("Cloud", new SpriteRenderer(cloud) { Order = Depths.Board }, seat + new Vector2(0, 6))
            .MoveTo(seat, 0.9f)
            .Eased(Ease.OutBack);
    }

    // Over the waterfall, and then they cannot stand still.
    public override void SetFree(Young young, Performer host, int word, int number, int count)
    {
        var isOnHead = word == OnHead;
        // The row is centred on the seat: three young are offset by -1.25, 0 and 1.25, four by
        // -1.5, -0.5, 0.5 and 1.5. On the head the gap is 0.9 for any count.
        var seat =
            seats[word]
            + new Vector2(
                (number - (count - 1) / 2f)
                    * (
                        isOnHead ? 0.9f
                        : count > 3 ? 1
                        : 1.25f
                    ),
                0
            );
        young.Leave();
        // Must come before the jump, which is local: only under the body pin does this seat mean
        // the head. The endless hops after landing use the same local seat, and so follow the
        // body.
        if (isOnHead)
            young.Object.SetParent(host.Pin("body"));
        young.ScaleTo(isOnHead ? 0.8f : 0.98f, 0.7f);
        young
            .JumpTo(seat, isOnHead ? 1 : 2.2f, 0.75f, local: true)
            .Eased(Ease.Linear)
            .Then(() => young.JumpTo(seat, 0.22f, 0.5f, local: true).Eased(Ease.Linear).Forever());
    }

    static void DrawCub(SKCanvas c, string fur)
    {
        // Mirrored by side, and cut before the fur so that it covers their lower ends.
        foreach (var side in new[] { -1, 1 })
            c.Cut(Poly(6, side * 20, -118, side * 62, -150, side * 52, -96), Colour.Marigold, 4);
        c.Cut(Shaggy.Fur(0, -66, 74, 70, 14, .1f), Tone(fur, .18f), 7, Craft.Leaves(Tone(fur, -.1f), 30, .4f));
        Faces.Face(c, 0, -76, 13, new Pose { Eyes = "open", Mouth = "open" });
    }

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#F3D27C", "#FFF4D4", 820, Prints.Sunburst(1540, 420, "#FBE6A8", 15, .6f));
        Props.Cloud(c, 1130, 240, .8f);
        Props.Cloud(c, 250, 330, .7f);
        c.Cut(Poly(20, -60, 900, 120, 420, 230, 500, 360, 300, 560, 760, 700, 900), "#D3C3DC", 8);
        c.Cut(Poly(20, 500, 1000, 760, 560, 880, 640, 1000, 520, 1240, 1000), "#C3B3D3", 8);
        // Two pale veils, 120 pixels apart, painted last so that they lie over the mountains and
        // reach beyond them on both sides.
        foreach (var y in new[] { 560, 680 })
            c.Fill(
                Blob(
                    -100,
                    y,
                    400,
                    y - 30,
                    900,
                    y + 20,
                    1400,
                    y - 20,
                    2020,
                    y + 10,
                    2020,
                    y + 80,
                    900,
                    y + 100,
                    -100,
                    y + 80
                ),
                Colour.Cream,
                .35f,
                20
            );
    }

    /// <summary>
    /// The far rock comes first, then the waterfall, then the rock on the right with its hollow,
    /// and last the ledge on the left. The two nearer rocks overlap the sides of the fall, so it
    /// has to be drawn before them.
    /// </summary>
    static void DrawRock(SKCanvas c)
    {
        c.TornWide(
            D("M860 1300 V770 Q980 700 1120 716 Q1260 690 1400 730 V1300Z"),
            "#A9A3CC",
            9,
            8,
            Prints.Bricks("#9C95C2", 150, 70, .4f)
        );
        DrawWaterfall(c);
        c.TornWide(
            D("M1170 1300 L1210 960 Q1230 720 1290 660 L1380 620 H1860 L1990 580 V1300Z"),
            "#6A6F96",
            15,
            9,
            (k, _) => DrawStones(k, 1230, 730, 3, "#757BA2", "#5F6489")
        );
        c.Cut(Arch(1560, 1010, 230, 240), "#8A90B4", 6, Stripes("#757BA2", 6, 40, 90, .5f));
        using (c.InHole(Arch(1560, 1004, 180, 206), "#33284A", 14))
            DrawLodger(c);
        DrawMoss(
            c,
            "1250 700, 1330 640, 1460 606, 1700 600, 1980 570, 1980 640, 1860 670, 1820 730, 1760 670, "
                + "1560 676, 1500 740, 1450 680, 1340 700, 1290 780"
        );
        c.TornWide(
            D("M-80 820 Q200 770 560 782 Q900 770 1010 800 Q1090 820 1070 900 L1030 1300 H-80Z"),
            "#8088AE",
            14,
            9,
            (k, _) => DrawStones(k, -40, 900, 5, "#8B93B8", "#747CA2")
        );
        DrawMoss(
            c,
            "-60 812, 240 772, 560 770, 900 766, 1040 800, 1030 850, 980 822, 940 880, 900 826, 560 824, "
                + "250 826, 200 890, 150 832, -60 870"
        );
    }

    static void DrawWaterfall(SKCanvas c)
    {
        var water = Both(Stripes(Colour.Cream, 12, 44, 2, .7f), Stripes(Colour.Teal, 5, 70, -2, .3f));
        c.Cut(D("M1030 860 Q1036 742 1130 736 Q1250 728 1262 850 L1290 1300 H1000Z"), Tone(Colour.Egg, .2f), 5, water);
        c.Cut(
            Blob(1030, 800, 1060, 736, 1130, 720, 1220, 730, 1256, 790, 1200, 776, 1150, 796, 1096, 774),
            Colour.Cream,
            4
        );
        c.Cut(Blob(960, 1190, 1040, 1140, 1110, 1170, 1190, 1140, 1280, 1190, 1280, 1260, 960, 1260), Colour.Cream, 5);
    }

    static void DrawStones(SKCanvas c, int left, int top, int columns, string light, string dark)
    {
        // Two rows: i % columns is the column, and the whole division i / columns the row. The
        // term i * 8 shifts the lower row by 8 pixels per column. With left 1230, top 730 and 3
        // columns, stone 4 starts at 1504, 910.
        for (var i = 0; i < columns * 2; i++)
        {
            var (x, y) = (left + i % columns * 242 + i * 8, top + i / columns * 180);
            // Shades alternate with i, so an odd number of columns gives a chequered wall; with an
            // even number, equal shades would stand above each other.
            c.Cut(
                Poly(14, x, y, x + 170, y - 18, x + 196, y + 106, x + 18, y + 126),
                i % 2 == 0 ? light : dark,
                2,
                null,
                2,
                .5f
            );
        }
    }

    static void DrawMoss(SKCanvas c, string points) => c.Cut(Blob(points), Moss, 7, Craft.Leaves("#A98630", 40, .5f));

    static void DrawLodger(SKCanvas c)
    {
        var mood = Faces.Mood("open", "o", -.8f, -.3f, Colour.Leaf);
        Bots.Front.Draw(c, 1566, 1030, .92f, mood);
    }
}
