namespace Corvanta.Games.Party.GenieGame;

/// <summary>How an item is met. A lesson from "text to picture" has words to bring, and a picture that asks for them.</summary>
enum Guise
{
    Text,
    Picture,
    Sound,
}
