/*
 * Keeps a panel across scenes whose rows follow the scenes that are open. Creation builds the head
 * switch and a folded container, reloads the remembered tools and subscribes to scene loading.
 * Each loaded scene then folds the panel, throws away the old rows and makes new ones, pairing
 * each switch with its tool through a DebugToolEntry.
 */
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Mirolune.DebugToolkit.Runtime.UI;

/// <summary>The testers' panel at the top of the screen: a switch that unfolds the tools of all scenes that are open.</summary>
public sealed class DebugToolkitInterface(DebugToolSettingsContainer settingsContainer) : Component
{
    const int InFrontOfNotices = 20_000;
    const float Width = 560;
    const float RowHeight = 112;

    Toggle _debugToolkitToggle = null!;
    StageObject rows = null!;

    public static Template Template { get; } =
        new(
            "Debug Toolkit",
            made =>
            {
                made.Add(new Canvas { Order = InFrontOfNotices });
                made.Add(new DebugToolkitInterface(DebugToolSettingsContainer.Announced));
            },
            Widget.Kit
        );

    protected override void OnCreated()
    {
        Object.Survive();
        _debugToolkitToggle = PutRow(Object, "Debug tools", place: 0, Colour.Sand);
        rows = Object.Put("Rows", Panel.Whole()).Object;
        rows.IsOn = false;
        _debugToolkitToggle.Changed += isOpen => rows.IsOn = isOpen;
        // Remembered tools load before the first rows are made, and whether or not the present
        // scene offers them.
        DebugToolFactory.Initialize(settingsContainer);
        Scenes.Loaded += Renew;
        // The scene that is already open was loaded before the subscription, so the first rows are
        // asked for by hand.
        Renew(Scenes.Active);
    }

    /// <summary>
    /// Without this, Scenes would go on calling Renew on a destroyed panel.
    /// </summary>
    protected override void OnDestroyed() => Scenes.Loaded -= Renew;

    static Toggle PutRow(StageObject parent, string label, int place, string colour)
    {
        // Rows hang from the top edge by their place: 0 is the head switch, and place 2 lies 224
        // below it.
        var strip = new Panel(Width, RowHeight) { Anchor = Anchor.Top };
        return parent
            .Put(label, strip, new Image { Colour = colour }, new(0, -place * RowHeight))
            .PutSwitch(label, width: Width - 48);
    }

    void Renew(Scene opened)
    {
        _debugToolkitToggle.IsOn = false;
        foreach (var row in rows.Children)
            row.Destroy();
        // Looks at all open scenes and not just the one that was opened. A group accepted by two
        // of them is listed once.
        var groups = Scenes
            .All.SelectMany(scene => settingsContainer.GetSettings(new StringDebugContext(scene.Name)))
            .Distinct()
            .ToList();
        // Where no group is offered, the head switch vanishes too.
        Object.IsOn = groups.Count > 0;
        // Index counts from 0, so one is added to leave the top place to the head switch.
        foreach (var (place, tool) in groups.SelectMany(group => group.Tools).Index())
        {
            var toggle = PutRow(rows, tool.Name, place + 1, Colour.Cream);
            toggle.Object.Add(new DebugToolEntry(toggle, tool));
        }
    }
}
