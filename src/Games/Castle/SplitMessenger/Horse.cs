namespace Corvanta.Games.Castle.SplitMessengerGame;

/// <summary>Waits for its piece of the message, and carries it to the other court.</summary>
sealed class Horse(Puppet coat, int order, bool facesLeft) : InteractableObject
{
    // Where it can be tapped, if it faces right. Above its back is whoever stands behind it.
    static readonly Box trunk = new(new Vector2(-1.3f, 0), new Vector2(1.9f, 1.9f));
    static readonly Box head = new(new Vector2(0.6f, 1.9f), new Vector2(2.6f, 3.6f));

    static readonly Vector2 saddleAt = new(-0.02f, 1.03f);

    readonly Actor paper = new(coat) { Order = order, FacesLeft = facesLeft };

    /// <summary>Unless it has more to say, it only neighs.</summary>
    public Action<Horse> Touched { get; set; } =
        static horse =>
        {
            SplitMessengerAudioDB.HorseIndicate.Play();
            horse.Pulse();
        };

    public Place Saddle { get; } = new(Court.Saddle, Court.ShiningSaddle, order + 1, isFrame: true);

    public Card? Tile => Saddle.Piece as Card ?? Carried;

    /// <summary>It still has it, but the child may take it.</summary>
    public Card? Carried { get; set; }

    /// <summary>How often it has run towards the other court.</summary>
    public int Runs { get; set; }

    /// <summary>The child has tapped one for it before.</summary>
    public bool IsBroughtPiece => IsBroughtSomething;

    public Actor Paper => paper;

    public Beat Play(string motion) => paper.Play(motion);

    public Tween Pulse() => this.PunchScale(0.07f, 0.6f, vibrato: 4);

    public Tween GallopTo(Vector2 place, float seconds)
    {
        paper.Play("gallop");
        return this.MoveTo(place, seconds).Eased(Ease.InOutSine).Then(() => paper.Play("idle"));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        foreach (var part in new[] { trunk, head })
            Object.Add(new BoxCollider { Size = part.Size, Offset = new Vector2(facesLeft ? -1 : 1, 1) * part.Centre });
        Object.Add(paper);
        var saddle = paper.Pin("body").Put("Saddle", Saddle, saddleAt);
        // What is written on it is to be read.
        saddle.Object.LocalScale = new Vector3(facesLeft ? -1 : 1, 1, 1);
        saddle.Object.Add(new BoxCollider { Size = new Vector2(2.4f, 2), Offset = new Vector2(0.1f, 0) });
    }

    protected override void OnStartPointerDown() => Touched(this);
}
