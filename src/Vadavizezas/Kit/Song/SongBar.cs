/*
 * Builds a skip button and a progress bar on a canvas, and returns the handler that governs the
 * button. The handler is made before the bar because a touch on the bar calls it, as does a click
 * on the button. The bar itself only displays: its slider takes no input, and a controller is
 * given the song to follow.
 */
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;
using Corvanta.Utilities.ProgressBar;

namespace Corvanta.Dovodizudud.ABCSong;

/// <summary>A ribbon that shows how far a song has come, and the button that skips it.</summary>
public static class SongBar
{
    /// <summary>The button comes after a while, and whenever the bar is touched.</summary>
    public static SkipButtonHandler PutSongBar(this Canvas canvas, TimelinePlayer song, Action shown, Action skipped)
    {
        var skip = canvas.PutRoundButton(Sign.Next, colour: Colour.Coral, radius: 62);
        (skip.Panel().Anchor, skip.Panel().Pivot) = (Anchor.BottomRight, new Vector2(0.5f));
        skip.Panel().Offset = new Vector2(0, 110);
        var offer = new SkipButtonHandler(
            new SkipButtonData(skip)
            {
                IsSkipButtonNeeded = true,
                SkipButtonAnimTypeVar = SkipButtonAnimType.SkipButtonTransitInAndOut,
                ButtonAppearedEvent = { shown },
                ButtonPressedEvent = { skipped },
            }
        );
        // Add puts the handler on the canvas's object and hands it back, so the click runs that
        // same instance.
        skip.Clicked.Add(canvas.Object.Add(offer).SkipButtonPressed);

        var bar = canvas.Put(
            "Progress",
            new Panel(SongScenery.BarLength, 60),
            new Slider { Interactable = false },
            Canvas.Spot(960, 1158)
        );
        bar.PutPaper("Groove", SongScenery.Groove);
        bar.Fill = bar.PutPaper("Ribbon", SongScenery.Ribbon);
        bar.Knob = bar.PutPaper("Star", SongScenery.Star).Object;
        // The slider cannot be dragged, so this button catches the touch and asks for the skip
        // button.
        bar.Put("Touch", Panel.Whole(-20), new Button { Clicked = { offer.EnableSkipButton } });
        canvas.Object.Add(new ProgressBarController(new(bar) { timelineDirector = song }));
        return offer;
    }
}
