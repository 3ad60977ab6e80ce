namespace Corvanta.Games.Beetles.BeetleBotsGame;

static class Icon
{
    [BuiltIn("Game Icons/BeetleBots.png")]
    public static GameIcon BeetleBots { get; } =
        new(
            "BeetleBots",
            Colour.Coral,
            "#F6D9A8",
            c =>
                BeetlePuppet.Front.Draw(
                    c,
                    0,
                    126,
                    .84f,
                    new Pose
                    {
                        Costume = $"{BotColour.Blue}",
                        Eyes = "happy",
                        Mouth = "open",
                    }
                )
        );
}
