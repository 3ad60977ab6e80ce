using Sounds = Corvanta.Games.Castle.SplitMessengerGame.SplitMessengerAudioDB;

namespace Corvanta.Games.Castle.SplitMessengerGame;

// Each tap has a horse run a part of the way, past a snail that set out long ago. As they arrive, so their pieces are mixed up.
public sealed partial class SplitMessenger
{
    const float RunSeconds = 1.3f;
    const float BelowHorizon = -5;

    static readonly Vector2 lineUp = new(0, 4);

    readonly List<Horse> arrived = [];
    Snail snail = null!;

    // Two horses alone would be there too soon.
    int RunsToGo => horses.Count > 2 ? 2 : 3;

    Story Race()
    {
        using (InputController.Disabled)
        {
            Sounds.BGM.FadeOut(0.8f);
            Sounds.BGM_Run.Play();
            Sounds.SceneTransition.Play();
            Sounds.SlideOut.Play();
            line.MoveBy(lineUp, 0.6f).Eased(Ease.InBack);
            snail = Put("Snail", new Snail(road), road.SnailsStart);
            yield return Wait.All([
                .. horses.Select((horse, i) => horse.GallopTo(road.Lane(i, horses.Count, 0), RunSeconds)),
            ]);
            rosalind.Play("call");
            yield return Say(Sounds.RacingScreenIntro, insteadOf: Moment.Task);
        }
        Guide.IsHeldBack = true;
        foreach (var horse in horses)
        {
            (horse.Role, horse.Touched) = (CueRole.Wanted, Run);
            horse.Tile!.Touched = _ => Run(horse);
        }
        yield return Offer(Wait.Until(() => arrived.Count == horses.Count), ShowHorses);
        Guide.IsHeldBack = false;
        using (InputController.Disabled)
        {
            yield return Wait.Seconds(RunSeconds);
            Sounds.BGM_Run.FadeOut(0.8f);
            Sounds.BGM.Play();
            horses.ForEach(horse => horse.Play("proud"));
            var winner = snail.HasArrived ? snail.Object : arrived[0].Object;
            Particles.Burst(ParticleKind.Confetti, winner.Position.AsVector2() + 2 * Vector2.UnitY);
            yield return Sounds.Yipee.Play();
            snail.StepBack();
        }
    }

    Horse? Last() => horses.Except(arrived).MinBy(horse => horse.Runs);

    void Run(Horse horse)
    {
        horse.Pulse();
        Sounds.Tap.Play();
        if (arrived.Contains(horse) || horse.Paper.Doing == "gallop")
            return;
        FallSilent();
        if (!Hand.IsShowing)
            Advance();
        snail.IsCreeping = true;
        Sounds.HorseTrot.Play();
        horse.Tile?.Speak();
        horse.Runs++;
        var goal =
            horse.Runs < RunsToGo
                ? road.Lane(horses.IndexOf(horse), horses.Count, horse.Runs / (float)RunsToGo)
                : road.Stand(horses.Count - 1 - arrived.Count, horses.Count, isFirstCourt: false);
        // While it runs, there is only to watch.
        horse.Role = CueRole.Toy;
        if (horse.Runs == RunsToGo)
            arrived.Add(horse);
        if (arrived.Count == horses.Count)
            Note(Arrival, string.Join(' ', arrived.ConvertAll(horses.IndexOf)));
        horse.GallopTo(goal, RunSeconds).Then(() => Cheer(horse));
        // The last one stays in sight.
        var share = horses.Min(each => each.Runs) / (float)RunsToGo;
        view.MoveXTo(road.Way * share, RunSeconds).Eased(Ease.InOutSine);
        if (share < 1)
            return;
        Sounds.PopDown.Play();
        horizon.MoveYTo(BelowHorizon, RunSeconds / 2);
    }

    void Cheer(Horse horse)
    {
        Particles.Burst(ParticleKind.Dust, horse.Object.Position.AsVector2());
        if (!arrived.Contains(horse))
        {
            horse.Role = CueRole.Wanted;
            return;
        }
        Sounds.HorseProud.Play();
        horse.Play("proud");
    }

    Routine ShowHorses() => StartRoutine(ShowingHorses());

    Story ShowingHorses()
    {
        if (horses.TrueForAll(horse => horse.Runs == 0))
            yield return Say(Sounds.RacingScreenIntro_2);
        foreach (var horse in horses.Except(arrived).ToList())
        {
            Sounds.ScaleUp.Play();
            horse.Pulse();
            yield return Wait.Seconds(0.2f);
        }
        // Meanwhile, they may all have been tapped.
        if (Last() is { } next)
            yield return Hand.Tap(next);
    }
}
