namespace Corvanta.Look.Games.SyllableDrum;

/// <summary>Reference picture of the bandstand.</summary>
public static class SyllableDrumPictures
{
    /// <summary>Colours: brick red. Moves: stick swings, skin hit.</summary>
    [Picture("games/syllable-drum")]
    public static void Bandstand(SKCanvas c)
    {
        Backdrop.Sky(c, "#A8443A", "#BE5A44", 900, Prints.Rays(716, 660, "#D9795A", 18, .45f, 5));
        Cut(c, D("M-40 1010 Q960 930 1960 1010 V1260 H-40Z"), "#7C3440", 10, Prints.Boards("#5B2740"));
        Props.Bunting(c, 240, 96, 1130, 70, 46, 13, 1.1f);
        Ground(c, 716, 1120, 1000);
        DrumParts.Podium(c, 716, 1040, 900, 120, Colour.Cream, Tone(Colour.Kraft, .2f));
        DrumParts.Drum(c, 716, 650, 292, "monkey", Colour.Teal, .5f);
        DrumParts.Music(c, 1412, 372, 590, 310, ["mon", "key"], 1, [Colour.Marigold, Colour.Teal], -40, 1.5f);
        // the band
        Ground(c, 1736, 1120, 230);
        Bots.Front.Draw(
            c,
            1736,
            1120,
            1.4f,
            new Pose
            {
                Shell = Colour.Marigold,
                Eyes = "happy",
                Mouth = "open",
                Costume = "sailor",
            }
                .Turn("armL", 104)
                .Turn("armR", -104)
        );
        DrumParts.Cymbals(c, 1584, 956, 1.25f);
        DrumParts.Cymbals(c, 1886, 956, 1.25f);
        Ground(c, 1452, 1126, 210);
        Bots.Front.Draw(
            c,
            1452,
            1126,
            1.34f,
            new Pose
            {
                Shell = Colour.Egg,
                Eyes = "open",
                Mouth = "open",
                Costume = "party",
                Lx = -.8f,
                Ly = -.5f,
            }
                .Turn("armL", 100)
                .Turn("armR", -20)
        );
        Thread(c, 1086, -40, 480);
        DrumParts.Stick(c, 1060, 560, 1.12f, Faces.Mood("happy", "open", -.5f), -34, 430, Colour.Rose);
        foreach (var (x, y, r, k) in new[] { (236f, 440f, -14f, Colour.Cream), (190f, 800f, 10f, Colour.Marigold) })
        {
            Thread(c, x, -40, y);
            At(
                c,
                x,
                y,
                1.5f,
                r,
                () =>
                    Cut(
                        c,
                        Join(
                            Oval(0, 0, 17, 13),
                            Strip(D("M14 -2 V-56"), 7),
                            D("M11 -60 Q38 -48 34 -18 Q28 -36 11 -36Z")
                        ),
                        k,
                        5,
                        null,
                        .3f
                    )
            );
        }
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .36f, .2f);
    }
}
