namespace Corvanta.Games.Castle.KeysGame;

/// <summary>Fennel is ticklish, proud of every boot, and rolls better than he walks.</summary>
sealed class Hero(Puppet puppet) : InteractableObject
{
    const int InFrontOfDark = 26;

    // He turns about his belly.
    static readonly Vector2 belly = new(0, 1.2f);

    readonly Actor paper = new(puppet) { Order = InFrontOfDark };
    StageObject middle = null!;

    public event Action? Touched;

    public Beat Play(string motion) => paper.Play(motion);

    public void PutOn(string piece) => paper.Wear(piece);

    /// <summary>Where he wears it.</summary>
    public Vector2 PlaceOf(int piece) =>
        paper.PlaceOf(
            piece == 0 ? "head"
            : piece == 1 ? "body"
            : "legs"
        )
        + (
            piece == 0 ? 0.8f
            : piece == 1 ? 0.5f
            : 0.2f
        ) * Vector2.UnitY;

    public Vector2 Nose => paper.PlaceOf("mouth") + 0.42f * Vector2.UnitY;

    public int Order
    {
        set => paper.Order = value;
    }

    /// <summary>Head over heels, once.</summary>
    public Tween BounceTo(Vector2 place, float height, float seconds)
    {
        paper.HasShadow = false;
        middle.TurnBy(-360, seconds).Eased(Ease.Linear);
        return this.JumpTo(place, height, seconds).Eased(Ease.Linear);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new BoxCollider { Size = new Vector2(1.9f, 2.8f), Offset = new Vector2(0, 1.3f) });
        middle = new StageObject("Middle", Object) { LocalPosition = new Vector3(belly, 0) };
        middle.Put("Paper", paper.SpeaksAs("Fennel"), -belly);
    }

    protected override void OnStartPointerDown() => Touched?.Invoke();
}
