namespace Corvanta.Utilities.ProgressBar;

/// <summary>A shade over a bar.</summary>
interface IBarVignette
{
    void Enable();

    void Disable();

    /// <summary>Gone at once, even in the middle of a change.</summary>
    void SwitchOff();
}

sealed class BarVignette(Renderer overlay, float alpha, float seconds) : IBarVignette
{
    public void Enable()
    {
        overlay.Colour = overlay.Colour.Alpha(0);
        overlay.FadeTo(alpha, seconds).Eased(Ease.Linear);
    }

    public void Disable() => overlay.FadeTo(0, seconds).Eased(Ease.Linear);

    public void SwitchOff() => overlay.Enabled = false;
}
