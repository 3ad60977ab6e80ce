namespace Corvanta.LoadingScreens;

/// <summary>Falls, and grows on its way, until the hero meets it.</summary>
/// <param name="speedMove">In units a second.</param>
sealed class Star(Sprite picture, float speedMove) : Component, ITriggerEntered
{
    const float GroundLevel = -3;
    const float BeyondSight = -10;
    const float Turn = 70;

    float distance;

    public event Action<Star>? Met;

    public Sprite Picture => picture;

    void ITriggerEntered.OnTriggerEntered(Collider other)
    {
        if (other.Object.Name == "Pellix")
            Met?.Invoke(this);
    }

    protected override void OnCreated()
    {
        distance = Object.LocalPosition.Y - GroundLevel;
        Object.LocalScale = default;
        Object.Put("Paper", new SpriteRenderer(picture));
        Object.Add(new CircleCollider(0.5f) { IsTrigger = true });
        // Whoever taps a star sends the hero there.
        Object.Add(Cue.Tap().While(() => Object.Position.Y > GroundLevel));
    }

    protected override void Update()
    {
        Object.LocalPosition -= speedMove * Clock.Delta * Vector3.UnitY;
        Object.LocalScale = Vector3.Lerp(Object.LocalScale, Vector3.One, 3 * speedMove / distance * Clock.Delta);
        Object.LocalAngle += Turn * Clock.Delta;
        if (Object.LocalPosition.Y < BeyondSight)
            Object.Destroy();
    }
}
