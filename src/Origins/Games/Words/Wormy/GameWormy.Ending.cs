using Sounds = Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

// The ants come to see the words, and find that a long worm makes a good skipping rope. Whoever still rides on it is flung off.
public sealed partial class GameWormy
{
    // They have to be in the air when it comes.
    const float BeforeLanding = 0.32f;

    Story SkipRope()
    {
        sign.Clear();
        sign.MoveTo(signAway, 0.6f).Eased(Ease.InBack);
        worm.Head.Play("idle");
        yield return Say(Sounds.CallsTheAnts);
        var holders = new[] { Ant(-9, SkippingRope.Left), Ant(9, SkippingRope.Right) };
        var jumpers = Enumerable
            .Range(0, 3)
            .Select(index => Ant(index % 2 == 0 ? -9 : 9, Screen.Spot(760 + 200 * index, 1030)))
            .ToList();
        yield return Wait.All([.. holders.Concat(jumpers).Select(ant => ant.Arrival)]);

        var rope = Put("Rope", new SkippingRope(worm));
        worm.Head.Play("chew");
        yield return Wait.Seconds(1);
        foreach (var (number, rider) in riders.Index())
        {
            StartRoutine(Jump([.. jumpers.Select(ant => ant.Actor)]));
            HangUp(rider, number);
            yield return rope.Turn();
        }
        Particles.Burst(ParticleKind.Confetti, Vector2.Zero);
        foreach (var (ant, _) in holders.Concat(jumpers))
            ant.Play("cheer");
        yield return worm.Head.Play("chew");
    }

    (Actor Actor, Beat Arrival) Ant(float from, Vector2 place)
    {
        var ant = Put("Ant", new Actor(WormPuppets.Ant) { Order = 70, Pace = 5 }, place with { X = from })
            .With(new Toy(() => Sounds.AntsHop.Play()));
        return (ant.Sized(1.5f), ant.WalkTo(place));
    }

    static Story Jump(Actor[] ants)
    {
        yield return Wait.Seconds(SkippingRope.Seconds - BeforeLanding);
        Sounds.AntsHop.Play();
        foreach (var ant in ants)
            ant.JumpUp(Chance.Range(1.1f, 1.5f), 0.55f);
    }

    // All that was spelt hangs over the ants in the end.
    void HangUp(Rider rider, int number)
    {
        var place = Screen.Spot(960 + (number - (riders.Count - 1) / 2f) * 235, 200);
        rider.LeapOff(place, size: 1.35f, order: 130);
        rider.Object.Put(
            "Text",
            new TextRenderer(rider.Word.Text, 0.5f)
            {
                Order = 1,
                Colour = Colour.Coral,
                OutlineColour = Colour.Cream,
                OutlineWidth = 0.2f,
            },
            new Vector2(0, -0.95f)
        );
        rider.Word.Audio.PlayCurriculum();
    }
}
