namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Wild"/>
sealed class WildMind(Hand hand, Headway headway) : UnrulyMind(hand, headway)
{
    protected override Story Misbehave()
    {
        var place = Somewhere();
        yield return Hand.Reach(() => place);
        switch (Dice.Next(10))
        {
            case < 4:
                for (var taps = Happens(0.2f) ? Dice.Next(4, 9) : Dice.Next(1, 3); taps > 0; taps--)
                {
                    yield return Wait.For(DragTo(Hand.Position, 1, "a tap"));
                    yield return Hand.Rest(Between(0.02f, 0.15f));
                }
                break;
            case < 6:
                yield return Wait.For(DragTo(Hand.Position + Between(30, 250) * Direction(), 900, "a short drag"));
                break;
            case < 8:
                yield return Wait.For(DragTo(Somewhere(), Between(600, 2500), "a long drag"));
                break;
            case < 9:
                yield return Wait.For(DragTo(Hand.Position + 1000 * Direction(), 6000, "a swipe"));
                break;
            default:
                yield return Hand.Rest(Between(0.5f, 2));
                break;
        }
    }

    Vector2 Somewhere()
    {
        var seen = Happens(0.35f) ? [] : Sighting.All(static cue => cue.Role is not (CueRole.Exit or CueRole.GrownUp));
        if (seen.Count == 0)
            return Anywhere();
        var chosen = Any(seen);
        return chosen.Cue.Gesture is Gesture.Drag { To: var place } && Happens(0.4f) && Sight.IsInView(place)
            ? Sight.Centre(place)
            : chosen.OnScreen;
    }

    Vector2 Direction()
    {
        var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
        return new(cos, sin);
    }
}
