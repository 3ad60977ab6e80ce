using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

// What the tower was built for: the panda climbs it, and has its lunch.
public sealed partial class PandaTower
{
    const float StepSeconds = 0.17f;
    const float CloseUp = 3.4f;
    const float Size = 1.25f;
    const float SizeOnTower = 0.6f;

    Story ClimbUp(bool reachesLeaves)
    {
        using var _ = InputController.Disabled;
        var cells = pile.Standing.SelectMany(block => block.Cells).ToHashSet();
        var goals = pile.Standing.SelectMany(block => Foreman.Lookouts(tower, block, reachesLeaves));
        var way = CellPaths
            .Find(cells, cells.Where(cell => cell.Row == 0), [.. goals])
            .ConvertAll(cell => site.Corner + new Vector2(cell.Column + 0.5f, cell.Row) * site.Half);
        if (way.Count == 0)
        {
            Log.Error($"The panda finds no way up: {string.Join(", ", pile.Standing)}");
            yield break;
        }
        // What was in the child's hand goes home first.
        yield return Wait.Until(() => !IsAnyFlying);
        SlideShelf(1);
        if (reachesLeaves)
        {
            Sounds.Win.Play();
            Say(Sounds.ThankYou, insteadOf: Moment.Right);
        }
        yield return Wait.For(JumpOn(way[0]));
        view.LookAt(way[^1], CloseUp, way.Count * StepSeconds);
        yield return Wait.For(Walk(way));
        way.Add(way[^1] + new Vector2(0, site.Half));
        yield return panda.MoveTo(way[^1], StepSeconds);
        if (reachesLeaves)
        {
            Sounds.Chew.Play();
            panda.Play("munch");
            Sounds.BambooSnaps.Play();
            yield return Wait.For(canopy.Feed(panda));
            yield return Wait.Seconds(0.8f);
            Sounds.Chew.Stop();
            Sounds.Feast.Play();
        }
        else
        {
            Sounds.AlmostThere.Play();
            yield return Wait.All(panda.Play("stretch"), Say(Sounds.NotReached));
            canopy.Shake();
            SlideShelf(-1);
        }
        yield return Wait.For(JumpDown());
    }

    Story JumpOn(Vector2 foot)
    {
        Sounds.JumpOn.Play();
        panda.Play("hop");
        yield return Wait.All(panda.JumpTo(foot, 1.5f, 0.6f), panda.ScaleTo(SizeOnTower, 0.6f));
    }

    Story Walk(List<Vector2> way)
    {
        panda.Play("climb");
        Sounds.Climb.Play();
        foreach (var step in way)
            yield return panda.MoveTo(step, StepSeconds).Eased(Ease.Linear);
        Sounds.Climb.Stop();
        panda.Play("idle");
    }

    Story JumpDown()
    {
        Sounds.JumpDown.Play();
        panda.Play("hop");
        view.LookAt(default, seconds: 0.8f);
        yield return Wait.All(panda.JumpTo(Grove.Panda, 1.5f, 0.8f), panda.ScaleTo(Size, 0.8f));
        panda.Play("idle");
    }
}
