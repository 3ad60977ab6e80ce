/*
 * Lays out the letters of a word and passes the turn from stroke to stroke. InitCharacters fills
 * the list; then CompleteSegment moves the letter on, raises currentLetterIndex when no segment of
 * it is left, and calls BeginSegment for what comes next. CharacterComplete runs beside this as a
 * routine, and after the last letter sets isComplete, for which the beat of InitTracing waits.
 * LookCloser and LookBack share isClose, so the camera goes back only if it went near.
 */
using Corvanta.Look.Strokes;
using Sounds = Corvanta.PerfectTracingTool.PerfectTracingAudioDB;

namespace Corvanta.PerfectTracingTool;

// Stroke after stroke, letter after letter.
public sealed partial class PerfectTracingMain
{
    const float CloseUp = 0.82f * Camera.UsualSize;
    const float CameraSeconds = 0.9f;

    bool isClose;

    void InitCharacters(StageObject parent)
    {
        // Index comes before the filter, so each letter keeps its place in the text: if the second
        // of three characters cannot be written, the third becomes letter 1 but still takes sound
        // 2.
        var written = curriculum.Text.Index().Where(each => Letter.All.ContainsKey(each.Item)).ToList();
        if (written.Count == 0)
            return;
        var layout = new TraceLayout([.. written.Select(each => Letter.All[each.Item])], Width, Gap);
        var size = layout.SizeIn(room, look.LargestSize);
        // In units, no longer a share: size 5 gives 0.85, while size 2 is raised from 0.34 to 0.6
        // and size 8 cut from 1.36 to 1.
        reach = Math.Clamp(Reach * size, 0.6f, 1);
        foreach (var (i, (place, _)) in written.Index())
        {
            var (strokes, middle) = layout.Place(i, size);
            var sound = curriculum.Sounds.ElementAtOrDefault(place);
            var letter = new TracedLetter(strokes, sound, Options.Thickness * Width * size, look);
            letters.Add(parent.Put("Letter", letter, middle));
            // Flat to nothing in x and y, so that the tween below lets it grow.
            letter.Object.LocalScale = Vector3.UnitZ;
            letter.ScaleTo(1, 0.35f).Eased(Ease.OutBack).After(0.07f * i);
        }
        (area.Size, area.Enabled) = (layout.Extent * size + new Vector2(2 * reach), true);
    }

    void BeginSegment()
    {
        Current!.ShowDots(Options.Dots);
        (wrongAnswerCounter, taps, farthest) = (0, 0, 0);
        (marker.IsThere ? Sounds.DotAppearing : Sounds.IconAppear).Play();
        // Comes after the choice of sound, because HopTo sets IsThere.
        marker.HopTo(Segment!.Tip, Segment.DirectionAt(0));
        PointOut();
    }

    void CompleteSegment()
    {
        // Kept, because Current is another letter, or null, once the index has moved.
        var letter = Current!;
        Particles.Burst(
            look.Blast,
            Object.ToWorld(new Vector3(letter.Segment!.PointAt(letter.Segment.Length), 0)).AsVector2()
        );
        LetGo();
        (hasRunAhead, hasJustFinished) = (false, true);
        // Before the event, so its handlers see the next Segment already, or null after a letter's
        // last stroke, even if more letters follow.
        letter.Next();
        Sounds.SegmentComplete.Play();
        Guard.Raise(OnSegmentComplete, this);
        if (letter.Segment == null)
        {
            currentLetterIndex++;
            StartRoutine(CharacterComplete(letter, isLast: Current == null));
            if (Current != null)
                LookCloser(Sounds.CameraMovement);
        }
        else if (PlaysLetterSounds)
            letter.Sound.PlayCurriculum();
        if (Current != null)
            BeginSegment();
        else
            PointOut();
    }

    void LookCloser(Sounds sound)
    {
        if (!HasCloseUps || letters.Count < 2)
            return;
        isClose = true;
        sound.Play();
        Camera.Main.LookAt(Current!.Object.Position.AsVector2(), CloseUp, CameraSeconds);
    }

    void LookBack()
    {
        if (!isClose)
            return;
        isClose = false;
        Sounds.CameraZoomOut.Play();
        Camera.Main.LookAt(Vector2.Zero, seconds: CameraSeconds);
    }

    // The next letter can be traced meanwhile: nobody has to wait for applause.
    Story CharacterComplete(TracedLetter letter, bool isLast)
    {
        Guard.Raise(OnLetterTraceComplete, this);
        (isLast ? Sounds.Victory : Sounds.LetterComplete).Play();
        marker.IsThere = !isLast;
        letter.ScaleBy(1.15f, 0.2f).Eased(Ease.OutCubic).ThereAndBack();
        yield return Wait.Seconds(0.35f);
        if (isLast)
        {
            Sounds.IconDisappear.Play();
            LookBack();
        }
        var heard = PlaysLetterSounds ? letter.Sound.PlayCurriculum() : 0;
        if (!isLast)
            yield break;
        // Only the last letter's sound is waited for, so the word is not over before it has been
        // heard.
        yield return Wait.Seconds(heard + 0.3f);
        isComplete = true;
        Guard.Raise(ThisWordIsCompleted, this);
    }
}
