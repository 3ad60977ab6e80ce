namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Counts through the sketches, and begins again after the last.</summary>
public static class SketchesDatabase
{
    const string LastSketch = "LastSketch";

    public static int GetTotalSketchCount() => ChalkboardActivityData.FirstGreeting;

    public static int GetCurrentIndex() => Settings.GetInt(LastSketch, -1);

    /// <summary>The first visit leaves a number beyond the sketches.</summary>
    public static void InitNextSketch() =>
        Settings.SetInt(LastSketch, GetCurrentIndex() + 1 >= GetTotalSketchCount() ? 0 : GetCurrentIndex() + 1);

    /// <summary>The next board that is hung up shows this one, and no greeting.</summary>
    public static void Force(int number)
    {
        Settings.SetInt(LastSketch, number);
        Settings.SetInt(HomeRoomSettings.FORCE_SKETCH_PREF, 1);
    }
}
