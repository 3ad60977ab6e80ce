namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>What lies before what. Nests have a back and a front, and so have flowers.</summary>
static class Depths
{
    public const int Host = 1;
    public const int BigNest = 2;
    public const int Hatched = 4;
    public const int BigNestFront = 8;
    public const int Front = 10;
    public const int Place = 12;
    public const int Laid = 14;
    public const int Petals = 16;
    public const int Nest = 20;
    public const int InNest = 21;
    public const int NestFront = 22;
    public const int Board = 24;
    public const int Held = 40;
}
