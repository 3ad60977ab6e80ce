namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Three are there to choose from. The one that is left waits at the goal.</summary>
enum BugKind
{
    Dotted,
    Striped,
    Hearted,
    Freckled,
}
