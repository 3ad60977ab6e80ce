namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>The lanes, and where everybody runs.</summary>
static class Places
{
    /// <summary>Of the runners, and of what they meet.</summary>
    public const float Size = 0.72f;

    /// <summary>Where the child's own dinosaur runs.</summary>
    public const float Runner = -2.6f;

    /// <summary>So far ahead a finger pulls it to have it run on in its own lane.</summary>
    public const float Stride = 1.4f;

    /// <summary>The order of whoever is not on the track.</summary>
    public const int InFront = 400;

    /// <summary>Out of sight on the right.</summary>
    public const float Ahead = 10.5f;

    /// <summary>Of a runner, above its feet. There it is taken by the hand.</summary>
    public const float Chest = 1.2f;

    /// <summary>From a runner to the middle of a thing that it has run up to.</summary>
    public const float Nose = 2.35f;

    // So much of the way to the next lane is enough.
    const float Push = 0.3f;

    /// <summary>How high the feet are, from the furthest to the nearest.</summary>
    public static readonly float[] Lanes = [Screen.Spot(0, 706).Y, Screen.Spot(0, 910).Y, Screen.Spot(0, 1122).Y];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Crater = Screen.Spot(1430, 210);
    public static readonly Vector2 Volcano = Screen.Spot(1430, 560);

    /// <summary>Where the dinosaurs wait to be chosen, and how big they are there.</summary>
    public static readonly Vector2[] Choice = [Screen.Spot(400, 1090), Screen.Spot(960, 1120), Screen.Spot(1520, 1090)];
    public const float ChoiceSize = 1.02f;

    public static readonly Vector2 Caller = Screen.Spot(1060, 380);
    public static readonly Vector2 CallerWings = Screen.Spot(-480, 200);
    public static readonly Vector2 CallerExit = Screen.Spot(2400, 160);

    /// <summary>From a rock to Tilda who points at it.</summary>
    public static readonly Vector2 BesideRock = new(3.5f, -0.4f);

    public static readonly Vector2 Sign = Screen.Spot(960, 470);

    /// <summary>The ground of the steps for the first three.</summary>
    public static readonly float Podium = Screen.Spot(0, 1090).Y;

    public static int Last => Lanes.Length - 1;

    /// <summary>Who is nearer to the child covers the others.</summary>
    public static int OrderAt(float height) => 200 - (int)(height * 20);

    /// <summary>The lane that is meant by whoever comes from another one and is let go here.</summary>
    public static int LaneAt(float height, int from)
    {
        var nearest = Enumerable.Range(0, Lanes.Length).MinBy(lane => Math.Abs(Lanes[lane] - height));
        var way = Math.Sign(Lanes[from] - height);
        return nearest == from && way != 0 && from + way >= 0 && from + way <= Last && IsPushed(from, from + way)
            ? from + way
            : nearest;

        bool IsPushed(int here, int next) => (height - Lanes[here]) / (Lanes[next] - Lanes[here]) > Push;
    }
}
