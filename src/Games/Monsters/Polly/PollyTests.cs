using Corvanta.Game.Tests;

namespace Corvanta.Games.Monsters.PollyGame;

public sealed class PollyTests
{
    // First it glows, then it is alone, and then it comes by itself.
    [Fact]
    public void Refused_fruit_leads_to_the_right_one()
    {
        using var game = new GameRehearsal();
        var (finger, parrot) = (OpenFruit(game), Find.All<Parrot>().Single(parrot => parrot.IsRunning));
        for (var miss = 0; miss < 3; miss++)
        {
            var wrong = Find.All<Fruit>().First(fruit => fruit.Role == CueRole.Wrong);
            finger.Drag(wrong.Object, parrot.Beak);
            game.Show.PlayUntil(() => !wrong.IsOffered, atMost: 12);
            game.Show.Play(1.5f);
            if (miss == 1)
                Assert.All(Find.All<Fruit>(), fruit => Assert.Equal(fruit.Role == CueRole.Wanted, IsGlowing(fruit)));
        }

        Assert.All(Find.All<Fruit>(), fruit => Assert.Equal(fruit.Role == CueRole.Wrong, fruit.IsDropped));
        game.Show.PlayUntil(
            () => Find.First<ParrotGame>()!.Analytics.Questions.Any(each => each.QuestionCompleted == 1),
            atMost: 130
        );
        Assert.Contains(Find.First<ParrotGame>()!.Analytics.Questions, each => each.Accuracy == "0");
        game.Show.PlayUntil(() => !Find.All<Fruit>().Exists(fruit => fruit.IsDropped), atMost: 10);

        static bool IsGlowing(Fruit fruit) => fruit.Object.Child("Rays")!.LocalScale.Y > 0.5f;
    }

    [Fact]
    public void Fruit_that_is_laid_on_its_tummy_is_eaten()
    {
        using var game = new GameRehearsal();
        var (finger, parrot) = (OpenFruit(game), Find.All<Parrot>().Single(parrot => parrot.IsRunning));
        var fruit = Find.All<Fruit>().First(fruit => fruit.Role == CueRole.Wanted);

        finger.Drag(fruit.Object, parrot.Object);

        game.Show.PlayUntil(() => fruit.Object.IsDestroyed, atMost: 10);
    }

    [Theory]
    [InlineData("Bowl")]
    [InlineData(null)]
    public void Who_taps_the_right_fruit_and_then_the_bowl_or_the_parrot_feeds_it(string? place)
    {
        using var game = new GameRehearsal();
        var (finger, parrot) = (OpenFruit(game), Find.All<Parrot>().Single(parrot => parrot.IsRunning));
        var fruits = Find.All<Fruit>().OrderBy(fruit => fruit.Role == CueRole.Wanted).ToList();
        game.Show.Play(8);

        finger.Tap(fruits[0].Object);
        game.Show.Play(2);
        finger.Tap(parrot.Object);
        game.Show.Play(3);
        Assert.Equal(0, Find.First<ParrotGame>()!.Errors);

        finger.Tap(fruits[^1].Object);
        game.Show.Play(2);
        finger.Tap(place == null ? parrot.Object : Find.Named(place)!);
        game.Show.PlayUntil(() => fruits[^1].Object.IsDestroyed, atMost: 10);
    }

    [Fact]
    public void Whoever_only_taps_fruit_is_shown_how_to_carry_it()
    {
        using var game = new GameRehearsal();
        var finger = OpenFruit(game);
        var fruit = Find.All<Fruit>().Find(fruit => fruit.Role == CueRole.Wanted)!;

        for (var tap = 0; tap < 40 && !Find.First<ParrotGame>()!.Hand.IsShowing; tap++)
        {
            finger.Tap(fruit.Object);
            game.Show.Play(0.5f);
        }

        Assert.True(Find.First<ParrotGame>()!.Hand.IsShowing);
    }

    [Fact]
    public void What_sounds_the_same_is_right()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Polly", set: ["c", "k", "s", "m"]);
        PretendChild.Start(Temper.Clever, Scenes.Active);

        game.Show.PlayUntil(() => Wanted().Count > 1, atMost: 120);

