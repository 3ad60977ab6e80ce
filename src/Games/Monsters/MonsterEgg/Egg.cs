using Sounds = Corvanta.Games.Monsters.MonsterEggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>It carries a part of a word, and says it when it is touched. The child brings it to its place.</summary>
sealed class Egg(int number, StandardCurriculumData part, Rgba ink, LetterColours colours, EggPaper paper)
    : InteractableObject
{
    const float Reach = 1.25f;
    const float Flight = 0.45f;

    readonly SortingGroup group = new();
    readonly Springy spring = new();
    readonly SpriteRenderer shell = new(paper.Whole(number));
    readonly SpriteRenderer plate = new(Stationery.Plate) { Order = 1 };
    readonly TextRenderer text = new(part.Text, 0.8f)
    {
        Align = Align.Centre,
        Level = Level.Middle,
        Area = new Vector2(0.8f, 0.8f),
        AutoSize = (0.3f, 0.8f),
        Wraps = false,
        Colour = ink,
        Order = 2,
    };
    Cue? hint;

    /// <summary>It was let go over a place; if not, it flies home by itself.</summary>
    public event Action<Egg, Place>? Landed;

    public event Action<Egg, bool>? Carried;

    public event Action? Touched;

    public int Number => number;

    /// <summary>In the child's hand.</summary>
    public bool IsHeld { get; private set; }

    public string Text => part.Text;

    public StandardCurriculumData Part => part;

    /// <summary>It lies in its own place.</summary>
    public bool IsHome { get; set; }

    /// <summary>Those where it can be let go.</summary>
    public IReadOnlyList<Place> Places { get; set; } = [];

    public Vector2 Middle => Object.ToWorld(new Vector3(0, EggPaper.Middle, 0)).AsVector2();

    /// <summary>Where it waits to be taken.</summary>
    public Vector2 Nest { get; set; }

    public int Order
    {
        set => group.Order = value;
    }

    /// <summary>Until it has said its part.</summary>
    public Beat Say() =>
        plate.DoAudioHighlight(part.Audio, text, colours.TextHighlightColor, colours.StrokeHighlightColor, scale: 1.2f);

    /// <summary>Comes up out of the straw.</summary>
    public Beat Rise()
    {
        Object.IsOn = true;
        Object.Position = new Vector3(Nest - new Vector2(0, 3), 0);
        return Object.MoveTo(Nest, 0.6f).Eased(Ease.OutBack).Then(() => OriginalPosition = new Vector3(Nest, 0));
    }

    /// <summary>It wants to be noticed.</summary>
    public Beat Call() => StartRoutine(Wiggle());

    public Tween FlyTo(Vector2 foot) => this.JumpTo(foot, 0.7f, Flight).Eased(Ease.InOutSine);

    /// <summary>Back into the straw, unless the child has taken it meanwhile.</summary>
    public Beat FlyHome()
    {
        if (IsHeld || IsHome)
            return Wait.Frame;
        Sounds.EggFlyBack.Play();
        return FlyTo(Nest)
            .Named(this)
            .Then(() =>
            {
                Order = Depths.InNest;
                spring.Nudge();
            });
    }

    public void LieIn(Place place)
    {
        Draggable = false;
        (IsHome, OriginalPosition) = (true, new Vector3(place.Foot, 0));
        Order = Depths.Laid;
        this.MoveTo(place.Foot, 0.12f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (InteractionScale, AutoReturn) = (1.12f, false);
        Object.Add(group);
        Object.Add(spring);
        Object.Add(shell);
        Object.Put("Plate", plate, new Vector2(0, 0.68f)).Object.Put("Text", text);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.EggTap.Play();
        spring.Nudge();
        IsHeld = !IsHome;
        if (IsHeld)
            Order = Depths.Held;
        Touched?.Invoke();
        Say();
    }

    protected override void OnDragStarted() => Carried?.Invoke(this, true);

    protected override void OnDragComplete()
    {
        IsHeld = false;
        Carried?.Invoke(this, false);
        if (Places.Where(place => place.IsFree).MinBy(DistanceTo) is { } nearest && DistanceTo(nearest) < Reach)
            Landed?.Invoke(this, nearest);
        else
            FlyHome();
    }

    protected override void OnDragPointerUpComplete()
    {
        IsHeld = false;
        FlyHome();
    }

    protected override void OnHoldInterrupted()
    {
        IsHeld = false;
        Carried?.Invoke(this, false);
        FlyHome();
    }

    Story Wiggle()
    {
        hint ??= Object.Add(Cue.Hint());
        hint.Renew();
        hint.Enabled = true;
        foreach (var push in new[] { 150, -190, 190, -150 })
        {
            spring.Nudge(push);
            yield return Wait.Seconds(0.22f);
        }
        hint.Enabled = false;
    }

    float DistanceTo(Place place) => Vector2.Distance(Middle, place.Middle);
}
