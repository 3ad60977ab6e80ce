using Sounds = Corvanta.Games.Castle.BellsGame.BellsAudioDB;

namespace Corvanta.Games.Castle.BellsGame;

// The whole fleet flies home; the saucer in the middle turns a loop first.
public sealed partial class MartianBells
{
    const float SizeInFleet = 0.46f;

    Story TakeOff()
    {
        Sounds.General_ZoomOut.Play();
        yield return Wait.All([.. fleet.Select((saucer, i) => FallIn(saucer, Mars.InFleet(i, fleet.Count)))]);
        Sounds.SFX_Whistle.Play();
        yield return conductor.Play("whistle");
        yield return Say(Sounds.Dialogue_Ending);

        Sounds.SFX_Music.FadeOut(1);
        Sounds.SFX_Victory.Play();
        Sounds.Aliens_Start.Play();
        foreach (var saucer in fleet)
        {
            saucer.ShakeTurn(3, 1, vibrato: 14);
            foreach (var rider in saucer.Riders)
                rider.Play("wave");
        }
        yield return Wait.Seconds(1);

        var middle = fleet[fleet.Count / 2];
        conductor.Play("cheer");
        Sounds.Aliens_Spinning.Play();
        middle.CutThreads();
        middle.TurnBy(360, 1.5f).Eased(Ease.InOutSine);
        yield return middle.MoveAlong(Loop(middle.Object.Position.AsVector2()), 1.5f).Eased(Ease.InOutSine);
        Particles.Burst(ParticleKind.Stars, middle.Object.Position.AsVector2());
        Sounds.Aliens_Loop.Play();
        foreach (var saucer in fleet)
        {
            Particles.Burst(ParticleKind.Dust, saucer.Object.Position.AsVector2() - Vector2.UnitY);
            saucer.MoveBy(new Vector2(0, 9), 3.5f).Eased(Ease.InQuad);
            yield return Wait.Seconds(0.3f);
        }

        // Nobody is left to be seen off.
        yield return conductor.Play("whistle");
        Sounds.Conductor_PopDown.Play();
        yield return conductor.Play("drop");
    }

    static Tween FallIn(Saucer saucer, Vector2 place)
    {
        saucer.ScaleTo(SizeInFleet, 1.3f);
        return saucer.GlideTo(place, 1.3f);
    }

    static Vector2[] Loop(Vector2 from) =>
        [from + new Vector2(1.6f, 1.1f), from + new Vector2(0, 2.2f), from + new Vector2(-1.6f, 1.1f), from];
}