        Assert.Equal(["c", "k"], Wanted().Order());

        static List<string> Wanted() =>
            [.. Find.All<Fruit>().Where(fruit => fruit.Role == CueRole.Wanted).Select(fruit => fruit.Letter.Text)];
    }

    // Always one fish, and never another: three times it is counted, and then the rest comes by itself.
    [Fact]
    public void Whoever_stops_too_early_is_helped()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Polly Arctic", set: ["3", "4"], change: row => row.GameFunction.SetCurrentData("T"));
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<ParrotGame>()!.Guide.IsHeldBack);
        finger.Tap(Find.First<Parrot>()!.Object);
        var tray = Find.First<CountTray>()!;

        for (var round = 0; round < 4; round++)
        {
            game.Show.PlayUntil(() => Find.All<Fish>().Exists(fish => fish.Role == CueRole.Wanted), atMost: 30);
            game.Show.Play(1);
            finger.Drag(Find.First<Fish>()!.Object, Find.First<Parrot>()!.Beak);
            game.Show.PlayUntil(() => tray.Count == 1);
            game.Show.PlayUntil(() => tray.Count == 0, atMost: 60);
        }

        var first = Find.First<ParrotGame>()!.Analytics.Questions[0];
        game.Show.PlayUntil(() => first.QuestionCompleted == 1, atMost: 5);
        Assert.Equal("0", first.Accuracy);
    }

    [Fact]
    public void More_than_it_asked_for_is_not_right()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Polly Arctic", set: ["3", "4"], change: row => row.GameFunction.SetCurrentData("T"));
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<ParrotGame>()!.Guide.IsHeldBack);
        finger.Tap(Find.First<Parrot>()!.Object);
        var tray = Find.First<CountTray>()!;
        game.Show.PlayUntil(() => Find.All<Fish>().Exists(fish => fish.Role == CueRole.Wanted), atMost: 30);
        game.Show.Play(1);

        for (var count = 1; count <= 5; count++)
        {
            finger.Drag(Find.First<Fish>()!.Object, Find.First<Parrot>()!.Beak);
            game.Show.PlayUntil(() => tray.Count == count);
            game.Show.Play(1);
        }
        game.Show.PlayUntil(() => tray.Count == 0, atMost: 60);
        game.Show.Play(3);

        Assert.DoesNotContain(Find.First<ParrotGame>()!.Analytics.Questions, each => each.QuestionCompleted == 1);
    }

    [Fact]
    public void Whoever_counts_with_a_finger_is_let_finish()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Polly Arctic", set: ["3", "4"], change: row => row.GameFunction.SetCurrentData("T"));
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<ParrotGame>()!.Guide.IsHeldBack);
        finger.Tap(Find.First<Parrot>()!.Object);
        var tray = Find.First<CountTray>()!;
        game.Show.PlayUntil(() => Find.All<Fish>().Exists(fish => fish.Role == CueRole.Wanted), atMost: 30);
        game.Show.Play(1);
        finger.Drag(Find.First<Fish>()!.Object, Find.First<Parrot>()!.Beak);
        game.Show.PlayUntil(() => tray.Count == 1);

        for (var look = 0; look < 5; look++)
        {
            game.Show.Play(4);
            finger.Tap(tray.Object);
        }
        Assert.Equal(1, tray.Count);
        game.Show.PlayUntil(() => tray.Count == 0, atMost: 30);
    }

    [Fact]
    public void Who_taps_a_fish_while_all_are_counted_talks_into_no_rest()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Polly Arctic", set: ["3", "4"], change: row => row.GameFunction.SetCurrentData("T"));
        var tray = Find.First<CountTray>()!;
        game.Show.LetPlay(
            Temper.Clever,
            until: () => Find.First<ParrotGame>()!.Analytics.Questions.Any(each => each.QuestionCompleted == 1)
        );
        var (count, before) = (tray.Count, game.Show.Heard().Count);
        game.Show.PlayUntil(() => game.Show.Heard().Count > before, atMost: 10);

        game.Show.PlayUntil(() => !AudioHandler.IsCurriculumPlaying());
        new Finger(game.Show).Tap(tray.Object.Child($"Fish {count - 1}")!);
        game.Show.PlayUntil(() => tray.Count == 0, atMost: 20);

        Assert.Equal(
            tray.Numbers.Take(count).Select(number => number.Audio!.Name),
            game.Show.Heard().Skip(before).Take(count)
        );
    }

    [Fact]
    public void Whoever_is_called_away_finds_its_fish_and_has_all_the_time_to_go_on()
    {
        using var game = new GameRehearsal();
        var finger = new Finger(game.Show);
        OpenFish();
        finger.Tap(Find.First<Parrot>()!.Object);
        FeedUpTo(2);

        OpenFish();
        game.Show.Play(40);
        Assert.Equal(2, Find.First<CountTray>()!.Count);
        FeedUpTo(Find.First<ParrotGame>()!.AskedNow!.Parts.Count);

        var first = Find.First<ParrotGame>()!.Analytics.Questions[0];
        game.Show.PlayUntil(() => first.QuestionCompleted == 1, atMost: 20);
        Assert.Equal("1", first.Accuracy);

        void OpenFish()
        {
            game.OpenLesson("Polly Arctic", set: ["3", "4"], change: row => row.GameFunction.SetCurrentData("T"));
            game.Show.PlayUntil(() => InputController.InputAvailable && Clock.Time > 3);
        }

        void FeedUpTo(int count)
        {
            for (var tray = Find.First<CountTray>()!; tray.Count < count; )
            {
                game.Show.PlayUntil(() => Find.All<Fish>().Exists(fish => fish.Role == CueRole.Wanted), atMost: 30);
                game.Show.Play(1);
                var before = tray.Count;
                finger.Drag(Find.First<Fish>()!.Object, Find.First<Parrot>()!.Beak);
                game.Show.PlayUntil(() => tray.Count > before, atMost: 10);
            }
        }
    }

    // "Three", "one" would be heard, and nobody could tell which of them is the count.
    [Fact]
    public void One_tap_brings_a_fish_and_the_parrot_does_not_say_its_wish_meanwhile()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Polly Arctic", set: ["3", "4"]);
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<ParrotGame>()!.Guide.IsHeldBack);
        var parrot = Find.First<Parrot>()!;
        finger.Tap(parrot.Object);
        game.Show.PlayUntil(() => Find.First<Fish>() != null && !parrot.IsAsking, atMost: 20);

        var fish = Find.All<Fish>();
        finger.Tap(fish[0].Object);
        finger.Tap(fish[1].Object);
        finger.Tap(parrot.Object);

        Assert.False(parrot.IsAsking);
        game.Show.PlayUntil(() => Find.First<CountTray>()!.Count == 2, atMost: 10);
        game.Show.Play(1);
        finger.Tap(parrot.Object);
        Assert.True(parrot.IsAsking);
    }

    [Fact]
    public void The_fish_that_the_hand_is_showing_can_be_tapped()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Polly Arctic", set: ["3", "4"]);
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<ParrotGame>()!.Guide.IsHeldBack);
        finger.Tap(Find.First<Parrot>()!.Object);
        game.Show.PlayUntil(() => Find.All<Fish>().Exists(fish => fish.Dragged), atMost: 40);

        finger.Tap(Find.All<Fish>().Single(fish => fish.Dragged).Object);

        game.Show.PlayUntil(() => Find.First<CountTray>()!.Count == 1, atMost: 5);
    }

    [Fact]
    public void Whoever_taps_a_parrot_before_being_asked_to_choose_can_still_feed_it()
    {
        using var game = new GameRehearsal();
        game.Open("Polly");
        game.Show.Play(1.8f);

        new Finger(game.Show).Tap(Find.All<Parrot>()[1].Object);

        game.Show.LetPlay(Temper.Clever);
    }

    static Finger OpenFruit(GameRehearsal game)
    {
        game.OpenLesson("Polly");
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.First<ParrotGame>()!.Guide.IsHeldBack);
        finger.Tap(Find.First<Parrot>()!.Object);
        game.Show.PlayUntil(() => Find.All<Fruit>().Exists(fruit => fruit.Role == CueRole.Wanted), atMost: 20);
        return finger;
    }
}
