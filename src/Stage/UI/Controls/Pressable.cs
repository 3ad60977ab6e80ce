namespace Corvanta.Stage;

/// <summary>A control that is clicked, or struck with Enter or Space, and gives like paper under the finger.</summary>
public abstract class Pressable : Control, IClicked
{
    const float Shrinking = 0.06f;
    const float Flattening = 0.8f;
    const float Stiffness = 900;
    const float Damping = 26;

    // They lay on it at its last click.
    List<Touch> clickers = [];
    Key? heldKey;
    float depth;
    float speed;
    Swelling swelling;

    private protected Pressable() { }

    /// <summary>What is pressed in, and whose picture's shadow draws back. Unless set, its own object.</summary>
    public StageObject? Face { get; set; }

    /// <summary>Whoever types on it, leafs through letters or takes something back means each tap, however quick.</summary>
    public bool IsTyped { get; set; }

    // A finger on the very edge stays on it while it shrinks.
    internal override Box? Reach =>
        depth > 0 && base.Reach is { } box ? Box.Around(box.Centre, box.Size / (1 - 2 * Shrinking)) : base.Reach;

    private protected override bool IsHeldByKey => heldKey != null;

    void IClicked.OnClicked(Pointer pointer)
    {
        // Two fingers, or a broad thumb, are one click. A hand that only rests there takes none from the other.
        var isSame = clickers.Exists(each =>
            each == pointer.Touch || each is { Phase: not TouchPhase.Ended, IsResting: false }
        );
        clickers = [.. Input.Touches.Where(each => Picking.Front(each.Position)?.Object.IsWithin(Object) == true)];
        if (!isSame && (IsTyped || !pointer.IsSecond))
            Use();
    }

    internal void Use()
    {
        if (!IsUsable)
            return;
        Used.Run(this);
        Act();
    }

    // Not after a mere click: a child who drums on the space bar must not press it again and again.
    internal override void Hear(InputEvent news)
    {
        if (!IsMarked || news is not KeyDown { Key: Key.Enter or Key.Space, IsRepeat: false } down)
            return;
        heldKey = down.Key;
        FeelPress();
    }

    protected override void Update()
    {
        var isLetGo = heldKey is { } key && !Input.IsHeld(key);
        if (isLetGo)
            heldKey = null;
        base.Update();
        Spring();
        if (isLetGo && Input.HasFocus)
            Use();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        speed = 0;
        if (depth != 0)
            Sink(0);
    }

    private protected abstract void Act();

    private protected override void OnFocusChanged() => heldKey = null;

    void Spring()
    {
        var goal = IsPressed ? 1 : 0;
        if (depth == goal && speed == 0)
            return;
        speed += ((goal - depth) * Stiffness - speed * Damping) * Clock.UnscaledDelta;
        var hasSettled = Math.Abs(goal - depth) < 0.01f && Math.Abs(speed) < 0.1f;
        if (hasSettled)
            speed = 0;
        Sink(hasSettled ? goal : depth + speed * Clock.UnscaledDelta);
    }

    void Sink(float to)
    {
        var face = Face ?? Object;
        depth = to;
        swelling.Show(face, 1 - Shrinking * depth);
        face.Get<Image>()?.Lift = Math.Max(0, 1 - Flattening * depth);
    }
}
