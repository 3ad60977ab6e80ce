namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>A big jelly splits into four medium ones, and each of these into four small ones.</summary>
enum SlimeScale
{
    BigSlime,
    MediumSlime,
    SmallSlime1,
    SmallSlime2,
}
