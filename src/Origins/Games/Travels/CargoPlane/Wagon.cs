using static Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>It has the end of a word on its board. Pulled, it takes the train along; tapped, it rolls there by itself.</summary>
sealed class Wagon(Train train, Sprite look) : Handle(train), IChoice
{
    const float LetterSize = 0.95f;
    const float Room = 1.75f;
    const float CargoSize = 1.35f;

    static readonly Rgba steppedBack = "#D8C6A8";
    static readonly Item nothing = new("", null, null, null);

    readonly TextRenderer text = new("", LetterSize) { Order = Countryside.Train + 7 };
    readonly SpriteRenderer lit = new(TrainParts.Lit) { Order = Countryside.Train + 3 };
    readonly List<StageObject> cargo = [];
    bool wasShown;

    public Item Means { get; private set; } = nothing;

    /// <summary>The child has chosen it without pulling.</summary>
    public Action<Wagon>? Chosen { get; set; }

    public Vector2 Hay => Object.Position.AsVector2() + new Vector2(0, TrainParts.Hay);

    public Vector2 Board => Object.Position.AsVector2() + new Vector2(0, TrainParts.Board);

    /// <summary>The letters of its board, of which the first few may be new.</summary>
    public void Write(Item means, string? whole = null, int first = 0)
    {
        Means = means;
        text.Text = whole ?? means.Text;
        text.Size = LetterSize;
        text.Size *= Math.Min(1, Room / Math.Max(0.1f, text.Width));
        text.Colour = Colour.Ink;
        text.Tint(0, text.Text.Length, null);
        if (first > 0)
            text.Tint(0, first, Colour.Coral);
        if (text.Text != "")
            text.PunchScale(0.3f, 0.5f, vibrato: 5);
    }

    public void Wipe() => Write(nothing);

    /// <summary>Something heavy has come down.</summary>
    public void Sag() => Spring.Nudge(140);

    /// <summary>It looks out of the hay for the rest of the journey.</summary>
    public void Load(Item thing, Vector2 from)
    {
        var place = new Vector2(cargo.Count % 2 == 0 ? -0.72f : 0.72f, TrainParts.Hay + 0.62f);
        var loaded = new StageObject("Cargo", Object) { Position = new Vector3(from, 0) };
        loaded.PutItem(thing, CargoSize, Countryside.Train + 2);
        loaded.Add(new BoxCollider { Size = new(1.3f) });
        loaded.Add(new Handle(Train) { Touched = () => thing.Audio.PlayAside() });
        loaded.JumpTo(place, 1.6f, 0.7f, local: true);
        // Who is in it already is glad of company.
        foreach (var other in cargo)
            other.JumpUp(0.5f, 0.5f, local: true).After(0.6f);
        cargo.Add(loaded);
    }

    /// <summary>Somebody has landed among it.</summary>
    public void TossCargo()
    {
        foreach (var thing in cargo)
            thing.JumpUp(Chance.Range(0.5f, 1.1f), 0.7f, local: true);
    }

    void IChoice.Show(Help help)
    {
        lit.Object.IsOn = help == Help.PointOut;
        text.Colour = help == Help.StepBack ? steppedBack : Colour.Ink;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Up to the next one: where they are coupled, a finger can pull, too.
        Object.Add(new BoxCollider { Size = new(TrainParts.WagonsApart, 2.1f), Offset = new(0, 1) });
        Object.Put("Inside", new SpriteRenderer(TrainParts.Inside) { Order = Countryside.Train });
        Object.Put("Lit", lit).Object.IsOn = false;
        Object.Put("Front", new SpriteRenderer(look) { Order = Countryside.Train + 5 });
        Object.Put("Text", text, new Vector2(0, TrainParts.Board));
    }

    protected override void OnStartPointerDown()
    {
        base.OnStartPointerDown();
        Knock.Play();
    }

    // Who taps it while the paper hand pulls at it has understood.
    public override void OnPointerDown(Pointer pointer)
    {
        wasShown = IsShown && !pointer.IsHelping;
        base.OnPointerDown(pointer);
    }

    public override void OnPointerUp(Pointer pointer)
    {
        base.OnPointerUp(pointer);
        if (wasShown && !pointer.IsHelping)
            OnDragPointerUpComplete();
    }

    protected override void OnDragPointerUpComplete() => Chosen?.Invoke(this);
}
