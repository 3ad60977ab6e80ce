namespace Corvanta.Zadarid.StoryBooks;

/// <summary>
/// A leaf, bound along the y axis, that is rolled over so far that its outer edge has come to where it is held. The roll
/// gets tighter towards the binding.
/// </summary>
readonly struct Fold
{
    const float WidestRoll = 0.55f;

    // What is nearer to the eye is seen a little larger, and higher up.
    const float Nearness = 0.018f;
    const float Rise = 0.05f;

    readonly Vector2 middle;
    readonly Vector2 outwards;
    readonly float radius;

    /// <param name="page">Width and height of the leaf.</param>
    /// <param name="grip">The height at which its edge is held.</param>
    /// <param name="tip">Where that has come to. Paper does not stretch, so it may end up nearer.</param>
    public Fold(Vector2 page, float grip, Vector2 tip)
    {
        var edge = new Vector2(page.X, grip);
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(0, page.Y / 2), new(0, -page.Y / 2)])
        {
            var longest = Vector2.Distance(edge, corner);
            if (Vector2.Distance(tip, corner) is var now && now > longest)
                tip = corner + (tip - corner) * (longest / now);
        }
        var way = edge - tip;
        outwards = way.Length() < 0.01f ? Vector2.UnitX : Vector2.Normalize(way);
        middle = (edge + tip) / 2;
        var room = Math.Min(
            Vector2.Dot(middle - new Vector2(0, page.Y / 2), outwards),
            Vector2.Dot(middle + new Vector2(0, page.Y / 2), outwards)
        );
        radius = Math.Clamp(Math.Min(room, way.Length() / 2) * 2 / MathF.PI, 0.001f, WidestRoll);
    }

    /// <summary>Where the roll begins and ends, measured by <see cref="At"/>.</summary>
    public float Start => -MathF.PI * radius / 2;

    public float End => MathF.PI * radius / 2;

    /// <summary>How far a place of the flat leaf lies beyond its middle line.</summary>
    public float At(Vector2 place) => Vector2.Dot(place - middle, outwards);

    /// <summary>By how much the paper has turned over there: from 0 to a half turn.</summary>
    public float TurnAt(float distance) => Math.Clamp((distance - Start) / radius, 0, MathF.PI);

    public Vector2 Bent(Vector2 place)
    {
        var distance = At(place);
        if (distance <= Start)
            return place;
        var turn = TurnAt(distance);
        var along = Start + radius * MathF.Sin(turn) - Math.Max(0, distance - End);
        var height = radius * (1 - MathF.Cos(turn));
        var seen = place + outwards * (along - distance);
        return seen * (1 + Nearness * height) + new Vector2(0, Rise * height);
    }
}
