using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

// One hand, from its first finger to its last.
public sealed partial class MonsterFinger
{
    Routine? replaying;

    Story Wake(Hand hand)
    {
        Begin(hand.Question);
        Guide.Phase = Moment.Task;
        LookAt(hand);
        hand.Unfold();
        hand.Wave();
        hands.ForEach(other => other.Darken(other != hand));
        yield return Wait.Seconds(0.4f);

        // Who comes back to a hand hears it from its first finger on.
        yield return Wait.For(CountAwake(hand));
        // Who has tapped meanwhile need not tap again. What the fingers make together is told in the end.
        hand.TakeTap();
        foreach (var finger in hand.Fingers.Where(finger => !finger.IsUp))
        {
            finger.Peep();
            hand.Role = CueRole.Wanted;
            yield return Offer(hand.NextTap(), () => ShowTap(hand));
            hand.TakeTap();
            hand.Role = CueRole.Toy;
            look.FingerRises.Play();
            var rising = finger.Rise();
            Hit();
            Note(Waking(finger, hand));
            if (hand.Fingers.All(each => each.IsUp))
                Right();
            yield return rising;
            host.LookAt(finger.Tip);
            yield return Guide.Finishes();
            yield return Count(finger);
        }

        // Between two numbers or sounds, it would tear them apart.
        PraiseChild();
        yield return Wait.For(Blend(hand));
        LookAt(null);
        hands.ForEach(other => other.Darken(false));
    }

    string Waking(SleepyFinger finger, Hand hand) => $"Hand {hands.IndexOf(hand)}, {finger.Object.SiblingIndex}";

    Story CountAwake(Hand hand)
    {
        foreach (var finger in hand.Fingers.Where(finger => finger.IsUp))
        {
            finger.Nod();
            yield return Count(finger);
        }
    }

    // The host says it, too.
    Beat Count(SleepyFinger finger)
    {
        host.Play("say");
        return finger.Say();
    }

    // It longs to come out.
    protected override Beat? Stir()
    {
        if (chosen?.Fingers.FirstOrDefault(finger => !finger.IsUp) is { } next)
        {
            Sounds.hintFinger.Play();
            next.Stir();
        }
        return base.Stir();
    }

    // All fingers once more in a row, and then what they make together. One alone has just said it.
    Story Blend(Hand hand)
    {
        yield return Guide.Finishes();
        if (hand.Fingers.Count > 1)
            yield return Wait.For(CountAwake(hand));
        look.FingerRises.Play();
        Sounds.correct.Play();
        yield return hand.Open();
        yield return look.Reveal(hand);
        Sounds.NumberScaleUp.Play();
        Particles.Burst(ParticleKind.Stars, hand.Palm);
        host.Play("happy");
        yield return hand.Card.Say();
        look.Jazz.Play();
        yield return hand.Jazz();
    }

    Story Repeat(Hand hand)
    {
        look.Jazz.Play();
        hand.Jazz();
        if (hand.Fingers.Count > 1)
            foreach (var finger in hand.Fingers)
                yield return finger.Say();
        yield return hand.Card.Say();
    }

    // With none, the camera sees all of them again.
    void LookAt(Hand? hand)
    {
        Sounds.cameraZoom.Play();
        view.LookAt(hand?.Middle ?? default, hand == null ? Camera.UsualSize : look.CloseUpSize);
    }
}
