using Corvanta.Look;
using Corvanta.Look.Cast;

namespace Corvanta;

/// <summary>
/// The paper hand that shows a child what to do: <c>yield return hand.Tap(door);</c>. Its fingertip is on its object,
/// and its animator plays the <see cref="HandMoves"/>.
/// </summary>
public sealed partial class FUEHand : Component
{
    /// <summary>In front of all that a game shows in the default layer.</summary>
    public const int Order = 1000;

    const float Size = 1.3f;

    static readonly SoundTable lines = SoundTable.Named(nameof(FUEHand));

    Take? lastSaid;
    List<Take>? insteadOfUsual;

    /// <summary>The finger has come down for a tap.</summary>
    public event Action? callActionTapEvent;

    /// <summary>The finger has come down and is ready to be moved.</summary>
    public event Action? callActionStartDragEvent;

    /// <summary>It is out of sight again.</summary>
    public event Action? callActionEndAnimationEvent;

    /// <summary>To be named among a scene's needs.</summary>
    [BuiltIn("Prefabs/ScaffoldingHand")]
    public static Template Template { get; } =
        new("ScaffoldingHand", Build, PointingHand.Pole, lines, VadavizezasScaffoldingHand.Effects);

    public SoundSource audioSource => Object.Need<SoundSource>();

    public Animator Animator => Object.Need<Animator>();

    /// <summary>Switch it off where the game has words of its own for the hint.</summary>
    public bool Speaks { get; set; } = true;

    public List<Take> TapDialogue { get; } = [.. lines[nameof(TapDialogue)].Takes];

    public List<Take> DragDialogue { get; } = [.. lines[nameof(DragDialogue)].Takes];

    public List<Take> TraceDialogue { get; } = [.. lines[nameof(TraceDialogue)].Takes];

    public List<Take> WriteDialogue { get; } = [.. lines[nameof(WriteDialogue)].Takes];

    public List<Take> ColoringDialogue { get; } = [.. lines[nameof(ColoringDialogue)].Takes];

    /// <summary>A new hand, out of sight until it shows something.</summary>
    public static FUEHand Create(StageObject? parent = null) => Template.Copy(parent).Need<FUEHand>();

    [Operation]
    public void PlayTapDialogue() => Say(TapDialogue);

    [Operation]
    public void PlayDragDialogue() => Say(DragDialogue);

    [Operation]
    public void PlayTraceDialogue() => Say(TraceDialogue);

    [Operation]
    public void PlayWriteDialogue() => Say(WriteDialogue);

    [Operation]
    public void PlayColoringDialogue() => Say(ColoringDialogue);

    [Operation]
    public void CallTapAction() => Guard.Raise(callActionTapEvent, this);

    [Operation]
    public void CallLiftAction() => Lift(isDone: true);

    [Operation]
    public void CallStartDragAction() => Guard.Raise(callActionStartDragEvent, this);

    [Operation]
    public void CallEndAnimationAction() => Guard.Raise(callActionEndAnimationEvent, this);

    public void UpdateSpriteOrderBy(int val) => Object.AllInChildren<Renderer>().ForEach(part => part.Order += val);

    static void Build(StageObject root)
    {
        root.Put(HandMoves.Ring, new SpriteRenderer(PointingHand.Ring) { Order = Order - 1 }).Object.LocalScale =
            default;
        var arm = new StageObject(HandMoves.Arm, root) { LocalPosition = new Vector3(HandMoves.Below, 0) };
        var paper = new Actor(PointingHand.Pole)
        {
            Order = Order,
            HasShadow = false,
            Enabled = false,
        };
        // The pad of the finger touches, not the tip of its nail.
        arm.Put("Hand", paper, new Vector2(0, 0.12f)).Object.LocalScale = new Vector3(Size, Size, 1);
        paper.Play("still");
        root.Add(new SoundSource { Group = Mixer.Effects });
        root.Add(new FUEHand());
        root.Add(new VadavizezasScaffoldingHand());
        root.Add(new Animator(HandMoves.Chart));
    }

    void Say(List<Take> usual)
    {
        var dialogue = insteadOfUsual ?? usual;
        if (!Speaks || dialogue.Count == 0)
            return;
        lastSaid = dialogue.FindAll(take => take != lastSaid).Random() ?? dialogue[0];
        audioSource.Play(lastSaid.InAccent(Accents.Current));
    }
}
