namespace Corvanta.Dovodizudud.LetterTap;

static class Leaps
{
    /// <summary>It crouches, leaps to a place beside its own, and lands softly.</summary>
    /// <param name="height">Above what it hops anyway, which takes its shadow along.</param>
    public static Tween LeapTo(this Actor actor, Vector2 place, float height = 0)
    {
        // So long the motion takes to leave the ground, and then to be back on it.
        const float crouch = 0.22f;
        const float flight = 0.52f;
        actor.Play("hop");
        return actor.JumpTo(place, height, flight, local: true).After(crouch);
    }
}
