using Corvanta.Game.Tests;

namespace Corvanta.Games.Party.GenieInTheLampGame;

public sealed class GenieInTheLampTests
{
    static Bringing Game => Find.First<Bringing>()!;

    [Fact]
    public void For_a_child_that_has_gone_one_patch_of_dust_is_rubbed_off_and_no_other()
    {
        using var game = new GameRehearsal();
        game.Open("Genie In The Lamp");
        game.Show.PlayUntil(() => Find.First<Lamp>() is { IsDusty: true });
        var patches = Find.First<Lamp>()!.Dust.Count;

        game.Show.PlayUntil(() => Clock.Scale == 0, atMost: 400);

        Assert.Equal(patches - 1, Find.First<Lamp>()!.Dust.Count);
    }

    [Fact]
    public void After_three_misses_only_the_right_bubble_is_left_and_the_hand_brings_it()
    {
        using var game = new GameRehearsal();
        game.Open("Crab Bubbles");
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<Answer>() != null && InputController.InputAvailable);
        var wrong = Find.All<Answer>().First(answer => answer.Role == CueRole.Wrong);

        for (var miss = 0; miss < 3; miss++)
        {
            finger.Drag(wrong.Object, wrong.DropTarget!);
            game.Show.PlayUntil(() => wrong.IsAway);
            game.Show.PlayUntil(() => !wrong.IsAway);
        }

