/*
 * Builds pictures for facts once and hands them out by name. The static constructor fills the
 * sheets dictionary through Add, mostly by way of Sit, Stand and Perch, which wrap a description
 * of an animal in a drawing action. Scenes with more than one animal have methods of their own and
 * go to Add directly. FactoidController asks Find for a sheet and, where it gets null, turns to
 * the pictures of words.
 */
using Corvanta.Look.Cast;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.WorldScreens;

/// <summary>Pictures of facts that are neither a word's nor to be seen in the world itself.</summary>
static partial class FactDrawings
{
    const string Night = "#3B2F4A";
    /// <summary>
    /// Height at which the egg and the apple are centred, so that what an animal holds sits at the
    /// same place for each holder. Up is negative: the stem of the apple ends at -64 - 48 = -112.
    /// </summary>
    const float PawsY = -64;
    const string Snow = "#FFFDF6";

    // Each is a sheet of its own, for a world shows two of them at most.
    static readonly Dictionary<string, Sheet> sheets = [];

    /// <summary>
    /// Runs before the first use of the class, after the dictionary above is made. Names are
    /// written with spaces, as FactPictures.NameOf returns them: "polar_bear" there is "polar bear"
    /// here. A name spelt differently would not be found.
    /// </summary>
    static FactDrawings()
    {
        Sit("polar bear", new Fur(Snow, Colour.Cream, Night, "round", "broad", "", "stub"));
        Add("spirit bear", SpiritBear);
        Add("coyotes", Coyotes);
        Sit("porcupine", Zoo.Hedgehog with { Coat = "#9C7460", Light = Colour.Sand, Dark = Night });
        Sit("golden monkey", new Fur("#E9A13B", "#9CC0DA", "#A65A2A", "round", "broad", "", "long"));
        Sit("tamarin", new Fur("#E88B38", Colour.Sand, "#D9702C", "", "small", "mane", "long"));
        // With makes a changed copy, so the jaguar itself keeps its own coat and pattern for
        // whoever else draws it.
        Sit("cheetah", Zoo.Jaguar with { Coat = "#F3CF86", Pr = Zoo.Spots(Night, 24, 5) });
        Sit("coati", new Fur("#A9714C", Colour.Sand, "#5B3A36", "round", "long", "patch", "ring"));
        Sit("red panda", new Fur("#C4562F", Colour.Cream, Night, "cat", "small", "cheeks", "ring"));
        Sit("dormouse", new Fur("#E0A76A", Colour.Cream, "#8A5A44", "round", "small", "", "brush"), eyes: "closed");
        Sit("giant squirrel", new Fur("#7E3F5C", Colour.Marigold, Night, "cat", "small", "", "brush"));
        Sit("echidna", new Fur("#C9A074", "#E6C397", Night, "", "long", "spines"));
        Sit("quokka", new Fur("#9A6E52", "#D9B48C", Night, "round", "nose"), eyes: "happy");
        Sit("bilby", new Fur("#A9A2B8", Colour.Cream, Night, "long", "long", "", "brush"), Egg);
        Sit("bush baby", new Fur("#A08C94", Colour.Cream, Night, "cat", "small", "", "ring"));
        Sit("newborn panda", new Fur(Colour.Rose, "#F9DAD6", Night, "round", "small"), Apple, eyes: "closed");
        Stand("highland cow", new Fur("#C4682F", "#E8A878", "#7A3F2A", "side", "long", "horns", "tuft"));
        Stand("springbok", new Fur("#D09A62", Colour.Cream, "#7A4A38", "side", "long", "ossicones", "stub"));
        Perch("hummingbird", new Plume("#2E9A7A", Colour.Cream, Colour.Teal, Night, "long", Tail: 30, Legs: 8));
        Perch("heron", Zoo.Heron);
        Perch("crow", new Plume(Night, "#5A4D6C", "#2C2340", "#5A4D6C"));
        Perch("robin", new Plume("#A07C64", Colour.Coral, "#86644F", Night, Tail: 36));
        Perch("puffin", new Plume(Night, Colour.Cream, "#4C3E60", Colour.Coral, "parrot", Tail: 24, Leg: Colour.Coral));
        Perch("frigatebird", new Plume(Night, Colour.Coral, "#4C3E60", "#B9BED0", "long", Tail: 90));
        Perch("secretary bird", new Plume("#C3C7DA", Colour.Cream, Night, Colour.Marigold, "short", 40, 96, "fan", 80));
        Perch("roadrunner", new Plume("#A08468", Colour.Sand, "#6B5146", Night, "long", 30, 46, "fan", 100));
        Perch("hornbill", Zoo.Toucan with { Belly = Colour.Marigold, Tail = 100 });
        Perch("egret", Zoo.Gull with { Wing = Colour.Cream, Neck = 40, Legs = 60, Crest = "fan" });
        Sit("fennec", new Fur("#EFCB94", Colour.Cream, Night, "long", "small", "", "brush"));
        Sit("mole-rat", new Fur("#F0B9B0", "#F9DAD6", Night, "tiny", "broad", "teeth"));
        // The hat travels through the held argument, the same way as the egg and the apple,
        // although it is not held.
        Sit("guard", Zoo.Beaver with { Coat = "#C98A5E", Tail = "", Marks = "" }, BearskinHat);
        AddThings();
    }

