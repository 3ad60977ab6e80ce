namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Three are there to choose from. The last waits at the goal.</summary>
enum BugKind
{
    Dotted,
    Striped,
    Hearted,
    Friend,
}
