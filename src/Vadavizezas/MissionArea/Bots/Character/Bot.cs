using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.BotSystem;

public enum BotState
{
    /// <summary>Covered, but for a glimpse now and then.</summary>
    HIDDEN,

    /// <summary>Looks out of its piece of scenery.</summary>
    PLAIN,
    REVEALED,

    /// <summary>Stands on the ground, away from all scenery.</summary>
    OPEN,
}

/// <summary>A bot that plays hide-and-seek, with its feet on its object. It makes one move at a time.</summary>
public sealed partial class Bot : InteractableObject
{
    // In units of the world, however small the bot is: a small finger needs as much.
    const float LeastReach = .75f;

    SortingGroup sorting = null!;
    SortingGroup uncovered = null!;
    CircleCollider touch = null!;
    Actor figure = null!;
    BotGenerator? generator;
    Routine? move;
    int animIndex = 1;

    Bot() => (Draggable, AutoReturn) = (false, false);

    public static Template Template { get; } = Make("Bot", isPuzzleBot: false);

    public static Template PuzzleTemplate { get; } = Make("Puzzle bot", isPuzzleBot: true);

    public BotState State { get; private set; }

    /// <summary>The piece of scenery that it hides in; none in the open.</summary>
    public TagData? TagData => hideout?.Tags;

    public float Height => BotFigure.Height * Object.Scale.Y;

    /// <summary>The tip of its curl.</summary>
    public StageObject AntennaGlow { get; private set; } = null!;

    public Animator Animator { get; private set; } = null!;

    public BotAnims BotAnim { get; private set; } = null!;

    /// <summary>A tap finds it.</summary>
    public bool IsInteractable { get; private set; }

    public bool IsPuzzleBot { get; private init; }

    /// <summary>It is hopping.</summary>
    public bool IsMoving { get; private set; }

    public bool IsGivingOption { get; private set; }

    /// <summary>Chooses its colour and its habits. A bot that comes back from a game is given the same again.</summary>
    public int Variant
    {
        get => animIndex;
        set => BotFigure.Paint(Object, animIndex = value);
    }

    BotGenerator Generator => generator ??= Find.First<BotGenerator>()!;

    BotConfig Config => Generator.Config;

    public void PlayIdle() => BotAnim.PlayIdle(Math.Max(1, animIndex % 5));

    /// <summary>The whole bot sorts as one.</summary>
    /// <param name="set">If not, the order is added.</param>
    public void UpdateSortingOrder(int order, bool set) => sorting.Order = set ? order : sorting.Order + order;

    public float GetCurrentClipLength() => Animator.StateLength;

    protected override void LateUpdate()
    {
        StayInHideout();
        touch.Enabled = IsGivingOption || (IsInteractable && IsShowing);
        touch.Radius = Math.Max(.85f, LeastReach / Math.Max(.2f, Object.Scale.Y));
        Role = IsInteractable ? CueRole.Wanted : CueRole.Toy;
        base.LateUpdate();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        inside?.Vacate();
        hideout?.Vacate();
    }

    static Template Make(string name, bool isPuzzleBot) =>
        new(name, bot => bot.Add(new Bot { IsPuzzleBot = isPuzzleBot }).Build(), Bots.Front);

    void Build()
    {
        sorting = Object.Add(new SortingGroup());
        touch = Object.Add(new CircleCollider { Offset = new(0, .75f), Enabled = false });
        Animator = BotFigure.Build(
            new StageObject("Uncovered", Object),
            IsPuzzleBot ? BotFigure.Puzzled : BotFigure.Searching,
            IsPuzzleBot ? "Patch" : "Bots"
        );
        (uncovered, figure) = (Animator.Object.Parent!.Need<SortingGroup>(), Animator.Object.Need<Actor>());
        BotAnim = new BotAnims(Animator);
        AntennaGlow = new StageObject("Antenna", figure.Pin("curl")) { LocalPosition = new(.2f, .3f, 0) };
        Object.Add(Cue.Hint().While(() => isHinting));
        if (IsPuzzleBot)
            BotFigure.Patch(Animator);
    }

    /// <summary>Gives up whatever it was doing, and leaves all other tweens alone.</summary>
    void Halt()
    {
        move?.Stop();
        Tweens.Of(Object).Kill();
        Tweens.Of(figure.Object).Kill();
        Tweens.Of(uncovered.Object).Complete();
        (IsMoving, isHinting) = (false, false);
    }

    Routine Begin(Story next)
    {
        Halt();
        return move = StartRoutine(next);
    }
}
