/*
 * Makes the two game icons from the puppets themselves, each posed with a fixed mood, so a change
 * to a puppet's drawing shows in its icon too.
 */
namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>The badges of both looks.</summary>
static class Icons
{
    /// <summary>
    /// The root goes low, at 268, because the genie rises from it: at .56 his neck is about 190
    /// higher.
    /// </summary>
    [BuiltIn("Game Icons/Genie In The Lamp.png")]
    public static GameIcon GenieInTheLamp { get; } =
        new(
            "Genie In The Lamp",
            Colour.Marigold,
            "#F4CDB0",
            c => GeniePuppet.Front.Draw(c, 0, 268, .56f, Faces.Mood("happy", "open"))
        );

    [BuiltIn("Game Icons/Crab Bubbles.png")]
    public static GameIcon CrabBubbles { get; } =
        new(
            "Crab Bubbles",
            Colour.Teal,
            "#BFE6DE",
            c => CrabPuppet.Front.Draw(c, 0, 96, .45f, Faces.Mood("open", "open"))
        );
}
