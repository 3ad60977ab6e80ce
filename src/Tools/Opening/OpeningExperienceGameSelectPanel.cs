/*
 * Lists the games of the child's bucket, each with a switch that moves the child's progress to
 * that game. The rows are made anew whenever the panel is switched on. A click writes to the save,
 * and each entry's Update reads the save back into its switch, so choosing one game turns the
 * others off.
 */
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud.Utilities.Debugging;

/// <summary>The games of a new child's level, each with a switch. It goes when one of them is opened.</summary>
public sealed class OpeningExperienceGameSelectPanel(StageObject list) : Component
{
    const float Width = 620;

    readonly List<OpeningExperienceGameSelectEntry> _entries = [];

    public static Template Template { get; } =
        new(
            "Select Game",
            made =>
            {
                made.Add(new Canvas { Order = 20_000 });
                var paper = new Panel(Width, 0) { Anchor = Anchor.BottomLeft, Pivot = new Vector2(0) };
                var list = made.Put("Games", paper, new Image { Colour = Colour.Cream }).Object;
                list.Add(new Column { Hugs = true, Padding = new Borders(24) });
                made.Add(new OpeningExperienceGameSelectPanel(list));
            },
            Widget.Kit
        );

    /// <summary>
    /// The order counts: the child's id and save are looked at only once a user is initialized.
    /// </summary>
    static bool PlatformReady =>
        DataSystem.IsUserInitialized()
        && DataSystem.ChildId != ""
        && VadavizezasProgressionDataUtility.SaveExists<OpeningExperienceSaveData>();

    protected override void OnEnabled() => CreateEntries();

    /// <summary>
    /// Scenes.Loaded is static and would go on calling a destroyed panel, so OnDestroyed takes the
    /// handler off again.
    /// </summary>
    protected override void OnFirstFrame() => Scenes.Loaded += Hide;

    protected override void OnDestroyed() => Scenes.Loaded -= Hide;

    void CreateEntries()
    {
        // Old rows go first, or reopening would list the games twice. If the platform isn't ready,
        // the panel stays empty.
        _entries.ForEach(entry => entry.Object.Destroy());
        _entries.Clear();
        if (!PlatformReady)
            return;
        foreach (var game in OEGameDataController.GetGamesInBucket(OpeningExperienceSaveData.GetInstance().bucket))
        {
            // The 48 are the column's padding of 24 on both sides.
            var toggle = list.PutSwitch($"{game.GameOrder}. {game.Game}", width: Width - 48);
            _entries.Add(toggle.Object.Add(new OpeningExperienceGameSelectEntry(toggle, game)));
        }
    }

    /// <summary>
    /// It can only switch off: a hidden panel stays hidden, and a scene outside the list changes
    /// nothing.
    /// </summary>
    void Hide(Scene scene) => Object.IsOn &= !_entries.Exists(entry => entry.Game.Game == scene.Name);
}

/// <summary>One game. Its switch is on while it is the next to be played.</summary>
public sealed class OpeningExperienceGameSelectEntry(Toggle _toggle, OEGameData game) : Component
{
    public OEGameData Game => game;

    int Number => OEGameDataController.NumberOf(game);

    /// <summary>As if the child had won all games before it.</summary>
    public void SelectGame() =>
        OEDataUtility.Change(progress =>
        {
            // For game 4: bots 0 to 2, games 1 to 3, last bot 3. For game 1 both lists are empty.
            progress.BotsCollected = [.. Enumerable.Range(0, Number - 1)];
            progress.GamesCompleted = [.. Enumerable.Range(1, Number - 1)];
            progress.LastSelectedBot = Number - 1;
        });

    protected override void OnCreated() => _toggle.Changed += OnGameSelected;

    protected override void Update() =>
        _toggle.SetQuietly(OpeningExperienceSaveData.GetInstance().GamesCompleted.Count + 1 == Number);

    void OnGameSelected(bool isOn)
    {
        // Switching off writes nothing, so the next Update turns the switch on again if its game
        // is still the next.
        if (isOn)
            SelectGame();
    }
}
