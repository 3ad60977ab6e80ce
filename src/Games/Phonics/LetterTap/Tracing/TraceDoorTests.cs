/*
 * Tests the tracing door by playing whole scenes with a simulated finger. PlayToTracing opens a
 * scene, taps doors until tracing begins and stops the story; Offer then puts up one letter after
 * another, and Paint or PaintDots draws on it. Door and Painting are looked up through the running
 * GameController, so a scene must be open before either is used. Times are seconds played by the
 * show.
 */
using Corvanta.Game.Tests;
using Corvanta.Look.Strokes;

namespace Corvanta.Dovodizudud.LetterTap;

public sealed class TraceDoorTests : IDisposable
{
    readonly GameRehearsal game = new();
    readonly Finger finger;

    public TraceDoorTests()
    {
        finger = new Finger(game.Show);
        // The letters here belong to no lesson.
        Theatre.Keep<Attendance>().IsAway = true;
    }

    static TraceDoor Door => GameController.Instance!.traceDoor;

    static BrushableTextHandler Painting => Door.BrushableTextHandler;

    public void Dispose() => game.Dispose();

    // The quickest finger is seen only every quarter of the font's size; the slowest creeps, and trembles.
    [Theory]
    [InlineData("Letter Doors", 0.25f, 0)]
    [InlineData("Number Train", 0.25f, 0)]
    [InlineData("Letter Doors Space", 0.25f, 0, Explicit = true)]
    [InlineData("Letter Doors", 0.004f, 0.05f, Explicit = true)]
    [InlineData("Letter Doors Space", 0.004f, 0.05f, Explicit = true)]
    [InlineData("Number Train", 0.004f, 0.05f, Explicit = true)]
    public void Every_character_is_done_in_one_pass_with_paint_under_the_finger(
        string scene,
        float stride,
        float tremble
    )
    {
        PlayToTracing(scene);
        foreach (var letter in Letter.All.Values)
        {
            Offer($"{letter.Character}");
            foreach (var stroke in letter.Strokes)
            {
                // Wide strides take the stroke's dots; narrow ones take evenly many points for its
                // length, about 250 for a length of 1 at 0.004, and never fewer than two. The
                // tremble circles round the point, once in 120 points.
                var points = stride > 0.1f ? stroke.Dots(stride) : stroke.Points(2 + (int)(stroke.Length / stride));
                Paint(points.Select((point, i) => point + tremble * Angles.Direction(i * 3)));
            }
            Assert.True(Door.isCompleted, $"{letter.Character} is not done.");
        }
    }

    [Fact]
    public void A_nearly_finished_letter_finishes_itself_unless_the_child_goes_on()
    {
        PlayToTracing("Letter Doors");
        Offer("S");
        // Under the 0.8 that starts the door's own timer, so four seconds of waiting change
        // nothing.
        PaintDots(0.7f);
        game.Show.Play(4);
        Assert.False(Door.isCompleted);

        PaintDots(0.81f);
        game.Show.Play(2);
        // A press beside the letter stops the timer, or the four seconds held would finish it.
        // Letting go starts it again from zero, and the last two checks put the end between 2.8
        // and 3.2 seconds.
        finger.Press(Aim.World(0, -4.8f));
        game.Show.Play(4);
        finger.Release();
        game.Show.Play(2.8f);
        Assert.False(Door.isCompleted);
        game.Show.Play(0.4f);
        Assert.True(Door.isCompleted);
    }

    [Theory]
    [InlineData("Letter Doors")]
    [InlineData("Number Train")]
    public void A_stroke_that_nobody_has_begun_is_left_to_the_child(string scene)
    {
        PlayToTracing(scene);
        List<char> written = [];
        foreach (var letter in Letter.All.Values.Where(letter => letter.Strokes.Count > 1))
        {
            Offer($"{letter.Character}");
            // With the last stroke untouched, StrokesLeft stays above zero and the door doesn't
            // start its timer, however much is painted. Failures are gathered, so that one run
            // names every such letter.
            foreach (var stroke in letter.Strokes.SkipLast(1))
                Paint(stroke.Dots(0.1f));
            game.Show.Play(4);
            if (Door.isCompleted)
                written.Add(letter.Character);
        }
        Assert.Empty(written);
    }

