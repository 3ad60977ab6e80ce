namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Comes along behind the figure. It shows what is looked for, and carries what was caught.</summary>
sealed class Cart(LandWithCart land) : InteractableObject
{
    const int Order = 24;
    const int MostToBeSeen = 8;
    const float Small = 0.42f;

    readonly SpriteRenderer front = new(land.Cart) { Order = Order + 4 };
    readonly Springy spring = new();
    readonly List<(Item Item, StageObject Paper)> load = [];
    Emblem? sign;

    public event Action? Touched;

    /// <summary>What its sign shows.</summary>
    public Item? Wish { get; private set; }

    /// <summary>Where things fall in.</summary>
    public IPlaced Load { get; private set; } = null!;

    public Beat Say() => sign?.Read() ?? Wait.Frame;

    public void Show(Item item, Pen pen)
    {
        Wish = item;
        sign?.Object.Destroy();
        sign = pen.Write(item, Object, 1, Order + 5);
        sign.Object.LocalPosition = new Vector3(land.Patch, 0);
        Particles.Burst(ParticleKind.Stars, sign.Object.Position.AsVector2());
        spring.Nudge(50);
    }

    /// <summary>It peeps over the rim, among the others.</summary>
    public void Take(Item item, Pen pen)
    {
        spring.Nudge(-40);
        var place = load.Count % MostToBeSeen;
        var at = land.Rim + new Vector2((place % 4 - 1.5f) * 0.36f, place / 4 * 0.3f);
        var paper = Object.Put("Load", new SpriteRenderer(land.Plate) { Order = Order + 2 - place / 4 }, at);
        paper.Colour = land.TintOf(item);
        paper.Sized(Small).Object.LocalAngle = (place - 3) * 9;
        if (land.HasLettering)
            pen.Write(item, paper.Object, 1.25f, Order + 3 - place / 4);
        load.Add((item, paper.Object));
    }

    /// <summary>Everything is taken out, at once. Tells what it was.</summary>
    public List<Item> Unload()
    {
        var items = load.ConvertAll(each => each.Item);
        load.ForEach(each => each.Paper.Destroy());
        load.Clear();
        spring.Nudge(60);
        return items;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(spring);
        Object.Put("Front", front);
        Load = Object.Put("Rim", new Cushion(), land.Rim);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        Touched?.Invoke();
    }

    // Only a place.
    sealed class Cushion : Component;
}
