/*
 * Turns a globe by a spin that a drag sets and Update wears down. A press stops both the spin and
 * a running journey; a tapped pin starts a journey through Visit, and Update keeps its hands off
 * until that is over.
 */
namespace Corvanta.Tools;

/// <summary>A globe to spin with the finger. A tapped pin comes to the front.</summary>
sealed class Planet : Component, IPressed, IDragged
{
    const float DegreesPerPixel = 0.2f;

    static readonly GlobePlace[] homes =
    [
        new(-100, 40),
        new(-60, -10),
        new(0, 52),
        new(20, 5),
        new(78, 22),
        new(105, 35),
        new(135, -25),
        new(-150, 62),
    ];

    Tween? travel;
    /// <summary>
    /// In pixels per frame, as a drag reports it. The start value turns the globe by 0.2 degrees a
    /// frame.
    /// </summary>
    Vector2 spin = new(-1, 0);

    Sphere Globe => Object.Need<Sphere>();

    public void OnPressed(Pointer pointer)
    {
        travel?.Kill();
        spin = default;
    }

    public void OnDragged(Pointer pointer) => spin = pointer.Delta;

    protected override void OnFirstFrame()
    {
        foreach (var home in homes)
        {
            var pin = Globe.Mark("Pin", home, height: 0.03f);
            pin.Add(new SpriteRenderer(TricksScenery.Pin));
            pin.Add(new Tappable { Tapped = { () => Visit(home) } });
        }
    }

    protected override void Update()
    {
        if (travel is { IsOver: false } || spin == default)
            return;
        var turn =
            Angles.Turn(0)
            * Quaternion.CreateFromAxisAngle(Vector3.UnitY, -float.DegreesToRadians(spin.X * DegreesPerPixel))
            * Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(spin.Y * DegreesPerPixel));
        // The turn stands on the left, so it goes around the fixed axes and not the globe's own,
        // and a drag keeps its direction however the globe lies. Normalizing stops rounding errors
        // from piling up.
        Globe.Ball.LocalRotation = Quaternion.Normalize(turn * Globe.Ball.LocalRotation);
        // A spin of 10 pixels falls below 1 after 76 frames, and then goes on sideways at 1 in the
        // direction it had.
        spin *= 0.97f;
        if (spin.Length() < 1)
            spin = new Vector2(spin.X < 0 ? -1 : 1, 0);
    }

    void Visit(GlobePlace home)
    {
        // Otherwise the old spin would carry the pin away again after the journey.
        spin = default;
        travel = Globe.Show(home, 1);
    }
}
