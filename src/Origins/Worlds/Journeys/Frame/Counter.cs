namespace Corvanta.LoadingScreens;

/// <summary>
/// Shows in the upper right corner how many of something the child has caught. It comes down with the child's first touch:
/// what the hand catches to show how is nobody's.
/// </summary>
/// <param name="thing">A picture of it, about as large as a hand.</param>
sealed class Counter(Sprite thing, float size = 0.5f) : Component
{
    const float Aloft = 4;

    readonly int pressesBefore = Input.Presses;
    readonly TextRenderer text = new("0", 0.9f) { Order = Order + 1 };

    bool isDown;

    /// <summary>In front of all that moves.</summary>
    const int Order = 500;

    public static Vector2 Place { get; } = Screen.Spot(1730, 170);

    public int starCount { get; private set; }

    public void Add()
    {
        if (isDown)
            Show(starCount + 1);
    }

    /// <summary>Where all of them can be seen and counted, whoever has caught them.</summary>
    public void Show(int number)
    {
        starCount = number;
        text.Text = $"{number}";
        this.PunchScale(0.2f, 0.2f);
    }

    protected override void Update()
    {
        if (isDown || Input.Presses == pressesBefore)
            return;
        isDown = true;
        this.MoveYTo(Place.Y, 0.5f).Eased(Ease.OutBack);
    }

    protected override void OnCreated()
    {
        Object.Position += Aloft * Vector3.UnitY;
        Object.Put("Thread", new SpriteRenderer(JourneyParts.Thread) { Order = Order - 1 }, new(0, 0.6f));
        Object.Put("Plate", new SpriteRenderer(JourneyParts.Plate) { Order = Order });
        Object.Put("Thing", new SpriteRenderer(thing) { Order = Order + 1 }, new(-0.75f, -0.55f)).Object.LocalScale =
            new Vector3(size, size, 1);
        Object.Put("Number", text, new(0.05f, 0.05f));
    }
}
