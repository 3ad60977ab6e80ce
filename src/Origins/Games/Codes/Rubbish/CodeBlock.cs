using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>A word of Zovo's language. Touched, it is said.</summary>
/// <param name="home">Where it lies ready.</param>
sealed class CodeBlock(string code, Vector2 home, float size) : InteractableObject
{
    const float Breadth = 1.4f;

    readonly SpriteRenderer paper = new(Workshop.Codes[code]) { Order = Workshop.Blocks };
    bool isNamed;

    public string Code => code;

    public Vector2 Place => Object.Position.AsVector2();

    public Action<CodeBlock>? Touched { get; set; }

    public Action<CodeBlock>? Dropped { get; set; }

    public int Order
    {
        set => paper.Order = value;
    }

    /// <summary>To a socket, or back to where it came from.</summary>
    public void Settle(Vector2? socket)
    {
        OriginalPosition = new Vector3(socket ?? home, 0);
        this.MoveTo(socket ?? home, 0.2f).Then(() => paper.Order = Workshop.Blocks);
    }

    /// <summary>Zovo reads it.</summary>
    public void Hop(float seconds = 0.6f) => this.PunchScale(0.3f, seconds, vibrato: 3);

    /// <summary>"I am the one!"</summary>
    public void Call() => this.JumpTo(OriginalPosition, 0.6f, 1.8f, hops: 4);

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(paper);
        Object.Add(new BoxCollider(Breadth, Breadth));
        (Object.Position, OriginalPosition) = (new Vector3(home, 0), new Vector3(home, 0));
        Object.LocalScale = OriginalSize = new Vector3(size, size, 1);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.PickUp.Play();
        // The hand may have to show it more than once.
        if (!IsShown || !isNamed)
            Touched?.Invoke(this);
        isNamed |= IsShown;
    }

    protected override void OnDragStarted() => paper.Order = Beach.InHand;

    protected override void OnDragComplete() => Dropped?.Invoke(this);

    protected override void OnHoldInterrupted() => paper.Order = Workshop.Blocks;
}
