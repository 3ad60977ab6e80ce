namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>Something solid that feels a finger sweep across it.</summary>
interface ISwept
{
    Collider Solid { get; }

    /// <param name="isFirst">This finger has only just come to it.</param>
    void Sweep(Vector2 velocity, bool isFirst);
}

/// <summary>Tells things of a finger that sweeps across them, wherever it came down.</summary>
sealed class Sweep(Func<IEnumerable<ISwept>> things) : Component
{
    const float Reach = 0.3f;
    const float Grain = 0.25f;
    const float Slowest = 3;
    const float Fastest = 13;

    readonly HashSet<(Touch, ISwept)> felt = [];

    protected override void Update()
    {
        if (Input.Touches.Count == 0)
            felt.Clear();
        if (!InputController.InputAvailable || Clock.Delta == 0)
            return;
        foreach (var touch in Input.Touches)
        {
            var (from, to) = (Camera.Main.ToWorld(touch.Path[0]), Camera.Main.ToWorld(touch.Position));
            var velocity = (to - from) / Clock.Delta;
            if (velocity.Length() < Slowest)
                continue;
            velocity *= Math.Min(1, Fastest / velocity.Length());
            foreach (var thing in things().ToList())
                if (Meets(thing.Solid, from, to))
                    thing.Sweep(velocity, felt.Add((touch, thing)));
        }
    }

    static bool Meets(Collider solid, Vector2 from, Vector2 to)
    {
        var steps = (int)(Vector2.Distance(from, to) / Grain) + 1;
        return Enumerable
            .Range(0, steps + 1)
            .Select(step => Vector2.Lerp(from, to, step / (float)steps))
            .Any(place => solid.Contains(place) || Vector2.Distance(solid.Closest(place), place) < Reach);
    }
}
