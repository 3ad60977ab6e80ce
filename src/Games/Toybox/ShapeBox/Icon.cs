/*
 * Makes the game's icon from the puppet used on the stage, so changes to its drawing show here
 * too.
 */
namespace Corvanta.Games.Toybox.ShapeBoxGame;

static class Icon
{
    [BuiltIn("Game Icons/Shape Box.png")]
    public static GameIcon ShapeBox { get; } =
        new(
            "Shape Box",
            Colour.Marigold,
            "#BFE0DA",
            c => BoxPuppet.Front.Draw(c, 0, 126, .44f, Faces.Mood("open", "open"))
        );
}
