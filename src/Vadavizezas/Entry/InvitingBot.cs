using Corvanta.Dovodizudud;
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Vadavizeza;

/// <summary>Whoever has called "Come, play with me!" is there: the first bot of a game has the colour of the one outside.</summary>
static class InvitingBot
{
    // None if a game was opened by itself. The puzzle bot has a game of its own.
    static int? Variant =>
        OpeningExperienceSaveData.GetInstance() is { LastSelectedBot: >= 0 } first && first.IsInOpeningExperience()
            ? HidingBot.ColourOf(first.LastSelectedBot)
        : VadavizezasProgressionDataUtility.Load<STBSaveData>().lastPickedBot
            is { scatterBotType: ScatterbotType.Round } picked
            ? picked.botIndex
        : null;

    public static void ComeAlong(Scene game)
    {
        if (
            Variant is { } variant
            && Find.All<Actor>().Find(actor => actor.Puppet == Bots.Front && actor.Object.Scene == game) is { } bot
        )
            BotFigure.Paint(bot.Object, variant);
    }
}
