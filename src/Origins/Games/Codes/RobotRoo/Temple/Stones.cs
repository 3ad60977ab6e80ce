namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>Stones are blocks: their number is a colour and a sign, both counted from 0.</summary>
static class Stones
{
    /// <summary>By the number of the sign, as the pictures and the spoken words are called.</summary>
    public static readonly string[] Signs = ["sun", "water", "corn", "paw", "moon", "snake", "leaf", "eye", "mountain"];

    /// <summary>As the tables count them, from 1.</summary>
    public static int Of(int sign, int colour) => sign - 1 + Signs.Length * (colour - 1);

    public static int SignOf(int stone) => stone % Signs.Length;

    public static int ColourOf(int stone) => stone / Signs.Length;
}
