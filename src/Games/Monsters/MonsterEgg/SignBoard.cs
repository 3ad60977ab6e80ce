namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>It hangs on two threads and shows the word.</summary>
sealed class SignBoard(Question word, Lesson lesson, LetterColours colours) : InteractableObject
{
    public static readonly Vector2 Above = Screen.Spot(720, -260);

    const float Drop = 4.4f;
    const float CardSize = 1.7f;

    readonly Card card = new(word, lesson, colours, (Stationery.Page, Stationery.Page), isSecret: false);
    readonly Springy spring = new();

    public event Action? Touched;

    public Beat SlideIn() => this.MoveTo(Above - new Vector2(0, Drop), 0.7f).Eased(Ease.OutBack);

    public Beat SlideOut() => this.MoveTo(Above, 0.5f).Eased(Ease.InBack);

    public Beat Say() => card.Say();

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SortingGroup { Order = Depths.Board });
        Object.Add(spring);
        Object.Add(new SpriteRenderer(Stationery.Board));
        Object.Put("Card", card).Sized(CardSize);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge(30);
        Touched?.Invoke();
    }
}
