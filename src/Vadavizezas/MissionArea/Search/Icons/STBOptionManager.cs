namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>Makes the badges of an offer from the names of its games.</summary>
public sealed class STBOptionManager(STBVariableSettings settings) : Component
{
    public const string GAME_ICON_RESOURCES_FOLDER = GameIcon.Folder;

    /// <summary>So many games a bot can hold up.</summary>
    public const int MostOptions = 2;

    /// <summary>To be named among a scene's needs.</summary>
    public static Asset Needs => OfferPictures.Sheet;

    /// <summary>For the first two names, in their order.</summary>
    public async Task<List<STBOptionController>> GetGameOptionsAsync(List<string> gameNames, StageObject optionRoot)
    {
        List<STBOptionController> options = [];
        foreach (var name in gameNames.Take(MostOptions))
            if (await CreateIconFromGameDataAsync(name, optionRoot) is { } option)
                options.Add(option);
        return options;
    }

    /// <summary>Its picture is made by a worker. None if the root has gone by then.</summary>
    public async Task<STBOptionController?> CreateIconFromGameDataAsync(string gameName, StageObject optionRoot)
    {
        var icon = GameIcon.Of(gameName);
        var template = new Template(
            gameName,
            made => made.Add(new STBOptionController(gameName, settings)).Build(icon.Sprite),
            icon.Sheet,
            OfferPictures.Sheet
        );
        if (await template.CopyWhenReady(wanted: () => optionRoot.IsAlive()) is not { } option)
            return null;
        option.SetParent(optionRoot, keepWorldPlace: false);
        return option.Need<STBOptionController>();
    }
}
