/*
 * Puts a bar of buttons at the bottom, one for each entry of FairyCastle.EndingNames, and offers
 * it as a debug tool for "Open The Door". A click looks for the FairyDoor only then and hands it
 * the ending's number; if none is found, nothing happens.
 */
using Corvanta.Look.Widgets;
using Mirolune.DebugToolkit.Runtime.Data;
using Mirolune.DebugToolkit.Runtime.Impl;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>A testers' row of buttons, one for each ending of the fairy's castle. Untouched, it leaves them to chance.</summary>
static class EndingChooser
{
    const float ButtonWidth = 250;

    static readonly Template template = new("Endings", Build, Widget.Kit);

    [BuiltIn("Endings")]
    public static DebugToolSettings Group =>
        new(
            [new TemplateDebugTool("Endings", template)],
            new(matchAny: true, new StringDebugContextData("Open The Door"))
        );

    static void Build(StageObject made)
    {
        made.Add(new Canvas { Order = MiniGame.ButtonsOrder });
        var names = FairyCastle.EndingNames;
        var row = made.Put(
            "Row",
            new Panel(ButtonWidth * names.Count + 40, 140) { Anchor = Anchor.Bottom },
            new Image { Colour = Colour.Cream }
        );
        // Centres the row: three names stand at -250, 0 and 250, and buttons of 234 leave gaps of
        // 16.
        foreach (var (i, (ending, name)) in names.Index())
            row.PutTextButton(name, new((i - (names.Count - 1) / 2f) * ButtonWidth, 0), width: ButtonWidth - 16)
                .Clicked.Add(() => Find.First<FairyDoor>()?.DebugSelectEnding(ending));
    }
}
