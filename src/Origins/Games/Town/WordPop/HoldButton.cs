namespace Corvanta.Games.Town.WordPop;

/// <summary>
/// It stays down while a finger or a key holds it. Whoever has a single finger, as with a mouse, could never hold two: so
/// what a lone finger has pressed stays down by itself.
/// </summary>
class HoldButton((Sprite Face, Sprite Rim) look, Key key) : Touchable, IPressed, IReleased
{
    const int Keyboard = -2;
    const float Sunk = 0.93f;

    readonly SpriteRenderer rim = new(look.Rim) { Order = 1, Enabled = false };
    int? holder;

    public bool IsDown { get; private set; }

    public Action? Pressed { get; set; }

    /// <summary>It was down already.</summary>
    public Action? PressedAgain { get; set; }

    public Action? Lifted { get; set; }

    // A hand that only rests on the screen is none.
    static bool HasCompany => Find.All<HoldButton>().Exists(static each => each.holder >= 0);

    protected override bool IsReady => base.IsReady && InputController.InputAvailable;

    /// <summary>It pops up, whoever holds it.</summary>
    public void Lift()
    {
        if (!IsDown)
            return;
        (IsDown, rim.Enabled) = (false, false);
        Object.ScaleTo(1, 0.25f).Eased(Ease.OutBack);
        Lifted?.Invoke();
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        if (IsReady)
            Press(pointer.Finger);
        else
            pointer.Sparkle();
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (pointer.Finger != holder)
            return;
        holder = null;
        if (!pointer.IsHelping && (IsCutOff(pointer) || HasCompany))
            Lift();
    }

    protected override void OnCreated()
    {
        Object.Put("Rim", rim);
        Object.Put("Face", new SpriteRenderer(look.Face) { Order = 2 });
        var corner = look.Face.IsLoaded ? look.Face.Bounds.Max : default;
        // On the corner where no letter comes near it.
        var cap = Object.Put(
            "Key",
            new SpriteRenderer(Boards.KeyCap) { Order = 7 },
            new(0.12f - corner.X, corner.Y - 0.03f)
        );
        cap.Object.Put("Digit", new TextRenderer($"{key - Key.Digit0}", 0.3f) { Order = 8 }, new(0, 0.02f));
        cap.Sized(0.85f);
    }

    protected override void Update()
    {
        if (Input.WasPressed(key) && IsReady && !PauseMenuController.Pause)
            Press(Keyboard);
        if (Input.WasReleased(key) && holder == Keyboard)
            Lift();
    }

    static bool IsCutOff(Pointer pointer) => pointer.Touch is { WasInterrupted: true };

    void Press(int finger)
    {
        holder = finger;
        if (IsDown)
        {
            this.PunchScale(0.05f, 0.4f, vibrato: 4);
            PressedAgain?.Invoke();
            return;
        }
        (IsDown, rim.Enabled) = (true, true);
        Tweens.Of(Object).Kill();
        Object.ScaleTo(Sunk, 0.07f);
        Pressed?.Invoke();
    }
}
