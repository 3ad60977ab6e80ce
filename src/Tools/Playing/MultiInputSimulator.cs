/*
 * Answers a press with simulated touches around it, each shown by a disc that fades in and out.
 * Update starts one Burst at a time, which installs the input module, starts a Touch routine for
 * each finger and removes the module at the end. The template puts module and simulator on the
 * same object.
 */
using Mirolune.DebugToolkit.Runtime.Data;
using Mirolune.DebugToolkit.Runtime.Impl;

namespace Corvanta;

/// <summary>Turns each press of a tester into a burst of five fingers, to see what a game makes of them.</summary>
public sealed class MultiInputSimulator(SimulatedInputModule simulatedInputModule, Template touchIndicatorPrefab)
    : Component
{
    const int Fingers = 5;
    const float FadeSeconds = .2f;

    static readonly Sheet sheet = new("touch-indicator");
    static readonly Sprite disc = sheet.Add("disc", c => c.Cut(Craft.Oval(0, 0, 40), Colour.Marigold, 0));

    static readonly Template indicator = new(
        "Touch indicator",
        made => made.Add(new SpriteRenderer(disc) { SortingLayer = SortingLayer.Foreground }),
        sheet
    );

    static readonly Template template = new(
        "Many fingers",
        made => made.Add(new MultiInputSimulator(made.Add(new SimulatedInputModule()), indicator)),
        indicator
    );

    Routine? burst;

    [BuiltIn("Many fingers")]
    public static DebugToolSettings Group =>
        new([new TemplateDebugTool("Many fingers", template)], new(matchAny: false));

    public bool IsActivated { get; set; } = true;

    protected override void Update()
    {
        if (!IsActivated)
        {
            // A stopped burst doesn't reach its own Remove, so the module is removed here.
            burst?.Stop();
            simulatedInputModule.Remove();
        }
        else if (Input.PressBegan && burst is not { IsRunning: true })
            burst = StartRoutine(Burst(Input.Position));
    }

    Story Burst(Vector2 at)
    {
        yield return Wait.Frame;
        simulatedInputModule.Install();
        for (var finger = 0; finger < Fingers; finger++)
        {
            // The offset grows with the finger's number: finger 0 lands on the press itself,
            // finger 4 up to 200 away on each axis. Nothing waits for the touch, so several can
            // overlap.
            StartRoutine(
                Touch(at + finger * new Vector2(RandomGenerator.Range(-50, 50), RandomGenerator.Range(-50, 50)))
            );
            // About one finger in five is followed by the next without a pause, so some land
            // together.
            if (RandomGenerator.Range(0f, 1f) < .8f)
                yield return (RandomGenerator.Range(0, 30) / 100f).AsDelay();
        }
        // A finger is lifted after 0.2 seconds and its disc gone after 0.4, so the last one is
        // done before the module goes.
        yield return 1.AsDelay();
        simulatedInputModule.Remove();
    }

    Story Touch(Vector2 at)
    {
        simulatedInputModule.AddTouch(at.X, at.Y);
        var mark = touchIndicatorPrefab.Copy();
        mark.Position = new(Camera.Main.ToWorld(at), 0);
        var picture = mark.Need<SpriteRenderer>();
        picture.Colour = picture.Colour.Alpha(0);
        yield return picture.FadeTo(1, FadeSeconds);
        // The position is all that tells the fingers apart here, so it has to be the one given to
        // AddTouch.
        simulatedInputModule.RemoveTouch(at.X, at.Y);
        yield return picture.FadeTo(0, FadeSeconds);
        mark.Destroy();
    }
}