        Assert.Equal(
            [CueRole.Wanted],
            Find.All<Answer>().Where(answer => answer.Object.IsOn).Select(answer => answer.Role)
        );
        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1);
        Assert.Equal("0", Game.Analytics.Questions[0].Accuracy);
    }

    [Fact]
    public void Who_has_found_all_but_one_is_not_told_that_it_found_every_one()
    {
        using var game = new GameRehearsal(seed: 2);
        game.Open("Crab Bubbles");

        game.Show.LetPlay(Temper.Clever, until: () => Game.Done.Count == 1);
        game.Show.PlayUntil(() => Game.Done.Count == 2, atMost: 200);
        game.Show.LetPlay(Temper.Clever);

        var lines = game.Show.Take(Severity.Info);
        Assert.Contains(lines, line => line.Contains("happy crab") || line.Contains("his last word"));
        Assert.DoesNotContain(lines, line => line.Contains("You found every bubble"));
    }

    [Fact]
    public void A_bubble_that_is_let_go_in_open_water_stays_there_and_is_no_answer()
    {
        using var game = new GameRehearsal();
        game.Open("Crab Bubbles");
        game.Show.PlayUntil(() => Find.First<Answer>() != null && InputController.InputAvailable);

        foreach (var bubble in Find.All<Answer>())
        {
            var home = Sight.Centre(bubble.Object);
            var towardsHim = Vector2.Normalize(Sight.Centre(Find.First<Host>()!.Object) - home);
            new Finger(game.Show).Drag(home, home + 200 * towardsHim);
            game.Show.Play(1);
            Assert.InRange(Vector2.Distance(Sight.Centre(bubble.Object), home), 150, 250);
        }

        // Nor is one lost over the edge.
        var last = Find.First<Answer>()!;
        new Finger(game.Show).Drag(last.Object, new Vector2(10, 1190));
        game.Show.Play(1);
        Assert.True(Screen.Bounds.Grown(-100).Contains(Sight.Centre(last.Object)));

        Assert.Equal((0, 0), (Game.Errors, Game.Done.Count));
    }

    [Fact]
    public void The_right_bubble_is_taken_while_he_still_talks_about_another()
    {
        using var game = new GameRehearsal();
        game.Open("Crab Bubbles");
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<Answer>() != null && InputController.InputAvailable);
        var bubbles = Find.All<Answer>();
        var (right, wrong) = (bubbles.Find(Is(CueRole.Wanted))!, bubbles.Find(Is(CueRole.Wrong))!);

        finger.Drag(wrong.Object, wrong.DropTarget!);
        game.Show.Play(1.5f);
        finger.Drag(right.Object, right.DropTarget!);

        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1, atMost: 3);
        Assert.Equal(2, Game.Analytics.SessionAnalytics.QuestionInteractionCount);

        static Predicate<Answer> Is(CueRole role) => answer => answer.Role == role;
    }

    [Theory]
    [InlineData(0, "1")]
    [InlineData(1, "1")]
    [InlineData(2, "0.75")]
    public void Who_taps_a_bubble_and_then_the_crab_brings_it_unless_it_tries_all_in_turn(int others, string accuracy)
    {
        using var game = new GameRehearsal();
        game.Open("Crab Bubbles");
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<Answer>() != null && InputController.InputAvailable);
        var bubbles = Find.All<Answer>().ToLookup(answer => answer.Role == CueRole.Wanted);

        foreach (var bubble in bubbles[false].Take(others).Concat(bubbles[true]).ToList())
        {
            finger.Tap(bubble.Object);
            game.Show.Play(1);
            // On his shell, below his claws.
            finger.Tap(Aim.World(Seabed.Crab.X, Seabed.Crab.Y + 1.2f));
            game.Show.Play(3);
        }

        Assert.Equal(others < 2, Game.Analytics.Questions[0].QuestionCompleted == 1);
        game.Show.LetPlay(Temper.Tapping, until: () => Game.Analytics.Questions[0].QuestionCompleted == 1);
        Assert.Equal((0, accuracy), (Game.Errors, Game.Analytics.Questions[0].Accuracy));
    }

    [Fact]
    public void The_crab_comes_down_when_he_is_tapped_and_leaves_with_the_last_bubble()
    {
        using var game = new GameRehearsal();
        game.Open("Crab Bubbles");
        game.Show.LetPlay(Temper.Clever, until: () => Find.Named("His bubble") != null);
        game.Show.Play(6);
        var (finger, crab) = (new Finger(game.Show), Find.First<Host>()!);
        var height = crab.Object.Position.Y;

        finger.Tap(crab);
        game.Show.Play(2);
        Assert.True(crab.Object.Position.Y < height - 3);

        foreach (var bubble in Find.All<Bubble>())
            finger.Tap(bubble);
        game.Show.PlayUntil(() => Find.First<Bringing>() is not { Back.IsLeaving: false }, atMost: 15);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_gift_is_what_the_genie_calls_it(int seed)
    {
        using var game = new GameRehearsal(seed: seed);
        game.Open("Genie In The Lamp");

        game.Show.LetPlay(Temper.Clever);

        var names = LampShop.Wishes.Select(wish => wish.Picture.Name!).ToList();
        var gift = Find.All<SpriteRenderer>().Select(picture => picture.Sprite?.Name ?? "").Single(names.Contains);
        Assert.Contains(game.Show.Take(Severity.Info), line => line.Contains($"A {gift}, just for you!"));
    }

    [Fact]
    public void The_gift_can_be_played_with_for_as_long_as_the_child_likes()
    {
        using var game = new GameRehearsal();
        game.Open("Genie In The Lamp");
        game.Show.LetPlay(Temper.Clever, until: () => Find.Named("Gift")?.Get<Toy>() != null);
        var finger = new Finger(game.Show);

        for (var tap = 0; tap < 5; tap++)
        {
            finger.Tap(Find.Named("Gift")!);
            game.Show.Play(5);
        }

        Assert.False(Game.Back.IsLeaving);
        game.Show.PlayUntil(() => Find.First<Bringing>() is not { Back.IsLeaving: false }, atMost: 15);
    }

    [Fact]
    public void Dust_that_was_rubbed_off_stays_off()
    {
        using var game = new GameRehearsal();
        game.Open("Genie In The Lamp");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Lamp>()!.Dust.Count == 1);

        game.Restart().Open("Genie In The Lamp");

        Assert.Single(Find.First<Lamp>()!.Dust);
    }

    [Fact]
    public void The_lamp_takes_things_as_well_as_the_genie_and_their_pictures_sleep_until_then()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Genie In The Lamp", row => row.Competency == "Shape Recognition");
        game.Show.PlayUntil(() => Find.First<Lamp>() != null && InputController.InputAvailable);
        var lamp = Find.First<Lamp>()!;
        while (lamp.IsDusty)
            lamp.Patch.Way.ForEach(lamp.Rub);
        game.Show.PlayUntil(() => Find.First<Answer>() != null);
        Assert.DoesNotContain(Pictures(), picture => picture.Colour == Rgba.White);
        game.Show.PlayUntil(() => InputController.InputAvailable);
        game.Show.Play(1);
        Assert.All(Pictures(), picture => Assert.Equal(Rgba.White, picture.Colour));

        new Finger(game.Show).Drag(Find.All<Answer>().Find(answer => answer.Role == CueRole.Wanted)!, lamp);

        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1);

        static List<SpriteRenderer> Pictures() =>
            Find.All<SpriteRenderer>().FindAll(paper => paper.Object.GetInParents<Answer>() != null);
    }
}
