/*
 * Plays a progress bar and a skip button on a canvas, frame by frame on a rehearsal's clock. The
 * bar is driven either by a duration or by a timeline. For the button, Offer builds the data and
 * the handler, whose events add a word to the shared list "told", so a test can check both how
 * long the button stayed and what was announced, in order.
 */
using Corvanta.Utilities.ProgressBar;

namespace Corvanta.Vadavizezas.Tests;

public sealed class ProgressBarTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly Canvas canvas = new StageObject("Canvas").Add(new Canvas());
    readonly List<string> told = [];

    public void Dispose() => show.Dispose();

    /// <summary>
    /// After two seconds a duration of 10 gives 2/10 = 0.2, and a duration of 0 counts as full at
    /// once. By timeline the 10 is ignored: the timeline lasts 4 seconds, so 2/4 = 0.5.
    /// </summary>
    [Theory]
    [InlineData(ProgressType.ProgressBarOnTimeBased, 10, 0.2f)]
    [InlineData(ProgressType.ProgressBarOnTimeBased, 0, 1)]
    [InlineData(ProgressType.ProgressBarOnTimelineBased, 10, 0.5f)]
    public void The_bar_fills_by_time_or_by_timeline_and_stays_full(ProgressType type, float seconds, float afterTwo)
    {
        var bar = canvas.Put("Bar", new Panel(400, 40), new Slider());
        var player = canvas.Object.Add(new TimelinePlayer(new("Show", atLeast: 4)) { PlaysWhenShown = true });
        canvas.Object.Add(
            new ProgressBarController(
                new(bar)
                {
                    ProgressTypeVar = type,
                    floatValueDuration = seconds,
                    timelineDirector = player,
                }
            )
        );

        show.Play(2);
        Assert.Equal(afterTwo, bar.Value, 0.01f);
        show.Play(12);
        Assert.Equal(1, bar.Value);
    }

    [Theory]
    [InlineData(SkipButtonAnimType.SkipButtonFadeInAndOut)]
    [InlineData(SkipButtonAnimType.SkipButtonTransitInAndOut)]
    public void The_button_comes_by_itself_and_every_request_keeps_it_for_another_delay(SkipButtonAnimType animation)
    {
        var (button, handler) = Offer(animation, default, isNeeded: true);

        // PlayUntil counts frames, 60 to the second. The clock condition leaves out the first
        // second, so a button that is usable at the very start is not taken for one that has
        // appeared.
        Assert.Equal(
            5.5f,
            show.PlayUntil(() => button.Interactable && button.Object.IsOn && Clock.Time > 1) / 60f,
            0.1f
        );
        // Three seconds into its stay the button is asked for again. It then goes five seconds
        // after that request, so the delay is begun anew and not merely finished.
        show.Play(3);
        handler.EnableSkipButton();
        Assert.Equal(5, show.PlayUntil(() => !button.Interactable) / 60f, 0.1f);

        handler.EnableSkipButton();
        show.Play(1);
        handler.SkipButtonPressed();
        show.Play(1);
        // The request made while the button was showing adds no second "came", and a press is told
        // as "pressed" without a "went" after it.
        Assert.Equal(["came", "went", "came", "pressed"], told);
        Assert.Equal((false, 0), (button.Interactable, button.Object.LocalScale.X));
    }

    [Theory]
    [InlineData(SkipButtonType.SkipButtonEnableOnInteractionOnBar, true)]
    [InlineData(SkipButtonType.SkipButtonEnableAutomaticallyAfterSpecificDelay, false)]
    public void Otherwise_it_waits_to_be_asked_and_comes_only_if_it_is_needed(SkipButtonType type, bool isNeeded)
    {
        var (_, handler) = Offer(default, type, isNeeded);
        show.Play(20);
        Assert.Empty(told);

        // No time is played after the request, so "came" has to be told within the call itself.
        handler.EnableSkipButton();

        Assert.Equal(isNeeded ? ["came"] : [], told);
    }

    (Button, SkipButtonHandler) Offer(SkipButtonAnimType animation, SkipButtonType type, bool isNeeded)
    {
        var data = new SkipButtonData(canvas.Put("Skip", new Panel(140, 140), new Button()))
        {
            IsSkipButtonNeeded = isNeeded,
            SkipButtonAnimTypeVar = animation,
            SkipButtonTypeVar = type,
            ButtonAppearedEvent = { () => told.Add("came") },
            ButtonDisappearedEvent = { () => told.Add("went") },
            ButtonPressedEvent = { () => told.Add("pressed") },
        };
        return (data.SkipButton, canvas.Object.Add(new SkipButtonHandler(data)));
    }
}
