namespace Corvanta.Look.Games.LetterChoir;

/// <summary>
/// One choir member = seat + letter + singer. look: "ice", "pond", "barrel", "block". (x, y) = middle of the
/// foot.
/// </summary>
public static class ChoirSeats
{
    /// <summary>A singer on its seat with its letter; hi lights the letter. 310 × 360.</summary>
    public static void Member(
        SKCanvas c,
        string look,
        float x,
        float y,
        float s,
        string letter,
        Pose p,
        bool hi = false,
        float rot = 0
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                switch (look)
                {
                    case "ice":
                        Singers.Seal.Draw(c, 0, -158, 1, p);
                        Singers.IceBlock(c, 0, 0, 1, letter, hi);
                        break;
                    case "pond":
                        Singers.LilyPad(c, 0, 0, 1);
                        Singers.Frog.Draw(c, 0, -24, 1.06f, p);
                        Singers.Lotus(c, 0, -12, 1, letter, hi);
                        break;
                    case "barrel":
                        Singers.Barrel(c, 0, 0, 1, "");
                        Singers.Octopus.Draw(c, 0, -196, .94f, p);
                        if (letter != "")
                            GameParts.LetterDisc(c, letter, 0, -82, 66, hi);
                        break;
                    default:
                        BlockRobot.Draw(c, 0, 0, 1, p, letter, hi);
                        break;
                }
            }
        );

    /// <summary>The empty place. glow = "put it here". 310 × 370.</summary>
    public static void Place(
        SKCanvas c,
        string look,
        float x,
        float y,
        float s,
        string col,
        bool glow = false,
        string rim = "#FFE9B0"
    )
    {
        var (w, h) =
            look == "ice" ? (330f, 470f)
            : look == "pond" ? (400f, 380f)
            : look == "barrel" ? (360f, 480f)
            : (330f, 430f);
        GameParts.Ghost(
            c,
            x,
            y,
            w * s + 60,
            h * s + 150,
            col,
            k =>
                Member(
                    k,
                    look,
                    0,
                    0,
                    s,
                    "",
                    (
                        look == "barrel"
                            ? new Pose().Turn("armL", -50).Turn("armR", 50)
                            : new Pose { Costume = look == "pond" ? "c" : "" }
                    )
                ),
            glow ? 9 : 0,
            rim
        );
    }
}
