using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

// What the tower was built for: the panda climbs it, and has its lunch. And what else towers are for.
public sealed partial class PandaTower
{
    const float StepSeconds = 0.17f;
    const float CloseUp = 3.4f;
    const float Size = 1.25f;
    const float SecondsToKick = 2;
    const float SizeOnTower = 0.6f;

    Story ClimbUp(bool reachesLeaves)
    {
        using var _ = InputController.Disabled;
        var cells = pile.Standing.SelectMany(block => block.Cells).ToHashSet();
        var goals = cells.Where(cell => cell.Row == tower.Height * Placed.Halves - 1);
        if (reachesLeaves)
            goals = goals.Where(cell => tower.Leaves.Contains(cell.Column / Placed.Halves));
        var way = Climb
            .Find(cells, [.. goals])
            .ConvertAll(cell => site.Corner + new Vector2(cell.Column + 0.5f, cell.Row) * site.Half);
        if (way.Count == 0)
            yield break;
        if (reachesLeaves)
        {
            Sounds.Win.Play();
            Say(Sounds.ThankYou);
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

    Story AskToPush(Block block)
    {
        block.Wobble();
        StartRoutine(Beckon(block.Object));
        yield return Say(Sounds.PushIt);
    }

    // The child has built it, and may push it over.
    Story KnockDown()
    {
        foreach (var block in pile.Blocks)
            block.Draggable = false;
        again.Object.IsOn = false;
        // The task is another one now, and the panda has the words for it.
        Guide.IsHeldBack = true;
        yield return Say(Sounds.PushIt);
        var pushed = pile.Blocks[^1];
        yield return Offer(
            Wait.Any([.. pile.Blocks.Select(block => block.Tap())]),
            () => StartRoutine(AskToPush(pushed)),
            () => Hand.Tap(pushed)
        );
        Sounds.Crash.Play();
        var finger = Input.InWorld;
        foreach (var block in pile.Blocks)
        {
            var away = block.Object.Position.AsVector2() - finger;
            block.Push(
                new Vector2(Math.Sign(away.X + 0.01f) * Chance.Range(2f, 5f), Chance.Range(1f, 4f)),
                Chance.Range(-200f, 200f)
            );
        }
        Particles.Burst(ParticleKind.Confetti, Grove.Board);
        panda.Play("cheer");
        foreach (var block in pile.Blocks)
            block.IsLoose = true;
        yield return Say(Sounds.AllDown);
        yield return Wait.Seconds(SecondsToKick);
    }
}
