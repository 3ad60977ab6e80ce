namespace Corvanta.Dovodizudud.Scatterbots;

/// <summary>Bots that are handed out in turn, round and round.</summary>
public sealed class ScatterbotStorage(IEnumerable<StageObject> scatterbots)
{
    readonly Queue<StageObject> waiting = new(scatterbots);

    public IReadOnlyCollection<StageObject> StoredBots => waiting;

    public StageObject RemoveFromStorage()
    {
        waiting.Enqueue(waiting.Peek());
        return waiting.Dequeue();
    }
}
