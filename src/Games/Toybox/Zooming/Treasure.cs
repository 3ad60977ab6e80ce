namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>A letter or sound on the way. Tapped or reached, it is heard.</summary>
sealed class Treasure(StandardPhonemeData sound, Journey journey, LetterColours colours) : InteractableObject
{
    // Whoever fetches it never covers what is read.
    const int Order = Traveller.Order + 5;

    readonly Lettering lettering = new(colours, 1.05f, new Vector2(1.15f, 1));
    readonly SpriteRenderer rays = new(journey.Rays) { Order = Order - 1 };

    /// <summary>Of the way, where it lies.</summary>
    public float Share { get; init; }

    /// <summary>The next to be fetched shines.</summary>
    public bool IsNext
    {
        set => rays.Object.IsOn = value;
    }

    public Beat Read() => lettering.Read(sound.Audio);

    /// <summary>On board it goes.</summary>
    public Tween FlyInto(IPlaced traveller)
    {
        IsNext = false;
        Object.SetParent(traveller.Object);
        this.ScaleTo(0.1f, 0.35f).Eased(Ease.InQuad);
        return this.JumpTo(Vector2.Zero, 0.8f, 0.35f, local: true).Then(() => Object.IsOn = false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Put("Rays", rays);
        Object.Put("Ring", new SpriteRenderer(journey.Ring) { Order = Order });
        Object.Put("Text", lettering);
        lettering.Order = Order + 1;
        lettering.Write(sound.Text, taught: "");
        rays.TurnBy(360, 24).Eased(Ease.Linear).AddingUp().Forever();
        IsNext = false;
        Object.LocalScale = default;
        this.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }

    // On a rocket's back, too, it stays upright.
    protected override void LateUpdate()
    {
        base.LateUpdate();
        Object.Angle = 0;
    }

    protected override void OnStartPointerDown() => Read();
}
