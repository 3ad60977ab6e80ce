/*
 * Builds a hidden form and a button that opens it, then writes the form's switches into the saved
 * game records of the chosen child. Opening refills the switches and the list of children, and
 * "Set" passes each switch to GradeUp.Mark together with the typed grade and the loaded catalogue.
 * The list of pairs links the two steps: it is filled on opening and read on setting. A child is
 * known throughout by its index in the family's list of profiles.
 */
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.Core;

/// <summary>A testers' form that marks a child's classic games as done, or not, in one grade.</summary>
public sealed class DevToolUpgradeHelper : Component
{
    const string NoChild = "-1";
    const int GamesInARow = 4;

    static readonly Template template = new(
        "Grade up",
        made => made.Add(new DevToolUpgradeHelper()).Build(),
        Widget.Kit
    );

    /// <summary>
    /// Each game's name with its switch, in step with the rows on the form; both are emptied and
    /// refilled together.
    /// </summary>
    readonly List<(string Game, Toggle Done)> _gameSelectList = [];
    StageObject GradeUpHelper = null!;
    StageObject GameSelectParent = null!;
    TextField LevelSelect = null!;
    DropDown ProfileSelect = null!;

    /// <summary>
    /// The one condition is an exact scene name, so the tool is offered in that scene only.
    /// </summary>
    [BuiltIn("Grade up")]
    public static DebugToolSettings Group =>
        new(
            [new TemplateDebugTool("Grade up", template)],
            new(matchAny: true, new StringDebugContextData("ChildProfileSelectionScn"))
        );

    static UserData Family => ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;

    /// <summary>Opens the form, with the games that the first child has saved.</summary>
    public void RunUpgradeHelper()
    {
        GradeUpHelper.IsOn = true;
        foreach (var row in GameSelectParent.Children)
            row.Destroy();
        _gameSelectList.Clear();
        // Without a usable first profile GamesOf gives null, and the form opens with no switches.
        foreach (var game in GamesOf(0)?.Games ?? [])
            _gameSelectList.Add((game, GameSelectParent.PutSwitch(game, width: 420)));
        // Placeholder profiles stay in the list as "-", because the index chosen here is used on
        // AllChildProfiles again when setting.
        ProfileSelect.Options =
        [
            .. Family.AllChildProfiles.Select(child => child.profID == NoChild ? "-" : child.name),
        ];
        ProfileSelect.SetQuietly(0);
    }

    public async Task SetValues()
    {
        // An unusable profile or a child without saved games ends it here, with the form left
        // open.
        if (GamesOf(ProfileSelect.Index) is not { Games.Length: > 0 } saved)
            return;
        // Text that is no number becomes 0, which Mark refuses, except that a "STEM" game takes
        // the grade from its own record instead. A typed 3 marks the third entry of the grade
        // list.
        var grade = int.TryParse(LevelSelect.Text, out var typed) ? typed : 0;
        // The child is already fixed in saved, so another choice during this wait does not
        // redirect the writing. The switches are read only afterwards.
        var catalogue = await GamesDataContainer.Load();
        foreach (var (game, done) in _gameSelectList)
            saved.Mark(game, done.IsOn, grade, catalogue);
        Close();
    }

    public void Close() => GradeUpHelper.IsOn = false;

    /// <summary>
    /// An index outside the list and a placeholder profile both give null, so callers need only one
    /// check.
    /// </summary>
    static GradeUp? GamesOf(int index) =>
        Family.AllChildProfiles.ElementAtOrDefault(index) is { profID: not NoChild } child
            ? new GradeUp(Family.UserId, child.profID)
            : null;

    void Build()
    {
        Object.Add(new Canvas { Order = 21_000 });
        Object.PutTextButton("Grade up", Canvas.Spot(200, 1110)).Clicked.Add(RunUpgradeHelper);
        GradeUpHelper = Object.Put("Form", Panel.Whole(), new Image { Colour = Colour.Cream }).Object;
        ProfileSelect = GradeUpHelper.PutDropDown("Child", [], Canvas.Spot(330, 150));
        LevelSelect = GradeUpHelper.PutField("Grade", Canvas.Spot(740, 150), width: 260).Object.Need<TextField>();
        GradeUpHelper.PutTextButton("Set", Canvas.Spot(1330, 150)).Clicked.Add(() => SetValues().Forget(this));
        GradeUpHelper.PutTextButton("Close", Canvas.Spot(1660, 150), Colour.Plum).Clicked.Add(Close);
        var grid = new Grid(new(420, 100), gap: new(36, 0)) { Columns = GamesInARow, Gravity = new(.5f, 1) };
        GameSelectParent = GradeUpHelper.Put("Games", Panel.Whole(new Borders(60, 20, 60, 260)), grid).Object;
        // Hides just the form; the "Grade up" button sits on the parent object and stays in view.
        Close();
    }
}
