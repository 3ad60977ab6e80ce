/*
 * Claps two giant hands in rhythm between two friends, then sends the left one off and lets the
 * right one wait for a tap. A hand's number in the array, 0 or 1, gives its side in Swing, as -1
 * or 1 does in PutHand. The story waits for ClapWithTheChild before the last dance, and the hand
 * is left waving.
 */
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>Clap-a-dap: two giant hands clap to a dance. Then one of them wants to clap with the child.</summary>
sealed class HighFive(Troupe troupe) : Show(troupe, ShowPaper.Dotted)
{
    const float Height = 640;
    const float Apart = 420;
    const float Together = 150;
    const float Patience = 5;

    // In beats: clap, clap, clap-a-dap.
    static readonly float[] rhythm = [1, 1, 0.5f, 0.5f, 1];

    public override Story Perform()
    {
        yield return Wait.For(Gather(330, 1590));
        AllPlay("dance");
        var hands = new[] { -1, 1 }.Select(PutHand).ToArray();
        yield return Wait.All([.. hands.Select((hand, i) => Swing(hand, i, Apart, 0.5f).Eased(Ease.OutBack))]);
        for (var round = 0; round < 2; round++)
            foreach (var beats in rhythm)
            {
                // Half the time goes to closing and half to opening, with the clap between: a beat
                // of 1 gives 0.25 seconds each way.
                var half = beats * Beat / 2;
                yield return Wait.All([
                    .. hands.Select((hand, i) => Swing(hand, i, Together, half).Eased(Ease.InQuad)),
                ]);
                Clap(Screen.Spot(Middle, Height - 260));
                yield return Wait.All([.. hands.Select((hand, i) => Swing(hand, i, Apart, half).Eased(Ease.OutQuad))]);
            }

        // Not waited for, so it leaves while the other comes to the middle.
        Swing(hands[0], 0, 1300, 0.5f).Eased(Ease.InQuad);
        yield return Wait.For(ClapWithTheChild(hands[1]));
        AllPlay("dance");
    }

    Toy PutHand(int side)
    {
        var picture = Troupe == Troupe.Monsters ? ShowPaper.FurryHand : ShowPaper.StalkyHand;
        var hand = PutAt("Giant hand", new Toy(() => Sounds.handTap.Play()), Middle + side * 1300, Height);
        hand.Object.Add(new SpriteRenderer(picture) { Order = 1 });
        // The right hand gets -1 in x, which mirrors the picture.
        hand.Object.LocalScale = new Vector3(-side, 1, 1);
        hand.Object.LocalAngle = side * 16;
        return hand;
    }

    /// <summary>
    /// Number 0 goes left and 1 right, so Apart puts them at 540 and 1380. Only x is used.
    /// </summary>
    static Tween Swing(Toy hand, int number, float fromMiddle, float seconds) =>
        hand.MoveXTo(Screen.Spot(Middle + (number * 2 - 1) * fromMiddle, 0).X, seconds);

    static void Clap(Vector2 place)
    {
        Sounds.handTap.Play();
        Stars(place);
    }

    // Whoever does not dare is helped out by a friend.
    Story ClapWithTheChild(Toy hand)
    {
        hand.TurnTo(0, 0.5f);
        // Stays negative in x, as this is the mirrored hand: a positive value would turn it over
        // on the way.
        hand.ScaleTo(new Vector2(-1.25f, 1.25f), 0.5f).Eased(Ease.OutBack);
        yield return hand.MoveTo(Screen.Spot(Middle, Height + 140), 0.5f).Eased(Ease.OutBack);
        AllPlay("idle");
        Friends.ForEach(friend => friend.LookAt(hand.Object.Position.AsVector2()));
        Sounds.hintFinger.Play();
        var waving = hand.TurnTo(7, 0.4f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        // In seconds, not beats. Without the limit the story would wait for a tap for ever; tapped
        // or not, the same cheer follows.
        yield return Wait.Any(hand.Tap(), Wait.Seconds(Patience));
        // Has to stop before Wave, which turns the same hand without end.
        waving.Kill();

        hand.PunchScale(-0.2f, 0.6f, vibrato: 4);
        Sounds.correct.Play();
        Clap(hand.Object.Position.AsVector2() + 1.5f * Vector2.UnitY);
        Particles.Burst(ParticleKind.Hearts, hand.Object.Position.AsVector2() + 2 * Vector2.UnitY);
        Confetti(Middle, 520);
        AllPlay("happy");
        yield return Beats(3);
        hand.Wave();
    }
}

static class Waving
{
    /// <summary>Goodbye.</summary>
    public static Tween Wave(this Toy hand) => hand.TurnTo(14, 0.5f).Eased(Ease.InOutSine).ThereAndBack().Forever();
}
