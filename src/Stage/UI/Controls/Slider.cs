namespace Corvanta.Stage;

/// <summary>A number between two others, chosen along its <see cref="Panel"/>: upwards if that is higher than wide.</summary>
/// <param name="step">Given, only every such number from <paramref name="least"/> on can be chosen.</param>
public sealed class Slider(float least = 0, float most = 1, float step = 0) : Control, IDragged
{
    const int KeyStepsWithoutStep = 20;

    float chosen = least;

    public event Action<float>? Changed;

    public float Least { get; } = least;

    public float Most { get; } = most;

    /// <summary>Setting another raises <see cref="Changed"/>.</summary>
    public float Value
    {
        get => chosen;
        set
        {
            var before = chosen;
            SetQuietly(value);
            if (chosen != before)
                Guard.Raise(Changed, chosen, this);
        }
    }

    /// <summary>How far it has come, from 0 to 1.</summary>
    public float Share => Most > Least ? (chosen - Least) / (Most - Least) : 0;

    /// <summary>So far inside its panel the way begins and ends.</summary>
    public float Margin { get; init; }

    /// <summary>A child that it moves along.</summary>
    public StageObject? Knob { get; set; }

    /// <summary>A picture that it fills.</summary>
    public Image? Fill { get; set; }

    (Vector2 Start, Vector2 End) Way
    {
        get
        {
            var box = this.Panel().Box;
            var half =
                box.Height > box.Width ? new Vector2(0, box.Height / 2 - Margin) : new(box.Width / 2 - Margin, 0);
            return (box.Centre - half, box.Centre + half);
        }
    }

    /// <summary>Without <see cref="Changed"/>.</summary>
    public void SetQuietly(float value)
    {
        chosen = Math.Clamp(step > 0 ? Least + MathF.Round((value - Least) / step) * step : value, Least, Most);
        Show();
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        if (Interactable && IsHeldBy(pointer))
            OnPressed(pointer);
    }

    internal override void Hear(InputEvent news)
    {
        var stride = step > 0 ? step : (Most - Least) / KeyStepsWithoutStep;
        float? wanted = (news as KeyDown)?.Key switch
        {
            Key.Left or Key.Down => chosen - stride,
            Key.Right or Key.Up => chosen + stride,
            Key.Home => Least,
            Key.End => Most,
            _ => null,
        };
        if (wanted == null)
            return;
        Focus();
        Choose(wanted.Value);
    }

    protected override void OnFirstFrame() => Show();

    private protected override void OnPressed(Pointer pointer)
    {
        var (start, end) = Way;
        if (this.Panel().ToLocal(pointer.Position) is { } at && start != end)
            Choose(float.Lerp(Least, Most, Vector2.Dot(at - start, end - start) / (end - start).LengthSquared()));
    }

    private protected override void Show()
    {
        Fill?.Amount = Share;
        if (Knob != null && IsAttached)
            Knob.LocalPosition = new Vector3(Vector2.Lerp(Way.Start, Way.End, Share), Knob.LocalPosition.Z);
        base.Show();
    }

    void Choose(float value)
    {
        var before = chosen;
        Value = value;
        if (chosen != before)
            Used.Run(this);
    }
}
