using Sounds = Corvanta.Games.Beetles.BugDriveGame.BugDriveAudioDB;

namespace Corvanta.Games.Beetles.BugDriveGame;

// Whoever was called away finds its bug on the last leaf that it has eaten, and the wrong ways closed.
public abstract partial class BugGame
{
    const string Driver = "Driver";

    static string Eating(int step) => $"Leaf {step}";

    static string Closing(Leaf leaf) => $"No {leaf.Means.Text}";

    void FindBug()
    {
        var here = maze.Way[0];
        bug = Put("Bug", new Bug(Enum.Parse<BugKind>(Recall(Driver)), dressing));
        foreach (var step in maze.Leaves.Take(eaten))
        {
            here = maze.Way[step];
            leaves[here].BeEaten();
            road.CloseBehind(here);
            bug.Swell().Complete();
        }
        foreach (var (cell, leaf) in leaves.Where(each => HasDone(Closing(each.Value))))
        {
            leaf.Darken();
            Close(cell);
        }
        // That was to be heard when it happened.
        Sounds.SFX_LogSliding.Stop();
        Sounds.SFX_PopUp.Stop();
        bug.Object.Position = new Vector3(here.Place, 0);
        bug.StandAt(here);
        ahead = AheadOf(maze.Leaves.IndexBounded(eaten));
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
