namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>A part of the train: whoever pulls at it takes all of it along.</summary>
class Handle(Train train) : InteractableObject
{
    /// <summary>How it answers a finger, besides wobbling.</summary>
    public Action? Touched { get; set; }

    protected Train Train => train;

    protected Springy Spring { get; } = new();

    protected override void OnCreated()
    {
        base.OnCreated();
        (Root, AutoReturn) = (train.Object, false);
        Object.Add(Spring);
    }

    protected override void OnStartPointerDown()
    {
        Spring.Nudge(25);
        Touched?.Invoke();
    }

    protected override void OnDragStarted() =>
        train.Pulled = Object.GetInParents<Wagon>() is { Means.Text: not "" } wagon ? wagon : null;

    protected override Vector3 OnPostDrag(Vector3 position) => train.Follow(position);

    // Whoever pulls a wagon away from the parcel brings the next one.
    protected override void OnDragComplete()
    {
        var way = train.X - StartDragPosition.X;
        var missing = train.Pulled is { } pulled ? train.Landing - pulled.Object.Position.X : 0;
        if (Math.Abs(way) > 0.25f * TrainParts.WagonsApart && Math.Abs(missing) > Math.Abs(missing + way))
            train.RollOn(Math.Sign(way));
        else
            train.Settle();
    }
}
