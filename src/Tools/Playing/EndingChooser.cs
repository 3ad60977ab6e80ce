/*
 * Shows a row of buttons while a FairyDoor exists, each of which tells the door what ending to
 * take. Build makes a button for each entry of FairyDoor.EndingNames.
 */
using Corvanta.Dovodizudud.OpenTheDoor;
using Corvanta.Look.Widgets;

namespace Corvanta.Tools;

/// <summary>A testers' row of buttons, one for each ending of the fairy's castle. Untouched, it leaves them to chance.</summary>
sealed class EndingChooser(StageObject row) : Component
{
    const float ButtonWidth = 250;

    static readonly Template template = new("Endings", Build, Widget.Kit);

    [BuiltIn("Endings")]
    public static DebugToolSettings Group =>
        new(
            [new TemplateDebugTool("Endings", template)],
            new(matchAny: true, new StringDebugContextData("Open The Door"))
        );

    /// <summary>
    /// Only the row is switched, so this component goes on looking for a door while the buttons are
    /// hidden.
    /// </summary>
    protected override void Update() => row.IsOn = Find.First<FairyDoor>() != null;

    static void Build(StageObject made)
    {
        made.Add(new Canvas { Order = MiniGame.ButtonsOrder });
        var names = FairyDoor.EndingNames;
        var place = new Panel(ButtonWidth * names.Count + 40, 130) { Anchor = Anchor.Bottom };
        var row = made.Put("Row", place, new Image { Colour = Colour.Cream }).Object;
        // Centres the buttons: three stand at -250, 0 and 250, two at -125 and 125. The door is
        // looked up at the click, so it may be a newer one.
        foreach (var (i, (ending, name)) in names.Index())
            row.PutTextButton(name, new((i - (names.Count - 1) / 2f) * ButtonWidth, 0), width: ButtonWidth - 16)
                .Clicked.Add(() => Find.First<FairyDoor>()?.DebugSelectEnding(ending));
        made.Add(new EndingChooser(row));
    }
}
