/*
 * Writes the working set of the process onto a label at the foot of the screen, once a second. The
 * template makes the canvas and the label and hands its text to the component, whose endless
 * routine starts on the first frame.
 */
using Corvanta.Look.Paper;

namespace Corvanta.Core;

/// <summary>Shows once a second how much memory the program has.</summary>
public sealed class CVHeapUsageDisplay(TextRenderer heapText) : Component
{
    static readonly Template template = new(
        "Heap usage",
        made =>
        {
            made.Add(new Canvas { Order = 20_000 });
            var label = made.Put(
                "Label",
                new Panel(560, 64) { Anchor = Anchor.Bottom },
                new Image { Colour = Colour.Cream, Catches = false }
            );
            made.Add(new CVHeapUsageDisplay(label.Put("Text", Panel.Whole(), new TextRenderer("", 40))));
        }
    );

    /// <summary>
    /// With no conditions and matchAny false, the resolver asks All of an empty list, which is
    /// true, so the tool is offered in every scene.
    /// </summary>
    [BuiltIn("Memory")]
    public static DebugToolSettings Group => new([new TemplateDebugTool("Memory", template)], new(matchAny: false));

    protected override void OnFirstFrame()
    {
        // Only an object without a parent is told to survive; a child shares the fate of its
        // parent.
        if (Object.Parent == null)
            Object.Survive();
        StartRoutine(Measure());
    }

    Story Measure()
    {
        while (true)
        {
            // The factor turns bytes into decimal megabytes: 250,000,000 bytes show as about 250.
            heapText.Text = $"Heap usage {Environment.WorkingSet * 0.000001f} MB";
            yield return Wait.Seconds(1);
        }
    }
}
