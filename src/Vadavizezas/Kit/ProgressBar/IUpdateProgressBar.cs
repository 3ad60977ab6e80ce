namespace Corvanta.Utilities.ProgressBar;

/// <summary>Sets a bar in every frame. What takes no time is full at once.</summary>
interface IUpdateProgressBar
{
    void UpdateProgressBar();
}

sealed class ProgressBarThroughPlayableDirector(TimelinePlayer? director, Slider bar) : IUpdateProgressBar
{
    readonly float duration = director?.Duration ?? 0;

    public void UpdateProgressBar()
    {
        if (director.IsAlive())
            bar.Value = duration > 0 ? director.Time / duration : 1;
    }
}

sealed class ProgressBarThroughTime(float duration, Slider bar) : IUpdateProgressBar
{
    readonly double start = Clock.Time;

    public void UpdateProgressBar() => bar.Value = duration > 0 ? (float)(Clock.Time - start) / duration : 1;
}
