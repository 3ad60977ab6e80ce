/*
 * Ends the level with a party. Celebrate brings in one dancer for each number of the level, has
 * them perform two rounds and keeps them hopping until the encore is over; then CarryOff flies
 * them away together with pellix. Report stands apart: it passes on the grade and, where Back
 * leads somewhere, sets and saves the next scene.
 */
using Corvanta.Zadarid.Platform.OX;
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

// All bunnies are fed.
public sealed partial class GameDaderIravi
{
    const float BeforeGoodbye = 2;

    static readonly Vector2 takeOff = Screen.Spot(960, 560);

    Story Celebrate()
    {
        Sounds.Sowing.Stop();
        Sounds.Victory.Play();
        Sounds.Cheers.Play();
        // ToList makes each dancer now and only once; a lazy query would make new ones in every
        // loop over it.
        var dancers = Enumerable.Range(0, LevelLength).Select(ComeFlying).ToList();
        yield return Wait.Seconds(1);
        pellix.Play("cheer");
        guest.Cheer();
        Say(Sounds.AllFed, insteadOf: Moment.Done);
        for (var round = 0; round < 2; round++)
        {
            foreach (var dancer in dancers)
            {
                dancer.Play(round == 1 ? "hop" : "cheer");
                yield return Wait.Seconds(0.16f);
            }
            Particles.Burst(ParticleKind.Confetti, Screen.Spot(600 + 720 * round, 420));
            yield return Wait.Seconds(1.2f);
        }
        var dancing = StartRoutine(DanceOn(dancers));
        Guide.IsHeldBack = false;
        yield return Encore.IsOver(dancers);
        // DanceOn never ends by itself and would go on playing hops during the flight.
        dancing.Stop();
        yield return Wait.For(CarryOff(dancers));
    }

    static Story DanceOn(List<Actor> dancers)
    {
        while (true)
            foreach (var dancer in dancers)
            {
                dancer.Play("hop");
                yield return Wait.Seconds(0.5f);
            }
    }

    // So many super bunnies can lift a finch.
    Story CarryOff(List<Actor> bunnies)
    {
        pellix.Order = GardenScenery.Eating + 5;
        pellix.JumpTo(takeOff, 1.5f, 0.7f);
        foreach (var (index, bunny) in bunnies.Index())
        {
            // With five bunnies side runs from -2 to 2: the outer ones hang 2.2 across and 2.3
            // below, the middle one 1.7 below.
            var side = index - (bunnies.Count - 1) / 2f;
            bunny.ScaleTo(0.75f, 0.5f);
            bunny
                .MoveTo(takeOff + new Vector2(1.1f * side, -1.7f - 0.3f * MathF.Abs(side)), 0.6f)
                .Eased(Ease.InOutSine);
        }
        // As long as pellix's jump, and longer than the 0.6 that the bunnies need to gather.
        yield return Wait.Seconds(0.7f);
        pellix.Play("surprise");
        Sounds.Flies.Play();
        foreach (var flyer in bunnies.Append(pellix))
            flyer.MoveBy(new Vector2(11, 9), 2.8f).Eased(Ease.InQuad);
        yield return Wait.Seconds(BeforeGoodbye);
    }

    Actor ComeFlying(int number)
    {
        // With a level of five the places run from 360 to 1560, 300 apart. Odd numbers stand 120
        // higher and, by the order below, behind.
        var place = Screen.Spot(960 + (number - (LevelLength - 1) / 2f) * 1500 / LevelLength, 1010 - number % 2 * 120);
        var order = GardenScenery.Eating + (number % 2 == 0 ? 2 : 0);
        var dancer = garden
            .Put("Dancer", new Actor(day.HungryFor(number)) { Order = order }, place + new Vector2(4, 12))
            .Wear("super");
        PutOnHead(dancer, day.LostUnder(number));
        dancer.Sized(1.1f).With(new Toy(Hop));
        dancer.MoveTo(place, 0.7f).Eased(Ease.OutBack).After(0.15f * number);
        return dancer;

        void Hop()
        {
            Sounds.Squeak.Play();
            dancer.Play("hop");
        }
    }

    void Report()
    {
        OpeningExperienceServices.ReportGarden(OpenedAs, Grade);
        if (Back.LeadsTo == null)
            return;
        Back.LeadsTo = OpeningExperienceServices.SceneAfter(OpenedAs);
        // Must come after the line above, which puts the next scene into Back.LeadsTo.
        new OpeningExperienceServices().Save(OpeningExperienceServices.Checkpoint, Back.LeadsTo);
    }
}
