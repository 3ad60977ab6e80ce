using Sounds = Corvanta.Games.Beetles.BugDriveGame.BugDriveAudioDB;

namespace Corvanta.Games.Beetles.BugDriveGame;

// On the way.
public abstract partial class BugGame
{
    Story DriveTo(int step)
    {
        var leaf = leaves[maze.Way[step]];
        ahead = AheadOf(step);
        bug.Want(leaf.Object);
        PointOutTurns(maze.Way[step - 1]);
        yield return Offer(Asked, leaves.Values.Where(each => !each.IsEaten), () => Show(leaf));
    }

    // The bug thinks of its letter, and says it.
    Routine Demand()
    {
        return StartRoutine(Demanding());

        Story Demanding()
        {
            letter.Text = Asked.Text;
            Sounds.SFX_SpeechBubbleAppear.Play();
            yield return bubble.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
            Sounds.SFX_BubbleObjectAppear.Play();
            yield return Guide.Finishes();
            yield return Asked.Audio.PlayInTurn();
            Sounds.SFX_SpeechBubbleDisappear.Play();
            yield return bubble.ScaleTo(0, 0.25f).Eased(Ease.InBack);
        }
    }

    // The child can see that there is a choice.
    void PointOutTurns(Cell junction)
    {
        List<Cell> turns =
        [
            .. Cell
                .Directions.Select(direction => junction + direction)
                .Where(cell => maze.IsOpen(cell) && leaves.TryGetValue(cell, out var leaf) && !leaf.IsEaten),
        ];
        bug.Fork = turns.Count > 1 ? junction : null;
        bug.Lookout = turns.Aggregate(default(Cell), (sum, cell) => sum + (cell - junction));
        foreach (var cell in turns.Count > 1 ? turns : [])
        {
            var arrow = new TurnArrow(cell) { Role = maze.StepOf(cell) >= 0 ? CueRole.Wanted : CueRole.Wrong };
            turnArrows.Add(Put("Turn arrow", arrow, Vector2.Lerp(junction.Place, cell.Place, ArrowPlace)));
            arrow.Object.LocalAngle = Angles.Of((cell - junction).Place) - 90;
            arrow.Touched += bug.GoTo;
            arrow.Show();
        }
    }

    void Reach(Cell cell)
    {
        if (!leaves.TryGetValue(cell, out var leaf) || leaf.IsEaten)
            return;
        bug.IsBusy = true;
        foreach (var arrow in turnArrows)
            if (arrow.Cell == cell)
                arrow.Select();
            else
                arrow.Hide();
        turnArrows.Clear();
        if (Judge(leaf))
            StartRoutine(Eat(leaf));
        else
        {
            Note(Closing(leaf));
            StartRoutine(Refuse(leaf, cell));
        }
    }

    Story Eat(Leaf leaf)
    {
        var munching = bug.Play("munch");
        yield return Wait.While(() => Guide.IsPraising);
        yield return leaf.Say();
        Sounds.SFX_EatLeaf.Play();
        Sounds.SFX_BugCorrect.Play();
        yield return munching;
        leaf.BeEaten();
        bug.Swell();
        Collect(eaten++, leaf);
        if (course.Count - eaten == 2)
            Say(Sounds.Dialogue_TwoLeavesLeft);
        else
            Guide.Praise();
        bug.Rest();
        road.CloseBehind(bug.At);
        bug.IsBusy = false;
        if (Asked != leaf.Means)
            Demand();
    }

    // It bumps, steps back, and a log closes that way.
    Story Refuse(Leaf leaf, Cell cell)
    {
        bug.Play("bump");
        yield return leaf.Say();
        leaf.Darken();
        Sounds.SFX_BugHit.Play();
        Sounds.SFX_WrongLeaf.Play();
        Sounds.SFX_BugWrong.Play();
        var back = maze.JunctionOf(cell);
        yield return bug.MoveTo(back.Place, 0.5f);
        bug.StandAt(back);
        Close(cell);
        bug.IsBusy = false;
        Demand();
    }

    void Close(Cell cell)
    {
        maze.Close(cell);
        road.Bar(cell, maze.JunctionOf(cell)).With(new Toy(() => Say(Sounds.Dialogue_WrongTurn)));
    }

    Beat Show(Leaf leaf)
    {
        Sounds.SFX_BugDemand.Play();
        leaf.PunchScale(0.25f, 0.8f, vibrato: 4);
        return Hand.Drag(bug, leaf.Object.Position.AsVector2());
    }
}
