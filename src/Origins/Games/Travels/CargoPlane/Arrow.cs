namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>As long as it is pressed, the train rolls this way, and on to the next wagon at least.</summary>
sealed class Arrow(Train train, int way) : InteractableObject
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(Countryside.Arrow) { Order = Countryside.Buttons, FlipX = way < 0 });
    }

    protected override void OnStartPointerDown()
    {
        OriginAudioDataAirdrop.ArrowPressed.Play();
        this.ScaleTo(0.92f, 0.08f);
        train.Push(way);
    }

    protected override void OnPointerUpComplete() => Release();

    protected override void OnHoldInterrupted() => Release();

    void Release()
    {
        this.ScaleTo(1, 0.15f).Eased(Ease.OutBack);
        train.StopPushing();
    }
}
