/*
 * Plays the four exercises as stories, one of which StartRandomExercise picks and waits for
 * between its two signs. Each story sets Pellix, the hands, the guests and the shade moving, then
 * waits on Lead, which speaks a line and leaves some quiet, so movements run alongside the words
 * unless they are yielded themselves. The shade's alpha is shared with OnPressed, which moves
 * nothing while it is above zero, so a story that darkens the room has to bring it back to 0.
 */
using Corvanta.Look;
using Corvanta.Look.Screens;

namespace Corvanta.Vadavizeza.EyeExercise;

// The four exercises. Each line is followed by some seconds of quiet in which the child does it.
public sealed partial class EEObjectHandler
{
    const float FlyingSize = 0.9f;

    // So dark it is behind them.
    const float Lids = 0.85f;

    static readonly Vector2 sill = Canvas.Spot(1400, 712);
    static readonly Vector2 outside = Canvas.Spot(2050, 600);
    static readonly Vector2[] inTheAir =
    [
        Canvas.Spot(380, 420),
        Canvas.Spot(1080, 300),
        Canvas.Spot(1120, 860),
        Canvas.Spot(430, 860),
        Canvas.Spot(760, 180),
        Canvas.Spot(220, 640),
    ];

    // On the visitor's head, the window's frame and the fern.
    static readonly Vector2[] perchesOfWings = [Canvas.Spot(1400, 480), Canvas.Spot(1700, 640), Canvas.Spot(1800, 850)];

    static readonly Vector2 below = Canvas.Spot(760, 1500);
    static readonly Vector2 beforeBeak = Canvas.Spot(330, 620);
    static readonly Vector2 middle = Canvas.Spot(960, 760);

    Story NearAndFar()
    {
        // Each round takes two lines, near and then far: 0 and 1, then 2 and 3.
        for (var line = 0; line < 4; line += 2)
        {
            pellix.Gaze = new Vector2(-1, -0.2f);
            Bring(rightHand, beforeBeak);
            yield return Wait.For(Lead(0, line, quiet: 5));

            pellix.Gaze = new Vector2(1, 0.6f);
            pellix.Play("point");
            // Only X is changed, so the hand sinks straight down from where it was held.
            Bring(rightHand, below with { X = beforeBeak.X });
            view.NudgeBy(new Vector2(-170, 0), 4.5f, local: true).Eased(Ease.InOutSine).ThereAndBack();
            yield return Wait.For(Lead(0, line + 1, quiet: 8));
        }
    }

    // Behind shut lids it is dark, and something can be heard. Whoever opens its eyes sees who has come.
    Story Blinking()
    {
        pellix.Play("rest");
        shade.FadeTo(Lids, 1);
        // The name is also the key of the line that tells who came, so each visitor needs an entry
        // in the sound table.
        var (name, picture, call) = Chance.Pick(visitors);
        var visitor = Invite("Visitor", picture, Canvas.Spot(2100, 330), call);
        visitor.MoveTo(sill, 1.4f, local: true).Eased(Ease.OutSine).After(2.4f).Then(() => effects.Overlay(call));
        yield return Wait.For(Lead(1, 0, quiet: 2));

        shade.FadeTo(0, 0.4f);
        pellix.Play("stare");
        visitor.PunchScale(0.2f, 0.8f, vibrato: 3);
        yield return voice.Play(lines[name]);
        yield return Wait.Seconds(3);

        pellix.Play("flutter");
        effects.Overlay(wings);
        List<Image> butterflies =
        [
            .. RestScenery.Butterflies.Select(each => Invite("Butterfly", each, outside, wings)),
        ];
        // Zip gives each butterfly a place of its own from the shuffled six, and stops at the
        // shorter list. More butterflies than places would leave some waiting outside.
        foreach (var (butterfly, place) in butterflies.Zip(GameUtils.ShuffleList(inTheAir)))
        {
            butterfly.ScaleXTo(0.25f, 0.16f).Eased(Ease.InOutSine).ThereAndBack().Forever();
            butterfly.MoveTo(place, 2.2f, local: true).Eased(Ease.OutSine);
        }
        yield return Wait.For(Lead(1, 2, quiet: 4));

        pellix.Play("rest");
        shade.FadeTo(Lids, 2);
        // Pairs in fixed order, so a butterfly beyond the number of perches would stay in the air,
        // still flapping.
        foreach (var (butterfly, perch) in butterflies.Zip(perchesOfWings))
            butterfly.MoveTo(perch, 2.5f, local: true).Eased(Ease.InOutSine).After(1).Then(() => LetRest(butterfly));
        yield return Wait.For(Lead(1, 3, quiet: 4));
        shade.FadeTo(0, 0.8f);
        pellix.Play("idle");
    }

    /// <summary>
    /// Puts a paper in the room and notes it with its call, so that OnPressed can find it and
    /// answer.
    /// </summary>
    Image Invite(string name, Sprite guest, Vector2 from, SoundClip call)
    {
        var paper = room.PutPaper(name, guest, from);
        guests.Add((paper, call));
        return paper;
    }

