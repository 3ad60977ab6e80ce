/*
 * Runs the pillow fight that Celebrate starts once the neighbours have said their words.
 * FightWithPillows points window.Hit at ThrowIn, lets Fight throw between neighbours in the
 * background, and afterwards gives the windows back their Rattle. Pillows come from TakePillow
 * and, except for the last one, end in Land, which destroys them. The counter hits goes up when a
 * pillow of the child lands; it changes the cue, brings the answers and can end the fight.
 */
using Sounds = Corvanta.Games.Words.Windows.WindowsAudioDB;

namespace Corvanta.Games.Words.Windows;

// The neighbours throw pillows, and so does the child: at whichever window it taps. Now and then one comes back.
public sealed partial class GameBarrio
{
    const float FlyingSeconds = 0.6f;
    const float SecondsBetweenPillows = 0.45f;
    const int HitsToAnswer = 3;

    // There are only so many pillows in a street.
    const int MostHits = 30;

    // In the hand of somebody before the screen.
    const float AtHand = 2.4f;
    /// <summary>
    /// A height under the lower edge of the screen, so the child's pillow comes in from outside the
    /// picture.
    /// </summary>
    static readonly float below = Screen.Spot(0, 1320).Y;

    int hits;

    Story FightWithPillows(Window[] neighbours)
    {
        // The line starts here but is awaited only after the windows and the fight are set going,
        // so a tap already works while it is spoken.
        var words = Say(Sounds.PillowFight);
        foreach (var window in Windows)
            window.Hit = () => StartRoutine(ThrowIn(window));
        SetRoles(CueRole.Wanted);
        var fighting = StartRoutine(Fight(neighbours));
        yield return words;
        yield return Wait.Any(Encore.IsOver([.. Windows]), Wait.Until(() => hits == MostHits));
        fighting.Stop();
        foreach (var window in Windows)
            window.Hit = window.Rattle;
        // One flight's length, so that pillows already in the air come down before the last one is
        // thrown.
        yield return Wait.Seconds(FlyingSeconds);
        // The last one is for the street, where somebody needs it.
        var last = TakePillow(neighbours[^1].Object.Position.AsVector2());
        // This pillow is not handed to Land, so it stays on the pavement, layered behind the
        // friend who will sleep there.
        yield return last.JumpTo(StreetPlan.Pavement + new Vector2(0.2f, 0.25f), 1.5f, FlyingSeconds);
        Particles.Burst(NightStreet.Feathers, StreetPlan.Pavement);
        yield return Friend.Play("cheer");
    }

    // Until the child has had enough.
    Story Fight(Window[] neighbours)
    {
        // With 3 neighbours the throws go 0-1, 1-2, 2-0, then 0-2, 1-0, 2-1, then comes a round
        // where from equals to: nothing flies, but the wait still passes. The modulo needs at
        // least one neighbour. The loop has no end of its own; the caller stops it.
        for (var thrown = 0; ; thrown++)
        {
            var (from, to) = (
                thrown % neighbours.Length,
                (thrown / neighbours.Length + thrown + 1) % neighbours.Length
            );
            if (from != to)
                StartRoutine(Throw(neighbours[from], neighbours[to]));
            yield return Wait.Seconds(SecondsBetweenPillows);
        }
    }

    void SetRoles(CueRole role)
    {
        foreach (var window in Windows)
            window.Role = role;
    }

    Story Throw(Window from, Window to)
    {
        var pillow = TakePillow(from.Object.Position.AsVector2());
        yield return pillow.JumpTo(to.Object.Position.AsVector2(), 1.8f, FlyingSeconds);
        Land(pillow, to);
    }

    Story ThrowIn(Window to)
    {
        var place = to.Object.Position.AsVector2();
        // The start is pulled towards the middle: a window at x 5 is aimed at from x 2. Shrinking
        // from 2.4 to 1 during the flight makes the pillow seem to fly away from the viewer.
        var pillow = TakePillow(new Vector2(0.4f * place.X, below)).Sized(AtHand);
        pillow.ScaleTo(1, FlyingSeconds);
        yield return pillow.JumpTo(place, 1.2f, FlyingSeconds);
        Land(pillow, to);
        to.Word.Audio.PlayAside();
        // The third hit changes the role once, for all windows. Hits 3, 6, 9 and so on each bring
        // a pillow back.
        if (++hits == HitsToAnswer)
            SetRoles(CueRole.Toy);
        if (hits % HitsToAnswer == 0)
            yield return Wait.For(ThrowBack(to));
    }

    static void Land(SpriteRenderer pillow, Window to)
    {
        pillow.Object.Destroy();
        Sounds.Thump.Play();
        Particles.Burst(NightStreet.Feathers, to.Object.Position.AsVector2());
        to.Rattle();
        to.Resident.Cheer();
    }

    // Right into the face of whoever watches.
    Story ThrowBack(Window from)
    {
        Sounds.Toss.Play();
        var pillow = Put(
            "Great pillow",
            new SpriteRenderer(NightStreet.GreatPillow) { Order = 300 },
            from.Object.Position.AsVector2()
        );
        // GreatPillow is drawn 7 times as large, so a scale of 1/7 makes it start out like an
        // ordinary one. Growth and movement share their time and easing, which keeps them in step.
        pillow.Sized(1 / NightStreet.Great).ScaleTo(1, FlyingSeconds).Eased(Ease.InQuad);
        pillow.TurnBy(360, FlyingSeconds);
        yield return pillow.MoveTo(Vector2.Zero, FlyingSeconds).Eased(Ease.InQuad);
        Sounds.Thump.Play();
        Particles.Burst(NightStreet.Feathers with { Burst = 70, Area = new(13, 7) }, Vector2.Zero);
        yield return pillow.PunchScale(new Vector2(0.08f, -0.1f), 0.5f, vibrato: 4);
        yield return pillow.MoveYTo(-11, 0.8f).Eased(Ease.InQuad);
        pillow.Object.Destroy();
    }

    /// <summary>
    /// The caller owns the pillow and decides when it goes. Its full turn takes FlyingSeconds, so a
    /// flight of that length lands upright.
    /// </summary>
    SpriteRenderer TakePillow(Vector2 from)
    {
        Sounds.Toss.Play();
        var pillow = Put("Pillow", new SpriteRenderer(NightStreet.Pillow) { Order = 55 }, from);
        pillow.TurnBy(360, FlyingSeconds);
        return pillow;
    }
}
