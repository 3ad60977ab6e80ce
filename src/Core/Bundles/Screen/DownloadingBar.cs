/*
 * Keeps one percentage and shows it in two ways. UpdateLoading changes the number at once, while
 * the FillWindows routine, started on the first frame, watches Percent and lights the pegs one by
 * one at its own pace. A percentage that falls changes the number but puts out no peg.
 */
using Corvanta.Look.Screens;

namespace Corvanta.Core;

/// <summary>Shows how far a download is: as a number on the big cog, and as pegs that pop into its windows.</summary>
public sealed class DownloadingBar(StageObject cog) : Component
{
    const float SecondsBetweenPegs = 0.01f;

    readonly TextRenderer percentage = new("0%", 1.35f);
    readonly List<StageObject> pegs = [];

    public int Percent { get; private set; }

    /// <summary>
    /// The cast cuts off the rest, so 0.999 shows 99% and only a full 1 reaches 100%.
    /// </summary>
    public void UpdateLoading(float fraction) => UpdateLoading((int)(fraction * 100));

    public void UpdateLoading(int percent)
    {
        if (percent != Percent)
            percentage.Text = $"{Percent = Math.Clamp(percent, 0, 100)}%";
    }

    protected override void OnCreated()
    {
        Object.Put("Dial", new SpriteRenderer(LoadingScenery.Dial));
        Object.Put("Percentage", percentage);
        for (var number = 0; number < LoadingScenery.Big.Teeth; number++)
        {
            var window = LoadingScenery.Window(number);
            var at = new Vector2(window.X, -window.Y) / Screen.PixelsPerUnit;
            pegs.Add(cog.Put("Peg", new SpriteRenderer(LoadingScenery.Peg), at).Object);
            pegs[^1].IsOn = false;
        }
    }

    protected override void OnFirstFrame() => StartRoutine(FillWindows());

    Story FillWindows()
    {
        foreach (var (before, peg) in pegs.Index())
        {
            // Whole numbers avoid rounding: with 12 pegs the first waits for 9%, as 8 * 12 = 96
            // falls short of 100, and the last for 100%.
            yield return Wait.Until(() => Percent * pegs.Count >= (before + 1) * 100);
            (peg.IsOn, peg.LocalScale) = (true, Vector3.Zero);
            peg.ScaleTo(1, .3f).Eased(Ease.OutBack);
            yield return Wait.Seconds(SecondsBetweenPegs);
        }
    }
}
