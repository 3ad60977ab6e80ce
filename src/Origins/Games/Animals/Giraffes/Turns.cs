namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>Which kind each of the six giraffes asks for: as many for the first kind as there are cards of it.</summary>
static class Turns
{
    static readonly string[][] byCountOfFirst =
    [
        ["111111"],
        ["110111", "111011"],
        ["110101", "101101"],
        ["010101", "110010", "100101"],
        ["001010", "010010"],
        ["000100", "001000"],
        ["000000"],
    ];

    /// <summary>0 for the first kind, 1 for the second.</summary>
    public static IEnumerable<int> For(int cardsOfFirst) =>
        Chance.Pick(byCountOfFirst[cardsOfFirst]).Select(turn => turn - '0');
}
