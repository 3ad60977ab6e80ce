using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Dovodizudud.Scatterbots;

/// <summary>The bots rescued on the present trip.</summary>
public sealed class PouchData : CollectedScatterbotsData
{
    /// <summary>With so many bots a trip is over.</summary>
    public const int Capacity = 5;

    /// <summary>In which colour the bot was found that each game was won with, on this trip or an earlier one.</summary>
    public List<BotColour> Colours = [];

    public bool IsFull => Count >= Capacity;

    /// <summary>The game that each bot of this trip was won with: one that was won twice is named twice.</summary>
    public static List<string> GamesWon() =>
        [
            .. Store
                .Load<GamePlayedCountData>()
                .GamesPlayed.SelectMany(played =>
                    Enumerable.Repeat(played.Game, Math.Clamp(played.PlayedCount, 1, Capacity))
                ),
        ];

    public static void NoteColour(string game, int variant)
    {
        var pouch = Store.Load<PouchData>();
        pouch.Colours.RemoveAll(known => known.Game == game);
        pouch.Colours.Add(new() { Game = game, Variant = variant });
        Store.Save(pouch);
    }

    /// <summary>The first one, if nobody has noted it.</summary>
    public static int ColourOf(string? game) =>
        Store.Load<PouchData>().Colours.Find(known => known.Game == game)?.Variant ?? 0;

    /// <summary>One more bot in the playing child's pouch, saved.</summary>
    public static void Rescue(ScatterbotType type)
    {
        var pouch = Store.Load<PouchData>();
        pouch.AddBot(type);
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

    /// <summary>For bots that the running total has counted already. The entries stay; it does not save.</summary>
    public void Empty() => CollectedScatterBotsData.ForEach(kind => kind.Count = 0);

    public sealed class BotColour
    {
        public string Game = "";
        public int Variant;
    }
}
