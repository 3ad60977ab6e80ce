namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>How the game sets its letters, whatever their size.</summary>
static class Lettering
{
    /// <summary>As large as fits its room.</summary>
    public static TextRenderer In(Vector2 room, float largest, int order) =>
        new("", largest)
        {
            Area = room,
            AutoSize = (0.2f, largest),
            Wraps = false,
            Level = Level.Midline,
            Lift = 0.02f,
            Order = order,
        };
}
