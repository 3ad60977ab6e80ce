namespace Corvanta.Games.Castle.KeysGame;

/// <summary>Locked until its key is whole. A tag on its lid shows the word of the key.</summary>
/// <param name="sign">For want of a picture.</param>
sealed class Chest(Lair lair, Question question, Sprite sign, int order) : InteractableObject
{
    static readonly Vector2 lid = new(0, 3.08f);

    readonly SpriteRenderer paper = new(lair.Closed) { Order = order };
    readonly SpriteRenderer front = new(lair.OpenFront) { Order = order + 2, Enabled = false };
    readonly SpriteRenderer tag = new(lair.Tag) { Order = order + 1 };

    public event Action<Chest>? Touched;

    public Question Question => question;

    public Sprite Sign => sign;

    public bool IsOpen { get; private set; }

    public Vector2 Lock => Object.ToWorld(new Vector3(0, 1.2f, 0)).AsVector2();

    public Vector2 Rim => Object.ToWorld(new Vector3(0, 1.3f, 0)).AsVector2();

    /// <summary>What comes out of it is drawn in this order at first.</summary>
    public int Inside => order + 1;

    public bool Shines
    {
        set =>
            paper.Sprite =
                IsOpen ? lair.Open
                : value ? lair.Shining
                : lair.Closed;
    }

    public Tween Hop()
    {
        this.PunchScale(new Vector2(0.07f, -0.09f), 0.5f, vibrato: 4);
        return this.JumpUp(0.35f, 0.35f);
    }

    public void Unlock()
    {
        IsOpen = front.Enabled = true;
        Shines = false;
        tag.ScaleTo(0, 0.3f).Eased(Ease.InBack);
        this.PunchScale(new Vector2(-0.06f, 0.12f), 0.6f, vibrato: 4);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new BoxCollider { Size = new Vector2(2.9f, 2.7f), Offset = new Vector2(0, 1.3f) });
        Object.Add(paper);
        Object.Put("Front", front);
        Object.Put("Tag", tag, lid).Sized(0.8f);
        if (question.Wanted.Image is { } picture)
            tag.Object.PutPicture(picture, size: 1.3f, order: order + 2);
        else
            tag.Object.Put("Sign", new SpriteRenderer(sign) { Order = order + 2 });
    }

    protected override void OnStartPointerDown() => Touched?.Invoke(this);
}
