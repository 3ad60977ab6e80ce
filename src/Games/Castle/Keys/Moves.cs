namespace Corvanta.Games.Castle.KeysGame;

/// <summary>How often pieces were laid, by the child and by the hand.</summary>
sealed class Moves
{
    int byChild;
    int byHand;

    public void Clear() => (byChild, byHand) = (0, 0);

    public void Note(bool isByHand) => (byChild, byHand) = isByHand ? (byChild, byHand + 1) : (byChild + 1, byHand);

    /// <summary>1 if the child has laid each of so many pieces once, and the less the more it took.</summary>
    public float ShareFor(int pieces) => Math.Max(0, pieces - byHand) / (float)Math.Max(pieces, byChild + byHand);
}
