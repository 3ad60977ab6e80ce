using Sounds = Corvanta.Games.Monsters.MonsterEggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>It carries a part of a word, and says it when it is touched. The child brings it to its place.</summary>
sealed class Egg(int number, StandardCurriculumData part, Rgba ink, LetterColours colours, EggPaper paper)
    : InteractableObject
{
    const float Reach = 1.25f;
    const float Flight = 0.45f;
    const float BetweenKicks = 0.3f;

    // How far the lid lifts for whoever is inside.
    static readonly Vector2 ajar = new(0.16f, 0.8f);

    readonly SortingGroup group = new();
    readonly Springy spring = new();
    readonly SpriteRenderer shell = new(paper.Whole(number));
    readonly SpriteRenderer lid = new(paper.Lid(number));
    readonly SpriteRenderer young = new(paper.Young(number)) { Order = -1 };
    readonly SpriteRenderer plate = new(Stationery.Plate) { Order = 1 };
    readonly TextRenderer text = new(part.Text, 0.8f)
    {
        Area = new Vector2(0.8f, 0.8f),
        AutoSize = (0.3f, 0.8f),
        Wraps = false,
        Colour = ink,
        Order = 2,
    };
    Cue? hint;
    float sinceKick;

    /// <summary>It was let go over a place; if not, it flies home by itself.</summary>
    public event Action<Egg, Place>? Landed;

    public event Action<Egg, bool>? Carried;

    public event Action? Touched;

    public int Number => number;

    /// <summary>In the child's hand.</summary>
    public bool IsHeld { get; private set; }

    public string Text => part.Text;

    public StandardCurriculumData Part => part;

    /// <summary>So hard somebody kicks in it while it is carried, and looks out. With none, everybody in there sleeps.</summary>
    public float Kick { get; init; }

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
        Object.Put("Young", young, new Vector2(0, 1)).Sized(0.7f);
        Object.Put("Lid", lid);
        Peep(isOut: false);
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

    protected override void OnDragStarted()
    {
        Peep(isOut: Kick > 0);
        Carried?.Invoke(this, true);
    }

    protected override void Update()
    {
        base.Update();
        if (Kick == 0 || !IsHeld || !Dragged || (sinceKick += Clock.Delta) < BetweenKicks)
            return;
        sinceKick = 0;
        spring.Nudge(Chance.Value < 0.5f ? Kick : -Kick);
    }

    protected override void OnDragComplete()
    {
        LetGo();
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
        LetGo();
        FlyHome();
    }

    void LetGo()
    {
        IsHeld = false;
        Peep(isOut: false);
        Carried?.Invoke(this, false);
    }

    // Somebody cannot wait to see where it is going.
    void Peep(bool isOut)
    {
        shell.Sprite = isOut ? paper.Cup(number) : paper.Whole(number);
        young.Object.IsOn = lid.Object.IsOn = isOut;
        if (!isOut)
            return;
        Sounds.EggHappy.Play();
        lid.Object.LocalPosition = default;
        lid.MoveTo(ajar, 0.25f, local: true).Eased(Ease.OutBack);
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