    [Fact]
    public void The_hand_writes_each_stroke_from_its_beginning_and_leaves_the_painting_to_the_child()
    {
        PlayToTracing("Letter Doors");
        Offer("t");
        List<Vector2> wanted =
        [
            .. Painting.ActiveSegmentSets[0].Strokes.SelectMany(way => (Vector2[])[way.First(), way.Last()]),
        ];
        var hand = GameController.Instance!.Hand;

        var writing = Painting.DemonstrateWriting(hand);
        foreach (var end in wanted)
            game.Show.PlayUntil(() => Vector2.Distance(hand.Object.Position.AsVector2(), end) < 0.05f, atMost: 8);
        game.Show.PlayUntil(() => writing.IsOver, atMost: 4);

        // The count of four, two ends for each of two strokes, makes sure that the loop above had
        // something to check.
        Assert.Equal((4, 0), (wanted.Count, Painting.TotalSegmentsCompleted));
    }

    [Fact]
    public void The_hand_never_paints_a_short_letter_for_the_child()
    {
        PlayToTracing("Letter Doors");
        Offer("i");

        game.Show.Finish(Painting.Demonstrate(GameController.Instance!.Hand).AsTask());

        Assert.Equal((false, 0), (Door.isCompleted, Painting.TotalSegmentsCompleted));
    }

    [Fact]
    public void A_number_brings_a_fourth_picture_and_its_name_in_both_cases()
    {
        game.Open("Letter Doors");
        GameController.Instance!.Configuration.LevelChoice = LevelChoices.Number;

        Door.SetLetter("7");
        Door.SetSprites([CommonPaper.Star, CommonPaper.Card, CommonPaper.Plate]);

        // Children 0 and 1 are the lining and the word, so the four hooks are children 2 to 5. In
        // a hook the picture comes first and the caption second.
        var hooks = Enumerable.Range(2, 4).Select(Door.Doorway.Inside.Child).ToList();
        Assert.Same(CommonPaper.Star, hooks[3].Child(0).Child(0).Need<SpriteRenderer>().Sprite);
        Assert.Equal(["SEVEN", "seven"], hooks[1..3].Select(hook => hook.Child(1).Need<TextRenderer>().Text));
    }

    static void Offer(string letter)
    {
        // SetLetter decides whether the letter can be painted, and Trace switches the drawing on
        // accordingly, so the order matters. The returned wait isn't needed.
        Door.SetLetter(letter);
        Door.Trace();
    }

    // The story is stopped there, so that one letter after another can be put on the door.
    void PlayToTracing(string scene)
    {
        game.Open(scene);
        var controller = GameController.Instance!;
        game.Show.PlayUntil(() => controller.DoorsInPlay is [{ TakesTaps: true }, ..]);
        while (!controller.tracing)
        {
            // Doors that are still appearing are passed over and tried again half a second later.
            // The limit of 120 seconds turns a scene that gets stuck into a failure.
            if (
                controller.DoorsInPlay.Find(door =>
                    door is { TakesTaps: true, ActiveState: not LetterTap.Door.State.Appear }
                ) is
                { } next
            )
                finger.Tap(next);
            game.Show.Play(0.5f);
            Assert.InRange(Clock.Time, 0, 120);
        }
        controller.StopAllRoutines();
    }

    // As the strokes of a letter are given.
    void Paint(IEnumerable<Vector2> points)
    {
        var text = Painting.SiteText;
        var way = points.Select(point => text.Characters[0].Origin + text.Size * point);
        // Turns font units into points on the plane. The brackets choose the overload that takes a
        // List, so this doesn't call itself; a List passed to Paint is therefore always read as
        // plane points.
        Paint([.. way.Select(point => Vector2.Transform(point, text.Object.LocalToPlane))]);
    }

    void Paint(List<Vector2> way)
    {
        // Needs at least one point. Paint is checked after every single move, so a gap is noticed
        // even if the letter gets done.
        finger.Press(Aim.World(way[0].X, way[0].Y));
        foreach (var point in way)
        {
            finger.MoveTo(Aim.World(point.X, point.Y));
            Assert.True(Painting.brushableMaterialDrawer.HasPaintAt(point), $"No paint on {Painting.SiteText.Text}.");
        }
        finger.Release();
    }

    void PaintDots(float share)
    {
        // Paints one dot at a time and lets go after each, so the door judges the share anew every
        // time.
        while (Painting.TotalSegmentsCompleted < share * Painting.Segments.Count)
            Paint(Painting.NextStroke(dots: 1));
    }
}
