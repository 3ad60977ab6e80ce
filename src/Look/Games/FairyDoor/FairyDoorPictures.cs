using Corvanta.Look.Games.CloudCount;
using Corvanta.Look.Games.FairySounds;

namespace Corvanta.Look.Games.FairyDoor;

/// <summary>Reference picture of the hidden door.</summary>
public static class FairyDoorPictures
{
    /// <summary>Colours: butter, lilac. Moves: vines grow back, door open.</summary>
    [Picture("games/fairy-door")]
    public static void HiddenDoor(SKCanvas c)
    {
        Backdrop.Sky(c, "#F8DFA2", "#FBEFD0", 900);
        Props.Sun(c, 420, 330, 74);
        Props.Cloud(c, 250, 480, .7f);
        Props.Cloud(c, 1590, 440, .8f);
        Backdrop.Hills(c, "#D9C7E0", 8, 8, null, 760, 660, 740, 700, 760, 690, 640, 740);
        Backdrop.Hills(c, "#B9D19A", 9, 8, Leaves("#9CBB7C", 60, .4f), 900, 860, 900, 900, 900, 880, 850, 890);
        DoorParts.Tower(c, 320, 1010, 210, 470, "#BFA9D2", Colour.Coral, Colour.Marigold);
        DoorParts.Tower(c, 1600, 1010, 210, 520, "#BFA9D2", Colour.Coral, Colour.Marigold);
        Cut(
            c,
            D("M390 1060 V560 Q390 60 960 40 Q1530 60 1530 560 V1060Z"),
            "#A992C4",
            14,
            DoorParts.CastleStones("#C3B0D8", 120, 60, .5f)
        );
        DoorParts.CastleDoor(c, 960, 1040, 318, 420, .0f, "#E2A23A");
        for (int i = 0; i < 5; i++)
        {
            float a = -162 + i * 36;
            float t = a / 57.3f;
            DoorParts.Tablet(
                c,
                960 + 436 * MathF.Cos(t),
                640 + 436 * MathF.Sin(t) * 1.02f,
                .96f,
                "sat"[Math.Min(i, 2)].ToString(),
                i < 2 ? DoorParts.TabletState.Done
                    : i == 2 ? DoorParts.TabletState.Now
                    : DoorParts.TabletState.Waiting,
                a + 90
            );
        }
        Backdrop.Hills(
            c,
            Colour.Moss,
            12,
            8,
            Leaves(Colour.Pine, 56, .35f),
            1030,
            1010,
            1040,
            1060,
            1060,
            1040,
            1000,
            1020
        );
        Cut(c, D("M640 1060 Q960 1030 1280 1060 L1400 1260 H520Z"), "#F3DDB4", 5, Dots(Colour.Kraft, 5, 50, .4f));
        DoorParts.Vine(
            c,
            D("M420 1040 C360 860 470 760 410 620 C380 560 420 520 400 470"),
            13,
            Colour.Leaf,
            40,
            1,
            Colour.Rose
        );
        DoorParts.Vine(
            c,
            D("M1500 1040 C1570 880 1450 780 1520 640 C1550 560 1490 520 1520 440"),
            13,
            Colour.Leaf,
            40,
            1,
            Colour.Cream
        );
        DoorParts.Slate(
            c,
            960,
            800,
            430,
            470,
            () =>
            {
                Cut(c, Strip(D("M-30 -130 V90 Q-24 146 44 132"), 50), Colour.Coral, 4);
                Ink(c, Line(-92, -58, 78, -58), "#E3B99A", 26, .8f);
            }
        );
        Props.Pointer(c, 1020, 944, 1.12f, -10, 300);
        Ground(c, 330, 1130, 170);
        FairyParts.Fairy(
            c,
            330,
            1130,
            1.2f,
            Faces.Mood("open", "open", .7f, -.2f),
            Colour.Coral,
            "#5B3340",
            "#F0CBA0",
            4,
            -112
        );
        CloudParts.WingedHorse(
            c,
            1640,
            1130,
            1.08f,
            Colour.Cream,
            Colour.Rose,
            Faces.Mood("happy", "smile", -.4f),
            0,
            false,
            true,
            4
        );
        Backdrop.LeafCorners(c, "#1F3F4A", "#2A2A4C", "bl br", .6f);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .34f, .2f);
    }
}
