/*
 * Supplies the fairy look: its pictures, its measures, and the flights of whoever hatches. The art
 * is static and shared by all instances, while the tweens that hover are named after the instance,
 * so that Celebrate can stop them. Measures are in screen pixels and become world units through
 * Screen.Spot or a division by PixelsPerUnit. Root, LowestCup and Step together decide where a
 * flower stands and how high its cup is; the drawn stalk, the petals and the egg's place all rely
 * on the same sum.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>A fairy's garden in the evening. Each flower is taller than the one before it.</summary>
sealed class FlowerBed : EggLook
{
    /// <summary>
    /// A cup's rim is LowestCup + number * Step above the ground, so the four flowers reach 320,
    /// 412, 504 and 596 pixels.
    /// </summary>
    const float Ground = 1130;
    const float LowestCup = 320;
    const float Step = 92;

    static readonly string[] petals = [Colour.Rose, Colour.Lilac, "#F6D9A8"];

    /// <summary>
    /// Stands before the sprites because static fields are set in the order of the text, and they
    /// all add themselves to it.
    /// </summary>
    static readonly Sheet sheet = new("fairy-egg");

    static readonly Sprite garden = sheet.Add("garden", DrawGarden, area: Sheet.WholeScreen);
    static readonly Sprite leaves = sheet.Add(
        "leaves",
        c => Backdrop.DarkLeaves(c, 1, "#2A3A5A", "#3A2A56"),
        area: Sheet.WholeScreen
    );
    static readonly EggPaper eggs = new(sheet, "fairy", "#3E3468", DrawButterfly);
    static readonly Twigs nest = new(sheet, "nest", 720, "#7A5A72", 4);
    static readonly Twigs cradle = new(sheet, "cradle", 430, "#7A5A72", 5);
    /// <summary>
    /// The index is the place's number and decides the height, so a place beyond MostParts has no
    /// stalk to take.
    /// </summary>
    static readonly Sprite[] stalks =
    [
        .. Enumerable.Range(0, MostParts).Select(i => sheet.Add($"stalk {i}", c => DrawStalk(c, i), lift: 6)),
    ];
    static readonly Sprite[] cups =
    [
        .. Enumerable.Range(0, MostParts).Select(i => sheet.Add($"petals {i}", c => DrawPetals(c, i), lift: 6)),
    ];

    public override Sheet Sheet => sheet;
    public override EggPaper Eggs => eggs;
    public override Twigs Nest => nest;
    public override Twigs Cradle => cradle;

    public override Puppet Host => Flora.Front;
    public override string Speaker => "Flora";
    public override float HostSize => 1.3f;
    public override Vector2 HostPlace => Screen.Spot(560, 520);

    public override float EggSize => 1;
    public override Vector2 CradlePlace => Screen.Spot(1600, 1172);
    public override Vector2 Waiting => Screen.Spot(1600, 1112);

    public override Vector2 BigNest => Screen.Spot(820, 1180);
    public override Vector2 NestDepth => new(0, 5);
    public override float NestRim => 1.1f;

    public override MonsterEggAudioDB Music => MonsterEggAudioDB.BGMFairy;
    public override MonsterEggAudioDB Victory => MonsterEggAudioDB.VictoryFairy;

    public override void PutScenery(StageObject stage) => stage.Put("Garden", new SpriteRenderer(garden), Corner);

    public override void PutFront(StageObject stage) =>
        stage.Put("Leaves", new SpriteRenderer(leaves) { Order = Depths.Nest }, Corner);

    /// <summary>
    /// The egg's foot is 76 pixels below the rim, so that it sinks into the cup: 244 above the
    /// ground for the first flower.
    /// </summary>
    public override Vector2 PlaceOf(int number, int count) =>
        Root(number, count) + new Vector2(0, (LowestCup + number * Step - 76) / Screen.PixelsPerUnit);

    public override StageObject PutHolder(StageObject stage, int number, int count)
    {
        // The object sits at the root and its sprites at the rim, so scaling it makes the flower
        // rise from the ground. A laid egg, at 14, comes between the stalk at 11 and the petals at
        // 16.
        var flower = new StageObject("Flower", stage) { LocalPosition = new Vector3(Root(number, count), 0) };
        var cup = new Vector2(0, (LowestCup + number * Step) / Screen.PixelsPerUnit);
        flower.Put("Stalk", new SpriteRenderer(stalks[number]) { Order = Depths.Place - 1 }, cup);
        flower.Put("Petals", new SpriteRenderer(cups[number]) { Order = Depths.Petals }, cup);
        return flower;
    }

    // In the sky, in the order in which they are counted.
    static Vector2 PerchOf(int word, int number) =>
        Screen.Spot(930 + number * 225 + word % 2 * 50, 440 + word * 185 - number * 26);

    // One round over the garden.
    public override void SetFree(Young young, Performer host, int word, int number, int count)
    {
        // Word 1, number 2 gives x = 930 + 450 + 50 = 1430 and y = 440 + 185 - 52 = 573.
        var perch = PerchOf(word, number);
        young.Leave();
        young.Flap();
        young.ScaleTo(0.95f, 0.8f);
        var from = young.Object.Position.AsVector2();
        var way = new[] { from + new Vector2(-2.5f, 3), new(0.5f, 3.7f), perch + new Vector2(-0.6f, 0.8f), perch };
        young
            .MoveAlong([.. way.Select(point => new Vector3(point, 0))], 1.8f)
            .Eased(Ease.InOutSine)
            .Then(() =>
                // Hardly: while the next ones are counted, only the one that is heard leaps up.
                young.MoveBy(new Vector2(0, 0.08f), 0.6f).Eased(Ease.InOutSine).ThereAndBack().Forever().Named(this)
            );
    }

    // They take the fairy into their middle, and fly round her.
    public override Beat Celebrate(IEnumerable<Young> all, Performer host)
    {
        const float seconds = 7;
        List<Young> ring = [.. all];
        // Ends the hovering begun in SetFree, which would go on moving the same young ones while
        // Circle sets their positions.
        Tweens.In(host.Object.Scene).Named(this).Kill();
        host.MoveTo(new Vector2(0, -0.8f), 1.4f).Eased(Ease.InOutSine);
        foreach (var (i, young) in ring.Index())
        {
            var from = young.Object.Position.AsVector2();
            // Starts are spread evenly over one turn: of eight, each is an eighth behind the next.
            // Linear, because Circle does its own easing.
            Tween.Over(young, seconds, share => Circle(young, from, i / (float)ring.Count, share)).Eased(Ease.Linear);
        }
        // Half a second short, so whatever follows begins while they still fly.
        return Wait.Seconds(seconds - 0.5f);
    }

    static void Circle(Young young, Vector2 from, float start, float share)
    {
        var (sin, cos) = MathF.SinCos((start + share) * MathF.Tau);
        var place = new Vector2(5 * cos, 2.9f * sin + 0.2f);
        // During the first fifth of the time, 1.4 seconds, each glides from where it was onto the
        // moving ring; at a share of 0.1 it is halfway there.
        young.Object.Position = new Vector3(Vector2.Lerp(from, place, Ease.InOutSine.At(Math.Min(1, share * 5))), 0);
    }

    // Spread from the left; the nest is on the right.
    static Vector2 Root(int number, int count)
    {
        // Four flowers stand closer, from x = 320 to 1220; with the wide gap they would spread
        // from 215 to 1325. The row is centred on 770 for any count.
        var gap = count <= 3 ? 370 : 300;
        return Screen.Spot(770 + (number - (count - 1) / 2f) * gap, Ground);
    }

    static void DrawGarden(SKCanvas c)
    {
        // Painted from back to front: sky, disc, two ridges, mushrooms, and the nearest ridge
        // last.
        Backdrop.Sky(c, "#6F5A9E", "#E9B9CF", 900, Flecks("#FFE7AE", 110, 6, 8));
        c.Thread(1500, -40, 240);
        c.Cut(Oval(1500, 330, 112), "#FFF0C8", 9, Flecks(Colour.Sand, 30, 14));
        Backdrop.Hills(c, "#A98BBE", 8, 8, null, 780, 720, 760, 700, 720, 660, 640);
        Backdrop.Hills(c, "#7B6AA8", 9, 8, Craft.Leaves("#8F7FB8", 60, .4f), 900, 880, 870, 840, 820, 790, 780);
        foreach (var (x, y, size) in new[] { (1770f, 860f, 1.5f), (90f, 910f, 1.3f) })
        {
            Props.Mushroom(c, x, y, size, "#C96A8E");
            // Disposed at the end of each round, so the second door does not inherit the first
            // one's position and size.
            using var _ = c.At(x, y, size);
            c.Cut(Arch(0, 4, 34, 56), Colour.Bark, 2, Stripes(Colour.Ink, 2, 7, 0, .3f));
        }
        Backdrop.Hills(c, "#4A7A6E", 12, 9, Craft.Leaves("#5E9482", 54, .45f), 1040, 1060, 1050, 1030, 1000, 980, 960);
    }

    // (0, 0) is the rim of the cup.
    static void DrawStalk(SKCanvas c, int number)
    {
        // Must equal the height used in PutHolder, or the stalk's lower end leaves the ground.
        var height = LowestCup + number * Step;
        var lean = number % 2 == 0 ? 12 : -14;
        c.Ground(0, height, 90);
        c.Cut(Strip(Line(0, height, lean, height * .5f, 0, 70), 17), Colour.Moss, 6);
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                Move(Faces.Feather(130, 30), lean * .6f, height * (side < 0 ? .7f : .58f), 1, side * 118),
                side < 0 ? Colour.Leaf : Tone(Colour.Moss, .1f),
                6
            );
        // The back petals are darker and rise some 35 pixels above the rim, behind the egg.
        DrawRound(c, petals[number % petals.Length], 72, 124, 38, -.2f, 126, 150);
    }

    static void DrawPetals(SKCanvas c, int number)
    {
        // These stay about 26 below the rim, so they hide only the lowest 50 pixels or so of the
        // egg.
        DrawRound(c, petals[number % petals.Length], 96, 84, 32, .06f, 118, 146);
        c.Cut(Oval(0, 96, 34, 22), Colour.Moss, 4);
    }

    static void DrawRound(
        SKCanvas c,
        string colour,
        float y,
        float length,
        float width,
        float tone,
        params float[] turns
    )
    {
        // At 0 a petal hangs straight down and at 180 it would stand upright. Each further pair is
        // lighter by .09 and lies over the one before.
        foreach (var (i, turn) in turns.Index())
        foreach (var side in new[] { -1, 1 })
            c.Cut(Move(Faces.Feather(length, width), 0, y, 1, side * turn), Tone(colour, tone + i * .09f), 6);
    }

    static void DrawButterfly(SKCanvas c, string colour)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(
                Move(Faces.Feather(128, 58), 0, -66, 1, side * 122),
                Tone(colour, .2f),
                6,
                Dots(Colour.Cream, 7, 34, .7f)
            );
            c.Cut(Move(Faces.Feather(90, 42), 0, -60, 1, side * 62), Tone(colour, -.05f), 5);
            c.Cut(Strip(D($"M0 -104 Q{side * 10} -140 {side * 26} -146"), 5), Colour.Plum, 2);
        }
        // The body comes after the wings and feelers to cover where they join.
        c.Cut(Oval(0, -62, 17, 46), Colour.Plum, 5);
        c.Cut(Oval(0, -108, 25), Tone(Colour.Plum, .2f), 4);
        Faces.Face(c, 0, -110, 5.5f, new Pose { Eyes = "happy", Mouth = "smile" }, blush: false);
    }
}
