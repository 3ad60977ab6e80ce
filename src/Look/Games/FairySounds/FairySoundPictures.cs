namespace Corvanta.Look.Games.FairySounds;

/// <summary>Reference picture of the birch grove.</summary>
public static class FairySoundPictures
{
    /// <summary>Colours: violet dusk. Moves: buds open, picture regains colour.</summary>
    [Picture("games/fairy-sounds")]
    public static void BirchGrove(SKCanvas c)
    {
        Backdrop.Sky(
            c,
            "#54457E",
            "#C58BAE",
            1000,
            (k, b) =>
            {
                Flecks(Colour.Sand, 70, 5, 8)(k, b);
                Fill(k, Oval(1330, 520, 520), "#F3C3B8", .35f, 90);
            }
        );
        foreach (
            var (x, w, l) in new[]
            {
                (80f, 60f, 16f),
                (420f, 44f, -20f),
                (760f, 52f, 26f),
                (1080f, 40f, -10f),
                (1860f, 56f, 20f),
            }
        )
            FairyParts.Birch(c, x, w, "#8E74A6", "#6E5A92", l, 5);
        Backdrop.Hills(c, "#6A4F86", 10, 8, Leaves("#8A6AA0", 60, .4f), 900, 860, 890, 930, 900, 880, 860, 900);
        foreach (var (x, w, l) in new[] { (250f, 96f, -30f), (1800f, 110f, 34f) })
            FairyParts.Birch(c, x, w, "#E8D3DA", Colour.Plum, l, 12, 1010);
        // a branch between the trunks carries the scroll
        Cut(c, Strip(D("M930 120 Q1300 60 1840 150"), 34), "#D9BFCB", 9, Wood(Colour.Plum, 14, .35f));
        foreach (
            var (x, y, r) in new[] { (1000f, 112f, 200f), (1160f, 96f, 170f), (1560f, 104f, 190f), (1700f, 120f, 160f) }
        )
            Cut(c, Move(Faces.Feather(80, 26), x, y, 1, r), "#8C6AA6", 5, Leaves(Colour.Lilac, 24, .5f));
        GameParts.PaperScroll(
            c,
            1330,
            420,
            470,
            430,
            () =>
            {
                Cut(c, Oval(0, 0, 180), "#E7D4DF", 2, Dots(Colour.Lilac, 5, 30, .5f));
                GameParts.Faded(c, () => Sticker(c, "moon", 0, 0, 270, -4, 7), "#8F83A6", .6f);
            },
            Colour.Cream,
            Colour.Marigold,
            100,
            null,
            -1.5f
        );
        Backdrop.Hills(c, "#4A3768", 12, 8, Leaves("#6A4F86", 56, .5f), 1010, 1000, 1040, 1080, 1060, 1030, 1050, 1000);
        FairyParts.SoundBud(c, 830, 800, 104, "m", Colour.Coral, 1130, true, 30);
        FairyParts.SoundBud(c, 1130, 850, 104, "oo", Colour.Marigold, 1150, true, -16);
        FairyParts.SoundBud(c, 1430, 880, 104, "n", Colour.Teal, 1150, false, 14);
        Props.Mushroom(c, 440, 1110, 1.6f, "#B2566E");
        Ground(c, 446, 812, 120, .3f);
        FairyParts.Fairy(
            c,
            446,
            822,
            1.22f,
            Faces.Mood("open", "open", .8f, -.1f),
            Colour.Marigold,
            Colour.Coral,
            "#B77B56",
            6,
            -100
        );
        Props.Pointer(c, 1472, 990, 1.1f, -12, 300);
        Props.Mushroom(c, 1690, 1130, .62f, Colour.Rose);
        Props.Mushroom(c, 640, 1150, .5f, Colour.Marigold);
        Backdrop.LeafCorners(c, "#2A2A4C", "#33245A", "bl br", .8f);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .55f, .3f);
    }
}
