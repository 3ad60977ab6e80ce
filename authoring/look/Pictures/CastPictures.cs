using static Corvanta.Look.Cast.Zoo;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Show;

/// <summary>All animals, and all whom Pellix meets on his travels.</summary>
static class CastPictures
{
    /// <summary>Every animal of the zoo.</summary>
    [Picture("cast/zoo")]
    public static void Everyone(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#A9CDBD", 0, null, 0);
        Fur[] a =
        [
            Zoo.Beaver,
            Sloth,
            Meerkat,
            Dog,
            Fox,
            Badger,
            Panda,
            Monkey,
            Marmoset,
            Koala,
            Wombat,
            Raccoon,
            Bunny,
            Mole,
            Squirrel,
            Otter,
            Cat,
            Hedgehog,
            Langur,
            Jaguar,
        ];
        for (int i = 0; i < a.Length; i++)
            Sit(c, 100 + i % 10 * 190, 260 + i / 10 * 260, .8f, a[i], i % 3 == 1 ? 1 : 0);
        Fur[] b = [Moose, Capybara, Lion, Elephant, Zebra, Sheep, Roo, Cow, Ram, Camel, Hippo];
        for (int i = 0; i < b.Length; i++)
            Stand(c, 100 + i * 172, 730, .56f, b[i], i % 4 == 1 ? 1 : 0);
        Stand(c, 1800, 1000, .6f, Giraffe, 0, 190, 110);
        Plume[] p =
        [
            Toucan,
            Macaw,
            Heron,
            Crane,
            Emu,
            Kingfisher,
            Kooka,
            Condor,
            Duck,
            Loon,
            Quetzal,
            Peacock,
            Ibis,
            Crowned,
            Hen,
            Flamingo,
        ];
        for (int i = 0; i < p.Length; i++)
            Bird(c, 70 + i * 106, 960, .6f, p[i], i % 5 == 1 ? 1 : 0);
        Fish(c, 80, 1090, .8f, Colour.Coral, Colour.Cream);
        Fish(c, 210, 1090, .8f, Colour.Marigold, Colour.Teal, "round");
        Fish(c, 340, 1090, .8f, Colour.Teal, Colour.Marigold, "long");
        Turtle(c, 560, 1100, .8f);
        Whale(c, 860, 1120, .7f, Colour.Rose, Colour.Cream);
        Whale(c, 1130, 1120, .7f, Tone(Colour.Ink, .08f), Colour.Cream, "orca");
        Octopus(c, 1340, 1170, .8f, Colour.Coral);
        Bat(c, 1540, 1110, .8f, Colour.Plum);
        Frog(c, 1720, 1170, .9f, Colour.Leaf, 1);
        c.LampLight(1920, 1200);
    }

    /// <summary>All friends.</summary>
    [Picture("cast/friends")]
    public static void Together(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#F6DDB4", 0, Dots(Colour.Sand, 6, 60, .7f), 0);
        Puppet[] all =
        [
            Friends.Vodo,
            Friends.Barbara,
            Friends.Hazel,
            Friends.Tito,
            Friends.Mouse,
            Friends.Bunny,
            Friends.Elephant,
            Friends.Wren,
            Friends.Shelly,
        ];
        foreach (var (i, friend) in all.Index())
            friend.Draw(c, 240 + i % 5 * 360, 520 + i / 5 * 560, 1.3f, new Pose { Mouth = "open" }.Turn("armR", -90));
    }
}
