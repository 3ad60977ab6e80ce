/*
 * Builds the testers' screen in Cast and wires its lists in Play, with one filter shared between
 * them. A change of game narrows that filter and then lists the options again; a change in one of
 * the choices is read into the filter, and its steps go to SequencialActions. The QAScreenHelper
 * added in Cast puts the saved choices back one frame after it starts, so the lists must exist by
 * then. PlayGame loads whatever scene gameName holds when it is pressed.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Widgets;
using Corvanta.Tools;

namespace Corvanta.Vadavizeza;

/// <summary>
/// A tester narrows the curriculum down to any game and its options, reads what it will ask, and plays it. The game's
/// back button leads here again.
/// </summary>
[Scene(SceneName), NeedsResident]
public sealed partial class QAScreen : Storyboard
{
    public const string SceneName = "QAScreen";

    const string NoSet = "None";

    readonly Canvas canvas = new();
    readonly List<QAChoice> choices = QAChoice.All();
    readonly GameFilter filter = new();
    readonly TextRenderer text = new("", 34) { Align = Align.Left, Level = Level.Top };
    DropDown dropdownGames = null!;
    DropDown dropdownSet = null!;
    ScrollView page = null!;
    Button play = null!;
    string gameName = "";
    bool _isLoadingNextScene;

    protected override IEnumerable<Asset> Needs => [QAPaper.Sheet, Widget.Kit];

    /// <summary>Lists the options of the chosen game.</summary>
    public void SetSecondaryFilters()
    {
        DataSystem.FilterByGame(filter, dropdownGames.Caption!.Text, dropdownGames.Index);
        SetOptions();
    }

    public void RefreshData()
    {
        Log.Info("Refresh data");
        SetGame().Forget(this);
    }

    /// <summary>Only the first call counts.</summary>
    public void PlayGame()
    {
        // The flag goes up before the load begins, so a second press during the load ends here.
        if (_isLoadingNextScene)
            return;
        _isLoadingNextScene = true;
        Settings.SetInt(BackButton.QAKey, 1);
        Bundles.SceneManager.LoadScene(gameName);
    }

    public static void GoBack() => Scenes.Load(LoginScreen.SceneName);

    public static void Reload()
    {
        DataHandler.Instance.ClearData();
        Scenes.Load(SceneName);
    }

    protected override void Cast()
    {
        DataSystem.InitializeGamesData();
        Put("Desk", new SpriteRenderer(QAPaper.Desk), Screen.Spot(0, 0));
        Put("Choices", canvas);
        PutLists();
        page = canvas.Put("Page", new Panel(QAPaper.PageWidth, 930), new ScrollView(), QAPaper.Page);
        page.Content.Put("Data", Panel.Whole(new Borders(36, 20, 20, 20)), text);
        PutButton("Refresh", 1120, Colour.Teal, RefreshData);
        play = PutButton("Play", 1335, Colour.Coral, PlayGame);
        // Out of use at first, because gameName is still empty when the screen is built.
        play.Interactable = false;
        PutButton("Reload", 1550, Colour.Plum, Reload);
        PutButton("Back", 1765, Colour.Plum, GoBack);
        // The helper keeps the lists as they are at this moment, so it has to be added after
        // PutLists.
        Object.Add(new QAScreenHelper(dropdownGames, canvas.Object.AllInChildren<DropDown>(includeInactive: true)));
        Object.Add(Cue.End());
    }

    protected override Story Play()
    {
        SetOptions();
        SequencialActions(choices[0].Steps);
        // Linked after the first SetOptions and SequencialActions, so those two do not set off
        // these handlers. The filter is read before the steps run, since they follow from it.
        foreach (var choice in choices)
            choice.List.Changed += _ =>
            {
                choice.Read(filter);
                SequencialActions(choice.Steps);
            };
        dropdownGames.Changed += _ => SetSecondaryFilters();
        yield break;
    }

    /// <summary>
    /// The content is at least as high as the page, and otherwise as the text with 20 above and
    /// below: a text of 1000 makes 1040, while one of 300 leaves the page's own height.
    /// </summary>
    protected override void LateUpdate() =>
        page.Content.Size = page.Panel().Size with { Y = Math.Max(page.Panel().Size.Y, text.Height + 40) };
}
