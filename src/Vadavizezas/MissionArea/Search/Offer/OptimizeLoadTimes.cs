using Corvanta.Look;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>Has the next offer ready before a bot is found, and loads the chosen game while its badge is still flying.</summary>
public sealed class OptimizeLoadTimes(BotUtils utils) : Component
{
    readonly List<CurriculumData> curriculumData = [];
    StageObject? icons;
    SceneLoad? sceneInstance;
    Task? preparing;

    /// <summary>At most two; none if no game can be played.</summary>
    public List<GameData> GamesToPlay { get; private set; } = [];

    /// <summary>A badge for each game, but none for a puzzle.</summary>
    public List<STBOptionController> GameOptions { get; private set; } = [];

    public bool HasBegun => preparing != null;

    public bool IsReady => preparing is { IsCompleted: true };

    public void GetGameIcons() => (preparing = Prepare(preparing, isPuzzle: false)).Forget();

    public void GetPuzzleBotIcons() => (preparing = Prepare(preparing, isPuzzle: true)).Forget();

    public void EnableIcons() => icons?.IsOn = true;

    public void SetGameData(int index)
    {
        var (keys, data, distractorData, game) = curriculumData[index];
        DataHandler.Instance.SetData(keys, data, distractorData, game);
    }

    /// <summary>The scene is held back until <see cref="LoadScene"/>.</summary>
    public void LoadGameAsync(int index)
    {
        // First the data: the sounds and pictures of its questions load with the scene.
        SetGameData(index);
        sceneInstance = Bundles.SceneManager.LoadSceneAsync(
            GamesToPlay[index].Game,
            LoadMode.Additive,
            null,
            activateOnLoad: false
        );
    }

    /// <summary>Hands the game over. The curriculum offers none without a scene.</summary>
    public void LoadScene() => MissionAreaLoader.Instance.StartLoadingGame(sceneInstance!);

    static async Task<(List<GameData> Games, List<string> Set)> GetGamesToPlay(bool isPuzzle)
    {
        if (isPuzzle)
            return ([.. (await DataSystem.ChoosePuzzleBotGames()).Take(1)], []);
        var (games, set, _) = await DataSystem.ChooseGames();
        return ([.. games.Take(STBOptionManager.MostOptions)], set);
    }

    // One after the other, or two offers would mix. What fails leaves an empty offer, never half of one.
    async Task Prepare(Task? before, bool isPuzzle)
    {
        if (before is { IsCompleted: false })
            await Task.WhenAny(before);
        if (IsDestroyed)
            return;
        icons?.Destroy();
        icons = new StageObject("Icons", Object) { IsOn = false };
        (GamesToPlay, GameOptions) = ([], []);
        curriculumData.Clear();
        var (games, set) = await GetGamesToPlay(isPuzzle);
        if (IsDestroyed)
            return;
        var options = isPuzzle ? [] : await utils.GetGameOptions(games.ConvertAll(game => game.Game), icons);
        foreach (var game in games.TakeWhile(_ => !IsDestroyed))
            await LoadCuriculumData(game, set);
        (GamesToPlay, GameOptions) = (games, options);
        BakeAhead(games).Forget();
    }

    // The first time, cutting out a game's pictures takes seconds, for which no child should wait.
    static async Task BakeAhead(List<GameData> games)
    {
        foreach (var game in games)
        {
            Bakery.Shared.BakeAhead(Scenes.NeedsOf(game.Game));
            // Listing them can take most of a frame.
            await Wait.Frame;
        }
    }

    async Task LoadCuriculumData(GameData game, List<string> set)
    {
        var (keys, data, distractorData) = await DataHandler.Instance.SetGame(game, set);
        DataHandler.Instance.ClearData();
        curriculumData.Add(new(keys, data, distractorData, game));
    }

    /// <summary>The questions of one offered game.</summary>
    public readonly record struct CurriculumData(
        string[] keys,
        Dictionary<string, Dynamic>? data,
        Dictionary<string, Dynamic>? distractorData,
        GameData game
    );
}
