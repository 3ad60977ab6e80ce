/*
 * Draws each badge from a puppet of its look, so a change to the pumpkin or the hippo with the bow
 * shows on its icon, too.
 */
namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>The badges of both looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Halloween Candy.png")]
    public static GameIcon HalloweenCandy { get; } =
        new(
            "Halloween Candy",
            Colour.Plum,
            "#F6B85A",
            c => TrickOrTreaters.Pumpkin.Draw(c, 0, 196, .68f, Faces.Mood("happy", "open"))
        );

    [BuiltIn("Game Icons/Jungle Candy.png")]
    public static GameIcon JungleCandy { get; } =
        new("Jungle Candy", Colour.Leaf, "#BFE3CF", c => Hippos.She.Draw(c, 0, 226, .74f, Faces.Mood("open", "open")));
}
