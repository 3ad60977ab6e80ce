using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

// The line, the steps for the first three, and a cup that comes by air.
public sealed partial class DinosaurRace
{
    const float DanceSeconds = 6;

    // To the steps, from the line.
    const float RunOut = 13;

    List<Racer> ranking = [];

    /// <summary>Whoever has stumbled at most once is first.</summary>
    int Rank => Math.Clamp(stumbles - 1, 0, Places.Last);

    Story CrossTheLine()
    {
        using var closed = InputController.Disabled;
        ranking = [.. Rivals];
        ranking.Insert(Rank, Own);
        Own.Draggable = false;
        racers.ForEach(racer => racer.Halts = "idle");
        foreach (var (place, racer) in ranking.Index())
            racer.Berth = 2.6f - 2.7f * place;
        yield return Wait.Seconds(2);

        var gate = PutGate(Places.Ahead + 2);
        yield return Wait.Until(() => gate.Position.X < ranking[0].Object.Position.X);
        Sounds.SFX_RacerTheme.FadeOut(0.6f);
        Sounds.SFX_RaceComplete.Play();
        Particles.Burst(ParticleKind.Confetti, new Vector2(ranking[0].Object.Position.X, 1));
        track
            .Mark("Podium", RunOut, Places.Podium)
            .Add(new SpriteRenderer(Finds.Podium) { Order = Places.InFront - 10 });
        yield return track.RunOut(RunOut);
    }

    Story HonourTheWinner()
    {
        Own.IsHeard = false;
        Sounds.SFX_Transition.Play();
        foreach (var (place, racer) in ranking.Index().Reverse())
        {
            racer.IsRacing = false;
            Sounds.SFX_DinoJump.Play();
            racer.Play("hop");
            racer.ScaleTo(0.62f, 0.6f);
            yield return racer.Object.JumpTo(StepOf(place), 1.6f, 0.6f);
        }
        Sounds.SFX_DanceMusic.Play();
        Own.Breed.Giggle.Play();
        racers.ForEach(racer => racer.Play("dance"));
        StartRoutine(EruptAgain());

        yield return Wait.For(BringCup());
        Guide.IsHeldBack = false;
        yield return Say(Rank == 0 ? Sounds.Dialogues_GreatRace2 : Sounds.Dialogues_GreatRace1, insteadOf: Moment.Done);
        tilda.Play("cheer");
        yield return Wait.Seconds(DanceSeconds / 2);
        yield return Encore.IsOver(racers);
        Sounds.SFX_DanceMusic.FadeOut(1);
    }

    static Vector2 StepOf(int place) => Finds.Steps[place] + new Vector2(0, Places.Podium);

    Story BringCup()
    {
        var cup = tilda.Object.Put(
            "Cup",
            new SpriteRenderer(Finds.Trophy) { Order = Places.InFront + 20 },
            new(0, -1.7f)
        );
        var winner = ranking[0].Object.Position.AsVector2();
        yield return FlyTilda(winner + new Vector2(0, 4.6f), 1.6f);
        cup.Object.SetParent(Object);
        cup.ScaleTo(0.6f, 0.35f);
        yield return cup.Object.MoveTo(winner + new Vector2(1.02f, 0), 0.35f).Eased(Ease.InQuad);
        Sounds.SFX_TrophyHit.Play();
        Particles.Burst(ParticleKind.Stars, cup.Object.Position.AsVector2());
        FlyTilda(winner + new Vector2(-3.6f, 3.7f), 1);
    }

    Story EruptAgain()
    {
        while (true)
        {
            Erupt();
            yield return Wait.Seconds(1.7f);
        }
    }
}
