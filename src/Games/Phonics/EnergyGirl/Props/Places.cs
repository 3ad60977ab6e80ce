namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Where things stand in the sky.</summary>
static class Places
{
    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Sun = Screen.Spot(960, 582);
    public static readonly Vector2[] CloudHooks = [Screen.Spot(400, -250), Screen.Spot(1640, -20)];
    public static readonly Vector2 CatsRoof = Screen.Spot(1684, 1010);
    public static readonly Vector2 Card = Screen.Spot(960, 1000);

    /// <summary>Beside the loop, where she waits.</summary>
    public static readonly Vector2 Side = Screen.Spot(250, 640);
    public static readonly Vector2 CloseUp = Screen.Spot(580, 600);

    /// <summary>Out of sight.</summary>
    public static readonly Vector2 Wings = Screen.Spot(-330, 980);
    public static readonly Vector2 Flies = Screen.Spot(520, -420);
}
