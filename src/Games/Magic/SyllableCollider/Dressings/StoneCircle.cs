/*
 * Supplies the stone gate's sprites and runs the old stones beside it, which act as a second stage
 * for the finished words. The static fields register the drawings on one sheet, and the overrides
 * choose among them. Furnish has to come first, since it fills dancers, the list that Applaud and
 * End walk through. Applaud then hangs pictures on the stones, Answer lets a touched stone say its
 * word, Release takes a picture down again, and End turns day to night and sets the stones
 * dancing. The same index stands for a stone, its word and its picture throughout.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>A gate of old stones in the wood, woken by stones with runes.</summary>
sealed class StoneCircle : Dressing
{
    const string Dusk = "#7F86C2";
    const string Stone = "#8D83A6";
    /// <summary>
    /// Shared by the painted sun and the moon's goal in End, so that the one covers the other.
    /// </summary>
    const float SunX = 1560;
    const float SunY = 250;
    static readonly string[] stones = ["#9A8FB2", "#B49CC4", "#8FA3B8", "#A89AA0"];
    /// <summary>
    /// Kind has to equal the row's own index: it picks the sprite and colour, and Furnish also
    /// passes it to Answer, which uses it as the index into pictures.
    /// </summary>
    static readonly (float X, float Size, int Kind)[] stonePlaces = [(330, 1.5f, 0), (1500, 1.25f, 1), (1700, 1.7f, 2)];
    static readonly Vector2 onStone = new(0, 1.25f);
    static readonly SoundTable lines = SoundTable.Named("SyllableCollider.FantasyEventHandlerStrategy");

    // Each stone bears its own, below the letters.
    static readonly string[] signs =
    [
        "M40 -30 l12 -14 l10 12 M-8 -30 v-16 l14 8",
        "M34 -28 v-20 l16 10 l-16 10 M-6 -28 l10 -20 l10 20",
        "M36 -28 l20 -20 M36 -48 l20 20 M-6 -28 v-20 h14 v20",
    ];

    /// <summary>
    /// Static fields are set from top to bottom, so stones, stonePlaces and the sheet have to stand
    /// above the sprites made from them.
    /// </summary>
    static readonly Sheet sheet = new("syllable-stones");
    static readonly Sprite backdrop = sheet.Add("backdrop", DrawBackdrop, area: Sheet.WholeScreen);
    static readonly Sprite grass = sheet.Add("grass", DrawGrass, area: new SKRect(0, 1000, 1920, 1200));
    static readonly Sprite lit = sheet.Add("lit", c => MachinePaper.DrawLit(c, "#FFE3B4"));
    static readonly Sprite label = MachinePaper.AddLabel(sheet);
    static readonly Sprite now = sheet.Add("now", c => DrawHollow(c, isNow: true));
    static readonly Sprite star = sheet.Add("star", c => c.Cut(Star(0, 0, 46, 7, .6f), Colour.Marigold, 3));
    static readonly Sprite moon = sheet.Add("moon", DrawMoon);
    static readonly Sprite glow = sheet.Add("glow", c => DrawMark(c, Colour.Marigold, 12));
    static readonly Sprite[] standing =
    [
        .. stonePlaces.Select(stone => sheet.Add($"standing {stone.Kind}", c => DrawStandingStone(c, stone.Kind))),
    ];
    static readonly Sprite[] gates = MachinePaper.ForEachLength(sheet, DrawGate);
    static readonly Sprite[] runes =
    [
        .. stones.Select((colour, i) => sheet.Add($"rune {i}", c => DrawRune(c, colour, i, isLit: false), lift: 8)),
    ];
    static readonly Sprite[] glowing =
    [
        .. stones.Select((colour, i) => sheet.Add($"rune {i} lit", c => DrawRune(c, colour, i, isLit: true))),
    ];

    /// <summary>
    /// In the order of stonePlaces, filled by Furnish.
    /// </summary>
    readonly List<SpriteRenderer> dancers = [];
    /// <summary>
    /// Entry i hangs on dancer i. Entries stay after Release, with their object destroyed, so the
    /// later indices do not shift.
    /// </summary>
    readonly List<(Item Word, StageObject Shown)> pictures = [];

    public override Sheet Paper => sheet;
    public override Puppet HostPuppet => Bots.Front;
    public override Sprite Backdrop => backdrop;
    public override Sprite Front => grass;
    public override Sprite Lit => lit;
    public override Sprite Label => label;
    public override Sprite Now => now;
    public override Sprite Wheel => star;
    public override SoundTable Lines => lines;
    public override float LettersHeight => 1.02f;

    public override string GreetingFor(bool isOfSounds) =>
        isOfSounds ? "BlendsInstructionDialogue" : "WordsInstructionDialogue";

    public override Sprite MachineFor(int parts) => gates[parts - 1];

    /// <summary>
    /// Both arrays are made from stones and are equally long, so one remainder serves both; kind 6
    /// gives index 2. A lit rune keeps its own colour and outline.
    /// </summary>
    public override Sprite PieceOf(int kind, bool isLit) => (isLit ? glowing : runes)[kind % runes.Length];

    public override IEnumerable<Vector2> WheelPlaces(int parts) => [Layout.On(0, -Layout.Height - 20)];

    public override Actor MakeHost() => new Actor(Bots.Front).Wear("leaf leafhat");

    /// <summary>In an arc over the stones.</summary>
    public override Vector2 GalleryPlace(int picture, int of) =>
        Screen.Spot(960 + (picture - (of - 1) / 2f) * 420, 1000 - 40 * MathF.Abs(picture - (of - 1) / 2f));

    /// <summary>
    /// The parameter hides the static sprite of the same name. The stones become children of the
    /// backdrop's object, and each one's toy remembers its own kind.
    /// </summary>
    public override void Furnish(StageObject backdrop)
    {
        foreach (var (x, size, kind) in stonePlaces)
            dancers.Add(
                backdrop
                    .Put("Stone", new SpriteRenderer(standing[kind]), Layout.On(x, 850))
                    .Sized(size)
                    .With(new Toy(() => Answer(kind)))
            );
    }

    /// <summary>Each word wakes one more of the old stones, which bears its picture and says it. All that are awake hop.</summary>
    public override void Applaud(IReadOnlyList<Item> words)
    {
        // Zip ends with the shorter list, so words beyond the third get no stone. Words are
        // matched by position, so earlier ones have to keep their places from call to call.
        foreach (var (i, (stone, word)) in dancers.Zip(words).Index())
        {
            // True only for the first stone without a picture. Count grows inside the loop, so
            // several new words are hung in one pass: with one picture and three words, stones 1
            // and 2 both get theirs.
            if (i == pictures.Count)
                pictures.Add((word, HangUp(word, stone)));
            // The hops follow one another by 0.2 seconds and grow with the number of words: 0.3
            // high for one, 0.9 for three.
            Tween.Rest(stone, 0.2f * i).Then(() => stone.JumpUp(0.3f * words.Count, 0.5f));
        }
    }

    public override Vector2? Release(int picture)
    {
        // This picture never hung on a stone, as with a fourth word, so there is no place to
        // leave.
        if (picture >= pictures.Count)
            return null;
        // The place is read before the object is destroyed, so that the picture can go on from
        // where it hung.
        var shown = pictures[picture].Shown;
        var place = shown.Position.AsVector2();
        shown.Destroy();
        return place;
    }

    /// <summary>The moon comes before the sun. Runes glow on the old stones, and at night these can dance.</summary>
    public override Beat End(SpriteRenderer backdrop, SpriteRenderer front, Machine machine)
    {
        // Starts 500 above the sun, at -250. With its radius of 118 it is still wholly above the
        // screen there.
        var risen = backdrop.Object.Put(
            "Moon",
            new SpriteRenderer(moon) { IsLit = false },
            Layout.On(SunX, SunY - 500)
        );
        // Dances start 0.15 seconds apart, at 0.8, 0.95 and 1.1, so the stones do not land
        // together.
        foreach (var (i, stone) in dancers.Index())
        {
            stone.TintTo(Dusk, 2);
            LightRune(stone);
            Particles.Burst(ParticleKind.Sparkles with { Duration = 3 }, stone.Bounds.Centre);
            stone.StartRoutine(Dance(stone, after: 0.8f + 0.15f * i));
        }
        // The longest wait sets the length, 4.5 seconds, as tints and moon need only 2. The dance
        // is left out because it does not end by itself. The moon moves in local coordinates since
        // it is a child of the backdrop.
        return Wait.All(
            Wait.Seconds(4.5f),
            backdrop.TintTo(Dusk, 2),
            front.TintTo(Dusk, 2),
            risen.MoveTo(Layout.On(SunX, SunY), 2, local: true).Eased(Ease.OutSine)
        );
    }

    /// <summary>
    /// The stone always sounds, but a word follows only while its picture hangs there: not before
    /// Applaud has reached this stone, and not after Release.
    /// </summary>
    void Answer(int stone)
    {
        SyllableColliderAudioDB.Clips.SFX_Stone.Play();
        if (stone < pictures.Count && !pictures[stone].Shown.IsDestroyed)
            pictures[stone].Word.Audio.PlayAside();
    }

    /// <summary>
    /// As a child of the stone the picture hops along with it. The default scale is zero, so it is
    /// unseen until ScaleTo lets it grow.
    /// </summary>
    static StageObject HangUp(Item word, SpriteRenderer stone)
    {
        var picture = new StageObject("Found", stone.Object)
        {
            LocalPosition = new Vector3(onStone, 0),
            LocalScale = default,
        };
        picture.PutPicture(word.Image, size: 1.05f);
        picture.ScaleTo(1, 0.6f).Eased(Ease.OutBack);
        return picture;
    }

    /// <summary>
    /// The glow is drawn by DrawMark, like the dark mark on the stone, and sits at the stone's own
    /// origin. Its line is 12 wide against 7, so it covers that mark.
    /// </summary>
    static void LightRune(SpriteRenderer stone) =>
        stone
            .Object.Put("Rune", new SpriteRenderer(glow) { IsLit = false })
            .Sized(0)
            .ScaleTo(1, 0.6f)
            .Eased(Ease.OutBack);

    // Heavily, from one edge to the other.
    static Story Dance(SpriteRenderer stone, float after)
    {
        yield return Wait.Seconds(after);
        // Taken once, before the first jump, so that every jump lands on the same spot and the
        // stone does not wander.
        var place = stone.Object.Position;
        // The loop has no end of its own. Lean goes 13, -13, 13 and so on; the turn is not waited
        // for but takes the same 0.38 seconds as the jump, so the sound comes at the landing.
        for (var lean = 13; ; lean = -lean)
        {
            stone.TurnTo(lean, 0.38f).Eased(Ease.OutBack);
            yield return stone.JumpTo(place, 0.45f, 0.38f);
            SyllableColliderAudioDB.Clips.SFX_Stone.Play();
            yield return Wait.Seconds(0.1f);
        }
    }

    /// <summary>
    /// Painted from far to near: the hills come after the trees and cover their feet, and the
    /// flowers come after the hills they stand on.
    /// </summary>
    static void DrawBackdrop(SKCanvas c)
    {
        Look.Paper.Backdrop.Sky(c, "#BFD9B8", "#E6E7BE");
        Props.Sun(c, SunX, SunY, 70);
        foreach (var (x, size) in new[] { (110f, 1.3f), (420f, 1f), (1560f, 1.1f), (1830f, 1.4f) })
            Props.Tree(c, x, 800, size, "#8FB394");
        Look.Paper.Backdrop.Hills(c, "#A9CDBD", 8, 7, null, 760, 720, 740, 700, 740, 720, 760);
        Look.Paper.Backdrop.Hills(c, Colour.Moss, 10, 8, Leaves(Colour.Pine, 44, .35f), 830, 810, 800, 810, 830);
        foreach (
            var (x, petals) in new[]
            {
                (470f, Colour.Rose),
                (560f, Colour.Cream),
                (1400f, Colour.Marigold),
                (1590f, Colour.Lilac),
            }
        )
            Props.Flower(c, x, 910, 1.2f, petals);
        Props.Mushroom(c, 1830, 940, .8f, Colour.Coral);
        c.Ground(960, 850, 900);
    }

    static void DrawStandingStone(SKCanvas c, int kind)
    {
        c.Ground(0, 0, 170);
        c.Cut(
            Poly(26, -66, 0, -72, -190, -30, -250, 40, -236, 70, -120, 68, 0),
            Tone(stones[kind], .12f),
            8,
            Flecks(Colour.Cream, 36, 4, kind)
        );
        DrawMark(c, Tone(stones[kind], -.3f), 7, .6f);
        c.Cut(Blob(-76, -18, -40, -48, 0, -14, -10, 4, -70, 4), Colour.Leaf, 3);
    }

    /// <summary>
    /// One path for the dark mark and for the glow, which have to lie exactly on each other.
    /// </summary>
    static void DrawMark(SKCanvas c, string colour, float width, float strength = 1) =>
        c.Ink(D("M-16 -80 V-180 L22 -146 L-16 -116"), colour, width, strength);

    // Large enough to hide the sun.
    static void DrawMoon(SKCanvas c)
    {
        // Long enough that its upper end is still above the screen when the moon has come down to
        // the sun's place.
        c.Thread(0, -900, -110);
        c.Cut(Oval(0, 0, 118), "#FBEFC8", 6, Dots("#EBD9A6", 15, 62, .5f));
    }

    static void DrawGrass(SKCanvas c)
    {
        Look.Paper.Backdrop.Hills(
            c,
            Tone(Colour.Moss, .15f),
            12,
            8,
            Leaves(Colour.Pine, 50, .3f),
            1090,
            1084,
            1090,
            1080,
            1088
        );
        foreach (var x in new[] { 90f, 420f, 1480f, 1800f })
            Props.Grass(c, x, 1130, .9f);
        Look.Paper.Backdrop.LeafCorners(c, "#1F3F4A", "#2A4A4C", "bl br", .7f);
    }

    /// <summary>
    /// Later layers hide the joints of earlier ones: the top stone covers the ends of the pillars,
    /// and the hollows are cut into the finished base. The shutters are all shut and no part has
    /// its turn, as the array holds zeros and now is -1.
    /// </summary>
    static void DrawGate(SKCanvas c, int parts)
    {
        var (half, window) = (Layout.WidthOf(parts) / 2, Layout.WindowOf(parts));
        c.BothSides(() => DrawPillar(c, half));
        c.Cut(Box(-half, -360, half * 2, 360, 30), Tone(Stone, -.08f), 10, Flecks(Tone(Stone, .3f), 50, 6));
        c.Cut(
            Box(-window / 2 - 34, -Layout.Height + 20, window + 68, 440, 30),
            Tone(Stone, .1f),
            6,
            Flecks(Colour.Cream, 40, 4)
        );
        GameParts.Shutters(
            c,
            -window / 2,
            Layout.WindowTop,
            window,
            Layout.WindowHeight,
            "butterfly",
            new float[parts],
            -1,
            Colour.Moss
        );
        c.Cut(
            Poly(30, -half - 60, -800, -half - 40, -890, 0, -920, half + 46, -894, half + 66, -806),
            Tone(Stone, .14f),
            11,
            Flecks(Colour.Cream, 70, 5)
        );
        // Each hollow is drawn from its own foot, just as in the sprite for the socket in turn, so
        // that one fits over it when laid on the same spot.
        for (var part = 0; part < parts; part++)
            using (c.At(Layout.SocketX(part, parts), Layout.SocketFoot))
                DrawHollow(c, isNow: false);
    }

    static void DrawPillar(SKCanvas c, float x)
    {
        c.Cut(Poly(26, x - 60, 6, x - 50, -800, x + 40, -806, x + 60, 6), Stone, 10, Flecks(Tone(Stone, .3f), 60, 6));
        c.Cut(Blob(x - 30, -60, x + 40, -90, x + 70, 0, x - 50, 6), Colour.Leaf, 4);
    }

    static void DrawHollow(SKCanvas c, bool isNow)
    {
        var shape = Poly(34, -100, 8, -104, -160, -60, -262, 40, -268, 100, -180, 102, 8);
        // A copy 1.09 times as large, cut before the hole, so that only its rim remains to be
        // seen.
        if (isNow)
            c.Cut(Move(shape, 0, 6, 1.09f), Colour.Marigold, 4, Stripes(Tone(Colour.Marigold, .35f), 8, 26, 45, .5f));
        using var _ = c.InHole(shape, isNow ? "#7E6F9C" : "#5C5078", 10);
        c.Ink(D("M-20 -70 V-170 L24 -130 L-20 -104"), Colour.Cream, 8, isNow ? .9f : .3f);
    }

    /// <summary>
    /// Outlines repeat after two shapes and signs after three, so four runes all differ: shape 3
    /// has the sign of 0 but the other outline. The pale field at -122 stays blank for the letters,
    /// which LettersHeight puts there.
    /// </summary>
    static void DrawRune(SKCanvas c, string colour, int shape, bool isLit)
    {
        var outline =
            shape % 2 == 0
                ? Poly(30, -88, 0, -96, -150, -56, -238, 34, -246, 88, -170, 92, 0)
                : Poly(30, -92, 0, -84, -182, -18, -250, 62, -226, 96, -140, 86, 0);
        c.Cut(outline, colour, 9, Flecks(Tone(colour, .3f), 40, 5, shape + 2));
        c.Cut(Scallop(0, -122, 74, 9, .03f), isLit ? "#FFE9B0" : Tone(colour, .62f), 3);
        c.Cut(Blob(-90, -14, -60, -40, -24, -14, -10, 2, -84, 4), Colour.Leaf, 3);
        c.Ink(D(signs[shape % signs.Length]), isLit ? Colour.Marigold : Tone(colour, -.3f), 5, .8f);
    }
}
