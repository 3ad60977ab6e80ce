namespace Corvanta.Look.Classic.PetRoom;

/// <summary>Reference pictures of the pet room.</summary>
public static class PetRoomPictures
{
    internal static void Room(SKCanvas c, bool n)
    {
        string g1 = n ? "#3E6C78" : "#BFD07A";
        string g2 = n ? "#34606E" : "#A9C463";
        string g3 = n ? "#2A5262" : "#8DB554";
        string so = n ? "#5A4A72" : "#D79A72";
        string so2 = n ? "#4C3F68" : "#C78561";
        if (n)
            Backdrop.Sky(c, "#2C2F63", "#7B74A8", 620);
        else
            Backdrop.Sky(c, "#F4B9A6", "#FCE9C4", 560);
        if (n)
        {
            Backdrop.HangingStars(c, 5, 11, 240, 60, 1640, 250);
            Backdrop.CrescentMoon(c, 1240, 210, 92);
            PetRoomParts.Cloud(c, 1010, 300, .8f, "shut", "#A79FCB");
        }
        else
        {
            Props.Sun(c, 1230, 190, 64);
            PetRoomParts.Cloud(c, 1010, 270, .86f);
            PetRoomParts.Cloud(c, 1465, 300, .7f, "happy");
        }
        Torn(
            c,
            Backdrop.HillShape(200, 420, 620, 330, 1000, 400, 1380, 330, 1760, 400),
            n ? "#5E5C95" : "#E9B9B4",
            9,
            8
        );
        Torn(
            c,
            Backdrop.HillShape(300, 470, 760, 420, 1160, 452, 1560, 400, 1900, 440),
            n ? "#4A6C8C" : "#C9CFA0",
            9,
            7
        );
        foreach (var (x, y, s, k) in new[] { (880f, 452f, .5f, 2), (950f, 456f, .38f, 0), (1390f, 446f, .46f, 0) })
            Props.Tree(c, x, y, s, n ? "#3D5F86" : "#A8BF85", k, n ? "#433A66" : "#B98A78");
        // upper lawn
        PetRoomParts.Terrace(
            c,
            -60,
            1990,
            470,
            596,
            770,
            g1,
            so,
            () =>
            {
                PetRoomParts.Burrow(c, 1030, 754, 1.02f, n, n ? 4 : -1);
                PetRoomParts.Burrow(
                    c,
                    1540,
                    754,
                    1.02f,
                    n,
                    n ? 2 : -1,
                    () =>
                    {
                        if (!n)
                            At(
                                c,
                                4,
                                52,
                                .6f,
                                () =>
                                    PetBunny.Puppet.Draw(
                                        c,
                                        0,
                                        0,
                                        1,
                                        PetBunny.Mood(7, "open", "smile", -.6f).Turn("earL", -38).Turn("earR", 38)
                                    )
                            );
                    }
                );
            }
        );
        PetRoomParts.Tank(c, 1700, 550, .84f, n ? .3f : .62f, n ? 0 : 1, n ? "#8C6C92" : "#EE9C86");
        PetRoomParts.Terrace(
            c,
            -60,
            1990,
            744,
            868,
            1060,
            g2,
            so2,
            () =>
            {
                PetRoomParts.Burrow(c, 330, 1036, 1.1f, n, n ? 0 : -1);
                PetRoomParts.Burrow(c, 1300, 1036, 1.1f, n, n ? 5 : -1);
            }
        );
        PetRoomParts.Shed(c, 436, 790, .96f, n ? 0 : 1, n ? "#3C6C86" : Colour.Teal, n ? "#A3526A" : Colour.Coral, n);
        // front lawn with a low fence that parts it
        Torn(
            c,
            Backdrop.HillShape(200, 1026, 700, 1044, 1200, 1024, 1700, 1040),
            g3,
            12,
            8,
            Leaves(n ? "#20485A" : Colour.Moss, 56, .3f)
        );
        if (!n)
        {
            PetBunny.Room(
                c,
                1210,
                584,
                .66f,
                PetBunny.Mood(4, "happy", "open").Turn("armL", 120).Turn("armR", -130).Turn("footL", 14)
            );
            PetBunny.Room(c, 1410, 594, .66f, PetBunny.Mood(6, "open", "o", .8f, .7f).Turn("head", 14).Turn("body", 8));
            PetBunny.Asleep(c, 1730, 850, .8f, 3, true);
            PetRoomParts.Pile(c, 1140, 850, .8f);
            PetBunny.Room(
                c,
                1282,
                850,
                .76f,
                PetBunny.Mood(1, "happy", "smile"),
                () => PetRoomParts.Food(c, 0, 0, .9f, 0, -70, 1)
            );
            PetRoomParts.Food(c, 960, 832, .66f, 5, -8);
            PetBunny.Room(
                c,
                660,
                1150,
                .94f,
                PetBunny.Mood(0, "open", "open", .7f, .3f).Turn("armR", -96).Turn("body", 5)
            );
            PetRoomParts.Ball(c, 838, 1096, 46, 24);
            PetBunny.Room(
                c,
                1040,
                1160,
                .94f,
                PetBunny.Mood(5, "happy", "open", -.5f).Turn("armL", 96).Turn("armR", -60)
            );
            PetBunny.Room(c, 1600, 1150, .96f, PetBunny.Mood(2, "open", "smile", -.3f));
            PetRoomParts.Pile(c, 1370, 1128, .9f);
            PetRoomParts.Broom(c, 846, 838, 1f, -11);
        }
        else
        {
            foreach (var (lx, ly) in new[] { (790f, 470f), (84f, 470f) })
            {
                Thread(c, lx, 412, ly - 30);
                Backdrop.SoftGlow(c, lx, ly, 150, "#FFD98A", .75f);
                Cut(c, Oval(lx, ly, 26, 32), Tone(Colour.Marigold, .4f), 5, Stripes(Colour.Marigold, 4, 13, 90, .6f));
                Cut(c, Box(lx - 14, ly - 38, 28, 10, 4), Colour.Plum, 2);
                Cut(c, Box(lx - 14, ly + 28, 28, 10, 4), Colour.Plum, 2);
            }
            PetRoomParts.Broom(c, 846, 838, 1f, -11);
            foreach (
                var (x, y) in new[]
                {
                    (700f, 1080f),
                    (1040f, 980f),
                    (1480f, 820f),
                    (1250f, 560f),
                    (1640f, 1110f),
                    (560f, 1140f),
                }
            )
            {
                Backdrop.SoftGlow(c, x, y, 60, "#FFE08A", .8f);
                Cut(c, Oval(x, y, 7), Tone(Colour.Marigold, .5f), 1, null, 0);
            }
            PetRoomParts.Ball(c, 900, 1110, 46, 24);
        }
        foreach (
            var (x, y, s, k) in new[]
            {
                (260f, 1130f, 1f, Colour.Cream),
                (300f, 1150f, .8f, Colour.Rose),
                (1250f, 1150f, .9f, Colour.Lilac),
                (1790f, 1140f, 1f, Colour.Cream),
                (1826f, 1122f, .8f, Colour.Rose),
                (880f, 560f, .6f, Colour.Cream),
                (1300f, 560f, .6f, Colour.Rose),
            }
        )
            Props.Flower(c, x, y, s, n ? Mix(k, "#6A6AA8", .5f) : k);
        Backdrop.LeafCorners(c, n ? "#1C2148" : "#1F3F4A", n ? "#242A58" : "#2A2A4C", "tr bl br", .8f);
        if (n)
        {
            for (int i = 0; i < 12; i++)
                At(c, 100, 150, 1, i * 30, () => Cut(c, D("M-7 -100 L0 -126 L7 -100Z"), Colour.Marigold, 3));
        }
        GameParts.HomeButton(c);
        LampLight(c, 1920, 1200, n ? .62f : .3f, .14f, n ? .7f : 1);
    }
}
