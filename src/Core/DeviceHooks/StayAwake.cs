namespace Corvanta.Zadarid;

/// <summary>
/// Lets the screen go dark when nobody has touched it for some minutes, or the window is left. Only the first one stays.
/// </summary>
public sealed class StayAwake : Component
{
    double lastTouch = Clock.RealTime;

    public int min { get; init; } = 5;

    public int sec { get; init; } = 60;

    protected override void OnCreated()
    {
        if (Find.All<StayAwake>().Exists(other => other != this))
            Object.Destroy();
        else
            Object.Survive();
    }

    protected override void Update()
    {
        if (Input.IsPressed)
            lastTouch = Clock.RealTime;
        Device.StaysAwake = Input.HasFocus && Clock.RealTime - lastTouch < min * sec;
    }
}
