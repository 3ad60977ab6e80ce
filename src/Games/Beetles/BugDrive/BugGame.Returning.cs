using Sounds = Corvanta.Games.Beetles.BugDriveGame.BugDriveAudioDB;

namespace Corvanta.Games.Beetles.BugDriveGame;

// Whoever was called away finds its bug on the last leaf that it has eaten.
public abstract partial class BugGame
{
    const string Driver = "Driver";

    static string Eating(int step) => $"Leaf {step}";

    void FindBug()
    {
        var here = maze.Way[maze.Leaves[eaten - 1]];
        bug = Put("Bug", new Bug(Enum.Parse<BugKind>(Recall(Driver)), dressing), here.Place);
        bug.StandAt(here);
        foreach (var step in maze.Leaves.Take(eaten))
        {
            leaves[maze.Way[step]].BeEaten();
            bug.Swell().Complete();
        }
        road.CloseBehind(here);
        ahead = AheadOf(maze.Leaves[eaten]);
        view.Object.Position = new Vector3(here.Place + ahead, 0);
    }

    void GoOn()
    {
        // Which bug is to drive was asked long ago.
        Guide.Note(Moment.First);
        PlayBehindLetters();
        following = StartRoutine(Follow());
    }
}
