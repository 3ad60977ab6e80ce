namespace Corvanta.Games.Castle;

static class PieceExtensions
{
    /// <summary>From now on each place takes only what belongs there. Twins may change places.</summary>
    public static void TakeOnlyTheirOwn(this List<Gap> gaps, IEnumerable<Piece> pieces)
    {
        foreach (var piece in pieces)
            piece.SlotLayer = gaps.FindIndex(gap => piece.Says(gap.Part));
        foreach (var gap in gaps)
            gap.SlotLayer = gaps.FindIndex(first => first.Part.Text == gap.Part.Text);
    }

    /// <summary>While the child holds the piece, all shine that would take it.</summary>
    public static void ShineFor(this List<Gap> gaps, Piece piece)
    {
        piece.Touched += _ => gaps.ForEach(gap => gap.Shines = gap.SlotLayer == piece.SlotLayer);
        piece.LetGo += _ => gaps.ForEach(gap => gap.Shines = false);
    }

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
