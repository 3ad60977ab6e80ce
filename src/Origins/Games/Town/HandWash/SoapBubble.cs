/*
 * Floats a bubble along and destroys it when its way ends or a finger presses it. With Drift set,
 * Germ.FloatOff follows it and sends its germ down once it is destroyed.
 */
namespace Corvanta.Games.Town.HandWash;

/// <summary>It rises, and bursts at a touch, or by itself.</summary>
sealed class SoapBubble : InteractableObject
{
    /// <summary>Somebody is in it: it is large, and drifts so far.</summary>
    public Vector2? Drift { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        var size = Drift == null ? Chance.Range(0.8f, 1.5f) : 1.6f;
        var seconds = Drift == null ? Chance.Range(3.5f, 5) : Chance.Range(5.5f, 7.5f);
        // Without Drift it strays up to 1.2 to either side and climbs at least 5; otherwise it
        // goes just as far as told.
        var way = Drift ?? new Vector2(Chance.Range(-1.2f, 1.2f), Chance.Range(5, 8f));
        Object.LocalScale = new Vector3(0.1f, 0.1f, 1);
        Object.Add(new SpriteRenderer(Washroom.Bubble) { Order = Washroom.InFront });
        Object.Add(new CircleCollider { Radius = 0.6f });
        this.ScaleTo(size, 0.6f).Eased(Ease.OutBack);
        this.MoveBy(way, seconds).Then(Burst);
    }

    protected override void OnStartPointerDown() => Burst();

    void Burst()
    {
        WashSounds.SFX_BubblePop.Play();
        Particles.Burst(ParticleKind.Splash with { Burst = 8 }, Object.Position.AsVector2());
        Object.Destroy();
    }
}
