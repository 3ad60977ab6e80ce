/*
 * Plays the ending as one chain of stories. TakeOff gathers the fleet, shows one loop, lets the
 * child start more by touch, sends the saucers up one by one and then hands the last of them to
 * FetchConductor. TurnLoop is shared by the show and the touches, and inLoop records which saucers
 * are turning, both to refuse a second loop and to hold back the departure. The fleet must not be
 * empty, as its middle and last saucers are taken by index.
 */
using Sounds = Corvanta.Games.Castle.BellsGame.BellsAudioDB;

namespace Corvanta.Games.Castle.BellsGame;

// The whole fleet flies home. Before that, each saucer turns loops for the child. One comes back for him who was forgotten.
public sealed partial class MartianBells
{
    const float SizeInFleet = 0.46f;
    const int BehindSaucer = 8;

    readonly HashSet<Saucer> inLoop = [];

    Story TakeOff()
    {
        Sounds.General_ZoomOut.Play();
        // All saucers glide at once, and the story goes on when the last is in place.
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

        // The middle one shows what a touch will do: of three saucers, index 1. Touches are
        // connected only after it has finished.
        yield return Wait.For(TurnLoop(fleet[fleet.Count / 2]));
        foreach (var saucer in fleet)
        {
            saucer.Object.Add(new Toy(() => StartRoutine(TurnLoop(saucer))));
            foreach (var rider in saucer.Riders)
                rider.Touched += _ => StartRoutine(TurnLoop(saucer));
        }
        // That they fly home is said when they do.
        Guide.Note(Moment.Done);
        yield return Encore.IsOver(fleet);
        // A loop may still be running, and its path would pull against the rise that starts below.
        yield return Wait.While(() => inLoop.Count > 0);
        Sounds.Aliens_Loop.Play();
        foreach (var saucer in fleet)
        {
            Particles.Burst(ParticleKind.Dust, saucer.Object.Position.AsVector2() - Vector2.UnitY);
            saucer.MoveBy(new Vector2(0, 9), 3.5f).Eased(Ease.InQuad);
            // Shorter than the 3.5 s rise, so the saucers leave in a staggered row and the last is
            // still climbing when it is fetched back.
            yield return Wait.Seconds(0.3f);
        }

        yield return Wait.For(FetchConductor(fleet[^1]));
    }

    Story TurnLoop(Saucer saucer)
    {
        // Add returns false if the saucer is already turning, so further touches are ignored until
        // the loop ends.
        if (!inLoop.Add(saucer))
            yield break;
        conductor.Play("cheer");
        Sounds.Aliens_Spinning.Play();
        saucer.CutThreads();
        saucer.TurnBy(360, 1.5f).Eased(Ease.InOutSine);
        // Turn and path both take 1.5 s, so waiting for the path covers both.
        yield return saucer.MoveAlong(Loop(saucer.Object.Position.AsVector2()), 1.5f).Eased(Ease.InOutSine);
        Particles.Burst(ParticleKind.Stars, saucer.Object.Position.AsVector2());
        inLoop.Remove(saucer);
    }

    // He hops after them. On a ray of light he floats up, and away they all are.
    Story FetchConductor(Saucer saucer)
    {
        const float seconds = 1.9f;
        conductor.Play("worry");
        yield return conductor.JumpTo(Mars.Forgotten, 0.7f, 1.5f, hops: 4).Eased(Ease.Linear);
        Sounds.SFX_Whistle.Play();
        conductor.Play("whistle");
        yield return Wait.Seconds(0.6f);
        // Ends the rise begun in TakeOff, which would otherwise compete with the move back down.
        Tweens.Of(saucer.Object).Kill();
        Sounds.Aliens_Start.Play();
        yield return saucer.MoveTo(Mars.AboveHim, 1.1f).Eased(Ease.OutBack);

        var ray = saucer.Object.Put("Ray", new SpriteRenderer(Mars.Ray) { Order = BehindSaucer });
        // Starts with no height, so that the ray can grow out of the saucer.
        ray.Object.LocalScale = new Vector3(1, 0, 1);
        Sounds.Aliens_Spinning.Play();
        yield return ray.ScaleYTo(1, 0.35f).Eased(Ease.OutQuad);
        conductor.HasShadow = false;
        conductor.Play("float");
        // He shrinks to the scale of the fleet while he floats, in the same 1.9 s, so he fits in
        // with the riders.
        conductor.ScaleTo(SizeInFleet, seconds).Eased(Ease.InQuad);
        conductor.TurnTo(14, seconds / 4).Eased(Ease.InOutSine).ThereAndBack().Times(4);
        yield return conductor.MoveTo(Mars.AboveHim - 0.6f * Vector2.UnitY, seconds).Eased(Ease.InOutSine);

        // There is still room for him behind the others.
        ray.Object.IsOn = false;
        conductor.Order = BehindSaucer;
        // From here on he is carried by the saucer, and its last move takes him along.
        conductor.Object.SetParent(saucer.Object);
        conductor.MoveBy(new Vector2(0, 0.9f), 0.4f).Eased(Ease.OutBack);
        Sounds.Conducter_PopUp.Play();
        Particles.Burst(ParticleKind.Stars, Mars.AboveHim);
        conductor.Play("cheer");
        foreach (var rider in saucer.Riders)
            rider.Play("joy");
        yield return saucer.PunchScale(new Vector2(0.12f, -0.2f), 0.6f, vibrato: 5);
        yield return Guide.Say(Moment.Done);
        Sounds.Aliens_Loop.Play();
        saucer.MoveBy(new Vector2(4, 9), 1).Eased(Ease.InBack);
        // Less than the 1 s of the flight, so the story ends while the saucer is still moving.
        yield return Wait.Seconds(0.6f);
    }

    /// <summary>
    /// Only the glide is returned to wait for; the scaling takes the same 1.3 s.
    /// </summary>
    static Tween FallIn(Saucer saucer, Vector2 place)
    {
        saucer.ScaleTo(SizeInFleet, 1.3f);
        return saucer.GlideTo(place, 1.3f);
    }

    /// <summary>
    /// Right, top, left and back to from, so a saucer ends where it began and can loop again
    /// without drifting.
    /// </summary>
    static Vector2[] Loop(Vector2 from) =>
        [from + new Vector2(1.6f, 1.1f), from + new Vector2(0, 2.2f), from + new Vector2(-1.6f, 1.1f), from];
}
