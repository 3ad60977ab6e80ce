namespace Corvanta.Games.Castle;

static class PieceExtensions
{
    /// <summary>One after another, so that the child looks at each.</summary>
    public static Story PulseInTurn<T>(this IEnumerable<Piece> pieces, T sound, float seconds = 0.38f)
        where T : struct, Enum
    {
        foreach (var piece in pieces.ToList())
        {
            sound.Play();
            piece.Pulse();
            yield return Wait.Seconds(seconds);
        }
    }
}
