namespace Corvanta.Games.Castle.KeysGame;

/// <summary>A piece of his armour, out of its chest. The child puts it on him, wherever it likes.</summary>
sealed class Garment(Sprite picture, Hero hero) : InteractableObject
{
    const float Reach = 1.6f;

    readonly SpriteRenderer paper = new(picture);

    public bool IsTaken { get; private set; }

    /// <summary>Where on him it was put, from his head to his feet. None if it was only tapped.</summary>
    public int? PutOn { get; private set; }

    public int Order
    {
        set => paper.Order = value;
    }

    /// <summary>It hangs there, and waits to be taken.</summary>
    public void Offer()
    {
        (Draggable, DropTarget, OriginalPosition) = (true, hero.Object, Object.Position);
        paper.ScaleTo(1.15f, 0.4f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    /// <summary>From now on it goes by itself.</summary>
    public void Keep()
    {
        ResetCurrentObject();
        (IsTaken, Draggable, DropTarget) = (true, false, null);
        Tweens.Of(paper.Object).Kill();
        paper.ScaleTo(1, 0.2f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Put("Paper", paper);
    }

    protected override void OnStartPointerDown() => NakedKnightAudioDB.armorTap.Play();

    protected override void OnDragComplete()
    {
        var nearest = Enumerable.Range(0, HeroPuppet.Armour.Length).MinBy(DistanceTo);
        if (DistanceTo(nearest) > Reach)
        {
            base.OnDragComplete();
            return;
        }
        (PutOn, IsTaken) = (nearest, true);
    }

    protected override void OnDragPointerUpComplete() => IsTaken = true;

    float DistanceTo(int place) => Vector2.Distance(Object.Position.AsVector2(), hero.PlaceOf(place));
}
