using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Dovodizudud.Scatterbots;

/// <summary>The bots rescued on the present trip.</summary>
public sealed class PouchData : CollectedScatterbotsData
{
    /// <summary>With so many bots a trip is over.</summary>
    public const int Capacity = 5;

    /// <summary>In the order in which they came.</summary>
    public List<RescuedBot> Bots = [];

    public bool IsFull => Count >= Capacity;

    /// <summary>How all that are in it look. Of those that another device has brought meanwhile, only the number is known.</summary>
    public List<RescuedBot> Looks() =>
        [.. Enumerable.Repeat(new RescuedBot(), Math.Max(0, Count - Bots.Count)), .. Bots.TakeLast(Count)];

    /// <summary>One more bot in the playing child's pouch, saved.</summary>
    /// <param name="game">That it was won with, if any.</param>
    /// <param name="colour">In which it was found.</param>
    public static void Rescue(ScatterbotType type, string? game = null, int colour = 0)
    {
        var pouch = Store.Load<PouchData>();
        pouch.AddBot(type);
        pouch.Bots.Add(new() { Game = game, Colour = colour });
        Store.Save(pouch);
    }

    /// <summary>Moves the playing child's bots from the pouch to the running total, and saves both.</summary>
    public static void CarryHome()
    {
        var (pouch, total) = (Store.Load<PouchData>(), Store.Load<CollectedScatterbotsData>());
        if (pouch.Count == 0)
            return;
        foreach (var kind in pouch.CollectedScatterBotsData)
            total.AddBot(kind.BotTypeVal, kind.Count);
        pouch.Empty();
        Store.Save(total);
        Store.Save(pouch);
    }

    /// <summary>For bots that the running total has counted already. It does not save.</summary>
    public void Empty()
    {
        CollectedScatterBotsData.ForEach(kind => kind.Count = 0);
        Bots.Clear();
    }
}

/// <summary>What a bot in the pouch looks like.</summary>
public sealed class RescuedBot
{
    /// <summary>Whose costume it wears; none if it was found, and had no game to offer.</summary>
    public string? Game;

    public int Colour;
}
