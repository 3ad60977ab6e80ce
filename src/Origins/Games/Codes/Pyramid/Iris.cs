/*
 * Shifts the iris inside its eye towards the pointer in each update, and never further than Reach
 * from the middle.
 */
namespace Corvanta.Games.Codes.Pyramid;

/// <summary>The sphinx looks at the child's finger.</summary>
sealed class Iris : Component
{
    const float Reach = 0.16f;
    const float FromAfar = 4;

    protected override void OnCreated() => Object.Add(new SpriteRenderer(Sphinx.Iris) { Order = Desert.Wall + 4 });

    protected override void Update()
    {
        var way = (Input.InWorld - Object.Parent!.Position.AsVector2()) / FromAfar;
        // With the finger 2 away the shift is 2 / 4 * 0.16 = 0.08; from 4 on it stays 0.16.
        Object.LocalPosition = new Vector3(way / Math.Max(1, way.Length()) * Reach, 0);
    }
}
