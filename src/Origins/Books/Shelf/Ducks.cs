namespace Corvanta.PictureBooks;

/// <summary>What all ducks have in common.</summary>
static class Ducks
{
    public static void Bill(SKCanvas c, Pose p)
    {
        if (p.Mouth is "open" or "o")
            c.Cut(D("M-26 2 Q0 40 26 2Z"), "#7A2B3C", 2);
        c.Cut(D("M-36 4 Q-30 -16 0 -18 Q30 -16 36 4 Q0 20 -36 4Z"), Colour.Marigold, 3);
    }

    public static void Tail(SKCanvas c, string colour) =>
        c.Cut(
            Join(Move(Backdrop.LeafShape(52, 18), 0, 0, 1, 60), Move(Backdrop.LeafShape(46, 16), 0, 0, 1, 96)),
            colour,
            3
        );
}
