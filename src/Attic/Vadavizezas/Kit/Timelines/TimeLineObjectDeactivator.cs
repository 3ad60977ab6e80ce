namespace Corvanta;

/// <summary>Switches its object off once the timeline on it has had its time.</summary>
public sealed class TimeLineObjectDeactivator : Component
{
    protected override void OnFirstFrame() =>
        this.Invoke(() => Object.IsOn = false, Object.Need<TimelinePlayer>().Duration);
}
