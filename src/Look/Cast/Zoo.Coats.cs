namespace Corvanta.Look.Cast;

public static partial class Zoo
{
    static readonly string Night = Tone(Colour.Ink, .08f);
    static readonly string Grey = Mix(Colour.Lilac, Colour.Moss, .34f);

    /// <summary>Print: round spots.</summary>
    public static Print Spots(string col, float g = 34, float r = 9) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top + 4; y < b.Bottom + g; y += g * .74f, j++)
            for (float x = b.Left + j % 2 * g / 2; x < b.Right + g; x += g)
            {
                float a = x + MathF.Sin(y * 3 + x) * 4;
                float d = y + MathF.Cos(x * 2) * 4;
                c.Ink(
                    D(
                        $"M{a - r * .7f} {d + r * .3f} Q{a - r * .8f} {d - r * .8f} {a} {d - r * .8f} Q{a + r * .8f} {d - r * .6f} {a + r * .6f} {d + r * .5f}"
                    ),
                    col,
                    r * .42f,
                    .85f
                );
            }
        };

    /// <summary>Print: the net of a giraffe's coat.</summary>
    public static Print Nets(string col, float g = 34) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top + 6; y < b.Bottom + g; y += g * .8f, j++)
            for (float x = b.Left + j % 2 * g / 2; x < b.Right + g; x += g)
                c.Fill(
                    Poly(
                        5,
                        $"{x - g * .36f} {y - g * .1f}, {x - g * .06f} {y - g * .36f}, "
                            + $"{x + g * .36f} {y - g * .22f}, {x + g * .3f} {y + g * .26f}, "
                            + $"{x - g * .22f} {y + g * .3f}"
                    ),
                    col,
                    .85f
                );
        };

    /// <summary>Print: wavy stripes.</summary>
    public static Print Tiger(string col, float g = 26, float w = 7) =>
        (c, b) =>
        {
            int i = 0;
            for (float x = b.Left + 6; x < b.Right; x += g, i++)
                c.Ink(
                    D(
                        $"M{x} {b.Top - 4} Q{x + 9} {b.MidY - b.Height * .1f} {x - 4 + i % 3 * 4} {b.Top + b.Height * (.55f + i % 2 * .2f)}"
                    ),
                    col,
                    w,
                    .9f
                );
        };

    public static readonly Fur Beaver = new(
        Tone(Colour.Bark, .08f),
        Colour.Kraft,
        Tone(Colour.Bark, -.35f),
        "round",
        "broad",
        "teeth",
        "paddle"
    );
    public static readonly Fur Moose = new(
        Tone(Colour.Bark, -.05f),
        Colour.Kraft,
        Tone(Colour.Bark, -.4f),
        "side",
        "long",
        "antlers",
        "stub"
    );
    public static readonly Fur Sloth = new("#A98D74", Colour.Sand, "#6E5650", "", "small", "sloth");
    public static readonly Fur Capybara = new("#B5794C", "#D9A877", Tone(Colour.Bark, -.3f), "round", "long", "", "");
    public static readonly Fur Jaguar = new(
        Colour.Marigold,
        Colour.Cream,
        Tone(Colour.Bark, -.4f),
        "round",
        "broad",
        "",
        "long",
        Spots(Tone(Colour.Bark, -.4f))
    );
    public static readonly Fur Lion = new(
        "#E8B25C",
        Colour.Cream,
        Tone(Colour.Bark, .05f),
        "round",
        "broad",
        "mane",
        "tuft"
    );
    public static readonly Fur Giraffe = new(
        "#F2C878",
        Colour.Cream,
        "#A9633F",
        "side",
        "long",
        "ossicones",
        "tuft",
        Nets("#B97145")
    );
    public static readonly Fur Elephant = new("#9C95B8", "#C4BCD6", "#6E6690", "big", "trunk", "tusks", "tuft");
    public static readonly Fur Meerkat = new(
        "#D9A873",
        Colour.Cream,
        Tone(Colour.Bark, -.25f),
        "tiny",
        "small",
        "patch"
    );
    public static readonly Fur Zebra = new(
        Colour.Cream,
        Colour.Cream,
        Night,
        "side",
        "long",
        "crest",
        "tuft",
        Tiger(Night, 24, 8)
    );
    public static readonly Fur Dog = new("#C98A5E", Colour.Cream, "#8A5446", "flop", "broad", "", "long");
    public static readonly Fur Sheep = new("#5A4A68", "#8B7A94", Colour.Ink, "side", "long", "wool", "");
    public static readonly Fur Fox = new("#DB7440", Colour.Cream, Night, "cat", "small", "cheeks", "brush");
    public static readonly Fur Badger = new(Colour.Cream, Colour.Cream, Night, "round", "small", "badger");
    public static readonly Fur Panda = new(Colour.Cream, Colour.Cream, Night, "panda", "small", "panda");
    public static readonly Fur Monkey = new(
        Tone(Colour.Bark, .12f),
        Colour.Rose,
        Tone(Colour.Bark, -.3f),
        "monkey",
        "broad",
        "",
        "long"
    );
    public static readonly Fur Marmoset = new("#6E5A66", Colour.Sand, "#A08A98", "white", "small", "patch", "ring");
    public static readonly Fur Roo = new("#C97B4E", Colour.Sand, Tone(Colour.Bark, -.3f), "long", "long", "", "thick");
    public static readonly Fur Koala = new(Grey, Colour.Cream, Night, "tuft", "nose", "", "");
    public static readonly Fur Wombat = new("#8E6B62", "#C9A58C", Night, "round", "nose", "", "");
    public static readonly Fur Raccoon = new(Grey, Colour.Cream, Night, "cat", "small", "raccoon", "ring");
    public static readonly Fur Cow = new(
        Colour.Cream,
        Colour.Rose,
        "#9C4A38",
        "side",
        "long",
        "horns",
        "tuft",
        Nets("#A4523C", 92)
    );
    public static readonly Fur Bunny = new(Colour.Cream, Colour.Rose, "#8C6A7C", "long", "small", "", "puff");
    public static readonly Fur Mole = new("#5E5478", Colour.Rose, Night, "", "mole", "", "");
    public static readonly Fur Squirrel = new(
        "#B8623C",
        Colour.Cream,
        Tone(Colour.Bark, -.35f),
        "cat",
        "small",
        "",
        "brush"
    );
    public static readonly Fur Otter = new("#7E5A58", Colour.Sand, Night, "tiny", "broad", "whiskers", "thick");
    public static readonly Fur Cat = new(
        "#E0A25A",
        Colour.Cream,
        Tone(Colour.Bark, -.2f),
        "cat",
        "small",
        "",
        "long",
        Tiger("#B5643C", 26, 6)
    );
    public static readonly Fur Ram = new("#C99A72", Colour.Cream, "#8A5A44", "side", "long", "curl", "stub");
    public static readonly Fur Hedgehog = new("#E6C397", Colour.Cream, "#6B4A48", "round", "small", "spines");
    public static readonly Fur Camel = new("#E0B079", Colour.Sand, "#9A6444", "round", "long", "lashes", "tuft");
    public static readonly Fur Hippo = new("#A98FB0", "#D8BBD0", "#6E5680", "round", "hippo", "", "stub");
    public static readonly Fur Langur = new("#CFC6BC", Night, Night, "round", "broad", "", "long");
    public static readonly Plume Toucan = new(
        Night,
        Colour.Cream,
        Tone(Night, .14f),
        Colour.Marigold,
        "toucan",
        Leg: Colour.Teal
    );
    public static readonly Plume Macaw = new(
        Colour.Coral,
        Colour.Marigold,
        Colour.Teal,
        Colour.Cream,
        "parrot",
        Tail: 120
    );
    public static readonly Plume Heron = new(
        "#8FA3C0",
        Colour.Cream,
        "#5E7298",
        Colour.Marigold,
        "long",
        70,
        70,
        "fan"
    );
    public static readonly Plume Crane = new(
        Colour.Cream,
        Colour.Cream,
        Night,
        Colour.Marigold,
        "long",
        78,
        84,
        "",
        40,
        Night
    );
    public static readonly Plume Emu = new(
        "#7A5A5C",
        "#A98A80",
        "#5B4452",
        "#5B4452",
        "short",
        96,
        96,
        "fan",
        34,
        "#A98A80"
    );
    public static readonly Plume Kingfisher = new(
        Colour.Teal,
        Colour.Coral,
        Tone(Colour.Teal, -.2f),
        Night,
        "long",
        Tail: 34,
        Legs: 10
    );
    public static readonly Plume Kooka = new(Colour.Cream, Colour.Cream, "#7E6A6E", "#5B4452", "long", Legs: 10);
    public static readonly Plume Condor = new("#4A3A56", Colour.Rose, "#2F2546", Colour.Cream, "parrot", 20, 20);
    public static readonly Plume Duck = new("#4E8B6E", Colour.Cream, "#8B6A60", Colour.Marigold, "duck", Legs: 0);
    public static readonly Plume Loon = new(Night, Colour.Cream, "#4A4A66", "#6A6488", "short", 8, 0, Tail: 26);
    public static readonly Plume Quetzal = new(
        "#2E9A7A",
        Colour.Coral,
        "#1F7A70",
        Colour.Marigold,
        "short",
        Tail: 190,
        Crest: "fan",
        Legs: 8
    );
    public static readonly Plume Peacock = new(
        "#2C7FA0",
        "#46A39A",
        "#2F8B8B",
        Colour.Cream,
        "short",
        56,
        50,
        "crown",
        60
    );
    public static readonly Plume Ibis = new(Colour.Cream, Colour.Cream, Night, Night, "curve", 44, 56, "", 34, Night);
    public static readonly Plume Crowned = new(
        "#8A8FB0",
        Colour.Cream,
        "#A4523C",
        Night,
        "short",
        70,
        80,
        "crown",
        50,
        Night
    );
    public static readonly Plume Gull = new(Colour.Cream, Colour.Cream, "#A9B0C8", Colour.Marigold);
    public static readonly Plume Pigeon = new("#8E90B4", "#A9B8C8", "#6A6C98", Colour.Rose, Leg: Colour.Coral);
    public static readonly Plume Hen = new("#D88A50", Colour.Sand, "#A4523C", Colour.Marigold, "short", Crest: "fan");
    public static readonly Plume Flamingo = new(
        Colour.Rose,
        Tone(Colour.Rose, .4f),
        Colour.Coral,
        Colour.Ink,
        "curve",
        90,
        96,
        "",
        30,
        Colour.Coral
    );
}
