namespace Corvanta.Dovodizudud.Hammock;

/// <summary>The last thing that was celebrated while the hammock filled.</summary>
public sealed class HammockBotsCollectedEventStack : VadavizezasProgressionBase
{
    public Events CurrentEvent;
    public int TotalBots;

    public enum Events
    {
        None,
        HalfCollected,
        LastToCollect,
        AllCollected,
    }

    /// <summary>Moves on by one event at most, and answers it; none if it is not due yet.</summary>
    public Events EvaluateEventStack(int size, int collected)
    {
        var reached = CurrentEvent switch
        {
            Events.None when collected >= size / 2 => Events.HalfCollected,
            Events.HalfCollected when collected >= size - 1 => Events.LastToCollect,
            Events.LastToCollect when collected >= size => Events.AllCollected,
            _ => Events.None,
        };
        Keep(reached == Events.None ? CurrentEvent : reached, size);
        return reached;
    }

    public void Reset() => Keep(Events.None, 0);

    void Keep(Events reached, int size)
    {
        (CurrentEvent, TotalBots) = (reached, size);
        VadavizezasProgressionDataUtility.Save(this);
    }
}
