namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A place in the child's code. Touched while it is empty, it asks what belongs there.</summary>
/// <param name="hollow">What it looks like.</param>
/// <param name="glow">Lies over it when it calls.</param>
sealed class Place(int index, Sprite hollow, Sprite glow) : InteractableObject
{
    static readonly Rgba unlit = new(1, 1, 1, 0);

    readonly SpriteRenderer light = new(glow) { Order = CodeRow.Hollows + 1, Colour = unlit };

    public int Index => index;

    public Block? Block { get; set; }

    /// <summary>So often something else was tried here.</summary>
    public int Misses { get; set; }

    /// <summary>So often it was touched while it was empty.</summary>
    public int Questions { get; set; }

    public bool IsOpen => Block is null or { IsWrong: true };

    public CodeRow Row { get; set; } = null!;

    public bool IsLit
    {
        get;
        set
        {
            field = value;
            ShowLight();
        }
    }

    // It may have been lit when that began, or since.
    public void Blink(int times = 1) => light.FadeTo(1, 0.25f).Times(2 * times).ThereAndBack().Then(ShowLight);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(hollow) { Order = CodeRow.Hollows });
        Object.Put("Light", light);
    }

    protected override void OnStartPointerDown() => Row.Touch(this);

    void ShowLight() => light.FadeTo(IsLit ? 1 : 0, 0.2f);
}
