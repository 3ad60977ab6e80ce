using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Travels.CargoPlane;

public sealed class GameAirDropTests
{
    [Fact]
    public void The_letters_of_the_box_and_of_its_wagon_make_the_word_that_was_asked()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameAirDrop", saved: "GameSavedDataAirDrop.xml");
        var words = Find.First<InGame>()!.Taught.Select(question => question.Wanted.Text).ToList();
        PretendChild.Start(Temper.Clever, Scenes.Named("GameAirDrop")!);

        for (var answered = 1; answered <= words.Count; answered++)
        {
            game.Show.PlayUntil(() => InGame.Answered == answered, atMost: 120);
            game.Show.Play(0.2f);

            var boards = Find.All<Wagon>().SelectMany(wagon => wagon.Object.AllInChildren<TextRenderer>());
            Assert.Contains(words[answered - 1], boards.Select(text => text.Plain));
        }
    }

    [Theory]
    [InlineData(0.8f)]
    [InlineData(1.35f)]
    public void A_wagon_that_was_pulled_under_the_parcel_gets_it_also_a_little_beside(float beside)
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);
        var wagon = RightOf(train);

        Pull(game, wagon, x + MathF.CopySign(beside, wagon.Object.Position.X - x) - wagon.Object.Position.X);

        game.Show.PlayUntil(() => InGame.Answered == 1, atMost: 8);
    }

    [Fact]
    public void A_wagon_that_was_only_pulled_a_little_was_tapped_and_of_any_other_part_the_train_rolls_back()
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);
        var (wagon, home) = (RightOf(train), train.X);

        Pull(game, train.Pony, 0.4f);
        game.Show.Play(3);
        Assert.Equal((home, true), (train.X, Find.First<Parcel>()!.Hangs));

        Pull(game, wagon, MathF.CopySign(0.4f, wagon.Object.Position.X - x));
        game.Show.PlayUntil(() => InGame.Answered == 1, atMost: 8);
    }

    [Fact]
    public void Who_only_taps_the_arrows_gets_the_parcel_loaded()
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);

        for (var tap = 0; tap < 3 && InGame.Answered == 0; tap++)
        {
            new Finger(game.Show).Tap(Find.Named(RightOf(train).Object.Position.X > x ? "Left" : "Right")!);
            game.Show.Play(1.2f);
        }

        game.Show.PlayUntil(() => InGame.Answered == 1, atMost: 8);
        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Fact]
    public void Who_pulls_at_the_parcel_itself_again_and_again_is_shown_the_way()
    {
        using var game = new GameRehearsal();
        WaitForParcel(game);

        for (var pull = 0; pull < 15; pull++)
        {
            Pull(game, Find.First<Parcel>()!, 3);
            game.Show.Play(4);
        }

        Assert.True(Find.First<PlayedGame>()!.Guide.HasSaid(Moment.Help));
    }

    /// <param name="held">So long the finger lies on the wagon before it pulls.</param>
    [Theory]
    [InlineData(0.6f, 0)]
    [InlineData(1.3f, 0.5f)]
    public void Who_brings_a_wagon_in_two_pulls_comes_past_others_and_is_not_wrong(float between, float held)
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);

        foreach (var wagon in (Wagon[])[train.Wagons.First(each => each != RightOf(train)), RightOf(train)])
        {
            Pull(game, wagon, x - wagon.Object.Position.X, held);
            game.Show.Play(between);
        }

        game.Show.PlayUntil(() => InGame.Answered == 1, atMost: 8);
        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Fact]
    public void Who_taps_the_wagon_while_the_hand_pulls_at_it_has_understood()
    {
        using var game = new GameRehearsal();
        var (train, _) = WaitForParcel(game);
        var home = train.X;
        game.Show.PlayUntil(() => Math.Abs(train.X - home) > 1, atMost: 90);

        new Finger(game.Show).Tap(RightOf(train));

        game.Show.PlayUntil(() => InGame.Answered == 1, atMost: 8);
    }

    static (Train Train, float Parcel) WaitForParcel(GameRehearsal game)
    {
        game.OpenAgain("GameAirDrop", saved: "GameSavedDataAirDrop.xml");
        game.Show.PlayUntil(() => Find.First<Parcel>() is { Hangs: true }, atMost: 60);
        game.Show.Play(1);
        return (Find.First<Train>()!, Find.First<Parcel>()!.Place.X);
    }

    static Wagon RightOf(Train train) => train.Wagons.First(each => each.Means == Find.First<PlayedGame>()!.Sought);

    static void Pull(GameRehearsal game, IPlaced part, float way, float held = 0)
    {
        var place = part.Object.Position.AsVector2() + new Vector2(0, 0.6f);
        var finger = new Finger(game.Show);
        finger.Press(Aim.World(place.X, place.Y));
        game.Show.Play(held);
        finger.MoveTo(Aim.World(place.X + way, place.Y), frames: 10);
        finger.Release();
    }
}
