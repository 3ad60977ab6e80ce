namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A place in the child's code. Touched while it is empty, it asks what belongs there.</summary>
/// <param name="hollow">What it looks like.</param>
sealed class Place(int index, Sprite hollow) : InteractableObject
{
    readonly Glow light = new(CodeRow.Hollows + 1);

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
        get => light.IsLit;
        set => light.IsLit = value;
    }

    public void Blink(int times = 1) => light.Blink(times);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(hollow) { Order = CodeRow.Hollows });
        Object.Put("Light", light);
    }

    protected override void OnStartPointerDown() => Row.Touch(this);
}
