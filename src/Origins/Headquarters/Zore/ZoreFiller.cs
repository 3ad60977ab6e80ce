namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>Lets its picture rise in the frame that clips it: 0 is below it, and 1 fills it.</summary>
public sealed class ZoreFiller : Component
{
    public float FillValue
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            if (IsAttached)
                Rise();
        }
    }

    public Tween InterpolateFill(float end, float seconds) =>
        Tween.Of(this, () => FillValue, now => FillValue = now, end, seconds);

    protected override void OnCreated() => Rise();

    void Rise() => this.Panel().Anchor = new Anchor(new Vector2(0, FillValue - 1), new Vector2(1, FillValue));
}
