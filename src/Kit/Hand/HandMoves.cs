using Corvanta.Look;

namespace Corvanta.Kit;

/// <summary>The states of the <see cref="FUEHand"/>. Each comes up from below the stage and goes back there.</summary>
public static class HandMoves
{
    public const string Tap = "TapHand";
    public const string TapAndHold = "TapAndHoldHand";
    public const string Drag = "DragAndDropHand";
    public const string Write = "DragAndDropHandWrite";
    public const string Colouring = "DragAndDropHandColoring";
    public const string Away = "Away";

    /// <summary>The share of a drag's state at which the finger lets go.</summary>
    public const float Release = 0.85f;

    internal const string Arm = "HandParent";
    internal const string Hand = "HandParent/Hand";
    internal const string Ring = "Ring";

    /// <summary>The share of a drag's state by which the finger has taken hold.</summary>
    internal const float Grip = 0.2f;

    const float Lean = 14;
    const float Touches = 1.1f;
    const float DragSeconds = 7;
    const float Leaving = 1;
    const float Pressed = 0.9f;

    internal static readonly Vector2 Below = new(2.7f, -11);
    static readonly Vector2 hovering = new(0.12f, -0.5f);
    static readonly Vector2 drawnBack = new(0.2f, -0.75f);

    internal static StateChart Chart { get; } =
        StateChart.Of(
            new KeyedClip("Waiting"),
            Tapping(Tap, held: 0.3f),
            Tapping(TapAndHold, held: 2),
            Dragging(Drag, nameof(FUEHand.PlayDragDialogue)),
            Dragging(Write, nameof(FUEHand.PlayWriteDialogue)),
            Dragging(Colouring, nameof(FUEHand.PlayColoringDialogue)),
            new KeyedClip(Away)
                .Part(Arm)
                .Move((0.3f, Below, Ease.InQuad))
                .Part(Ring)
                .Scale((0.1f, 0))
                .Part(Hand)
                .Steps<Actor, bool>(Show, (0.3f, false))
        );

    static KeyedClip Tapping(string name, float held) =>
        Pressing(name, Touches + held, lingering: 0.4f)
            .Calling(0.2f, nameof(FUEHand.PlayTapDialogue))
            .Calling(Touches, nameof(VadavizezasScaffoldingHand.PlaySound), 0)
            .Calling(Touches, nameof(FUEHand.CallTapAction))
            .Calling(Touches + held, nameof(FUEHand.CallLiftAction));

    static KeyedClip Dragging(string name, string dialogue) =>
        Pressing(name, DragSeconds * Release, lingering: DragSeconds * (1 - Release) - Leaving)
            .Calling(0.2f, dialogue)
            .Calling(Touches, nameof(VadavizezasScaffoldingHand.PlaySound), 1)
            .Calling(Touches + 0.15f, nameof(FUEHand.CallStartDragAction))
            .Calling(DragSeconds * Release + 0.05f, nameof(VadavizezasScaffoldingHand.PlaySound), 2);

    static KeyedClip Pressing(string name, float lifts, float lingering)
    {
        var (lifted, gone) = (lifts + 0.3f, lifts + lingering + Leaving);
        return new KeyedClip(name)
            .Part(Arm)
            .Move(
                (0, Below),
                (0.65f, hovering, Ease.OutCubic),
                (Touches - 0.15f, drawnBack),
                (Touches, Vector2.Zero, Ease.InQuad),
                (lifts, Vector2.Zero),
                (lifted, hovering, Ease.OutQuad),
                (lifted + lingering, hovering),
                (gone, Below, Ease.InCubic)
            )
            .Turn((0, Lean - 8), (0.6f, Lean + 3), (Touches, Lean), (lifts, Lean), (lifted, Lean + 2), (gone, Lean - 5))
            .Scale((0, 1), (Touches - 0.15f, 1.08f), (Touches, Pressed, Ease.InQuad), (lifts, Pressed), (lifted, 1.04f))
            .Part(Ring)
            .Scale(
                (0, 0),
                (Touches, 0),
                (Touches + 0.2f, 1.15f, Ease.OutBack),
                (lifts, 1.15f),
                (lifted, 0, Ease.InBack)
            )
            .Part(Hand)
            .Steps<Actor, bool>(Show, (0, true), (gone, false))
            .Calling(gone, nameof(FUEHand.CallEndAnimationAction));
    }

    static void Show(Actor paper, bool isShown) => paper.Enabled = isShown;
}
