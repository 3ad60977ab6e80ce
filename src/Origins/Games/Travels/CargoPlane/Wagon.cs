using static Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>It has the end of a word on its board. Touched, it says its letters; pulled, it takes the train along.</summary>
sealed class Wagon(Train train, Sprite look) : Handle(train), IChoice
{
    const float LetterSize = 0.95f;
    const float Room = 1.75f;
    const float CargoSize = 1.35f;

    static readonly Rgba steppedBack = "#D8C6A8";
    static readonly Item nothing = new("", null, null, null);

    // A third thing looks out behind the others.
    static readonly IReadOnlyList<Vector2> places =
    [
        new(-0.72f, TrainParts.Hay + 0.62f),
        new(0.72f, TrainParts.Hay + 0.62f),
        new(0, TrainParts.Hay + 1.3f),
    ];

    readonly TextRenderer text = new("", LetterSize) { Order = Countryside.Train + 7 };
    readonly SpriteRenderer lit = new(TrainParts.Lit) { Order = Countryside.Train + 3 };
    readonly List<StageObject> cargo = [];

    public Item Means { get; private set; } = nothing;

    public Vector2 Hay => Object.Position.AsVector2() + new Vector2(0, TrainParts.Hay);

    public Vector2 Board => Object.Position.AsVector2() + new Vector2(0, TrainParts.Board);

    /// <summary>The end of a word, or a whole one whose first few letters are new.</summary>
    public void Write(Item means, int first = 0)
    {
        Means = means;
        text.Text = means.Text;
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

    /// <summary>A whole word, or the names of its letters: three of them need not make a sound together.</summary>
    public Story Read()
    {
        foreach (
            var sound in Means.Audio != null
                ? [Means.Audio]
                : Means.Text.Select(letter => WordMedia.SoundOf($"{letter}"))
        )
            yield return sound.PlayInTurn();
    }

    /// <summary>Something heavy has come down.</summary>
    public void Sag() => Spring.Nudge(140);

    /// <summary>It looks out of the hay for the rest of the journey.</summary>
    public void Load(Item thing, Vector2 from)
    {
        var place = places[cargo.Count % places.Count];
        var loaded = new StageObject("Cargo", Object) { Position = new Vector3(from, 0) };
        loaded.PutItem(thing, CargoSize, Countryside.Train + (cargo.Count < 2 ? 2 : 1));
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
}
