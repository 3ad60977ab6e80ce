namespace Corvanta.Stage;

/// <summary>Where a test's <see cref="Finger"/> goes: an object, a component's object, or virtual pixels.</summary>
public readonly record struct Aim(Vector2 Pixels)
{
    public static implicit operator Aim(Vector2 pixels) => new(pixels);

    /// <summary>A place where it can be touched; if there is none, its centre.</summary>
    public static implicit operator Aim(StageObject target) => new(Sight.Reach(target) ?? Sight.Centre(target));

    public static implicit operator Aim(Component target) => target.Object;

    /// <summary>A place in the world, as the main camera shows it.</summary>
    public static Aim World(float x, float y) => new(Camera.Main.ToScreen(new Vector2(x, y)));
}
