namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Waits on the pavement for a row of parcels, and balances them all on her head.</summary>
sealed class Customer(Puppet looks) : InteractableObject
{
    const int Order = 30;
    const float Size = 1.5f;
    const float ParcelSize = 0.56f;
    const float GiftSize = 1.15f;

    // From the pivot of her head to where the first parcel stands, and from one to the next.
    const float Crown = 1.32f;
    const float Step = 0.56f;
    const float BelowGift = 0.12f;

    readonly Actor paper = new(looks) { Order = Order };
    readonly List<Slot> parcels = [];

    public Beat Play(string motion) => paper.Play(motion);

    /// <summary>She gives way under each.</summary>
    public Tween Take(Slot parcel)
    {
        const float seconds = 0.45f;
        parcel.Glows = false;
        parcel.Object.SetParent(paper.Pin("head"));
        parcel.ScaleTo(ParcelSize, seconds);
        parcels.Add(parcel);
        return parcel.JumpTo(PlaceOf(parcels.Count - 1), 0.5f, seconds, local: true).Then(GiveWay);
    }

    /// <summary>What is in this one comes to sit on top of all the others.</summary>
    public Story Open(Slot parcel)
    {
        yield return parcel.PunchTurn(18, 0.6f, vibrato: 8);
        GMJumpAudioDB.NAME.OutroSFX.Play();
        Particles.Burst(ParticleKind.Confetti, parcel.Object.Position.AsVector2());
        parcel.Unwrap();
        parcels.Remove(parcel);
        foreach (var (i, other) in parcels.Index())
            other.MoveTo(PlaceOf(i), 0.4f, local: true).Eased(Ease.InQuad);
        parcel.ScaleTo(GiftSize, 0.6f).Eased(Ease.OutBack);
        yield return parcel
            .JumpTo(PlaceOf(parcels.Count) + new Vector2(0, BelowGift), 0.9f, 0.6f, local: true)
            .Then(GiveWay);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Put("Paper", paper).Sized(Size);
        Object.Add(new BoxCollider(2, 2.8f) { Offset = new Vector2(0, 1.4f) });
    }

    protected override void OnStartPointerDown() => paper.Play("hop");

    // None stands quite straight.
    static Vector2 PlaceOf(int parcel) => new(parcel % 2 == 0 ? 0.05f : -0.06f, Crown + Step * parcel);

    void GiveWay()
    {
        var lean = parcels.Count % 2 == 0 ? -5 : 5;
        paper.PunchScale(new Vector2(0.07f, -0.1f), 0.5f, vibrato: 5);
        paper.Pin("head").PunchTurn(lean, 0.7f, vibrato: 4);
    }
}
