using Corvanta.Dovodizudud.Hammock;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea.SpotTheBot;
using static Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>What the records know of the child's last trip to the mission area.</summary>
static class Trip
{
    public static PouchData Pouch => Load<PouchData>();

    /// <summary>Bots have come home on an earlier trip.</summary>
    public static bool HasBroughtAny => Load<CollectedScatterbotsData>().Count > 0;

    /// <summary>
    /// Puts a bot into the pouch whose game was won, but whose area never opened again: the program had ended between.
    /// </summary>
    public static void PickUpStraggler()
    {
        if (STBSaveData.Take() is not { } record || !DataSystem.GetIsLastPlayedGameCompleted(record.gameName))
            return;
        var bot = record.lastPickedBot ?? new();
        PouchData.Rescue(bot.scatterBotType, record.gameName, bot.botIndex);
    }

    /// <summary>The bots of the pouch join all those that the child has ever rescued.</summary>
    public static void BringBotsHome()
    {
        PouchData.CarryHome();
        EmptyPouch();
    }

    public static void ForgetGames()
    {
        var played = Load<GamePlayedCountData>();
        played.GamesPlayed.Clear();
        DataSystem.GamePlayedCount?.GamesPlayed.Clear();
        Save(played);
    }

    public static void Forget()
    {
        ForgetGames();
        EmptyPouch();
    }

    static void EmptyPouch()
    {
        var pouch = Pouch;
        pouch.Empty();
        Save(pouch);
        Load<HammockBotsCollectedEventStack>().Reset();
    }
}
