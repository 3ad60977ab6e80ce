namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Waits on the pavement for a row of parcels, and balances them all on her head.</summary>
sealed class Customer(Puppet looks) : InteractableObject
{
    const int Order = 30;
    const float Size = 1.5f;
    const float ParcelSize = 0.5f;

    // From the pivot of her head to where the first parcel stands, and from one to the next.
    const float Crown = 1.32f;
    const float Step = 0.5f;

    readonly Actor paper = new(looks) { Order = Order };
    int parcels;

    public Beat Play(string motion) => paper.Play(motion);

    /// <summary>She gives way under each.</summary>
    public Tween Take(Slot parcel)
    {
        const float seconds = 0.45f;
        parcel.Glows = false;
        parcel.Object.SetParent(paper.Pin("head"));
        parcel.ScaleTo(ParcelSize, seconds);
        // None stands quite straight.
        var place = new Vector2(parcels % 2 == 0 ? 0.05f : -0.06f, Crown + Step * parcels++);
        return parcel
            .JumpTo(place, 0.5f, seconds, local: true)
            .Then(() =>
            {
                paper.PunchScale(new Vector2(0.07f, -0.1f), 0.5f, vibrato: 5);
                paper.Pin("head").PunchTurn(parcels % 2 == 0 ? 5 : -5, 0.7f, vibrato: 4);
            });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Put("Paper", paper).Sized(Size);
        Object.Add(new BoxCollider(2, 2.8f) { Offset = new Vector2(0, 1.4f) });
    }

    protected override void OnStartPointerDown() => paper.Play("hop");
}
