namespace Corvanta.Games.Castle;

static class PieceExtensions
{
    /// <summary>Nothing else is left to choose. Whoever is still there may take it first.</summary>
    public static Story GoAlone(this Piece piece, Guide guide, Func<Place?> to)
    {
        yield return Wait.Until(() => piece.Place != null || guide.Idle >= Patience.BeforeOpening);
        if (piece.Place != null || to() is not { } place)
            yield break;
        using (InputController.Disabled)
        {
            piece.Speak();
            yield return piece.FlyTo(place);
        }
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
