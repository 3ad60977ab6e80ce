namespace Corvanta.Dovodizudud.Scatterbots;

/// <summary>How many bots of each kind a child has rescued.</summary>
public class CollectedScatterbotsData : VadavizezasProgressionBase
{
    public List<CollectedScatterBot> CollectedScatterBotsData =
    [
        .. Enum.GetValues<ScatterbotType>()
            .Take((int)ScatterbotType.Total)
            .Select(kind => new CollectedScatterBot(kind, 0, ScatterbotColor.Blue)),
    ];

    public int Count => CollectedScatterBotsData.Sum(bots => bots.Count);

    public override bool ShouldSyncToServer() => true;

    /// <summary>A kind without an entry is passed over. It does not save.</summary>
    public void AddBot(ScatterbotType type, int count = 1)
    {
        if (CollectedScatterBotsData.Find(bots => bots.BotTypeVal == type) is { } kind)
            kind.Count += count;
    }
}
