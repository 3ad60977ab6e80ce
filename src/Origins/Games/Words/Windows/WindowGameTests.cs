using Corvanta.Game.Tests;
using Corvanta.Zadarid;
using Records = Corvanta.OriginDataSystem.DataSystem;

namespace Corvanta.Games.Words.Windows;

public sealed class WindowGameTests
{
    [Fact]
    public void A_quick_child_need_not_wait_until_two_that_differ_have_closed()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameBarrio", answered: 2, saved: "GameSavedDataTiles.xml");
        game.Show.PlayUntil(() => Find.All<Window>().Count == 8);
        game.Show.Play(1);
        var windows = Find.All<Window>();
        var first = windows[0];
        var others = windows.FindAll(window => window != first && !window.IsPartnerOf(first));
        var finger = new Finger(game.Show);

        finger.Tap(first);
        finger.Tap(others[0]);
        finger.Tap(others[1]);

        Assert.Equal([others[1]], windows.Where(window => window.IsOpen));
    }

    [Fact]
    public void Two_that_differ_stay_open_until_the_child_was_told_to_remember_them()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameBarrio", answered: 2, saved: "GameSavedDataTiles.xml");
        var guide = Find.First<WordGame>()!.Guide;
        game.Show.PlayUntil(() => guide.HasSaid(Moment.Task) && !guide.IsSpeaking);
        var windows = Find.All<Window>();
        var finger = new Finger(game.Show);

        finger.Tap(windows[0]);
        game.Show.Play(3);
        finger.Tap(windows.Find(window => window != windows[0] && !window.IsPartnerOf(windows[0]))!);
        game.Show.PlayUntil(() => guide.HasSaid(Moment.Miss));
        game.Show.PlayUntil(() => !guide.IsSpeaking);
        game.Show.Play(1.5f);

        Assert.Equal(2, windows.Count(window => window.IsOpen));
        game.Show.PlayUntil(() => !windows.Exists(window => window.IsOpen), atMost: 2);
    }

    [Fact]
    public void A_window_that_is_locked_looks_so_and_keeps_still_while_the_child_thinks()
    {
        using var game = new GameRehearsal();
        game.Open("GameBarrio");
        game.Show.PlayUntil(() => Find.All<Window>().Exists(window => window.IsLocked));
        var locked = Find.All<Window>().FindAll(window => window.IsLocked);

        for (var frame = 0; frame < 40 * Clock.FramesPerSecond; frame++)
        {
            game.Show.Step();
            Assert.All(locked, window => Assert.Equal(0, window.Object.LocalAngle, 0.1f));
        }
        Assert.All(
            Find.All<Window>(),
            window =>
                Assert.Equal(window.IsLocked, window.Object.AllInChildren<SpriteRenderer>()[1].Colour != Rgba.White)
        );
    }

    [Fact]
    public void Who_can_only_guess_is_left_to_look_for_the_pairs_alone()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameBarrio", answered: 2, saved: "GameSavedDataTiles.xml");
        game.Show.PlayUntil(() => Find.All<Window>().Count == 8);
        game.Show.Play(1);
        var windows = Find.All<Window>();
        var strangers = windows.DistinctBy(window => window.Word.Text).ToList();
        var finger = new Finger(game.Show);

        // The partner of none of them has been seen yet.
        foreach (var pair in strangers.Concat(strangers).Chunk(2))
        {
            finger.Tap(pair[0]);
            finger.Tap(pair[1]);
            game.Show.Play(5);
        }
        game.Show.Play(30);

        Assert.Equal(8, windows.Sum(window => window.Touches));
    }

    [Fact]
    public void Who_has_forgotten_where_a_partner_lives_has_erred_with_that_word_alone()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDibbaa", answered: 2, saved: "GameSavedDataDibba.xml");
        game.Show.LetPlay(
            Temper.Clever,
            until: () => Find.All<Window>() is { Count: 8 } all && all.Exists(one => one.IsOpen)
        );
        var seen = Find.All<Window>().Find(window => window.IsOpen)!;
        var partner = Find.All<Window>().Find(window => window.IsPartnerOf(seen))!;
        var strangers = Find.All<Window>().FindAll(window => window != seen && window != partner);
        var finger = new Finger(game.Show);

        foreach (var window in (Window[])[strangers[0], partner, strangers[1]])
        {
            finger.Tap(window);
            game.Show.Play(4);
        }
        Assert.Equal(1, Constants.WRONG_ANSWER);
        game.Show.LetPlay(Temper.Clever);

        var answers = Records.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex().QuestionList;
        Assert.Equal(
            [seen.Word.Text],
            from answer in answers
            where answer.WrongAttempts > 0
            select WordOf(answer.Name)
        );

        static string WordOf(string name) =>
            Find.First<WordGame>()!.Level.Questions.First(question => question.Id == name).Wanted.Text;
    }

    [Fact]
    public void A_neighbour_that_was_taken_for_a_wrong_partner_shows_its_word_from_then_on()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameBarrio", answered: 2, saved: "GameSavedDataTiles.xml");
        game.Show.PlayUntil(() => Find.All<Window>().Count == 8);
        game.Show.Play(1);
        var windows = Find.All<Window>();
        var neighbour = windows.First(window => window.Resident is Neighbour);
        var partner = windows.Find(neighbour.IsPartnerOf)!;
        var strangers = windows.FindAll(window => window.Resident is Portrait && window != partner);
        var (finger, level) = (new Finger(game.Show), Find.First<WordGame>()!.Level);
        List<string?> shown = [];

        // Before its partner was seen, a child can only guess.
        foreach (
            var (first, second) in new[] { (partner, strangers[0]), (neighbour, strangers[1]), (neighbour, partner) }
        )
        {
            finger.Tap(first);
            game.Show.Play(0.6f);
            shown.Add(level.WordOn(neighbour.Object));
            finger.Tap(second);
            game.Show.Play(5);
        }

        Assert.Equal([null, null, neighbour.Word.Text], shown);
    }

    [Fact]
    public void Who_is_touched_at_the_party_leaps_and_lands_where_it_danced()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDibbaa", answered: 5, saved: "GameSavedDataDibba.xml");
        var dancers = new List<Toy>();
        game.Show.LetPlay(
            Temper.Clever,
            until: () => (dancers = Find.All<Toy>().FindAll(toy => toy.Object.Name == "Dancer")).Count == 3
        );
        var ground = dancers[0].Object.Position.Y;
        var finger = new Finger(game.Show);

        finger.Tap(dancers[0]);
        game.Show.Play(0.3f);
        Assert.True(dancers[0].Object.Position.Y > ground + 1);

        finger.Tap(dancers[0]);
        game.Show.Play(1);
        Assert.Equal(ground, dancers[0].Object.Position.Y, 0.01f);
    }

    [Theory]
    [InlineData("GameBarrio", "Tiles")]
    [InlineData("GameDibbaa", "Dibba")]
    public void Two_that_stay_open_mean_the_same_to_eyes_and_ears_and_are_written_down_as_that(
        string scene,
        string name
    )
    {
        using var game = new GameRehearsal();
        game.OpenAgain(scene, answered: 2, saved: $"GameSavedData{name}.xml");
        var played = Find.First<WordGame>()!;
        var claims = new Claims(
            game.Show,
            ("Only one (pair )?is", () => Find.All<Window>().Count(window => !window.IsFound) == 2)
        );
        HashSet<Window> known = [];
        while (!InGame.IsWon)
        {
            var done = played.Done;
            game.Show.LetPlay(Temper.Thinking, until: () => InGame.Answered > done.Count);
            game.Show.Play(1);

            var word = Assert.Single(played.Done.Except(done)).Wanted.Text;
            var found = Find.All<Window>().FindAll(window => window.IsFound && known.Add(window));
            Assert.Equal(2, found.Count);
            // Whoever only tells a word shows none.
            Assert.All(found, window => Assert.Equal(word, played.Level.WordOn(window.Object) ?? word));
            Assert.Equal(word, game.Show.Heard()[^1]);
        }
        claims.Check();
    }

    [Fact]
    public void Whose_partner_the_hand_has_shown_was_not_known_and_the_next_one_is()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameBarrio", answered: 2, saved: "GameSavedDataTiles.xml");
        game.Show.PlayUntil(() => Find.All<Window>().Count == 8);
        game.Show.Play(1);
        var finger = new Finger(game.Show);
        PlayedGame played = Find.First<WordGame>()!;
        List<float?> known = [];
        played.Answered += (_, share) => known.Add(share);
        var first = Find.All<Window>()[0];
        var partner = Find.All<Window>().Find(first.IsPartnerOf)!;
        var other = Find.All<Window>().Find(window => !window.IsPartnerOf(first) && window != first)!;

        // Where its partner lives was seen before, and whoever opens another one then has erred.
        Open(partner, other, first);
        game.Show.PlayUntil(() => played.Hand.IsShowing, atMost: 80);
        game.Show.Play(3);
        Open(other, first, partner, other, Find.All<Window>().Find(other.IsPartnerOf)!);

        Assert.Equal([0, 1], known);

        void Open(params Window[] windows)
        {
            foreach (var window in windows)
            {
                finger.Tap(window);
                game.Show.Play(1.5f);
                game.Show.PlayUntil(() =>
                    Find.All<Window>().Count(each => each is { IsOpen: true, IsFound: false }) < 2
                );
            }
        }
    }

    [Fact]
    public void All_neighbours_sing_their_own_word_and_a_pillow_lets_the_window_say_its()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameBarrio", answered: 5, saved: "GameSavedDataTiles.xml");
        var level = Find.First<WordGame>()!.Level;
        game.Show.LetPlay(Temper.Clever, until: () => game.Show.Lines.Any(line => line.Text.Contains("Pillow fight")));
        Assert.Distinct(game.Show.Heard()[^4..]);
        game.Show.Play(4);

        foreach (var window in Find.All<Window>().FindAll(window => level.WordOn(window.Object) != null))
        {
            new Finger(game.Show).Tap(window);
            game.Show.Play(3);
            Assert.Equal(level.WordOn(window.Object), game.Show.Heard()[^1]);
        }
    }

    [Fact]
    public void Each_picture_that_flies_out_of_the_box_says_its_word()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDibbaa", answered: 5, saved: "GameSavedDataDibba.xml");
        var played = Find.First<WordGame>()!;
        var level = played.Level;
        game.Show.LetPlay(Temper.Clever, until: () => Pictures().Count == level.Questions.Count);
        game.Show.PlayUntil(() => played.Guide.HasSaid(Moment.Play));

        foreach (var picture in Pictures())
        {
            game.Show.PlayUntil(() => !played.Guide.IsSpeaking && !Ducking.IsAnyoneHeard());
            game.Show.Play(0.5f);
            new Finger(game.Show).Tap(picture);
            game.Show.Play(3);
            Assert.Equal(level.WordOn(picture.Object), game.Show.Heard()[^1]);
        }

        static List<Toy> Pictures() => Find.All<Toy>().FindAll(toy => toy.Object.Name == "Word");
    }
}
