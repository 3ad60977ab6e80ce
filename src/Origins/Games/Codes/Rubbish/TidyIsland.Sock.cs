/*
 * Runs the sock's appearances: a walk along the beach, the theft of a block, and a farewell at the
 * workshop. Play starts Stroll in the background and keeps it in stroll, while step holds the leg
 * being walked, so that Tickle and EndStroll can quicken it from outside. Borrow and SayFarewell
 * put up actors of their own and leave the beach sock alone. Stroll and Borrow tidy up in finally
 * blocks, so what they changed is put back even if they end early.
 */
using Corvanta.Look.Classic.Rubbish;
using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// Vedoviz has ways of his own.
public sealed partial class TidyIsland
{
    const float Hurry = 2.5f;
    const float CloseUp = 1.8f;

    static readonly string[] farewells = ["au_revoir", "thankyou_and_goodbye", "till_next_time"];

    Routine? stroll;
    /// <summary>
    /// Null until the first leg begins, which is how EndStroll knows that he is still waiting to
    /// go.
    /// </summary>
    Tween? step;

    // Once a day he goes for a walk: out at the left, in again at the right. Whoever touches him makes him run.
    Story Stroll()
    {
        yield return Wait.Seconds(Chance.Range(8f, 16f));
        // Read after the wait and before the first step; the finally block brings him back to just
        // this spot.
        var home = sock.Object.Position.AsVector2();
        var way = Screen.Spot(0, 716).Y;
        try
        {
            sock.Order = Beach.Lying - 1;
            sock.FacesLeft = true;
            sock.Play("run");
            Sounds.Strolls.Play();
            yield return step = sock.JumpTo(new Vector2(home.X - 1.4f, way), 1.2f, 0.7f);
            yield return step = sock.JumpTo(new Vector2(-9, way), 0.3f, 6, hops: 17);
            // Set over from -9 to 9 between two legs, so that he leaves on one side and returns on
            // the other.
            sock.Object.Position = new Vector3(9, way, 0);
            yield return step = sock.JumpTo(new Vector2(home.X + 1, way), 0.3f, 1.6f, hops: 5);
            yield return step = sock.JumpTo(home, 1.4f, 0.6f);
        }
        finally
        {
            Sounds.Strolls.Stop();
            (sock.Order, sock.FacesLeft) = (Beach.Sock, false);
            sock.Object.Position = new Vector3(home, 0);
            sock.Play("idle");
        }
    }

    // He is needed at home.
    Story EndStroll()
    {
        // He has not set out, so the walk is simply dropped. The loop below counts on stroll no
        // longer running then, for step is still null.
        if (step == null)
            stroll?.Stop();
        while (stroll is { IsRunning: true })
        {
            // Set again in each frame, because every leg is a new tween with a pace of its own.
            step!.Pace = Hurry;
            yield return Wait.Frame;
        }
    }

    void Tickle()
    {
        Sounds.Giggles.Play();
        // Quickens the present leg only; the next one starts at its usual pace.
        if (step is { IsOver: false })
            step.Pace = Hurry;
        else
            sock.Play("bleh");
    }

    // He borrows a block from the screen, and brings it back; at once, if he is caught.
    Story Borrow()
    {
        yield return Wait.Until(() => display.LaidDown.Any());
        yield return Wait.Seconds(1.2f);
        yield return Wait.While(() => Input.IsPressed || IsAside);
        // The waits above take time, and the block may have been taken away meanwhile. Leaving
        // here, before the thief is put up, needs no tidying.
        if (display.LaidDown.FirstOrDefault() is not { } block)
            yield break;
        var (home, isCaught) = (block.Place, false);
        var thief = Put(
            "Thief",
            new Actor(LostSock.Body) { Order = Workshop.Blocks + 2 },
            Workshop.Front - new Vector2(8, 0)
        );
        thief.With(new Toy(() => isCaught = true)).Play("run");
        display.Lend(block);
        try
        {
            yield return thief.JumpTo(home - new Vector2(0, 0.7f), 1.4f, 1.6f, hops: 3);
            Sounds.Giggles.Play();
            (block.Order, thief.FacesLeft) = (Workshop.Blocks + 3, true);
            var away = Workshop.Front - new Vector2(3.4f, 0);
            var escape = thief.JumpTo(away, 0.5f, 2.4f, hops: 6);
            block.JumpTo(away + new Vector2(0, 2.2f), 0.5f, 2.4f, hops: 6);
            // Whichever comes first. If he was touched on his way to the block, isCaught is
            // already true and the escape ends as soon as it begins.
            yield return Wait.Any(escape, Wait.Until(() => isCaught));
            // When he is caught, the block's own jump may still be under way and would pull
            // against TakeBack.
            Tweens.Of(block.Object).Kill();
            yield return speech.Say(isCaught ? "i_am_not_a_bug" : "till_next_time");
        }
        finally
        {
            display.TakeBack(block);
            // Runs on after the story has ended, so the thief has to remove himself.
            thief.JumpTo(Workshop.Front - new Vector2(8, 0), 0.5f, 1.4f, hops: 4).Then(thief.Object.Destroy);
        }
    }

    // After a day at Zovo's he says goodbye through a hole in the paper.
    Story SayFarewell()
    {
        yield return Wait.While(() => IsAside);
        yield return speech.Say("goodbye");
        var guest = Put(
            "Guest",
            new Actor(LostSock.Body) { Order = Workshop.Forward },
            Workshop.Front - new Vector2(8, 0)
        );
        guest.SpeaksAs("Vedoviz").Play("run");
        Sounds.Strolls.Play();
        yield return guest.JumpTo(Workshop.Front, 0.5f, 2.4f, hops: 7);
        Sounds.Strolls.Stop();
        guest.Play("idle");
        var face = Workshop.Front + new Vector2(0.3f, 1.2f);
        var hole = Put("Peephole", new SpriteRenderer(Workshop.Peephole) { Order = Workshop.Forward + 1 }, face)
            .Sized(8);
        // The hole shrinks from 8 to 1 while the view moves and zooms in on the same point. All
        // three take one second, so waiting for the zoom is enough.
        hole.ScaleTo(1, 1).Eased(Ease.InOutSine);
        view.MoveTo(face, 1).Eased(Ease.InOutSine);
        yield return view.ZoomTo(CloseUp, 1).Eased(Ease.InOutSine);
        guest.Play("bleh");
        yield return speech.Say(Chance.Pick(farewells));
    }
}
