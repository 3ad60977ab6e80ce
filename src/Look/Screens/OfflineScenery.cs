namespace Corvanta.Look.Screens;

/// <summary>The pieces of <see cref="OfflineScreen"/> for the stage, and how its two callers hold their cups.</summary>
public static class OfflineScenery
{
    static readonly Dictionary<string, Motion> motions = MotionScript.Read(
        """
        call 4s loop
          armR         0:86 2:90 4:86
          armL         0:6 2:14 4:6
          body         0:0 1:3 3:-1 4:0
          body.squash  0:1 2:.97 4:1
          mouth        0:o 1.6:smile 3.2:o

        listen 5s loop
          armL         0:78 2.5:82 5:78
          armR         0:12 2.5:20 5:12
          head         0:-2 1.4:-7 3.6:-7 5:-2
          body.squash  0:1 2.5:.97 5:1
        """
    );

    public static Sheet Sheet { get; } = new("offline");

    public static Sprite Town { get; } = Sheet.Add("town", DrawTown, area: Sheet.WholeScreen);

    /// <summary>Its pivot is the screen's upper left, like the town's.</summary>
    public static Sprite Board { get; } = Sheet.Add("board", OfflineScreen.Board, area: new(500, 760, 1440, 1200));

    public static Sprite Cloud { get; } =
        Sheet.Add("cloud", c => Props.Cloud(c, 0, 0, 1.3f, -300, OfflineScreen.Overcast));

    public static Sprite GreyDrop { get; } =
        Sheet.Add("grey drop", c => DrawDrop(c, OfflineScreen.Rain), area: DropArea);

    public static Sprite TealDrop { get; } = Sheet.Add("teal drop", c => DrawDrop(c, Colour.Teal), area: DropArea);

    public static Sprite LeftPhone { get; } = Sheet.Add("left phone", OfflineScreen.LeftPhone);

    public static Sprite RightPhone { get; } = Sheet.Add("right phone", OfflineScreen.RightPhone);

    /// <summary>A cup in the right hand.</summary>
    public static Motion Call => motions["call"];

    /// <summary>A cup in the left hand.</summary>
    public static Motion Listen => motions["listen"];

    static SKRect DropArea => new(-36, -950, 44, 54);

    static void DrawTown(SKCanvas c)
    {
        OfflineScreen.Town(c);
        c.LampGlow(Screen.Width, Screen.Height, .32f, .2f, .75f);
    }

    static void DrawDrop(SKCanvas c, string colour) => OfflineScreen.RainDrop(c, 0, 0, 1.35f, -950, colour);
}
