using Sounds = Corvanta.Games.Castle.SplitMessengerGame.SplitMessengerAudioDB;

namespace Corvanta.Games.Castle.SplitMessengerGame;

// Each tap has a horse run a part of the way, past a snail that set out long ago. As they arrive, so their pieces are read.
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
            if (!IsRacing)
                yield return Wait.For(LineUp());
            rosalind.Play("call");
            yield return Say(IsRacing ? Sounds.RacingScreenIntro_2 : Sounds.RacingScreenIntro, insteadOf: Moment.Task);
        }
        Guide.IsHeldBack = true;
        foreach (var horse in horses)
        {
            (horse.Role, horse.Touched) = (arrived.Contains(horse) ? CueRole.Toy : CueRole.Wanted, Run);
            horse.Tile!.Touched = _ => Run(horse);
        }
        var showings = 0;
        yield return Offer(
            Wait.Until(() => arrived.Count == horses.Count),
            () => StartRoutine(ShowHorses(isFirst: showings++ == 0))
        );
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

    Story LineUp()
    {
        Sounds.SceneTransition.Play();
        Sounds.SlideOut.Play();
        line.MoveBy(lineUp, 0.6f).Eased(Ease.InBack);
        snail = Put("Snail", new Snail(road), road.SnailsStart);
        yield return Wait.All([.. horses.Select(horse => horse.GallopTo(PlaceInRace(horse), RunSeconds))]);
    }

    bool IsRacing => horses.Exists(horse => horse.Runs > 0);

    // The last one stays in sight.
    float ShareOfWay => horses.Min(horse => horse.Runs) / (float)RunsToGo;

    Vector2 PlaceInRace(Horse horse) =>
        arrived.Contains(horse)
            ? road.Stand(arrived.IndexOf(horse), horses.Count, isFirstCourt: false)
            : road.Lane(horses.IndexOf(horse), horses.Count, horse.Runs / (float)RunsToGo);

    Horse? Last() => horses.Except(arrived).MinBy(horse => horse.Runs);

    void Run(Horse horse)
    {
        horse.Pulse();
        Sounds.Tap.Play();
        if (arrived.Contains(horse) || horse.Paper.Doing == "gallop")
            return;
        FallSilent();
        Advance();
        snail.IsCreeping = true;
        Sounds.HorseTrot.Play();
        horse.Tile?.Speak();
        CountRun(horse);
        Note(Running, $"{Recall(Running)} {horses.IndexOf(horse)}");
        // While it runs, there is only to watch.
        horse.Role = CueRole.Toy;
        horse.GallopTo(PlaceInRace(horse), RunSeconds).Then(() => Cheer(horse));
        view.MoveXTo(road.Way * ShareOfWay, RunSeconds).Eased(Ease.InOutSine);
        if (ShareOfWay < 1)
            return;
        Sounds.PopDown.Play();
        horizon.MoveYTo(BelowHorizon, RunSeconds / 2);
    }

    void CountRun(Horse horse)
    {
        if (++horse.Runs == RunsToGo)
            arrived.Add(horse);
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

    Story ShowHorses(bool isFirst)
    {
        if (isFirst && !IsRacing)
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
