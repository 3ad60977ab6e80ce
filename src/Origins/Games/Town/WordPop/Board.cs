namespace Corvanta.Games.Town.WordPop;

/// <summary>What a player has to hold: first one button, and then another along with it.</summary>
/// <param name="side">0 on the left, 1 on the right.</param>
abstract class Board(int side) : Component
{
    /// <summary>Something was pressed, or let go, that matters.</summary>
    public Action? Changed { get; set; }

    public abstract bool IsHeld { get; }

    /// <summary>To be pressed now; none while all is held.</summary>
    public abstract HoldButton? Next { get; }

    protected abstract IEnumerable<HoldButton> Buttons { get; }

    /// <summary>Where its words, or sparks, come from and go to.</summary>
    public Vector2 Place => Object.Position.AsVector2();

    /// <summary>For the pretend child.</summary>
    public virtual void ShowRoles()
    {
        foreach (var button in Buttons)
            button.Role = button == Next ? CueRole.Wanted : CueRole.Toy;
    }

    public Beat Enter()
    {
        var home = Boards.PlaceOf(side);
        Object.Position = new Vector3(home - new Vector2(0, 4.6f), 0);
        PopSounds.BoardUp.Play();
        return this.MoveTo(home, 0.5f).Eased(Ease.OutBack);
    }

    public Beat Leave()
    {
        PopSounds.BoardDown.Play();
        return this.MoveBy(new Vector2(0, -4.6f), 0.4f).Eased(Ease.InBack).Then(Object.Destroy);
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Heavens.Boards });
        Object.Put("Paper", new SpriteRenderer(Boards.Papers[side])).With(new Toy(() => PopSounds.OnlyTapped.Play()));
    }

    /// <summary>The digits that stand for its buttons, from the left of its half of the keyboard.</summary>
    protected Key KeyOf(int button) =>
        side == 0 ? Key.Digit1 + button
        : button == 3 ? Key.Digit0
        : Key.Digit7 + button;
}
