using Corvanta.Look.Games.RoboRepeat;

namespace Corvanta.Look.Games.HalloweenCandy;

/// <summary>Reference picture of the candy belt.</summary>
public static class HalloweenCandyPictures
{
    /// <summary>Colours: wine, pumpkin. Moves: belt runs, bats flap.</summary>
    [Picture("games/halloween-candy")]
    public static void CandyBelt(SKCanvas c)
    {
        Backdrop.Sky(c, "#47213F", "#B04F45", 1000, Flecks(Colour.Marigold, 60, 6, 4));
        Thread(c, 900, -40, 180);
        Cut(
            c,
            Oval(960, 430, 290),
            "#F6B85A",
            10,
            (k, b) =>
            {
                foreach (
                    var (x, y, r) in new[]
                    {
                        (860f, 340f, 44f),
                        (1060f, 520f, 60f),
                        (1010f, 300f, 28f),
                        (850f, 540f, 34f),
                    }
                )
                    Fill(k, Oval(x, y, r), "#E59A3E", .5f);
            }
        );
        Backdrop.Hills(c, "#6A2D49", 8, 8, null, 700, 640, 720, 690, 720, 640, 690);
        foreach (
            var (x, w, h, r) in new[]
            {
                (140f, 200f, 240f, 0),
                (1780f, 210f, 260f, 0),
                (760f, 130f, 120f, 2),
                (1190f, 140f, 110f, 0),
            }
        )
        {
            Props.House(c, x, 800, w, h, "#5A2945", "#3E1D3A", r);
            Hole(c, Oval(x, 800 - h * .72f, 22), "#FFD27A", 4);
        }
        CandyParts.Bat(c, 800, 300, .86f, Faces.Mood("happy", "open"), 8);
        CandyParts.Bat(c, 1130, 230, .66f, Faces.Mood("open", "smile", -.5f), -10);
        Backdrop.Hills(c, "#3A1C38", 10, 8, null, 800, 780, 810, 800, 810, 780, 800);
        CandyParts.Wish(c, 690, 520, 1.02f, () => Word(c, "m", 0, 46, 150), 340, Colour.Teal, 3);
        CandyParts.Wish(c, 1240, 500, 1.02f, () => Word(c, "s", 0, 46, 150), 360, Colour.Leaf, -3);
        CandyParts.Kid(c, 430, 900, 1.16f, 0, 0, Faces.Mood("happy", "open", .5f), 30, 104);
        CandyParts.Kid(c, 1500, 900, 1.12f, 5, 2, Faces.Mood("open", "open", -.6f, .1f), 104, 30);
        RepeatParts.Belt(c, -80, 880, 2080, "#3A2448", Colour.Marigold, 0, 120);
        Cut(c, Box(-20, 1000, 1960, 230, 2), "#552A4A", 9, Wood("#2B1738", 22, .4f));
        Props.Bunting(c, -20, 1016, 1940, 1016, 20, 24, .9f);
        CandyParts.Candy(c, 116, 796, .92f, 2, Colour.Leaf, "t", 0);
        CandyParts.Candy(c, 1826, 796, .9f, 3, Colour.Marigold, "p", 0);
        CandyParts.Candy(c, 960, 760, 1.16f, 0, Colour.Coral, "m", -3, 17);
        Props.Pointer(c, 1012, 830, 1.16f, -10, 500);
        CandyParts.Pumpkin(c, 330, 1180, .9f);
        CandyParts.Pumpkin(c, 1640, 1180, .8f, true, "#D9713A");
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, 1920, 1200, .42f, .26f);
    }
}
