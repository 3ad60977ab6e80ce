/*
 * Builds a debug panel for the scenes that match a pattern, with one row each for games, art
 * techniques and books. Each row pairs a drop-down with a Done button, which passes the name on
 * show to that row's recorder and then rewrites the level label. OnCreated lays everything out at
 * once, except the names of the games: these are loaded asynchronously and fill their row when
 * they arrive.
 */
using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.ArtApp;
using Corvanta.Look.Widgets;
using Corvanta.PictureBooks;
using Corvanta.ProgressionSystem.Impl;
using Mirolune.DebugToolkit.Runtime.Data;
using Mirolune.DebugToolkit.Runtime.Impl;

namespace Corvanta.DevTools;

/// <summary>Moves a child of the classic half on: each press counts as a game, a technique or a book that it has finished.</summary>
public sealed class ProgressionHelper : Component
{
    const float Width = 820;
    const string WhereLevelsCount = "^HQ|^MapRoom";

    static readonly Template template = new("Progression", made => made.Add(new ProgressionHelper()), Widget.Kit);

    StageObject _panel = null!;
    TextRenderer _progressionLabel = null!;

    [BuiltIn("Progression")]
    public static DebugToolSettings Group =>
        new(
            [new TemplateDebugTool("ProgressionHelper", template)],
            new(matchAny: true, new RegexDebugContextData(WhereLevelsCount))
        );

    protected override void OnCreated()
    {
        Object.Add(new Canvas { Order = 20_000 });
        var place = new Panel(Width, 640) { Anchor = Anchor.BottomRight };
        _panel = Object.Put("Panel", place, new Image { Colour = Colour.Cream }).Object;
        _progressionLabel = _panel.PutLabel("", new(0, 260));
        // The row is made with no names, and ListGames fills it once the data has loaded.
        ListGames(PutRow("Game", [], 150, ActivityProgressRecorder.RecordMinigameCompletion)).Forget(this);
        PutRow("Art", Enum.GetNames<TECHNIQUES>(), -30, ActivityProgressRecorder.RecordArtAppCompletion);
        PutRow(
            "Book",
            [.. Bookshelf.Books.Select(book => book.Folder)],
            -210,
            ActivityProgressRecorder.RecordBookCompletion
        );
        UpdateProgressionLabel();
    }

    static async Task ListGames(DropDown choice)
    {
        choice.Options = [.. (await GamesDataContainer.Load()).Games.Select(game => game.Name)];
        choice.SetQuietly(0);
    }

    DropDown PutRow(string kind, string[] names, float y, Action<string> record)
    {
        var choice = _panel.PutDropDown(kind, names, new(-130, y), 500);
        // An empty list has no first entry to choose, so ListGames does this itself for the games.
        if (names.Length > 0)
            choice.SetQuietly(0);
        _panel
            .PutTextButton("Done", new(280, y), width: 200)
            .Clicked.Add(() =>
            {
                record(choice.Caption!.Text);
                UpdateProgressionLabel();
            });
        return choice;
    }

    /// <summary>
    /// The pattern fails both for a missing module and for one whose data has not loaded, so either
    /// gives the fallback text.
    /// </summary>
    void UpdateProgressionLabel() =>
        _progressionLabel.Text = ModuleRegistry.Instance.GetModuleOrNull<IClassicProgress>()
            is { HasLoadedData: true } progress
            ? $"Progression level: {progress.CurrentLevel}"
            : "Nobody's progress is loaded.";
}
