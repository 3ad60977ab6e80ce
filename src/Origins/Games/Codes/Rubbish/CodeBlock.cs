using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>A word of Zovo's language. Touched, it is said.</summary>
/// <param name="home">Where it lies ready.</param>
sealed class CodeBlock(string code, Vector2 home) : InteractableObject
{
    readonly SpriteRenderer paper = new(Workshop.Codes[code]) { Order = Workshop.Blocks };

    public string Code => code;

    public Vector2 Place => Object.Position.AsVector2();

    public Action<CodeBlock>? Touched { get; set; }

    public Action<CodeBlock>? Dropped { get; set; }

    /// <summary>To a socket, or back to where it came from.</summary>
    public void Settle(Vector2? socket)
    {
        OriginalPosition = new Vector3(socket ?? home, 0);
        this.MoveTo(socket ?? home, 0.2f).Then(() => paper.Order = Workshop.Blocks);
    }

    /// <summary>Zovo reads it.</summary>
    public void Hop() => this.PunchScale(0.3f, 0.6f, vibrato: 3);

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(paper);
        Object.Add(new BoxCollider(1.35f, 1.35f));
        (Object.Position, OriginalPosition) = (new Vector3(home, 0), new Vector3(home, 0));
    }

    protected override void OnStartPointerDown()
    {
        Sounds.PickUp.Play();
        Touched?.Invoke(this);
    }

    protected override void OnDragStarted() => paper.Order = Beach.InHand;

    protected override void OnDragComplete() => Dropped?.Invoke(this);

    protected override void OnHoldInterrupted() => paper.Order = Workshop.Blocks;
}
