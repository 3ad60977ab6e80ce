namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>Where the jellies hop.</summary>
public enum SkinName
{
    OCEAN,
    HOME,
    FAIRYTALES,
}
