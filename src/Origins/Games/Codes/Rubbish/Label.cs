using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>A sign that a bin still lacks. Touched, it says what it shows.</summary>
sealed class Label(string value, Vector2 place, Action<Label> touched, Func<Label, bool> dropped) : InteractableObject
{
    readonly SortingGroup paper = new() { Order = Beach.Hanging + 2 };

    public string Value => value;

    public Vector2 Place => Object.Position.AsVector2();

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(paper);
        Object.Add(new SpriteRenderer(Board.Card));
        Object.Add(new BoxCollider(1.4f, 1.4f));
        TalkingBin.PutSign(Object, Flotsam.SignOf(value), new Vector2(0, -0.42f), order: 1);
        OriginalPosition = new Vector3(place, 0);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.PickUp.Play();
        touched(this);
    }

    protected override void OnDragStarted() => paper.Order = Beach.InHand;

    protected override void OnDragComplete()
    {
        paper.Order = Beach.Hanging + 2;
        if (!dropped(this))
            base.OnDragComplete();
    }

    protected override void OnHoldInterrupted() => paper.Order = Beach.Hanging + 2;
}
