/*
 * Counts presses and, at the thirteenth, logs the app's version and draws it on a canvas of its
 * own. Each release restarts a timer in unscaled time that sets the count back to zero.
 */
namespace Corvanta.Core;

/// <summary>Shows the game's version to whoever taps thirteen times in quick succession: a grown-up who was told to.</summary>
public sealed class DisplayVersion : Component
{
    const int Taps = 13;
    const float SecondsBetweenTaps = 2;

    int total;

    [BuiltIn("DisplayVersion")]
    public static Template Template { get; } = new("DisplayVersion", made => made.Add(new DisplayVersion()));

    protected override void Update()
    {
        // Equality, not "at least", keeps a fourteenth press in the same run from adding a second
        // canvas.
        if (Input.PressBegan && ++total == Taps)
            ShowVersion();
        if (!Input.PressEnded)
            return;
        // Without cancelling, the timer of the first tap would clear the count in the middle of a
        // run.
        CancelCalls(nameof(BeginAnew));
        CallAfter(nameof(BeginAnew), SecondsBetweenTaps, unscaled: true);
    }

    void ShowVersion()
    {
        Log.Info(Device.AppVersion);
        var canvas = Object.Add(new Canvas { Order = 1000 });
        var label = new TextRenderer(Device.AppVersion, 34) { Area = new(400, 60), OutlineWidth = 0.1f };
        canvas.Object.Put("Version", label, Canvas.Spot(1700, 1160));
    }

    [Operation]
    void BeginAnew() => total = 0;
}
