namespace Corvanta.Zadarid.StoryBooks;

/// <summary>What is drawn where a finger has touched a page wobbles for a moment.</summary>
sealed class Jelly
{
    const float Seconds = 1.1f;
    const float Reach = 2.2f;
    const float Strength = 0.55f;
    const float Swings = 2.5f;

    // The edges of the page stay where they are.
    const float Rim = 0.6f;

    Vector2 middle;
    double begun = double.NegativeInfinity;

    public bool IsStill => Clock.Time - begun >= Seconds;

    public void Touch(Vector2 place) => (middle, begun) = (place, Clock.Time);

    /// <param name="page">The whole double page.</param>
    public Vector2 Bent(Vector2 place, Vector2 page)
    {
        var away = place - middle;
        var nearness = Math.Max(0, 1 - away.LengthSquared() / (Reach * Reach));
        var room = Math.Min(page.X / 2 - Math.Abs(place.X), page.Y / 2 - Math.Abs(place.Y));
        var time = (float)(Clock.Time - begun) / Seconds;
        var swell = Strength * (1 - time) * MathF.Cos(time * Swings * MathF.Tau);
        return place + away * new Vector2(swell, -swell) * nearness * nearness * Math.Clamp(room / Rim, 0, 1);
    }
}
