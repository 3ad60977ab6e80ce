namespace Corvanta.Games.Toybox.ShortCircuitGame;

static class Icon
{
    [BuiltIn("Game Icons/Short Circuit.png")]
    public static GameIcon ShortCircuit { get; } =
        new(
            "Short Circuit",
            Colour.Coral,
            "#F3DCA4",
            c => Clonk.Front.Draw(c, 0, 300, .58f, Faces.Mood("happy", "open"))
        );
}
