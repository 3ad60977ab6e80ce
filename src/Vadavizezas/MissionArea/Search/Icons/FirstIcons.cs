using Corvanta.Look.Cast;
using Corvanta.Look.Games.KiteHeroine;
using Corvanta.Look.Games.LetterChoir;
using Corvanta.Look.Games.LetterDoor;
using Corvanta.Look.Games.NumberTrain;
using Corvanta.Look.Games.SpaceRockets;
using Corvanta.Look.Paper;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>The badges of the games that a child meets first: one big figure each, before the game's own sky.</summary>
static class FirstIcons
{
    [BuiltIn("Game Icons/Letter Doors.png")]
    public static GameIcon LetterDoors { get; } = new("Letter Doors", Colour.Teal, Colour.Egg, Door);

    [BuiltIn("Game Icons/Letter Doors Space.png")]
    public static GameIcon LetterDoorsSpace { get; } = new("Letter Doors Space", Colour.Lapis, "#3A2D5C", Rocket);

    [BuiltIn("Game Icons/Number Train.png")]
    public static GameIcon NumberTrain { get; } = new("Number Train", Colour.Coral, "#F7D07A", Train);

    [BuiltIn("Game Icons/Frog Choir.png")]
    public static GameIcon FrogChoir { get; } = new("Frog Choir", Colour.Leaf, Colour.Pine, Frog);

    [BuiltIn("Game Icons/Seal Choir.png")]
    public static GameIcon SealChoir { get; } = new("Seal Choir", Colour.Egg, "#D9C6E2", Seal);

    [BuiltIn("Game Icons/Pirate Choir.png")]
    public static GameIcon PirateChoir { get; } = new("Pirate Choir", Colour.Bark, "#B5DDD0", Pirate);

    [BuiltIn("Game Icons/Robot Choir.png")]
    public static GameIcon RobotChoir { get; } = new("Robot Choir", Colour.Plum, Colour.Lilac, Robot);

    [BuiltIn("Game Icons/Energy Girl.png")]
    public static GameIcon EnergyGirl { get; } = new("Energy Girl", Colour.Marigold, "#D5604A", Girl);

    static void Door(SKCanvas c)
    {
        c.Cut(Box(-190, 112, 380, 90, 0), Colour.Kraft, 4, Prints.Bricks(Colour.Bark, 60, 26));
        c.Cut(Box(-108, -76, 216, 204, 4), Colour.Sand, 7, Check(Colour.Rose));
        c.Cut(Poly(8, -132, -64, 0, -156, 132, -64), Colour.Plum, 7, Stripes(Colour.Ink, 3, 18, 90, .3f));
        c.Cut(Arch(0, 130, 158, 204), Colour.Cream, 4);
        c.Cut(Arch(0, 130, 132, 190), Colour.Coral, 3, Wood(Colour.Bark, up: true));
        GameParts.LetterDisc(c, "a", 0, 14, 50);
        c.Brad(44, 84, 8);
    }

    static void Rocket(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (-108, -62, 17), (-124, 24, 10), (118, 40, 13), (-52, -122, 9) })
            c.Cut(Star(x, y, r), Colour.Marigold, 3);
        RocketParts.Planet(c, 104, -66, 26, Colour.Rose, Colour.Marigold, -200);
        RocketParts.Moon(c, 0, 420, 310);
        using var _ = c.At(-18, 96, .46f, 8);
        RocketParts.Rocket(c, 0, 0, 290, 490, 0, Colour.Cream, Colour.Coral, "a");
    }

    static void Train(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 126), "#FDF0CC", 4);
        c.Cut(Box(-190, 98, 380, 90, 0), "#A5728A", 5, Prints.Bricks(Colour.Plum, 50, 24));
        TrainParts.Engine(c, 0, 98, .53f, Colour.Moss, Colour.Coral, () => c.Word("3", -126, -236, 150, Colour.Coral));
    }

    static void Frog(SKCanvas c)
    {
        c.Cut(Oval(0, -34, 112), "#F7DC8C", 4);
        Water(c, 78, "#2A6468");
        Singers.LilyPad(c, 0, 142, .86f);
        Singers.Frog.Draw(c, 0, 118, .98f, Singing(Colour.Leaf, Colour.Marigold));
        Note(c, 122, -30, Colour.Cream);
    }

    static void Seal(SKCanvas c)
    {
        ChoirParts.Iceberg(c, -96, 76, .5f, Colour.Cream);
        Water(c, 62, "#3F7C96");
        Singers.Seal.Draw(c, 0, 126, .98f, Singing("#9C8798", Colour.Coral));
        Singers.IceBlock(c, 0, 296, 1.05f, "", false);
        Note(c, 116, -50, Colour.Plum);
    }

    static void Pirate(SKCanvas c)
    {
        Water(c, 20, Colour.Teal);
        c.Cut(Oval(0, 220, 260, 124), Colour.Sand, 5);
        Singers.Barrel(c, 0, 290, 1, "");
        Singers.Octopus.Draw(c, -6, 96, .94f, Singing(Colour.Marigold, Colour.Coral));
        Note(c, 120, -46, Colour.Plum);
    }

    static void Robot(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (-118, -52, 58), (124, 30, 50) })
            c.Cut(Minus(Scallop(x, y, r, 10, .2f), Oval(x, y, 12)), Colour.Sand, 4);
        c.Cut(Box(-190, 124, 380, 70, 0), Colour.Plum, 4);
        BlockRobot.Draw(c, 0, 138, .8f, Singing(Colour.Teal, ""), "b");
        Note(c, 112, -66, Colour.Plum);
    }

    static void Girl(SKCanvas c)
    {
        c.Cut(Oval(10, 0, 122), "#FBD58A", 5);
        using (c.At(-190, 0, .4f))
            KiteParts.Roofs(c, 440, "#6B4068", "#54335C", 11, .8f);
        KiteGirl.Front.Draw(c, 14, 6, .62f, new Pose { Eyes = "happy", Mouth = "open" }, tilt: 14);
    }

    static void Water(SKCanvas c, float y, string colour) =>
        c.Torn(Box(-220, y, 440, 220, 0), colour, 4, 4, Prints.Ripples(Colour.Cream, 30));

    static void Note(SKCanvas c, float x, float y, string colour) => GameParts.Note(c, x, y, .8f, colour);

    static Pose Singing(string shell, string costume) =>
        new()
        {
            Shell = shell,
            Costume = costume,
            Eyes = "happy",
            Mouth = "open",
        };
}