    /// <summary>A sheet with that picture alone.</summary>
    public static Sheet? Find(string name) => sheets.GetValueOrDefault(name);

    /// <summary>
    /// The assignment yields the new sheet, to which the one picture is then added. Adding a name
    /// twice does not fail: the later sheet replaces the earlier one.
    /// </summary>
    static void Add(string name, Action<SKCanvas> draw) => (sheets[name] = new Sheet($"fact {name}")).Add(name, draw);

    /// <summary>
    /// Zoo.Sit wants an action without a canvas, so the held thing is wrapped in one that remembers
    /// c. Null is passed on as null, for paws that hold nothing.
    /// </summary>
    static void Sit(string name, Fur fur, Action<SKCanvas>? held = null, string eyes = "") =>
        Add(name, c => Zoo.Sit(c, 0, 0, 1, fur, hold: held == null ? null : () => held(c), eyes: eyes));

    static void Stand(string name, Fur fur) => Add(name, c => Zoo.Stand(c, 0, 0, 1, fur));

    static void Perch(string name, Plume plume) => Add(name, c => Zoo.Bird(c, 0, 0, 1, plume));

    // A black bear's child.
    static void SpiritBear(SKCanvas c)
    {
        Zoo.Sit(c, -40, 0, 1.1f, new Fur("#4C4058", "#8A7A90", "#2C2340", "round", "broad", "", "stub"));
        // Drawn after the dark bear, so that the smaller pale one lies in front where the two
        // overlap.
        Zoo.Sit(c, 84, 20, .74f, new Fur(Snow, Colour.Cream, Night, "round", "broad", "", "stub"));
    }

    static void Coyotes(SKCanvas c)
    {
        var coat = Zoo.Fox with { Coat = "#C4A078" };
        View(
            c,
            "#3D4478",
            () =>
            {
                // Painted from back to front: moon, ground, then animals. The ground begins at y
                // 96 and the coyotes are placed at 112, so they are on it and not above its edge.
                c.Cut(Oval(0, -64, 34), Colour.Cream, 3);
                c.Cut(Box(-170, 96, 340, 60, 0), "#8A5F6E", 4);
                Zoo.Sit(c, -70, 112, .72f, coat, t: .6f);
                // The same coyote with its size negated and its x mirrored, which makes the pair
                // symmetrical about the moon at x 0.
                Zoo.Sit(c, 70, 112, -.72f, coat, t: .6f);
            }
        );
    }

    static void Egg(SKCanvas c) => c.Cut(Oval(0, PawsY, 30, 38), Colour.Lilac, 4, Dots(Colour.Marigold, 5, 20));

    static void Apple(SKCanvas c)
    {
        // The stem comes first because its foot, at PawsY - 26, lies inside the fruit, whose top
        // is at PawsY - 31. The apple then covers the joint.
        c.Cut(Strip(Line(0, PawsY - 26, 6, PawsY - 48), 7), Colour.Bark, 2);
        c.Cut(Oval(0, PawsY, 34, 31), Colour.Coral, 4);
        c.Cut(Oval(20, PawsY - 40, 15, 8), Colour.Leaf, 2);
    }
}
