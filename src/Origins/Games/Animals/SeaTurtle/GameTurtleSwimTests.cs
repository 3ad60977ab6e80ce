using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.SeaTurtle;

public sealed class GameTurtleSwimTests
{
    const string Saved = "GameSavedDataTurtleSwim.xml";

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_finger_that_came_down_at_any_time_leads_her_once_she_is_free(bool isNew)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameTurtleSwim", answered: 2, saved: isNew ? null : Saved);
        game.Show.Play(3);
        Input.Feed(new PointerDown(new Vector2(700, 700)));

        game.Show.PlayUntil(() => Find.All<WordBubble>().Count(bubble => bubble.IsThere) == 3, atMost: 60);
        Input.Feed(new PointerMove(Camera.Main.ToScreen(new Vector2(-2.4f, 3))));
        game.Show.Play(2);

        Assert.InRange(Find.All<Turtle>()[0].Nose.Y, 1.5f, 4);
    }

    /// <summary>"See the seaweed? Drag me to it."</summary>
    [Fact]
    public void On_a_first_visit_plants_grow_where_she_is_sent_down_to_them_once_she_was_led_up()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameTurtleSwim");
        game.Show.Play(30);
        Assert.Null(Find.Named("Stalk"));

        game.Show.LetPlay(Temper.Clever, until: () => Find.Named("Stalk") != null);

        var plants = Find.All<SpriteRenderer>().Where(part => part.Object.Name == "Stalk").ToList();
        Assert.Equal(6, plants.Count);
        Assert.All(plants, plant => Assert.InRange(plant.Object.Position.X, 5, 13));
    }

    [Fact]
    public void Whoever_swims_along_is_there_again_for_who_was_called_away()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameTurtleSwim", answered: 1, saved: Saved);
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Creature>().Exists(fish => Math.Abs(fish.Place.X) < 6));
        new Finger(game.Show).Tap(Camera.Main.ToScreen(Find.All<Creature>()[0].Place));
        game.Show.Play(1);
        var looks = Company();

        game.Show.Open("GameTurtleSwim");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Turtle>()!.IsFree);
        game.Show.Play(2);

        Assert.NotEmpty(looks);
        Assert.Equal(looks, Company());

        static List<(Sprite, bool)> Company() =>
            Find.First<Friends>()!
                .All.Select(friend => (friend.Look, friend.Object.Need<SpriteRenderer>().FlipX))
                .ToList();
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(48, 6)]
    public void The_other_way_round_a_clam_shows_a_word_and_its_picture_is_found(int grade, int questions)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameTurtleSwim", answered: 4, saved: Saved, grade);
        Find.All<GameTurtleSwim>()[0].Mode = false;

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal((true, questions), (InGame.IsWon, InGame.Answered));
    }
}
