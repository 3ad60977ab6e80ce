using Sounds = Corvanta.CatchThePet.CatchSounds;

namespace Corvanta.CatchThePet;

/// <summary>While the bunny hides, a pumpkin comes loose now and then, and rolls along the path. A tap makes it hop.</summary>
sealed class ObstacleSpawner : Component
{
    const float SpawnInterval = 9;
    const float RollingSeconds = 5;
    const float Size = 0.8f;
    const float Radius = 0.6f;

    static readonly Vector2 begin = Screen.Spot(2060, 1130);
    static readonly Vector2 end = Screen.Spot(-140, 1130);

    // Its middle, above the ground.
    static readonly Vector2 high = new(0, Radius);

    /// <summary>Until the bunny is caught.</summary>
    public Story Spawn()
    {
        for (var turn = 0; ; turn++)
        {
            yield return Wait.Seconds(SpawnInterval);
            var middle = new SortingGroup { Order = KitchenGarden.InFront - 1 };
            var pumpkin = Object.Put("Pumpkin", new Toy(() => Hop(middle)), begin).Sized(Size).Object;
            pumpkin.Add(new CircleCollider(Radius) { Offset = high });
            pumpkin.Put("Middle", middle, high);
            middle.Object.Put("Paper", new SpriteRenderer(KitchenGarden.Pumpkins[turn % 2]), -high);
            middle.TurnBy((begin.X - end.X) / (Size * Radius) * 180 / MathF.PI, RollingSeconds).Eased(Ease.Linear);
            pumpkin.MoveTo(end, RollingSeconds).Eased(Ease.Linear).Then(pumpkin.Destroy);
        }
    }

    static void Hop(SortingGroup pumpkin)
    {
        Sounds.ObstacleShake.Play();
        pumpkin.JumpTo(high, 0.9f, 0.5f, local: true);
    }
}
