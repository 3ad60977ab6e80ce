namespace Corvanta.MapRoom;

/// <summary>
/// The round window before the globe. It grows from nothing, and a country lies behind it.
/// </summary>
public sealed class MaskController : Component
{
    const float scaleDurationIn = 0.8f;
    const float scaleDurationOut = 0.5f;
    const float SecondsToSettle = 0.65f;

    readonly SpriteRenderer rim = new(CountryScenery.Rim) { Order = 1 };
    Routine? settling;

    /// <summary>A country lies open, or is about to.</summary>
    public static bool IsZoomedIn => Find.First<MaskController>() is { IsOpen: true };

    public event Action? OnZoomInEnded;
    public event Action? OnZoomOutStarted;
    public event Action? OnZoomOutEnded;

    public bool IsOpen { get; private set; }

    /// <summary>It has come to rest: only then can a tap close it, or choose a world.</summary>
    public bool HasSettled { get; private set; }

    /// <summary>Clouds are parting behind it, and the child is to see that.</summary>
    public bool IsHeldOpen { get; set; }

    public void ZoomIn()
    {
        if (IsOpen)
            return;
        IsOpen = true;
        settling?.Stop();
        settling = StartRoutine(Open());
    }

    /// <summary>Unless it is still opening, or clouds are parting.</summary>
    public void ZoomOut()
    {
        if (HasSettled && !IsHeldOpen)
            Close();
    }

    /// <summary>Whatever it is doing.</summary>
    public Beat Close()
    {
        if (!IsOpen)
            return Wait.Frame;
        HasSettled = false;
        settling?.Stop();
        return settling = StartRoutine(Shrink());
    }

    /// <summary>Closed at once, without a word to anybody.</summary>
    public void Shut()
    {
        settling?.Stop();
        (IsOpen, HasSettled, IsHeldOpen) = (false, false, false);
        Object.ScaleTo(0);
    }

    protected override void OnCreated()
    {
        Object.Add(new Mask(CountryScenery.Window));
        Object.Put("Rim", rim);
        Object.LocalScale = new Vector3(0, 0, 1);
    }

    Story Open()
    {
        SFXPlayer.Play("ZoomIn");
        yield return Object.ScaleTo(1, scaleDurationIn).Eased(Ease.OutBack);
        Guard.Raise(OnZoomInEnded, this);
        yield return Wait.Seconds(SecondsToSettle);
        HasSettled = true;
    }

    Story Shrink()
    {
        SFXPlayer.Play("ZoomOut");
        Guard.Raise(OnZoomOutStarted, this);
        yield return Object.ScaleTo(0, scaleDurationOut).Eased(Ease.InCubic);
        IsOpen = false;
        Guard.Raise(OnZoomOutEnded, this);
    }
}
