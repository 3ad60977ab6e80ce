namespace Corvanta.Look.Games.BugDrive;

/// <summary>Reference picture of the leaf roads.</summary>
public static class BugDrivePictures
{
    /// <summary>Colours: deep green. Moves: bug step, wing covers open.</summary>
    [Picture("games/bug-drive")]
    public static void LeafRoads(SKCanvas c)
    {
        Backdrop.Sky(c, "#3F7A55", "#2F6450", 1200, Leaves("#5E9A66", 66, .5f));
        // side branches first, then the main way
        BugParts.LeafPath(
            c,
            Join2(
                BugParts.Way(
                    -100,
                    1000,
                    420,
                    1000,
                    420,
                    640,
                    860,
                    640,
                    860,
                    980,
                    1330,
                    980,
                    1330,
                    560,
                    1610,
                    560,
                    1610,
                    400
                ),
                BugParts.Way(420, 700, 420, 280, 700, 280),
                BugParts.Way(860, 700, 860, 330, 1130, 330),
                BugParts.Way(1280, 980, 1800, 980, 1800, 860)
            ),
            156,
            "#9CBF62",
            "#EBCB8E",
            Colour.Kraft
        );
        static SKPath Join2(params SKPath[] a)
        {
            var r = new SKPath();
            foreach (var p in a)
                r.AddPath(p);
            return r;
        }
        foreach (
            var (x, y, r, k, s, b) in new[]
            {
                (170f, 500f, 190f, Colour.Moss, 1, Colour.Rose),
                (150f, 800f, 110f, Colour.Leaf, 2, ""),
                (640f, 460f, 96f, Colour.Leaf, 3, Colour.Cream),
                (620f, 900f, 150f, Colour.Moss, 4, Colour.Marigold),
                (1090f, 660f, 140f, Colour.Moss, 5, Colour.Rose),
                (1500f, 780f, 104f, Colour.Leaf, 6, ""),
                (1560f, 300f, 0f, Colour.Moss, 7, ""),
                (1240f, 200f, 90f, Colour.Leaf, 8, Colour.Cream),
                (1860f, 560f, 130f, Colour.Moss, 9, Colour.Marigold),
                (1060f, 1170f, 120f, Colour.Leaf, 2, ""),
                (360f, 1180f, 100f, Colour.Moss, 5, Colour.Rose),
                (1560f, 1180f, 110f, Colour.Moss, 7, Colour.Cream),
                (330f, 90f, 110f, Colour.Leaf, 6, ""),
                (900f, 110f, 130f, Colour.Moss, 3, Colour.Rose),
            }
        )
            if (r > 0)
                BugParts.LeafClump(c, x, y, r, k, s, b == "" ? null : b);
        // goal
        Cut(c, Scallop(1610, 330, 168, 16, .05f), Colour.Coral, 13, Dots(Tone(Colour.Coral, .4f), 8, 44, .6f));
        Cut(c, Oval(1610, 330, 134), Colour.Cream, 4);
        Sticker(c, "sun", 1610, 330, 210, 4, 6);
        BugParts.PathTile(c, 420, 850, .82f, "s", 0, Colour.Leaf, 2, -20);
        BugParts.PathTile(c, 672, 640, .86f, "s", 0, Colour.Teal, 1, -8);
        BugParts.PathTile(c, 590, 280, .8f, "t", 0, Colour.Teal, 0, 10);
        BugParts.PathTile(c, 1060, 330, .8f, "m", 0, Colour.Teal, 0, -10);
        BugParts.PathTile(c, 1090, 980, .84f, "s", 0, Colour.Teal, 0, 8);
        BugParts.PathTile(c, 1770, 940, .78f, "p", 0, Colour.Teal, 0, -70);
        BugParts.PathTile(c, 1450, 560, .82f, "s", 0, Colour.Teal, 0, 12);
        BugParts.Bug(c, 424, 664, .96f, -32, 0, Colour.Coral, Faces.Mood("happy", "open", .4f), .2f, 1);
        Props.Pointer(c, 440, 720, 1.12f, -12, 600);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c, 1830, 150);
        LampLight(c, 1920, 1200, .38f, .26f);
    }
}
