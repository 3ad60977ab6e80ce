using Corvanta.Game.Tests;

namespace Corvanta.Games.Toybox.TapTheHatGame;

public sealed class TapTheHatTests
{
    [Theory]
    [InlineData("Tap The Hat")]
    [InlineData("Ocean Bubbles")]
    public void What_hides_later_on_is_caught_too(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, row => row.GamePlayDifficulty.Equals("Medium"));

        game.Show.LetPlay(Temper.Clumsy);

        Assert.All(
            Find.First<TapTheHat>()!.Analytics.Questions,
            question => Assert.Equal(1, question.QuestionCompleted)
        );
    }

    [Theory]
    [InlineData("Pear", true)]
    [InlineData("Lemon", false)]
    public void A_hat_that_hides_a_number_brings_as_many_things(string template, bool hasPictures)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(
            "Tap The Hat",
            set: ["3", "5"],
            change: row => row.Template = template,
            lentBy: "Ocean Bubbles"
        );
        var numbers = Find.First<TapTheHat>()!.Lesson.Wanted.ToList();
        var most = 0;
        Assert.All(numbers, number => Assert.Equal(hasPictures, number.Image != null));

        var child = PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(
            () =>
            {
                most = Math.Max(most, Find.All<Toy>().Count(toy => toy.Object.Name == "Counted"));
                return child.IsDestroyed;
            },
            atMost: 120
        );

        Assert.Null(child.Stuck);
        Assert.Equal(numbers.Max(number => int.Parse(number.Text)), most);
    }

    [Fact]
    public void What_flies_about_is_never_folded_away()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Ocean Bubbles", row => row.GamePlayDifficulty.Equals("Easy"));
        var flattest = 1f;

        var child = PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(() =>
        {
            flattest = Math.Min(flattest, Find.All<Hopper>().Min(shell => shell.Object.LocalScale.Y));
            return child.IsDestroyed || flattest < 0.3f;
        });

        Assert.InRange(flattest, 0.3f, 1);
    }

    [Fact]
    public void Who_is_called_away_finds_what_it_has_caught()
    {
        using var game = new GameRehearsal();
        game.Open("Tap The Hat");
        game.Show.LetPlay(Temper.Clever, until: () => Stars() == 2);

        game.Open("Tap The Hat");
        game.Show.PlayUntil(() => Stars() > 0, atMost: 10);

        Assert.Equal(2, Stars());

        static int Stars() => Find.All<SpriteRenderer>().Count(each => each.Sprite == Treats.Star);
    }

    [Fact]
    public void Who_has_caught_the_hat_and_only_watches_its_present_is_given_the_letter()
    {
        using var game = new GameRehearsal();
        game.Open("Tap The Hat");
        var played = Find.First<TapTheHat>()!;
        List<float?> shares = [];
        played.Answered += (_, share) => shares.Add(share);

        game.Show.LetPlay(Temper.Clever, until: () => Find.Named("Present") != null);
        game.Show.PlayUntil(() => Find.Named("Present") == null, atMost: 60);

        Assert.Equal([null], shares);
    }

    [Fact]
    public void A_number_that_was_counted_before_does_not_speak_into_the_counting()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Ocean Bubbles", set: ["3", "5"]);
        var one = Find.First<TapTheHat>()!.Lesson.Questions[0].Parts[0].Audio;
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Cloud>().Count == 2 && AudioHandler.IsSaying(one));

        new Finger(game.Show).Tap(Find.All<Cloud>()[0]);

        Assert.True(AudioHandler.IsSaying(one));
    }

    [Fact]
    public void Only_the_one_that_was_picked_plays()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Tap The Hat", row => row.GamePlayDifficulty.Equals("Medium"));
        var finger = new Finger(game.Show);
        var hats = Find.All<Hopper>();
        game.Show.PlayUntil(() => Find.First<TapTheHat>()!.Guide.HasSaid(Moment.Task));

        finger.Tap(hats[0].Object);
        game.Show.Play(1.5f);
        foreach (var other in hats.Skip(1))
            finger.Tap(other.Object);
        game.Show.Play(1);
        Assert.Equal(1, hats[0].Object.LocalScale.Y, 1);

        finger.Tap(hats[0].Object);
        game.Show.PlayUntil(() => hats[0].Object.LocalScale.Y < 0.1f, atMost: 8);
    }
}
