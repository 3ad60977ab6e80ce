using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Travels.CargoPlane;

public sealed class GameAirDropTests
{
    [Fact]
    public void The_letters_of_the_box_and_of_its_wagon_make_the_word_that_was_asked_and_who_finds_them_knows_it()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameAirDrop", saved: "GameSavedDataAirDrop.xml");
        var words = Find.First<InGame>()!.Taught.Select(question => question.Wanted.Text).ToList();
        List<float?> known = [];
        Find.First<PlayedGame>()!.Answered += (_, share) => known.Add(share);
        PretendChild.Start(Temper.Clever, Scenes.Named("GameAirDrop")!);

        for (var answered = 1; answered <= words.Count; answered++)
        {
            game.Show.PlayUntil(() => InGame.Answered == answered, atMost: 120);
            game.Show.Play(0.2f);

            var boards = Find.All<Wagon>().SelectMany(wagon => wagon.Object.AllInChildren<TextRenderer>());
            Assert.Contains(words[answered - 1], boards.Select(text => text.Plain));
        }
        Assert.All(known, share => Assert.Equal(1, share));
    }

    [Theory]
    [InlineData(0.8f)]
    [InlineData(-1.35f)]
    public void A_wagon_that_was_pulled_under_the_parcel_gets_it_also_a_little_beside(float missing)
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);

        var way = x - RightOf(train).Object.Position.X;
        Pull(game, RightOf(train), way - missing * MathF.Sign(way));

        game.Show.PlayUntil(() => InGame.Answered == 1, atMost: 8);
    }

    [Fact]
    public void Whoever_only_touches_the_wagons_hears_their_letters_and_has_answered_nothing()
    {
        using var game = new GameRehearsal();
        var (train, _) = WaitForParcel(game);
        var home = train.X;

        foreach (var wagon in train.Wagons)
        {
            Pull(game, wagon, 0.4f);
            for (var tap = 0; tap < 10; tap++)
                new Finger(game.Show).Tap(wagon);
            game.Show.Play(5);
            Assert.EndsWith(string.Join(' ', wagon.Means.Text.AsEnumerable()), string.Join(' ', game.Show.Heard()));
        }

        Assert.Equal((home, 0, 0), (train.X, InGame.Answered, Constants.WRONG_ANSWER));
    }

    /// <param name="pause">So long the child looks at what its tap has done.</param>
    [Theory]
    [InlineData(0.6f, 0)]
    [InlineData(1.2f, 0)]
    [InlineData(4, 0)]
    [InlineData(8, 0)]
    [InlineData(13, 1)]
    public void Who_only_taps_the_arrows_gets_the_parcel_loaded(float pause, int errors)
    {
        // The right wagon is the last one.
        using var game = new GameRehearsal(seed: 3);
        var (train, x) = WaitForParcel(game);

        for (var tap = 0; InGame.Answered == 0 && tap < 3 && train.Below != RightOf(train); tap++)
        {
            new Finger(game.Show).Tap(Find.Named(RightOf(train).Object.Position.X > x ? "Left" : "Right")!);
            game.Show.Play(pause);
        }

        game.Show.PlayUntil(() => InGame.Answered == 1, atMost: 12);
        Assert.Equal(errors, Constants.WRONG_ANSWER);
    }

    [Fact]
    public void A_pull_that_falls_short_leaves_the_box_hanging_and_the_next_one_goes_on()
    {
        // The right wagon is the last one, and another comes under the parcel before.
        using var game = new GameRehearsal(seed: 3);
        var (train, x) = WaitForParcel(game);

        Pull(game, RightOf(train), 2.1f);
        game.Show.Play(15);
        Assert.Equal(Countryside.Hanging, Find.First<Parcel>()!.Place.Y);

        Pull(game, RightOf(train), x - RightOf(train).Object.Position.X);
        game.Show.PlayUntil(() => InGame.Answered == 1, atMost: 8);
        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Fact]
    public void A_burst_of_taps_on_an_arrow_rolls_the_train_on_by_one_wagon()
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);
        // On this side there are two.
        var side = train.Wagons.GroupBy(wagon => wagon.Object.Position.X > x).MaxBy(side => side.Count())!;
        var next = side.MinBy(wagon => Math.Abs(wagon.Object.Position.X - x));

        for (var tap = 0; tap < 10; tap++)
        {
            new Finger(game.Show).Tap(Find.Named(side.Key ? "Left" : "Right")!);
            game.Show.Play(0.25f);
        }

        Assert.Equal(next, train.Below);
    }

    [Fact]
    public void What_the_hand_shows_is_still_to_be_done_until_nobody_has_touched_anything_for_long()
    {
        using var game = new GameRehearsal();
        WaitForParcel(game);
        var words = Find.First<InGame>()!.Taught.Count();

        for (var answered = 0; answered < words; answered++)
        {
            game.Show.Play(70);
            Assert.Equal(answered, InGame.Answered);
            game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered > answered);
            game.Show.PlayUntil(() => Find.First<Parcel>() == null, atMost: 20);
            game.Show.PlayUntil(() => Find.First<Parcel>()?.Place.Y == Countryside.Hanging, atMost: 60);
        }

        // In the last one sits Pellix.
        game.Show.Play(70);
        Assert.NotNull(Find.First<Parcel>());
        game.Show.PlayUntil(() => Find.First<Parcel>() == null, atMost: 60);
    }

    [Fact]
    public void Who_pounds_on_the_parcel_itself_is_told_once_what_to_pull_at()
    {
        using var game = new GameRehearsal();
        WaitForParcel(game);

        for (var tap = 0; tap < 10; tap++)
            new Finger(game.Show).Tap(Find.First<Parcel>()!);
        game.Show.Play(6);

        Assert.Single(game.Show.Lines, line => line.Text.EndsWith("The box waits for you. Pull the train!"));
    }

    [Fact]
    public void Who_pulls_at_the_parcel_itself_again_and_again_sees_it_come_along_and_is_shown_the_way()
    {
        using var game = new GameRehearsal();
        WaitForParcel(game);
        var hand = Find.First<PlayedGame>()!.Hand;
        var hanging = Find.Named("Parcel/Hanging")!;
        var (isShown, pulled) = (false, 0f);
        Theatre.Current.On(
            FrameStage.EndOfFrame,
            () => (isShown, pulled) = (isShown || hand.IsShowing, Math.Max(pulled, hanging.LocalPosition.X))
        );

        for (var pull = 0; pull < 15; pull++)
        {
            Pull(game, Find.First<Parcel>()!, 3);
            game.Show.Play(4);
        }

        Assert.InRange(pulled, 0.2f, 1);
        Assert.True(isShown);
    }

    [Fact]
    public void Who_pulls_at_the_parcel_and_holds_on_is_helped_all_the_same()
    {
        using var game = new GameRehearsal();
        WaitForParcel(game);
        var (at, finger) = (Camera.Main.ToScreen(Find.First<Parcel>()!.Place), new Finger(game.Show));

        finger.Press(at);
        finger.MoveTo(at - new Vector2(0, 220), frames: 30);

        game.Show.PlayUntil(() => Find.First<PlayedGame>()!.Hand.IsShowing, atMost: 90);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(1)]
    [InlineData(1.4f)]
    public void Who_has_brought_the_right_wagon_and_taps_it_while_the_box_sinks_has_known_it(float pause)
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);
        var (played, wagon, known) = (Find.First<PlayedGame>()!, RightOf(train), new List<float?>());
        played.Answered += (_, share) => known.Add(share);

        Pull(game, wagon, x - wagon.Object.Position.X);
        while (InGame.Answered == 0)
        {
            new Finger(game.Show).Tap(wagon);
            Assert.False(played.Hand.IsShowing);
            game.Show.Play(pause);
        }

        Assert.Equal([1], known);
    }

    [Fact]
    public void Another_wagon_may_be_pulled_away_until_the_parcel_lies_in_it_and_the_next_one_has_all_the_time_again()
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);

        foreach (var wagon in train.Wagons.OrderBy(wagon => wagon == RightOf(train)).ToList())
        {
            Pull(game, wagon, x - wagon.Object.Position.X);
            game.Show.Play(4);
        }

        Assert.Equal((0, 0), (InGame.Answered, Constants.WRONG_ANSWER));
        game.Show.PlayUntil(() => InGame.Answered == 1, atMost: 8);
        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_takes_one_wagon_after_the_other_and_never_waits_gets_on_all_the_same(bool isPulling)
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);

        for (var touch = 0; touch < 45 && InGame.Answered == 0; touch++)
        {
            var wagon = train.Wagons[touch % 3];
            if (isPulling)
                Pull(game, wagon, x - wagon.Object.Position.X);
            else
                new Finger(game.Show).Tap(wagon);
            game.Show.Play(2.5f);
        }

        Assert.Equal(1, InGame.Answered);
    }

    [Fact]
    public void A_hand_that_goes_on_resting_on_a_wrong_wagon_has_erred_once()
    {
        using var game = new GameRehearsal();
        var (train, x) = WaitForParcel(game);
        var wagon = train.Wagons.First(each => each != RightOf(train)).Object.Position.AsVector2();
        var finger = new Finger(game.Show);

        finger.Press(Aim.World(wagon.X, wagon.Y + 0.6f));
        for (var second = 0; second < 20; second++)
            finger.MoveTo(Aim.World(x + second % 2 * 0.1f, wagon.Y + 0.6f), frames: 60);

        Assert.Equal(1, Constants.WRONG_ANSWER);
    }

    static (Train Train, float Parcel) WaitForParcel(GameRehearsal game)
    {
        game.OpenAgain("GameAirDrop", saved: "GameSavedDataAirDrop.xml");
        game.Show.PlayUntil(() => Find.First<Parcel>()?.Place.Y == Countryside.Hanging, atMost: 60);
        game.Show.Play(1);
        return (Find.First<Train>()!, Find.First<Parcel>()!.Place.X);
    }

    static Wagon RightOf(Train train) => train.Wagons.First(each => each.Means == Find.First<PlayedGame>()!.Sought);

    static void Pull(GameRehearsal game, IPlaced part, float way)
    {
        var place = part.Object.Position.AsVector2() + new Vector2(0, 0.6f);
        new Finger(game.Show).Drag(Aim.World(place.X, place.Y), Aim.World(place.X + way, place.Y));
    }
}
