using static Corvanta.Games.Words.Windows.WindowsAudioDB;

namespace Corvanta.Games.Words.Windows;

/// <summary>Two shutters, and somebody or something behind them that says a word whenever they are touched.</summary>
sealed class Window(WindowSprites.Design design, Item word, Resident resident) : InteractableObject
{
    /// <summary>From its back to its front, so many orders are a window's.</summary>
    public const int Order = 10;

    const float OpeningSeconds = 0.35f;
    const float Prominent = 1.1f;

    // Turned back against the wall, a shutter looks narrower.
    const float Ajar = -0.46f;

    readonly SpriteRenderer glow = new(design.Glow) { Order = Order };
    readonly BoxCollider touched = new()
    {
        Size = new Vector2(WindowParts.Width, WindowParts.Height) / Screen.PixelsPerUnit,
    };
    readonly Springy spring = new();
    StageObject[] leaves = [];
    StageObject? pot;
    Beat? telling;

    public Item Word => word;

    public Resident Resident => resident;

    public bool IsOpen { get; private set; }

    /// <summary>Its partner has been found, and it stays open.</summary>
    public bool IsFound { get; private set; }

    /// <summary>Who lives there is no secret any more.</summary>
    public bool WasSeen { get; private set; }

    /// <summary>It sleeps, and only rattles: somebody is showing the child another one.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            if (value)
                Object.Add(new ContentFader()).GreyOut();
            else
                Object.Get<ContentFader>()?.RevertColor();
        }
    }

    /// <summary>A finger can land on it.</summary>
    public bool IsInReach
    {
        set => touched.Enabled = value;
    }

    /// <summary>How often the child has touched it.</summary>
    public int Touches { get; private set; }

    public Action? Touched { get; set; }

    /// <summary>What a touch does from now on, in place of all else.</summary>
    public Action? Hit { get; set; }

    /// <summary>The child has touched it while it was closed.</summary>
    public Action<Window>? Knocked { get; set; }

    public bool IsPartnerOf(Window other) => other != this && other.Word.Text == word.Text;

    /// <summary>Over when its word has been said.</summary>
    public Beat Open()
    {
        (IsOpen, WasSeen) = (true, true);
        Opens.Play();
        DropPot();
        Swing(Ajar, Ease.OutBack);
        return telling = StartRoutine(TellOnceOpen());
    }

    /// <summary>Its partner was found at an earlier visit.</summary>
    public void StayOpen()
    {
        (IsOpen, WasSeen) = (true, true);
        Swing(Ajar, Ease.OutBack);
        Shine();
    }

    public void Close()
    {
        if (!IsOpen || IsFound)
            return;
        IsOpen = false;
        Closes.Play();
        Swing(1, Ease.OutCubic);
    }

    /// <summary>For the night.</summary>
    public void Shut()
    {
        (IsFound, glow.Object.IsOn) = (false, false);
        Close();
    }

    /// <summary>It is open, and says its word again.</summary>
    public Beat Repeat() => telling = Tell();

    public void Rattle()
    {
        Wiggles.Play();
        spring.Nudge(110);
    }

    public void Shine()
    {
        IsFound = true;
        glow.Object.IsOn = true;
        glow.Object.LocalScale = new Vector3(0.8f);
        glow.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        resident.Cheer();
    }

    /// <summary>A word and its picture, for as long as the word is heard once more.</summary>
    public static Story ComeForward(params Window[] pair)
    {
        var size = pair[0].Object.Scale.X;
        foreach (var window in pair)
            window.ScaleTo(Prominent * size, 0.3f).Eased(Ease.OutBack);
        var teller = Array.Find(pair, window => window.Resident is not Portrait)!;
        yield return teller.Resident.Say(teller.Word);
        foreach (var window in pair)
            window.ScaleTo(size, 0.3f).Eased(Ease.InOutSine);
    }

    /// <summary>Its light takes another colour.</summary>
    public void Light(Rgba colour) => glow.Colour = colour;

    public void PutPot(float side)
    {
        pot = Object.Put("Pot", new SpriteRenderer(WindowSprites.Pot) { Order = Order + 8 }, new(side, -1.5f)).Object;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(touched);
        Object.Put("Glow", glow).Object.IsOn = false;
        Object.Put("Frame", new SpriteRenderer(design.Frame) { Order = Order + 1 });
        Object.Put("Resident", resident);
        Object.Put("Sill", new SpriteRenderer(design.Sill) { Order = Order + 5 });
        leaves = [PutLeaf(design.Left, -1), PutLeaf(design.Right, 1)];
        Object.Add(spring);
    }

    protected override void OnStartPointerDown()
    {
        if (Hit != null)
        {
            Hit();
            return;
        }
        Touches++;
        Touched?.Invoke();
        spring.Nudge(25);
        if (telling is { IsOver: false })
            return;
        if (IsOpen)
            Repeat();
        else if (IsLocked)
            Rattle();
        else
            Knocked?.Invoke(this);
    }

    StageObject PutLeaf(Sprite leaf, int side) =>
        Object
            .Put(
                side < 0 ? "Left" : "Right",
                new SpriteRenderer(leaf) { Order = Order + 6 },
                new Vector2(side * WindowParts.Width / 2 / Screen.PixelsPerUnit, 0)
            )
            .Object;

    void DropPot()
    {
        if (pot is not { } falling)
            return;
        pot = null;
        PotFalls.Play();
        falling.TurnTo(-160, 0.8f);
        falling
            .JumpTo(falling.Position.AsVector2() + new Vector2(0.7f, -4), 0.8f, 0.8f)
            .Then(() => Particles.Burst(ParticleKind.Dust, falling.Position.AsVector2()))
            .Then(falling.Destroy);
    }

    void Swing(float width, Ease ease)
    {
        foreach (var leaf in leaves)
            leaf.ScaleXTo(width, OpeningSeconds).Eased(ease);
    }

    Story TellOnceOpen()
    {
        yield return Wait.Seconds(OpeningSeconds);
        yield return Tell();
    }

    // Whoever speaks gives way.
    Beat Tell()
    {
        Touched?.Invoke();
        return resident.Say(word);
    }
}
