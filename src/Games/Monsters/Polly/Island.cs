/*
 * Draws the evening scene and holds the places for the parrot and its fruit. The pictures are
 * static sprites on one Sheet, and places are written in pixels with y downwards. PutOn builds the
 * fixed scenery and returns the bowl; fruit hangs at Places, and PutStalk joins a fruit to the
 * bough. Several numbers are shared by drawing and placing, so a change to the ring, the stalk or
 * the label's disc touches both.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>An evening by the sea: a ring to perch on, and a bough for the fruit.</summary>
static class Island
{
    const float FruitSize = 1.24f;
    const int BoughHeight = 226;
    /// <summary>
    /// PutStalk divides the distance to the bough by this length to get the vertical scale. A fruit
    /// at y 540 is 314 pixels below BoughHeight, so its stalk is stretched 3.14 times, while its
    /// width stays.
    /// </summary>
    const int StalkLength = 100;
    const float DiscRadius = 66;

    /// <summary>
    /// In the order in which they are given out: for three fruits the first three are used. There
    /// are eight, and Places returns no more than that, even when asked for more.
    /// </summary>
    static readonly (int X, int Y)[] places =
    [
        (1130, 540),
        (1360, 700),
        (1590, 540),
        (1770, 790),
        (1530, 900),
        (1100, 850),
        (1800, 480),
        (1330, 430),
    ];

    /// <summary>
    /// Stands above the sprites, since static fields are set from top to bottom and theirs call Add
    /// on it.
    /// </summary>
    public static readonly Sheet Sheet = new("polly-island");

    /// <summary>A parrot gets its own kind.</summary>
    public static readonly Sprite[] Fruits =
    [
        .. Enumerable.Range(0, 3).Select(kind => Sheet.Add($"fruit {kind}", c => DrawFruit(c, kind), lift: 9)),
    ];

    public static readonly Sprite Rays = Sheet.Add(
        "rays",
        c => c.Cut(Star(0, 0, 182, 18, .84f, -84, 5), "#FFF0B8", 6),
        lift: 6
    );

    static readonly Sprite stalk = Sheet.Add(
        "stalk",
        c => c.Cut(Strip(Line(0, 0, 1, -StalkLength), 8), Colour.Moss, 2),
        lift: 2
    );

    static readonly Sprite shore = Sheet.Add("shore", DrawShore, area: Sheet.WholeScreen);
    static readonly Sprite bough = Sheet.Add("bough", DrawBough, area: new SKRect(840, 0, 1920, 400));
    static readonly Sprite bowl = Sheet.Add("bowl", DrawBowl, lift: 7);
    static readonly Sprite sun = Sheet.Add("sun", c => Props.Sun(c, 0, 330, 96, top: 0), lift: 7);
    /// <summary>
    /// Drawn around y 600 with a radius of 390, and put 10 higher by PutOn, so on the screen it
    /// reaches from 200 to 980. TopOfRing at 214 and Perch at 976 lie just inside that, and have to
    /// move with it.
    /// </summary>
    static readonly Sprite ring = Sheet.Add("ring", c => ParrotParts.Ring(c, 0, 600, 390, -40), lift: 9);

    /// <summary>On the ring.</summary>
    public static readonly Vector2 Perch = Screen.Spot(540, 976);

    public static readonly Vector2 TopOfRing = Screen.Spot(540, 214);

    /// <summary>The middle of a fruit's label.</summary>
    public static readonly Vector2 Label = new(0, -8 * FruitSize / Screen.PixelsPerUnit);

    /// <summary>So many places for fruit on the bough, each with its stalk.</summary>
    public static IEnumerable<Vector2> Places(int count) => places.Take(count).Select(at => Screen.Spot(at.X, at.Y));

    /// <summary>From a fruit up to the bough.</summary>
    public static void PutStalk(StageObject stage, Vector2 fruit) =>
        stage.Put("Stalk", new SpriteRenderer(stalk), fruit).Object.LocalScale = new Vector3(
            1,
            (Screen.Spot(0, BoughHeight).Y - fruit.Y) * Screen.PixelsPerUnit / StalkLength,
            1
        );

    /// <summary>Back to front, and last the bowl.</summary>
    public static StageObject PutOn(StageObject stage)
    {
        stage.Put("Shore", new SpriteRenderer(shore), Screen.Spot(0, 0));
        stage
            .Put("Sun", new SpriteRenderer(sun), Screen.Spot(96, 90))
            .Sized(0.8f)
            .With(new Toy(() => Sounds.SFX_Glow.Play()) { Swings = true });
        stage.Put("Ring", new SpriteRenderer(ring), Screen.Spot(540, -10));
        // Order 1 keeps the wood in front of the stalks, which are put later and set no order.
        stage
            .Put("Bough", new SpriteRenderer(bough) { Order = 1 }, Screen.Spot(0, 0))
            .With(new Tappable { Tapped = { Rustle } });
        return stage
            .Put("Bowl", new SpriteRenderer(bowl) { Order = 1 }, Screen.Spot(870, 1120))
            .With(new Toy(() => Sounds.Tap.Play()))
            .Object;
    }

    static void Rustle()
    {
        Sounds.MonstersSlideDown.Play();
        Particles.Burst(ParticleKind.Leaves, Input.InWorld);
    }

    static void DrawFruit(SKCanvas c, int kind)
    {
        ParrotParts.Fruit(c, kind, 0, 0, FruitSize, "");
        // The disc for the letter, which Fruit lays over it as text. Its middle is 8 * 1.24 = 9.9
        // pixels below the fruit's; Label has the same offset with the sign turned, as y goes up
        // in the world. The radius does not grow with FruitSize.
        c.Cut(Scallop(0, 8 * FruitSize, DiscRadius, 16, .03f), Colour.Cream, 5);
    }

    static void DrawBowl(SKCanvas c)
    {
        c.Cut(Oval(0, -52, 136, 30), Tone(Colour.Bark, -.1f), 3);
        c.Cut(
            D("M-136 -52 Q0 2 136 -52 Q124 44 58 56 L-58 56 Q-124 44 -136 -52Z"),
            Colour.Kraft,
            7,
            Wood(Colour.Bark, 16, .4f)
        );
    }

    static void DrawShore(SKCanvas c)
    {
        // Painted from far to near, as each cut covers what lies behind it: the sky, the far land,
        // three bands of sea at 600, 720 and 860, the bushes and the beach. The glow comes last,
        // over them all.
        Backdrop.Sky(c, "#F79F8C", "#FDE6B4", 620);
        Props.Cloud(c, 160, 210, .8f, -40, "#FBE3D0");
        c.Cut(
            Poly(26, 1230, 650, 1360, 410, 1390, 520, 1500, 610, 1670, 400, 1890, 650),
            "#E08C86",
            9,
            Leaves("#D07A7C", 60, .4f)
        );
        Backdrop.WaveEdge(c, 600, "#53BDB4", 240, 8, 30, 8, Prints.Ripples(Colour.Cream, 80, .5f));
        Backdrop.WaveEdge(c, 720, "#3BA8A6", 270, 10, 140, 9, Prints.Ripples(Colour.Cream, 90, .4f));
        Backdrop.WaveEdge(c, 860, "#2F918F", 300, 11, 60, 9, Prints.Ripples(Colour.Egg, 90, .4f));
        foreach (
            var (x, y, width, height, seed, colour) in new[]
            {
                (40f, 780f, 230f, 220f, 3, "#3B7F62"),
                (1900f, 900f, 220f, 170f, 6, "#3B7F62"),
            }
        )
            c.Cut(Leafy(x, y, width, height, 11, seed), colour, 12, Leaves(Tone(colour, .25f), 56, .4f));
        Backdrop.Hills(
            c,
            "#F8DFA6",
            12,
            10,
            Flecks(Colour.Kraft, 200, 5, 9),
            990,
            1010,
            1060,
            1100,
            1090,
            1060,
            1020,
            1000
        );
        c.LampGlow(Screen.Width, Screen.Height);
    }

    static void DrawBough(SKCanvas c)
    {
        // The path runs on to x 2000, past the right edge of the sprite's area at 1920, so the
        // bough shows no end on that side.
        c.Cut(
            D(
                "M2000 250 Q1700 170 1440 224 Q1240 262 1010 236 Q980 226 1006 212 Q1230 214 1430 168 Q1720 96 2000 160Z"
            ),
            Colour.Bark,
            12,
            Wood(Colour.Ink, 14, .3f)
        );
        // Cut after the wood, so the leaves lie over it. Three tones take turns through the list,
        // which sets neighbours apart.
        foreach (
            var (x, y, turn, tone) in new[]
            {
                (1010f, 220f, 66f, .1f),
                (1090f, 214f, 130f, 0f),
                (1250f, 200f, 160f, -.1f),
                (1420f, 168f, 140f, .1f),
                (1560f, 140f, 200f, 0f),
                (1700f, 132f, 150f, -.1f),
                (1640f, 196f, 30f, .1f),
                (1330f, 240f, 20f, 0f),
                (1150f, 244f, 40f, -.1f),
            }
        )
            c.Cut(
                Move(Faces.Feather(130, 38), x, y, 1, turn),
                Tone(Colour.Moss, tone),
                7,
                Stripes(Tone(Colour.Moss, .25f), 3, 18, 0, .3f)
            );
    }
}
