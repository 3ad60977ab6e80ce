using Corvanta.Look.Cast;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.WorldScreens;

/// <summary>Pictures of facts that are neither a word's nor to be seen in the world itself.</summary>
static class FactDrawings
{
    const string Night = "#3B2F4A";
    const float PawsY = -64;
    const string Snow = "#FFFDF6";

    static readonly Dictionary<string, Sprite> sprites = [];

    static FactDrawings()
    {
        Sit("polar bear", new Fur(Snow, Colour.Cream, Night, "round", "broad", "", "stub"));
        Sit("porcupine", Zoo.Hedgehog with { Coat = "#9C7460", Light = Colour.Sand, Dark = Night });
        Sit("golden monkey", new Fur("#E9A13B", "#9CC0DA", "#A65A2A", "round", "broad", "", "long"));
        Sit("tamarin", new Fur("#E88B38", Colour.Sand, "#D9702C", "", "small", "mane", "long"));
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
        Add("purple frog", c => Zoo.Frog(c, 0, 0, 1, "#7E5A94"));
        Add("pufferfish", Pufferfish);
        Add("axolotl", Axolotl);
        Add("standing stones", StandingStones);
        Add("totem pole", TotemPole);
        Add("maya eight", MayaEight);
    }

    public static Sheet Sheet { get; } = new("facts");

    public static Sprite? Find(string name) => sprites.GetValueOrDefault(name);

    static void Add(string name, Action<SKCanvas> draw) => sprites[name] = Sheet.Add(name, draw);

    static void Sit(string name, Fur fur, Action<SKCanvas>? held = null, string eyes = "") =>
        Add(name, c => Zoo.Sit(c, 0, 0, 1, fur, hold: held == null ? null : () => held(c), eyes: eyes));

    static void Stand(string name, Fur fur) => Add(name, c => Zoo.Stand(c, 0, 0, 1, fur));

    static void Perch(string name, Plume plume) => Add(name, c => Zoo.Bird(c, 0, 0, 1, plume));

    static void Egg(SKCanvas c) => Cut(c, Oval(0, PawsY, 30, 38), Colour.Lilac, 4, Dots(Colour.Marigold, 5, 20));

    static void Apple(SKCanvas c)
    {
        Cut(c, Strip(Line(0, PawsY - 26, 6, PawsY - 48), 7), Colour.Bark, 2);
        Cut(c, Oval(0, PawsY, 34, 31), Colour.Coral, 4);
        Cut(c, Oval(20, PawsY - 40, 15, 8), Colour.Leaf, 2);
    }

    static void Pufferfish(SKCanvas c)
    {
        Cut(c, Poly(8, 90, 0, 150, -44, 138, 0, 150, 44), Colour.Coral, 4);
        Cut(c, Star(0, 0, 128, 22, .8f), "#C98A3C", 4);
        Cut(c, Oval(0, 0, 104), Colour.Marigold, 5, Dots("#C98A3C", 7, 34));
        Cut(c, Oval(-6, 46, 76, 48), Colour.Cream, 2);
        Cut(c, Oval(56, 20, 30, 18), Colour.Coral, 4);
        Faces.Eye(c, -54, -14, 17, "open");
        Faces.Eye(c, 14, -14, 17, "open");
        Faces.Lips(c, -20, 28, 14, "open");
    }

    static void Axolotl(SKCanvas c)
    {
        const string pink = "#F5B9BC";
        Cut(c, Strip(D("M30 60 Q120 110 190 40"), 46), pink, 5);
        foreach (var side in new[] { -1, 1 })
            for (var gill = 0; gill < 3; gill++)
                Cut(c, Strip(Line(side * 70, -10, side * (128 - gill * 8), -62 + gill * 44), 17), Colour.Coral, 3);
        Cut(c, Oval(0, 80, 62, 54), pink, 5);
        foreach (var side in new[] { -1, 1 })
            Cut(c, Strip(Line(side * 44, 96, side * 78, 122), 22), pink, 3);
        Cut(c, Oval(0, 0, 102, 74), Tone(pink, .15f), 6);
        Faces.Eye(c, -56, -4, 13, "open");
        Faces.Eye(c, 56, -4, 13, "open");
        Faces.Lips(c, 0, 20, 26, "smile");
    }

    static void StandingStones(SKCanvas c)
    {
        const string stone = "#A9A5B4";
        Cut(c, Oval(0, 104, 230, 34), Colour.Moss, 4, Leaves(Colour.Leaf, 30, .5f));
        for (var pillar = 0; pillar < 4; pillar++)
            Cut(c, Box(-186 + pillar * 104, -70, 58, 170, 14), Tone(stone, pillar % 2 * .15f), 7, Flecks(Night, 24, 3));
        foreach (var lintel in new[] { -198, 8 })
            Cut(c, Box(lintel, -112, 186, 50, 14), Tone(stone, .22f), 7, Flecks(Night, 24, 3));
    }

    static void TotemPole(SKCanvas c)
    {
        Cut(c, Box(-62, -330, 124, 440, 20), Colour.Bark, 6, Wood(Night, 12, .3f));
        Cut(c, Poly(6, -60, -250, -210, -300, -190, -226, -60, -190), Colour.Teal, 5, Stripes(Colour.Cream, 5, 26));
        Cut(c, Poly(6, 60, -250, 210, -300, 190, -226, 60, -190), Colour.Teal, 5, Stripes(Colour.Cream, 5, 26));
        Zoo.Head(c, 0, -236, .95f, Zoo.Raccoon);
        Zoo.Head(c, 0, -88, .95f, Zoo.Beaver);
        Zoo.Head(c, 0, 56, .95f, Zoo.Fox);
    }

    // A dot means one, and a bar five.
    static void MayaEight(SKCanvas c)
    {
        Cut(c, Box(-150, -130, 300, 250, 30), "#C9C3B4", 9, Flecks(Night, 40, 3));
        foreach (var dot in new[] { -78, 0, 78 })
            Cut(c, Oval(dot, -50, 27), Colour.Coral, 4);
        Cut(c, Box(-110, 20, 220, 46, 14), Colour.Teal, 4);
    }
}
