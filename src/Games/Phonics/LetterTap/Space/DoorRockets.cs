/*
 * Sets the letter game on the moon. Cast builds the scene and hands the rockets to CastDoors; the
 * base class then plays the letters and calls Hum for the engine sound as doors come and go.
 * Victory takes over at the end: the bots board the big rocket, it takes off, and it returns small
 * to fly the three paths by way of Fly.
 */
using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The doors are the hatches of rockets on the moon. At the end the bots fly off in the big one.</summary>
[Scene("Letter Doors Space")]
sealed class DoorRockets() : LetterDoors(look: null, Colour.Plum)
{
    /// <summary>
    /// Arrival ends, round begins and ends, and farewell begins at this point, so that one flight
    /// joins the next without a jump.
    /// </summary>
    static readonly Vector2 lookout = new(3.4f, 1.7f);
    static readonly Vector2[] arrival = [new(-11, -2.6f), new(-4, 1), lookout];
    static readonly Vector2[] round = [lookout, new(4.6f, -0.6f), new(0, -2), new(-4.6f, 0), new(-2, 3), lookout];
    static readonly Vector2[] farewell = [lookout, new(10.5f, -1)];

    protected override IEnumerable<Asset> Needs =>
        [SpacePaper.Sheet, CommonPaper.Sheet, BrushableTextHandler.Needs, Bots.Front];

    protected override void Cast()
    {
        Put("Moon", new SpriteRenderer(SpacePaper.Moon), Screen.Spot(0, 0)).With(Sparkling(Sounds.Tap));
        Hang(SpacePaper.RosePlanet, Screen.Spot(400, -20));
        Hang(SpacePaper.BluePlanet, Screen.Spot(1540, -20));
        CastDoors(SpacePaper.Rockets, SpacePaper.BigRocket);
        PutAstronaut("rose", Screen.Spot(150, 1190));
        PutAstronaut("teal", Screen.Spot(1776, 1190));
    }

    protected override void Hum(bool isOn)
    {
        if (!isOn)
            Sounds.RocketIdle.FadeOut(0.5f);
        else
            Sounds.RocketIdle.Play();
    }

    protected override Story Victory()
    {
        var rocket = traceDoor.Doorway;
        FadeOutBGM();
        Sounds.Victory.Play();
        foreach (var (i, bot) in Onlookers.Index())
        {
            Sounds.EndingJump.Play();
            bot.HasShadow = false;
            bot.Object.SetParent(rocket.Object);
            // The order is added to rather than replaced, so the parts of a bot keep their order
            // among themselves.
            bot.Object.AllInChildren<Renderer>().ForEach(part => part.Order += DrawOrder.InTheLight);
            yield return bot.LeapTo(new Vector2(i == 0 ? -4.8f : 4.8f, 1.5f), 1.2f);
            bot.Play("wave");
        }

        Guide.Say(Moment.Done);
        Sounds.BigDoorClosing.Play();
        yield return rocket.Leaf.Swing(0);
        Sounds.TrainPowerUp.Play();
        yield return rocket.Shake(0.06f, 1, vibrato: 24, fades: false);

        Sounds.TraceDoorAway.Play();
        Rejoice("cheer");
        yield return rocket.Away(2.2f);
        Hum(false);
        // Away has left the doorway 14 units up. Back at its own origin, it follows traceDoor,
        // which from now on is what moves.
        rocket.Object.LocalPosition = default;
        traceDoor.Sized(0.32f).Object.Position = new Vector3(arrival[0], 0);
        Rejoice("wave");
        yield return Wait.For(Fly(arrival));
        // Repeats gets a function, as each round needs a Story of its own.
        yield return Wait.For(Encore.Repeats(() => Fly(round), traceDoor));
        yield return Wait.For(Fly(farewell));
    }

    // Far off by now, it comes by once more and leaves stars behind. Whoever taps sends it round the moon.
    Story Fly(Vector2[] way)
    {
        Sounds.WordRevealParticle.Play();
        // The flight starts here and is awaited only at the end. Its 2.4 seconds outlast the
        // bursts at 0.7, 1.4 and 2.1, so the stars fall along the way.
        var flight = traceDoor.MoveAlong(way, 2.4f, front: 90).Eased(Ease.InOutSine);
        for (var star = 0; star < 3; star++)
        {
            yield return Wait.Seconds(0.7f);
            Particles.Burst(ParticleKind.Stars with { Burst = 24 }, traceDoor.Object.Position.AsVector2());
        }
        yield return flight;
    }

    void PutAstronaut(string shell, Vector2 at) =>
        Invite(new Actor(Bots.Front).Wear(shell), at, 0.78f)
            .Pin("root")
            .Put("Helmet", new SpriteRenderer(SpacePaper.Helmet) { Order = DrawOrder.Onlookers + 1 });
}
