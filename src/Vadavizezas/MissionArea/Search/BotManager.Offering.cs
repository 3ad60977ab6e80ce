using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.BotSystem;

// An offer: prepared ahead, then taken or refused.
public sealed partial class BotManager
{
    public List<STBOptionController> GameOptions => optimizer.GameOptions;

    /// <summary>The badges are there, and so are the questions of their games.</summary>
    public bool IsOptionsReady => optimizer.IsReady;

    static Bot? SelectedBot => STBState.Instance.SelectedBot?.Get<Bot>();

    /// <summary>Prepares the next offer, unless a puzzle bot is due, which brings its own.</summary>
    public void LoadIcons(bool comingFromHomeRoom)
    {
        if (comingFromHomeRoom || !DataSystem.IsItTimeForAPuzzleBot())
            optimizer.GetGameIcons();
    }

    public void LoadIconsPuzzleBot() => optimizer.GetPuzzleBotIcons();

    /// <summary>Over when the offer can be shown, however quick the child was.</summary>
    public Story GetIcons()
    {
        if (!optimizer.HasBegun)
            optimizer.GetGameIcons();
        while (!IsOptionsReady)
            yield return Wait.Frame;
        optimizer.EnableIcons();
    }

    public List<GameData> GetGamesToPlay() => optimizer.GamesToPlay;

    /// <summary>The game loads while its badge flies into the bot.</summary>
    public void OnOptionTapped(StageObject option)
    {
        if (SelectedBot is not { IsGivingOption: true } bot)
            return;
        TimeOutCanBeShown = false;
        InputController.DisableInput();
        bot.StopOptionScaf();
        optimizer.LoadGameAsync(bot.IsPuzzleBot ? 0 : GameOptions.IndexOf(option.Need<STBOptionController>()));
        StartRoutine(
            bot.IsPuzzleBot
                ? EventHandler.HandleTapOnPuzzleOptionRoutine(option)
                : EventHandler.HandleTapOnOptionRoutine(bot.Object, option)
        );
    }

    public void OnOptionBackTapped()
    {
        if (SelectedBot is not { IsGivingOption: true } bot)
            return;
        bot.StopOptionScaf();
        StartRoutine(EventHandler.OnGameRejected(bot.Object, () => SearchOn(afterPuzzleBot: bot.IsPuzzleBot)));
    }

    public void OnTapOnOptionComplete(int index)
    {
        SaveDataToFile(optimizer.GamesToPlay[index].Game);
        MissionAreaManager.SetTransitionState(TransitionStates.FromGame);
        optimizer.LoadScene();
    }

    public void SaveDataToFile(string gameName)
    {
        var record = new STBSaveData
        {
            gameName = gameName,
            lastPickedBot = new()
            {
                scatterBotType = SelectedBot is { IsPuzzleBot: true } ? ScatterbotType.Puzzle : ScatterbotType.Round,
                botIndex = SelectedBot?.Variant ?? 0,
            },
        };
        record.ConvertVector3ForSerialization(Utils.GetParallaxPositions());
        VadavizezasProgressionDataUtility.Save(record);
    }

    void SearchOn(bool afterPuzzleBot)
    {
        Theatre.Keep<Burst>().Spend();
        LoadIcons(comingFromHomeRoom: false);
        // The generator is about to hide a whole new batch, and opens the gate then.
        if (afterPuzzleBot)
            return;
        Generator.InitABot();
        Generator.ShowBots();
        Scaf.SetScaf(true);
    }
}
