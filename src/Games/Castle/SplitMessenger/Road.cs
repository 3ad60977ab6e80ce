namespace Corvanta.Games.Castle.SplitMessengerGame;

/// <summary>
/// Two courts with a road between them, in a land that is two screens wide. The message begins at one end and arrives at
/// the other. Places are written as if it always went to the right, in pixels from the upper left of the first screen.
/// </summary>
sealed class Road(bool leadsLeft)
{
    public static readonly Vector2 OnHorseback = new(-0.5f, 1.5f);

    /// <summary>Scenery and horses are drawn for a way to the right.</summary>
    public float Side => leadsLeft ? -1 : 1;

    public bool LeadsLeft => leadsLeft;

    /// <summary>How far the camera travels.</summary>
    public float Way => Side * Screen.Width / Screen.PixelsPerUnit;

    public Vector2 Corner => At(0, 0);
    public Vector2 Rosalind => At(196, 800);
    public Vector2 Adaeze => At(2 * Screen.Width - 196, 800);
    public Vector2 FarAdaeze => At(1630, 400);
    public Vector2 Wings => At(-420, 1000);
    public Vector2 CardPlace => At(Screen.Width + 740, 330);

    /// <summary>Where the first queen comes riding from, and where she meets the other.</summary>
    public Vector2 Arrival => At(Screen.Width - 400, 1170);
    public Vector2 Meeting => At(2 * Screen.Width - 650, 1180);
    public Vector2 BeyondCourt => At(2 * Screen.Width + 500, 1180);

    /// <summary>The snail is far ahead at first, and stops at the foot of the second tower.</summary>
    public Vector2 SnailsStart => At(1360, 1184);
    public Vector2 SnailsGoal => At(2 * Screen.Width - 300, 1184);

    public Vector2 Firework(int number) => At(Screen.Width + 260 + number * 5 % 6 * 240, 220 + number % 3 * 150);

    /// <summary>The foot of a tower stands at the outer end of its court.</summary>
    public Vector2 Tower(bool isFirst) => At(isFirst ? 196 : 2 * Screen.Width - 196, 0);

    /// <summary>So many horses have room beside one another only if they are small.</summary>
    public static float HorseSize(int of) =>
        of switch
        {
            <= 2 => 1.04f,
            3 => 0.92f,
            4 => 0.78f,
            _ => 0.64f,
        };

    /// <summary>Where each horse waits; from five on, there are two rows.</summary>
    public Vector2 Stand(int number, int of, bool isFirstCourt)
    {
        var rows = of > 4 ? 2 : 1;
        var inRow = (of + rows - 1) / rows;
        var (row, column) = (number / inRow, number % inRow);
        var count = row == 0 ? inRow : of - inRow;
        var x =
            1130
            + (InReadingOrder(column, count) - (count - 1) / 2f) * Math.Min(560, 1320f / count)
            + (row == 1 ? 60 : 0);
        var y =
            rows == 1 ? 1130 - column % 2 * 40
            : row == 0 ? 870
            : 1150;
        return At(x + (isFirstCourt ? 0 : Screen.Width - 420), y);
    }

    /// <summary>In the race each has a lane, and no head hides the piece of the horse behind it.</summary>
    public Vector2 Lane(int number, int of, float share)
    {
        var y = 1150 - (of - 1 - number) * Math.Min(150, 340f / Math.Max(1, of - 1));
        return At(560 + number * 40 + share * Screen.Width, y);
    }

    /// <summary>The pieces of the message hang on a line before they travel.</summary>
    public Vector2 OnLine(int number, int of)
    {
        var x = 1020 + (InReadingOrder(number, of) - (of - 1) / 2f) * Math.Min(250, 1180f / of);
        var share = (x - 340) / 1620;
        var line = 150 * (1 - share) * (1 - share) + 500 * share * (1 - share) + 40 * share * share;
        return At(x, line + 62);
    }

    /// <summary>And on a banner where they arrive.</summary>
    public Vector2 OnBanner(int number, int of) =>
        At(Screen.Width + 740 + (InReadingOrder(number, of) - (of - 1) / 2f) * (of > 5 ? 206 : 228), 270);

    // Words are read to the right, wherever the road leads.
    int InReadingOrder(int number, int of) => leadsLeft ? of - 1 - number : number;

    Vector2 At(float x, float y) => Screen.Spot(x, y) * new Vector2(Side, 1);
}
