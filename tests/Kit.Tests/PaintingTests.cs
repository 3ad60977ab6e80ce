using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Kit.Tests;

public sealed class PaintingTests : IDisposable
{
    static readonly Vector2[] corners = [new(-5, -3), new(5, -3), new(5, 3)];

    readonly Rehearsal show = new();
    readonly Finger finger;
    readonly Sand sand = new();

    public PaintingTests()
    {
        finger = new Finger(show);
        show.Write("Game", () => new StageObject("Sand").Add(sand).Object.Add(new BoxCollider { Size = new(12, 8) }));
        show.Open("Game");
        show.Finish(sand.LoadData(new()));
    }

    public void Dispose() => show.Dispose();

    [Fact]
    public void The_quickest_finger_leaves_no_gaps_and_what_is_wiped_is_gone_there_alone()
    {
        Sweep();
        Assert.All(Along(corners[0], corners[1]).Concat(Along(corners[1], corners[2])), HasPaint);

        Assert.True(sand.Erase(Box.Around(new(0, -3), new(12, 1))));
        show.Step();
        Assert.All(Along(corners[0], corners[1]), place => Assert.False(sand.ShowsPaintAt(place)));
        Assert.All(Along(new(5, -2), corners[2]), HasPaint);
    }

    [Fact]
    public void Scribbling_on_one_spot_keeps_few_dabs_and_the_next_stroke_is_still_seen()
    {
        for (var i = 0; i < 20; i++)
            Sweep();
        var scribbled = sand.mudData.Count;
        sand.Tidy();
        Assert.InRange(sand.mudData.Count, 1, scribbled / 5);

        finger.Tap(Aim.World(-3, 2));
        HasPaint(new(-3, 2));
    }

    [Fact]
    public void A_hand_that_rests_on_it_leaves_no_paint_and_the_other_one_draws()
    {
        new Finger(show, 1).Press(Aim.World(-4, 2));
        show.Play(2);
        Sweep();

        Assert.All(Along(corners[0], corners[1]), HasPaint);
        Assert.DoesNotContain(sand.mudData, dab => Vector2.Distance(dab.Place, new(-4, 2)) < 1);
        Assert.False(sand.ShowsPaintAt(new(-4, 2)));
    }

    static IEnumerable<Vector2> Along(Vector2 from, Vector2 to) =>
        Enumerable.Range(0, 201).Select(step => Vector2.Lerp(from, to, step / 200f));

    // Chalk has pits, so a few pixels across and along are asked.
    void HasPaint(Vector2 place) =>
        Assert.Contains(
            Enumerable.Range(0, 25),
            i => sand.ShowsPaintAt(place + 0.012f * new Vector2(i % 5 - 2, i / 5 - 2))
        );

    /// <summary>One frame from each corner to the next.</summary>
    void Sweep()
    {
        finger.Press(Aim.World(corners[0].X, corners[0].Y));
        foreach (var corner in corners)
            finger.MoveTo(Aim.World(corner.X, corner.Y));
        finger.Release();
        show.Step();
    }

    sealed class Sand : Painting
    {
        public Sand()
            : base(new Slate(Box.Around(Vector2.Zero, new Vector2(11, 7)))) => isInputEnabled = true;

        protected override float Step => 0.07f;

        public void Tidy() => ForgetCoveredDabs();

        protected override void Apply(Vector2 place, Vector2 heading, bool isEnd) =>
            mudData.Add(PatternDatabase.brushes[0].DabAt(place, heading, isEnd, 0));
    }
}
