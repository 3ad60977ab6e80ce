namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>
/// It lies in the corners of a picture. A tap wipes off what is nearest, and a stroke whatever it passes. Somebody lives in
/// the last of it, who would rather stay.
/// </summary>
sealed class Dust : Component
{
    const float Reach = 0.75f;
    const float BunnySize = 0.66f;

    // From the middle of the picture, and how large.
    static readonly (Vector2 Place, float Size)[] corners =
    [
        (new(-0.87f, 0.87f), 1),
        (new(0.9f, -0.8f), 1.07f),
        (new(0.97f, 0.93f), 0.52f),
        (new(-0.93f, -0.92f), 0.59f),
        (new(-0.37f, 1.03f), 0.59f),
        (new(0.38f, -1.05f), 0.62f),
    ];

    readonly List<SpriteRenderer> fluffs = [];
    Tween? dodge;

    /// <summary>It has come off.</summary>
    public event Action<StageObject>? Wiped;

    /// <summary>Whoever lives there has hopped out of the way.</summary>
    public event Action? Dodged;

    public IReadOnlyList<SpriteRenderer> Fluffs => fluffs;

    public bool IsGone => fluffs.Count == 0;

    /// <summary>It comes off only where it is scrubbed.</summary>
    public bool IsLoose { get; set; }

    /// <summary>So often the last of it gets away.</summary>
    public int Shyness { get; set; }

    /// <summary>Some has been wiped off long ago.</summary>
    public void Clear(Func<StageObject, bool> isWiped)
    {
        foreach (var fluff in fluffs.FindAll(fluff => isWiped(fluff.Object)))
        {
            fluff.Object.IsOn = false;
            Remove(fluff);
        }
    }

    public void WipeNearest(Vector2 place) => Wipe(fluffs.MinBy(fluff => Distance(fluff, place))!);

    protected override void OnCreated()
    {
        foreach (var (place, size) in corners)
            fluffs.Add(Object.Put($"Fluff {fluffs.Count}", new SpriteRenderer(TidyRoom.Fluff), place).Sized(size));
    }

    protected override void Update()
    {
        if (!IsLoose || !Input.IsPressed || !InputController.InputAvailable)
            return;
        if (Input.PressBegan && !IsGone)
            WipeNearest(Input.InWorld);
        foreach (var fluff in fluffs.FindAll(fluff => Distance(fluff, Input.InWorld) < Reach))
            Wipe(fluff);
    }

    static float Distance(SpriteRenderer fluff, Vector2 place) =>
        Vector2.Distance(fluff.Object.Position.AsVector2(), place);

    void Wipe(SpriteRenderer fluff)
    {
        if (dodge is { IsOver: false })
            return;
        if (fluffs.Count == 1 && Shyness-- > 0)
        {
            var here = fluff.Object.LocalPosition.AsVector2();
            var farthest = corners.MaxBy(corner => Vector2.Distance(corner.Place, here)).Place;
            dodge = fluff.JumpTo(farthest, 0.6f, 0.4f, local: true);
            Dodged?.Invoke();
            return;
        }
        fluff.ScaleTo(0, 0.2f);
        Remove(fluff);
        Wiped?.Invoke(fluff.Object);
    }

    void Remove(SpriteRenderer fluff)
    {
        fluffs.Remove(fluff);
        if (fluffs is not [var last])
            return;
        last.Sprite = TidyRoom.DustBunny;
        last.Sized(BunnySize).PunchScale(0.3f, 0.5f, vibrato: 4);
    }
}
