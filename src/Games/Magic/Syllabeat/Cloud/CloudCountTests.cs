/*
 * Rehearses the lesson "Cloud Count" and checks what taps, and waiting without them, do to the
 * stars, the errors and the completed questions. A test opens the lesson first, because Find looks
 * for objects that the lesson brings. It then lets game.Show play on, by itself or between taps of
 * a Finger, and reads the result from CloudCount, Cloud or CountedStar.
 */
using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.Syllabeat;

public sealed class CloudCountTests : IDisposable
{
    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Later_on_up_to_ten_stars_are_counted_out()
    {
        game.OpenLesson("Cloud Count", row => row.Competency == "Counting Out" && row.Stage == "C");

        game.Show.LetPlay(Temper.Clumsy);

        var cloud = Find.First<CloudCount>()!;
        Assert.NotEmpty(cloud.Words);
        Assert.All(cloud.Analytics.Questions, question => Assert.Equal(1, question.QuestionCompleted));
    }

    /// <summary>
    /// The two cases tap 0.4 and 1.8 after the hand is first seen acting, and neither moment may
    /// count as an error.
    /// </summary>
    [Theory]
    [InlineData(0.4f)]
    [InlineData(1.8f)]
    public void Who_taps_along_with_the_hand_has_not_counted_wrong(float after)
    {
        game.OpenLesson("Cloud Count", row => row.Stage == "A", set: ["1", "2"]);
        var sky = Find.First<CloudCount>()!;
        game.Show.PlayUntil(() => sky.Hand is { Acts: true, IsShowing: true }, atMost: 200);

        game.Show.Play(after);
        new Finger(game.Show).Tap(Find.First<Cloud>()!);
        game.Show.PlayUntil(() => sky.Analytics.Questions[0].QuestionCompleted == 1, atMost: 10);

        Assert.Equal(0, sky.Errors);
    }

    [Fact]
    public void Its_topmost_puff_can_be_tapped_too()
    {
        game.OpenLesson("Cloud Count", row => row.Stage == "C", set: ["8", "9"]);
        var cloud = Find.First<Cloud>()!;
        game.Show.PlayUntil(() => cloud.IsAwaited);
        game.Show.Play(1.2f);

        var (x, y) = (cloud.Middle.X, cloud.Middle.Y);
        // The highest oval of CloudParts.Puffs lies 60 to the right of the middle and 130 above
        // it, so the aim goes slightly right and well up.
        new Finger(game.Show).Tap(Aim.World(x + 0.2f, y + 2.2f));
        game.Show.Play(0.5f);

        Assert.Single(Find.All<CountedStar>());
    }

    [Fact]
    public void Every_tap_frees_one_star_even_while_the_number_is_told_and_only_who_stops_has_counted()
    {
        game.OpenLesson("Cloud Count", row => row.Stage == "C", set: ["8", "9"]);
        var (sky, cloud) = (Find.First<CloudCount>()!, Find.First<Cloud>()!);
        var goal = int.Parse(sky.Words[0].Wanted.Text);
        game.Show.PlayUntil(() => cloud.IsAwaited);
        game.Show.Play(1.2f);
        var finger = new Finger(game.Show);

        for (var tap = 1; tap <= goal + 2; tap++)
        {
            finger.Tap(cloud);
            game.Show.Play(0.5f);
            // Taps past the goal free no more stars: with a goal of 8, taps 9 and 10 still leave
            // 8.
            Assert.Equal(Math.Min(tap, goal), Find.All<CountedStar>().Count);
        }

        // Reaching the number does not complete the question; the pause without taps that follows
        // does.
        Assert.Equal(0, sky.Analytics.Questions[0].QuestionCompleted);
        game.Show.PlayUntil(() => sky.Analytics.Questions[0].QuestionCompleted == 1, atMost: 8);
    }

    [Fact]
    public void Who_taps_twice_for_one_star_has_not_counted_wrong_and_finds_a_last_cloud_full_of_them()
    {
        game.OpenLesson("Cloud Count", row => row.Stage == "A", set: ["1"]);
        var (sky, cloud) = (Find.First<CloudCount>()!, Find.First<Cloud>()!);
        game.Show.PlayUntil(() => cloud.IsAwaited);

        var finger = new Finger(game.Show);
        finger.Tap(cloud);
        finger.Tap(cloud);
        game.Show.LetPlay(Temper.Clever);

        Assert.Equal(0, sky.Errors);
        Assert.Equal(6, Find.All<CountedStar>().Count);
    }

    [Fact]
    public void For_a_child_that_has_gone_one_star_is_let_out_of_the_last_cloud()
    {
        game.OpenLesson("Cloud Count", row => row.Stage == "A", set: ["1", "2"]);
        // This wait hangs on the spoken words "full of stars". From then on nobody taps, and the
        // show runs until Clock.Scale is 0.
        game.Show.LetPlay(Temper.Clever, until: () => game.Show.Lines.Any(line => line.Text.Contains("full of stars")));

        game.Show.PlayUntil(() => Clock.Scale == 0, atMost: 400);

        Assert.Single(Find.All<CountedStar>());
    }
}
