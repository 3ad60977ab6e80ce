namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>As a rainbow has them, from its outer edge inwards. Their numbers are those of the spoken names.</summary>
enum BotColour
{
    Red,
    Yellow,
    Green,
    Blue,
    Purple,
}
