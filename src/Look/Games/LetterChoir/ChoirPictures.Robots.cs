namespace Corvanta.Look.Games.LetterChoir;

public static partial class ChoirPictures
{
    /// <summary>Colours: lilac, plum. Moves: Lift height; cogs and belt wheels turn.</summary>
    [Picture("games/choir-robots")]
    public static void RobotHall(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#C3B2D6", "#D8C8DE", 900, Prints.PegHoles());
        GameParts.Cog(c, 960, 330, 236, 18, Tone(Colour.Lilac, .28f), 6, 9);
        GameParts.Cog(c, 1292, 178, 130, 11, "#E9C9B8", 12, 8);
        GameParts.Cog(c, 1330, 470, 150, 12, Tone(Colour.Egg, .2f), 4, 8);
        GameParts.Cog(c, 640, 180, 108, 10, Tone(Colour.Egg, .2f), 10, 8);
        GameParts.Cog(c, 600, 452, 130, 11, "#E9C9B8", 0, 8);
        Cut(
            c,
            Box(-20, 930, W + 40, 300, 0),
            "#5E4A74",
            10,
            Both(Stripes(Colour.Ink, 4, 150, 0, .25f), Flecks(Colour.Lilac, 60, 5, 2))
        );
        Cut(c, Box(-20, 918, W + 40, 24, 4), Colour.Cream, 6);
        // Robin on the gallery
        Cut(c, Box(-20, 690, 470, 34, 10), Colour.Kraft, 12, Wood(Colour.Bark, 8, .45f));
        foreach (float x in new[] { 90f, 350f })
            Cut(
                c,
                Poly(4, x - 14, 722, x + 14, 722, x + 14, 930, x - 14, 930),
                Colour.Bark,
                7,
                Wood(Colour.Ink, 8, .3f, true)
            );
        Ground(c, 210, 688, 230);
        Robin.Front.Draw(
            c,
            210,
            690,
            1.0f,
            new Pose
            {
                Mouth = "talk",
                Lx = .7f,
                Ly = .2f,
            }
                .Turn("armR", -74)
                .Turn("foreR", -30)
                .Turn("armL", 20)
                .Turn("head", 5)
        );
        Props.Hologram(c, 438, 446, 236, 300, k => Sticker(k, "bus", 0, -8, 168, 3, 2));
        Ground(c, 250, 1130, 200);
        Props.Blocks(c, 96, 1124, .7f);
        Bots.Front.Draw(
            c,
            300,
            1130,
            1.02f,
            new Pose
            {
                Shell = Colour.Marigold,
                Eyes = "open",
                Mouth = "open",
                Costume = "cap",
                Lx = .7f,
                Ly = -.3f,
            }
                .Turn("armR", -84)
                .Turn("armL", 20)
        );
        BlockRobot.Lever(c, 446, 1132, 1, -16);
        Cut(c, Strip(D("M488 1126 C540 1142 536 1084 562 1094 S590 1090 592 1000 H612"), 9), Colour.Ink, 4);
        Cut(c, Box(594, 983, 34, 34, 6), Colour.Marigold, 4);
        // belt with three places
        float y = 820;
        float s = 1.05f;
        BlockRobot.Belt(c, 1035, y, 1030, 1030);
        ChoirSeats.Place(c, "block", 1376, y - 6, s, "#7B679A", true);
        ChoirSeats.Member(
            c,
            "block",
            690,
            y - 6,
            s,
            "b",
            new Pose
            {
                Shell = Colour.Teal,
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("armL", 70)
                .Turn("armR", -70)
        );
        ChoirSeats.Member(
            c,
            "block",
            1033,
            y - 6,
            s,
            "u",
            new Pose
            {
                Shell = Colour.Moss,
                Eyes = "open",
                Mouth = "open",
                Lx = .6f,
            }
                .Turn("armL", 10)
                .Turn("armR", -90)
        );
        BlockRobot.Lift(c, 1700, 1150, 320, 250, Colour.Marigold, Colour.Teal, 2);
        ChoirSeats.Member(
            c,
            "block",
            1690,
            892,
            s,
            "s",
            new Pose
            {
                Shell = Colour.Coral,
                Eyes = "wide",
                Mouth = "o",
                Lx = -.7f,
            }
                .Turn("armL", 100)
                .Turn("armR", -60),
            true,
            -5
        );
        Props.Pointer(c, 1760, 850, 1.12f, -10);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .34f, .2f, .85f);
    }
}