    /// <summary>
    /// Kill ends the endless flapping, which may stop at any width down to 0.25, so the scale is
    /// reset before the slow beat starts. It would end a flight as well, and so is called only once
    /// the butterfly has landed.
    /// </summary>
    static void LetRest(Image butterfly)
    {
        Tweens.Of(butterfly).Kill();
        butterfly.Object.LocalScale = Vector3.One;
        butterfly.ScaleXTo(0.7f, 1.4f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    Story Following()
    {
        Vector2[] perches =
        [
            Canvas.Spot(960, 380),
            Canvas.Spot(960, 1120),
            Canvas.Spot(220, 760),
            Canvas.Spot(1700, 760),
        ];
        // Turns round the last two perches in place, so half the time he goes right before left.
        // The array is made anew on each run and the change does not carry over.
        if (Chance.Value < 0.5f)
            perches.AsSpan(2).Reverse();
        pellix.Play("fly");
        pellix.HasShadow = false;
        // Sizes on the canvas are in pixels, hence the factor; the way back to PellixSize needs it
        // too.
        pellix.ScaleTo(FlyingSize * Screen.PixelsPerUnit, 2).Eased(Ease.InOutSine);
        FlyTo(middle, 2);
        yield return Wait.For(Lead(2, 0, quiet: 2));
        for (var stop = 0; stop < perches.Length; stop++)
        {
            FlyTo(perches[stop], 3);
            yield return Wait.For(Lead(2, stop + 1, quiet: 3));
        }

        // The last perch is level with the middle and the first is straight above it, so these two
        // differences are the half-axes of the ellipse. At share 0 the cosine is 1 and the sine 0,
        // which is the last perch, where he already is. At 0.25 he passes the first one. When the
        // perches were turned round, X is negative and he circles the other way.
        var reach = new Vector2(perches[^1].X - middle.X, perches[0].Y - middle.Y);
        // Nothing waits for this tween. The line and its six seconds of quiet have to last longer
        // than 7.5 seconds together, or the circle and the flight to the rug would both set his
        // place.
        Tween.Over(pellix, 7.5f, Circle).Eased(Ease.InOutSine);
        yield return Wait.For(Lead(2, 5, quiet: 6));
        pellix.ScaleTo(PellixSize * Screen.PixelsPerUnit, 1.5f).Eased(Ease.InOutSine);
        yield return FlyTo(rug, 1.5f);
        pellix.HasShadow = true;
        pellix.Play("idle");

        void Circle(float share) =>
            pellix.Object.LocalPosition = new Vector3(
                middle + reach * new Vector2(float.CosPi(2 * share), float.SinPi(2 * share)),
                0
            );
    }

    Story Palming()
    {
        var (left, right) = (Canvas.Spot(715, 850), Canvas.Spot(805, 850));
        pellix.Gaze = -Vector2.UnitY;
        // Both hands must have arrived before the rubbing starts, as the nudges count from where
        // they are.
        yield return Wait.All(Bring(leftHand.Wear("open"), left), Bring(rightHand.Wear("open"), right));
        leftHand.NudgeBy(new Vector2(0, 50), 0.25f, local: true).Eased(Ease.InOutSine).ThereAndBack().Times(28);
        rightHand.NudgeBy(new Vector2(0, -50), 0.25f, local: true).Eased(Ease.InOutSine).ThereAndBack().Times(28);
        yield return Wait.For(Lead(3, 0, quiet: 5));

        pellix.Gaze = default;
        pellix.Play("rest");
        Bring(leftHand, Canvas.Spot(720, 560));
        Bring(rightHand, Canvas.Spot(840, 560));
        // Starts after the hands, which need 0.9 seconds, have reached his eyes.
        shade.FadeTo(0.5f, 3).After(2);
        yield return Wait.For(Lead(3, 1, quiet: 5));
        yield return Wait.For(Lead(3, 2, quiet: 8));

        Bring(leftHand, below);
        Bring(rightHand, below);
        shade.FadeTo(0, 3).Then(() => pellix.Play("idle"));
        yield return Wait.For(Lead(3, 3, quiet: 3));
    }

    /// <summary>
    /// Lead(1, 2, 4) plays "timelineObjects[1][2]", waits until it has been spoken and then for
    /// four more seconds.
    /// </summary>
    Story Lead(int exercise, int line, float quiet)
    {
        yield return voice.Play(lines[$"timelineObjects[{exercise}][{line}]"]);
        yield return Wait.Seconds(quiet);
    }

    Tween FlyTo(Vector2 place, float seconds) => pellix.MoveTo(place, seconds, local: true).Eased(Ease.InOutSine);

    static Tween Bring(Actor hand, Vector2 place) => hand.MoveTo(place, 0.9f, local: true).Eased(Ease.InOutCubic);
}
