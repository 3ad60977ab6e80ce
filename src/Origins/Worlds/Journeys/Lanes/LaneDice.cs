namespace Corvanta.LoadingScreens;

/// <summary>Chooses between two lanes so that neither goes without for long.</summary>
/// <param name="maxSameRandomLimit">So many things come along one lane before it is the other's turn.</param>
public sealed class LaneDice(int maxSameRandomLimit)
{
    /// <summary>Things on top since its last break.</summary>
    public int randomCountUp { get; private set; }

    /// <inheritdoc cref="randomCountUp"/>
    public int randomCountDown { get; private set; }

    /// <param name="draw">0 for the top lane, 1 for the bottom one.</param>
    public bool IsOnTop(int draw)
    {
        var isOnTop = draw == 0;
        if (isOnTop && randomCountUp >= maxSameRandomLimit)
        {
            isOnTop = randomCountDown >= maxSameRandomLimit;
            (randomCountUp, randomCountDown) = isOnTop ? (randomCountUp, 0) : (0, randomCountDown);
        }
        else if (!isOnTop && randomCountDown >= maxSameRandomLimit)
            (isOnTop, randomCountDown) = (true, 0);
        if (isOnTop)
            randomCountUp++;
        else
            randomCountDown++;
        return isOnTop;
    }
}
