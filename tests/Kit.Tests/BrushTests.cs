using Corvanta.Look.Strokes;

namespace Corvanta.Kit.Tests;

public sealed class BrushTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly Finger finger;
    readonly BrushableTextHandler text = new(new Vector2(9, 7)) { Draw = true };
    string heard = "";

    public BrushTests()
    {
        finger = new Finger(show);
        show.Write("Game", () => new StageObject("Letter").Add(text), BrushableTextHandler.Needs, FUEHand.Template);
        show.Open("Game");
        BrushableTextHandler.OnBrushingStarted += () => heard += "started ";
        BrushableTextHandler.OnStartedBrushingOutsideText += () => heard += "beside ";
        BrushableTextHandler.OnBrushingComplete += () => heard += "complete ";
        BrushableTextHandler.OnBrushingEnded += () => heard += "ended ";
    }

    public void Dispose() => show.Dispose();

    // The quickest finger is seen only at the ends and bends of a stroke; the slowest creeps along its very edge.
    [Theory]
    [InlineData(0.25f, 0)]
    [InlineData(0.004f, 0.05f)]
    public void Every_character_is_painted_whole_by_one_pass_of_the_quickest_and_the_slowest_finger(
        float stride,
        float aside
    )
    {
        Assert.Equal(62, Letter.All.Count);
        foreach (var letter in Letter.All.Values)
        {
            text.PrepareBrushableText(letter.Character.ToString());
            var (size, origin) = (text.SiteText.Size, text.SiteText.Characters[0].Origin);
            heard = "";
            foreach (var stroke in letter.Strokes)
            {
                var way = (stride > 0.1f ? stroke.Dots(stride) : stroke.Points(2 + (int)(stroke.Length / stride)))
                    .Select((point, i) => origin + size * (point + aside * Angles.Direction(i * 3)))
                    .ToList();
                finger.Press(At(way[0]));
                foreach (var point in way)
                {
                    finger.MoveTo(At(point));
                    Assert.True(text.brushableMaterialDrawer.HasPaintAt(point), $"No paint under the finger: {letter}");
                }
                finger.Release();
                var gaps = stroke.Points(60).Count(at => !text.brushableMaterialDrawer.HasPaintAt(origin + size * at));
                Assert.True(gaps == 0, $"{gaps} gaps in {letter.Character}");
            }
            Assert.True(heard.Split("complete").Length == 2, $"{letter.Character}: {heard}");
        }
    }

    [Theory]
    [InlineData("g", Temper.Clumsy)]
    [InlineData("str", Temper.Clever)]
    [InlineData("10", Temper.Clumsy)]
    [InlineData("i 8", Temper.Clever)]
    public void The_pretend_child_paints_letters_blends_and_numbers(string written, Temper temper)
    {
        text.PrepareBrushableText(written);
        BrushableTextHandler.OnBrushingComplete += () => new StageObject("End").Add(Cue.End());
        show.LetPlay(temper);
        Assert.Equal(text.Segments.Count, text.TotalSegmentsCompleted);
    }

    [Fact]
    public void Whoever_stops_to_think_paints_on_without_a_gap()
    {
        text.PrepareBrushableText("l");
        var way = text.NextStroke();
        finger.Press(At(way[0]));
        for (var i = 0; i < way.Count; i++)
        {
            finger.MoveTo(At(way[i]));
            if (i % 10 == 5)
                show.Play(2);
            Assert.True(text.brushableMaterialDrawer.HasPaintAt(way[i]), $"No paint at {i}");
        }
        finger.Release();

        Assert.Equal("started complete ended ", heard);
    }

    [Fact]
    public void The_paint_is_seen_in_the_frame_of_the_touch_and_only_on_the_letter()
    {
        text.PrepareBrushableText("l");
        finger.Tap(Aim.World(3, 0));
        Assert.Equal(("started beside ended ", 0), (heard, text.TotalSegmentsCompleted));

        var way = text.NextStroke();
        Input.Feed(new PointerDown(Camera.Main.ToScreen(way[0])));
        show.Step();
        using var screen = Capture.OfScreen();
        Assert.InRange(Seen(way[0] + new Vector2(0.36f, 0)).G, 0.2f, 0.45f);
        Assert.InRange(Seen(way[^15] + new Vector2(0.3f, 0)).G, 0.55f, 0.8f);

        Rgba Seen(Vector2 world) => screen[(int)Camera.Main.ToScreen(world).X, (int)Camera.Main.ToScreen(world).Y];
    }

    [Fact]
    public void The_hands_strokes_never_count_and_it_gives_way_to_the_child()
    {
        text.PrepareBrushableText("i");
        var hand = FUEHand.Create();
        var shown = text.Demonstrate(hand, dots: 99);
        show.PlayUntil(() => shown.IsOver);
        show.Play(1);
        Assert.Equal(("", 0), (heard, text.TotalSegmentsCompleted));
        Assert.Null(text.Object.Child("Demonstration"));

        shown = text.Demonstrate(hand);
        show.Play(1.8f);
        finger.Tap(At(text.NextStroke()[0]));
        Assert.True(shown.IsOver);
        Assert.False(hand.IsShowing);
        Assert.InRange(text.TotalSegmentsCompleted, 1, 2);
    }

    [Theory]
    [InlineData("focus")]
    [InlineData("gate")]
    [InlineData("pause")]
    [InlineData("end")]
    public void A_stroke_that_is_cut_short_ends_once(string by)
    {
        text.PrepareBrushableText("L");
        var way = text.NextStroke();
        finger.Press(At(way[0]));
        var before = text.TotalSegmentsCompleted;
        Action cut = by switch
        {
            "focus" => () => Input.Feed(new FocusChange(false)),
            "gate" => InputController.DisableInput,
            "pause" => () => Clock.Scale = 0,
            _ => text.EndBrushing,
        };
        cut();
        show.Step(2);
        finger.MoveTo(At(way[^1]));
        finger.Release();
        Assert.Equal(("started ended ", before), (heard, text.TotalSegmentsCompleted));
    }

    [Fact]
    public void Completing_by_itself_is_silent_and_a_reset_brings_the_dots_back()
    {
        text.PrepareBrushableText("o");
        var start = text.NextStroke()[0];
        text.AutoComplete(callEvent: false);
        Assert.True(text.brushableMaterialDrawer.HasPaintAt(start));
        show.Play(0.5f);

        text.ResetDrawing();
        Assert.Equal(("", 0), (heard, text.TotalSegmentsCompleted));
        Assert.False(text.brushableMaterialDrawer.HasPaintAt(start));
        Assert.All(text.Segments, dot => Assert.True(dot.Sprite.Bounds.Width > 0));
    }

    [Theory]
    [InlineData("?")]
    [InlineData("")]
    public void A_text_that_cannot_be_written_is_refused(string written)
    {
        Assert.False(text.PrepareBrushableText(written));
        finger.Tap(Aim.World(0, 0));
        Assert.Single(show.Take(Severity.Warning));
    }

    static Aim At(Vector2 world) => Aim.World(world.X, world.Y);
}
