namespace Corvanta.Dovodizudud.Scatterbots;

/// <summary>The kinds of bot that a child rescues.</summary>
public enum ScatterbotType
{
    Round,
    Square,
    Fluffy,
    Puzzle,
    Total,
    None,
}

/// <summary>How many bots of each kind a child has rescued.</summary>
public class CollectedScatterbotsData : VadavizezasProgressionBase
{
    public List<CollectedScatterBot> CollectedScatterBotsData =
    [
        .. Enum.GetNames<ScatterbotType>()
            .Take((int)ScatterbotType.Total)
            .Select(kind => new CollectedScatterBot { Type = kind }),
    ];

    public int Count => CollectedScatterBotsData.Sum(bots => bots.Count);

    public override bool ShouldSyncToServer() => true;

    public void AddBot(ScatterbotType type)
    {
        if (CollectedScatterBotsData.Find(bots => bots.Type == type.ToString()) is { } kind)
            kind.Count++;
    }
}

/// <summary>The bots of one kind.</summary>
public sealed class CollectedScatterBot
{
    public string Type = "";
    public int Count;
    public string Color = "Blue";
}
