namespace Corvanta.Look.Games.DinoRace;

/// <summary>Reference picture of the dinosaur race.</summary>
public static class DinoRacePictures
{
    /// <summary>Colours: lime, plum. Moves: lanes scroll, legs step.</summary>
    [Picture("games/dino-race")]
    public static void RaceTrack(SKCanvas c)
    {
        Backdrop.Sky(c, "#CFE3B4", "#F4EDBE", 600);
        DinoParts.Volcano(c, 1440, 470, 1.05f, Tone(Colour.Plum, .16f));
        Props.Cloud(c, 1450, 64, .5f, -40, Colour.Rose);
        Backdrop.Hills(c, "#9DBF8E", 8, 8, Leaves("#7FA878", 60, .4f), 430, 400, 440, 420, 450, 420, 400, 430);
        foreach (var (x, s) in new[] { (90f, .8f), (620f, .62f), (1180f, .5f), (1790f, .8f) })
            DinoParts.Palm(c, x, 500, s, Tone(Colour.Moss, .1f));
        foreach (var (x, r, k) in new[] { (300f, 110f, 3), (470f, 76f, 5), (1010f, 74f, 4), (1620f, 90f, 6) })
            Cut(
                c,
                And(Leafy(x, 470, r * 1.3f, r * .7f, 9, k), Box(0, 0, 1920, 510, 0)),
                Tone(Colour.Moss, k % 2 * .16f),
                6,
                Leaves(Colour.Leaf, 40, .4f)
            );
        // three lanes
        (float y, string k)[] lanes = [(498, "#E3E895"), (706, "#D2DF7C"), (926, "#BFD368")];
        foreach (var (y, k) in lanes)
        {
            Torn(
                c,
                Blob(-80, y + 6, 400, y - 6, 900, y + 8, 1400, y - 4, 2000, y + 6, 2000, 1300, -80, 1300),
                k,
                9,
                7,
                Flecks(Tone(k, -.25f), 140, 6, (int)y)
            );
        }
        foreach (float y in new[] { 604f, 816f, 1050f })
            for (int i = 0; i < 7; i++)
                Cut(c, Box(60 + i * 290, y + 64, 120, 15, 7), Colour.Cream, 2);
        DinoParts.Dino(
            c,
            300,
            690,
            .78f,
            2,
            Colour.Lilac,
            Colour.Marigold,
            Faces.Mood("open", "open", .5f),
            -.7f,
            14,
            2
        );
        DinoParts.Rock(c, 1350, 684, .86f, "the");
        DinoParts.Rock(c, 1500, 896, .94f, "we", "#8F86A8", 0);
        DinoParts.Dino(
            c,
            700,
            918,
            1.02f,
            0,
            Colour.Coral,
            Colour.Marigold,
            Faces.Mood("happy", "open", .4f),
            .9f,
            20,
            4,
            false,
            Colour.Teal
        );
        DinoParts.Dino(
            c,
            290,
            1146,
            .94f,
            1,
            Colour.Teal,
            Colour.Marigold,
            Faces.Mood("open", "smile", .5f),
            .6f,
            10,
            2
        );
        DinoParts.Rock(c, 1330, 1136, 1.02f, "he");
        DinoParts.SpeedArrow(c, 1040, 840, .9f, Colour.Coral);
        DinoParts.Caller(c, 800, 250, 1.02f, Faces.Mood("open", "open", .4f), Colour.Plum, 8);
        Thread(c, 1030, -40, 130);
        Label(c, "we", 1030, 196, 96, 0, 0, 8);
        Props.Pointer(c, 730, 846, 1.05f, -12, 300);
        Backdrop.LeafCorners(c, "#1F3F4A", "#2A3A3C", "br", .6f);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .42f, .26f, .6f);
    }
}
