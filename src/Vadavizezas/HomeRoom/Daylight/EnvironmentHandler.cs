namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Day or night. The first room asks the clock, and its answer holds for the whole run.</summary>
public abstract class EnvironmentHandler(EnvironmentColorDataSet colorDataSet) : Component
{
    public enum DayNightCycle
    {
        DAY,
        NIGHT,
    }

    public static DayNightCycle GlobalDayNightCycle => Decided ?? DayNightCycle.DAY;

    public bool flipDayNight { get; init; }

    /// <summary>One for each part of the scene, in the order of the palettes.</summary>
    public required EnvironmentColorHandler[] environmentColorComponenets { get; init; }

    static ref DayNightCycle? Decided => ref Theatre.Keep<State>().Of<DayNightCycle?>(null);

    static DayNightCycle ByTheClock =>
        InternetDateTime.Fetch(Clock.Time).Hour is > 17 or <= 7 ? DayNightCycle.NIGHT : DayNightCycle.DAY;

    /// <summary>
    /// For the places outside, so that a window and an open door show the same sky, but for where it is always evening.
    /// </summary>
    public static bool IsNight() => (Decided ?? ByTheClock) == DayNightCycle.NIGHT;

    public void CheckDayNight()
    {
        Decided ??= ByTheClock == DayNightCycle.DAY == flipDayNight ? DayNightCycle.NIGHT : DayNightCycle.DAY;
        if (IsNight())
            SetNightEnvironment(force: false);
        else
            SetDayEnvironment(force: false);
    }

    public abstract void StartEnvironment();

    public abstract void SetDayEnvironment(bool force);

    public abstract void SetNightEnvironment(bool force);

    protected override void OnFirstFrame() => CheckDayNight();

    protected void Paint(DayNightCycle time)
    {
        foreach (var (i, part) in environmentColorComponenets.Index())
        {
            part.SetColorData(
                time == DayNightCycle.DAY ? colorDataSet.GetDayColorData(i) : colorDataSet.GetNightColorData(i)
            );
            part.ApplySpriteColorData();
        }
    }

    sealed class State : Pigeonholes;
}
