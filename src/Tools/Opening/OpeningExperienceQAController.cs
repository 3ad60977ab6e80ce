/*
 * Lets a tester edit a list of games and play through it. The list and the current index are kept
 * in Settings, so they outlast a change of scene. Cast builds the buttons and an empty page, then
 * Play loads the game table and the saved list, and SaveAndDraw fills the page. PlayGameAt stores
 * the index and looks up the game, and PlayGame moves the index on before it opens the game's
 * scene.
 */
using Corvanta.Look.Widgets;
using Corvanta.Tools;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Plays a new child's games one after another, or any others. After each, the tester is back here.</summary>
[Scene("OpeningExperienceGames"), NeedsPlayer]
public sealed class OpeningExperienceQAController : Storyboard
{
    const string LoginScreen = "LoginScreen";
    const float Left = 318;

    readonly Canvas canvas = new();
    List<GameData> _allGameData = [];
    SelectedGames _selectedGames = new();
    ScrollView page = null!;
    TextField playAtField = null!;

    protected override IEnumerable<Asset> Needs => [GamePlayerPaper.Sheet, Widget.Kit];

    StageObject ContentParent => page.Content.Object;

    /// <summary>
    /// It is -1 until Play has loaded the list.
    /// </summary>
    int LastIndex => _selectedGames.games.Count - 1;

    /// <summary>Appends the last game once more.</summary>
    public void Add()
    {
        // The copy gives the new row a game at once, which its drop-down can then change.
        _selectedGames.games.Add(_selectedGames.games[^1]);
        SaveAndDraw();
    }

    /// <summary>Removes the last game, but never the only one.</summary>
    public void Remove()
    {
        if (LastIndex > 0)
            _selectedGames.games.RemoveAt(LastIndex);
        SaveAndDraw();
    }

    public void Reset()
    {
        // With the stored list forgotten, Load falls back to the games of bucket 1. The current
        // index stays as it is.
        SelectedGames.Forget();
        _selectedGames = SelectedGames.Load();
        SaveAndDraw();
    }

    public void PlayFirstGame() => PlayGameAt(0);

    /// <summary>
    /// PlayGame has already moved the index on, so the stored one is the game to come.
    /// </summary>
    public void PlayNextGame() => PlayGameAt(SelectedGames.CurrentIndex);

    public void PlayAt()
    {
        // Takes the numbers on the rows' labels from 1 on: with 5 games, 1 to 4. Text that is
        // empty or too large for an int is ignored.
        if (int.TryParse(playAtField.Text, out var index) && index >= 1 && index <= LastIndex)
            PlayGameAt(index);
    }

    public void PlayGameAt(int index)
    {
        SelectedGames.CurrentIndex = index;
        // An index past the end gives null, and a name without a row finds nothing. In both cases
        // no game starts.
        if (_allGameData.Find(row => row.Game == _selectedGames.games.ElementAtOrDefault(index)) is { } game)
            PlayGame(game).Forget(this);
    }

    protected override void Cast()
    {
        Put("Desk", new SpriteRenderer(GamePlayerPaper.Desk), Screen.Spot(0, 0));
        Put("Games", canvas);
        page = canvas.Put("Page", new Panel(1236, 1040), new ScrollView(), Canvas.Spot(1226, 600));
        ContentParent.Add(
            new Grid(new(540, 92), gap: new(40, 92))
            {
                Columns = 2,
                Hugs = true,
                Padding = new Borders(58, 40, 58, 96),
            }
        );
        PutButton("Play first", 180, PlayFirstGame);
        PutButton("Play next", 320, PlayNextGame);
        playAtField = canvas.PutField("Game", Canvas.Spot(Left - 140, 510), width: 160).Input;
        playAtField.Accepts = char.IsAsciiDigit;
        PutButton("Play", 510, PlayAt, x: Left + 90, width: 260);
        PutButton("Add", 680, Add, Colour.Teal, Left - 114, 214);
        PutButton("Remove", 680, Remove, Colour.Teal, Left + 114, 214);
        PutButton("Reset", 820, Reset, Colour.Plum);
        // Without the login screen in the repertoire, the button is shown but can't be pressed.
        PutButton("Login", 1040, BackPressed, Colour.Plum).Interactable = Theatre.Current.Options.Repertoire.Contains(
            LoginScreen
        );
        Object.Add(Cue.End());
    }

    protected override Story Play()
    {
        var tables = DataSystem.InitializeDummyUser();
        tables.Forget(this);
        // The game table is read below, so the tables have to be there first.
        yield return Wait.For(tables);
        // PlayGame loads a row's name as a scene, so only names in the repertoire are kept. Games
        // are looked up by name, so one row for each is enough.
        _allGameData =
        [
            .. DataSystem
                .AllGames.GameData.Where(row => Theatre.Current.Options.Repertoire.Contains(row.Game))
                .DistinctBy(row => row.Game),
        ];
        _selectedGames = SelectedGames.Load();
        SaveAndDraw();
    }

    static void BackPressed()
    {
        // Takes back the 1 that PlayGame sets.
        Settings.SetInt(BackButton.OpeningQAKey, 0);
        Scenes.Load(LoginScreen);
    }

    Button PutButton(string text, float y, Action act, string colour = Colour.Coral, float x = Left, float width = 440)
    {
        var button = canvas.PutTextButton(text, Canvas.Spot(x, y), colour, width: width);
        button.Clicked.Add(act);
        return button;
    }

    void SaveAndDraw()
    {
        _selectedGames.Save();
        // Rows are replaced, not patched, because each one's handler holds the index it was made
        // with.
        foreach (var row in ContentParent.Children)
            row.Destroy();
        Log.Info($"Current index {SelectedGames.CurrentIndex}");
        for (var index = 0; index <= LastIndex; index++)
            PutRow(index);
    }

    void PutRow(int index)
    {
        var names = _allGameData.ConvertAll(row => row.Game);
        var row = ContentParent.PutDropDown($"Game {index}", names, width: 540);
        row.SetQuietly(names.IndexOf(_selectedGames.games[index]));
        row.Changed += chosen =>
        {
            // The drop-down was filled from the same names, so the chosen number fits. No redraw
            // is needed, as the row already shows the choice.
            _selectedGames.games[index] = names[chosen];
            _selectedGames.Save();
        };
        if (index == SelectedGames.CurrentIndex)
            row.Object.Child("Label")!.Need<TextRenderer>().Colour = new Rgba(0, 0, 1);
    }

    async Task PlayGame(GameData row)
    {
        // Stops further clicks from starting a second game while the first one's data is being
        // set.
        canvas.TakesInput = false;
        await DataHandler.Instance.SetGame(OEGameDataController.WithoutChance(row), null, null, null, null);
        // With 5 games, index 2 becomes 3, but 4 stays 4: the list doesn't start over.
        SelectedGames.CurrentIndex = Math.Min(SelectedGames.CurrentIndex + 1, LastIndex);
        Settings.SetInt(BackButton.OpeningQAKey, 1);
        _ = Scenes.Load(row.Game);
    }
}
