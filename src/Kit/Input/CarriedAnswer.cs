namespace Corvanta.Kit;

/// <summary>
/// An answer that a child carries to whoever asks. Touched, it says what it is. Let go over its
/// <see cref="Interactable.DropTarget"/>, or in a slot, it is judged by the game, which sends it home if it is another one.
/// Anywhere else, it goes home by itself.
/// </summary>
public abstract class CarriedAnswer(StandardCurriculumData means) : InteractableObject, IChoice
{
    public StandardCurriculumData Means => means;

    /// <summary>What it does for a child that has erred.</summary>
    public Help Help { get; protected set; }

    /// <summary>Somebody is looking at it, and nobody else can take it.</summary>
    public bool IsAway { get; set; }

    protected override bool InputAvailable => base.InputAvailable && !IsAway;

    public virtual void Show(Help help)
    {
        Help = help;
        Emphasis.Show(Object, help);
    }

    /// <summary>Says what it is.</summary>
    public virtual Beat Read() => means.Audio.PlayCurriculum().AsDelay();

    public virtual Tween FlyHome()
    {
        Slotted = false;
        return Object.JumpTo(OriginalPosition, 0.8f, 0.6f);
    }

    /// <summary>It is there: the game decides what becomes of it.</summary>
    protected void Arrive() => Game?.Take(this);

    protected override void OnStartPointerDown()
    {
        Game?.Excuse();
        if (!IsExplained)
            Read();
    }

    protected override void OnDragComplete()
    {
        if (!Slottable && DropTarget is { } place && Sight.Extent(place).Overlaps(Sight.Extent(Object)))
            Arrive();
        else
            base.OnDragComplete();
    }

    protected override void ObjectSlotted(DraggableSlot slot)
    {
        base.ObjectSlotted(slot);
        Arrive();
    }

    static PlayedGame? Game => Find.First<PlayedGame>();
}
