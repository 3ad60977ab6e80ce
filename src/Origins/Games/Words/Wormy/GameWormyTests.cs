using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Words.Wormy;

public sealed class GameWormyTests
{
    [Fact]
    public void Whoever_has_steered_the_worm_before_begins_with_the_first_word()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "GameSavedDataWormy.xml");

        game.Show.LetPlay(Temper.Clumsy);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
    }

    [Fact]
    public void The_word_of_the_lesson_stands_for_no_other_and_each_is_read_in_its_sounds()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", grade: 2);
        var words = Find.First<WordGame>()!.Level.Questions.Select(question => question.Wanted).ToList();

        game.Show.LetPlay(Temper.Clever);

        var heard = string.Join(' ', game.Show.Heard());
        // Each as it is eaten, and before that by whoever brings it.
        Assert.Matches("^(b )+(a )+(t )+b a t bat", heard);
        Assert.All(
            words,
            word =>
                Assert.Contains(
                    string.Join(' ', [.. word.Phonemes.Select(piece => piece.Audio!.Name), word.Text]),
                    heard
                )
        );
    }

    [Fact]
    public void The_letters_come_in_no_order_or_nobody_would_have_to_listen()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", grade: 2);
        var played = Find.First<WordGame>()!;
        var words = played.Level.Questions.Select(question => question.Wanted.Text).ToList();

        var laid = words.ConvertAll(word =>
        {
            game.Show.LetPlay(
                Temper.Clever,
                until: () => played.AskedNow?.Wanted.Text == word && Find.All<Stone>().Count == word.Length
            );
            return string.Concat(Find.All<Stone>().Select(stone => stone.Letter));
        });

        Assert.NotEqual(words, laid);
    }

    /// <summary>The pretend children feed it. This one swipes, a little beside its aim, and soon again.</summary>
    /// <param name="frames">So long takes a swipe.</param>
    /// <param name="isLed">It draws the way from the worm's head to the letter, as the hand shows it.</param>
    [Theory]
    [InlineData(0.7f, 12, false)]
    [InlineData(1.5f, 12, false)]
    [InlineData(5, 12, false)]
    [InlineData(1.5f, 12, true)]
    [InlineData(1.5f, 180, true)]
    public void Whoever_knows_the_letters_and_swipes_hears_of_no_error_up_to_the_end(
        float pause,
        int frames,
        bool isLed
    )
    {
        const float slip = 8;
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "GameSavedDataWormy.xml");
        var (played, finger) = (Find.First<InGame>()!, new Finger(game.Show));
        List<float?> known = [];
        Find.First<PlayedGame>()!.Answered += (_, share) => known.Add(share);

        while (!InGame.IsWon && Clock.Time < 600)
        {
            var (worm, stones) = (Find.First<Worm>()!, Find.All<Stone>());
            var missing = played.AskedNow?.Wanted.Text[^stones.Count..];
            if (stones.Find(stone => missing!.StartsWith(stone.Letter)) is { } next)
            {
                var angle = float.DegreesToRadians(Chance.Range(-slip, slip));
                var way = Vector2.Transform(next.Place - worm.Place, Matrix3x2.CreateRotation(angle));
                var start = isLed ? worm.Place : new Vector2(-4.5f, 3.7f);
                var end = isLed ? next.Place : start + 1.2f * Vector2.Normalize(way);
                finger.Press(Aim.World(start.X, start.Y));
                finger.MoveTo(Aim.World(end.X, end.Y), frames);
                finger.Release();
            }
            game.Show.Play(pause);
        }

        Assert.Equal((6, 0), (known.Count, played.Errors));
        Assert.All(known, static share => Assert.Equal(1, share));
    }

    [Fact]
    public void Who_goes_on_tapping_one_letter_hears_to_its_end_how_the_next_one_sounds()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1 && !Ducking.IsAnyoneHeard());
        var played = Find.First<PlayedGame>()!;
        var (next, since, longest) = (played.Sought!.Audio!, Clock.Time, 0.0);
        var other = Find.All<Stone>().Find(stone => stone.Means.Audio != next)!;
        Theatre.Current.On(
            FrameStage.EndOfFrame,
            () =>
            {
                since = AudioHandler.IsSaying(next) ? since : Clock.Time;
                longest = Math.Max(longest, Clock.Time - since);
            }
        );

        for (var tap = 0; tap < 25; tap++)
        {
            new Finger(game.Show).Tap(other);
            game.Show.Play(1);
        }

        Assert.InRange(longest, next.Length - 0.2, next.Length);
    }

    [Fact]
    public void Where_a_word_has_a_letter_twice_either_will_do()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 2, saved: "GameSavedDataWormy.xml", grade: 7);
        game.Show.LetPlay(Temper.Clever, until: () => Twins().Count == 2 && Find.All<Stone>().Count == 3);
        game.Show.Play(2);
        var second = Twins()[1];

        new Finger(game.Show).Drag(Find.First<Worm>()!, second);
        game.Show.PlayUntil(() => Find.All<Stone>().Count == 2, atMost: 20);

        Assert.True(second.IsDestroyed);
        Assert.Equal(0, Constants.WRONG_ANSWER);

        // Of "moon".
        static List<Stone> Twins() => Find.All<Stone>().FindAll(stone => stone.Letter == "o");
    }

    [Fact]
    public void Of_two_letters_that_shone_alike_the_other_goes_out_when_one_is_eaten()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "GameSavedDataWormy.xml", grade: 3);
        var (played, finger) = (Find.First<InGame>()!, new Finger(game.Show));
        game.Show.LetPlay(
            Temper.Clever,
            until: () => played.AskedNow?.Wanted.Text == "tent" && Find.All<Stone>().Count == 4
        );
        game.Show.Play(2);

        foreach (var letter in (string[])["n", "n", "n", "t"])
        {
            finger.Drag(Find.All<Stone>().Find(stone => stone.Letter == letter)!, Find.First<Worm>()!);
            game.Show.Play(6);
        }

        Assert.DoesNotContain(Find.All<Stone>(), stone => stone.Object.Child("Halo")!.IsOn);
    }

    [Fact]
    public void What_lies_beside_the_way_is_not_eaten_while_the_finger_still_pulls()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(1.5f);
        var worm = Find.First<Worm>()!;
        worm.Stop();
        var stones = Find.All<Stone>();
        var (next, beside) = (Next, Other);
        var inwards = -MathF.Sign(worm.Place.X);
        Lay(next, worm.Place + new Vector2(4 * inwards, 2));
        Lay(beside, worm.Place + new Vector2(1.5f * inwards, 0.7f));

        var finger = new Finger(game.Show);
        finger.Press(worm);
        finger.MoveTo(next, frames: 90);
        finger.Release();
        game.Show.PlayUntil(() => Find.All<Stone>().Count < stones.Count, atMost: 20);

        Assert.Equal((true, 0), (next.IsDestroyed, Constants.WRONG_ANSWER));
    }

    /// <param name="beside">A straight way, so far lies the letter.</param>
    [Theory]
    [InlineData(0, true)]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(1, false)]
    [InlineData(-1.7f, true)]
    [InlineData(3, false)]
    public void Whoever_swipes_towards_a_letter_sends_the_worm_there_right_or_wrong(float beside, bool isNext)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (worm, letter, inwards) = PutAhead(game, isNext, beside);
        var finger = new Finger(game.Show);

        finger.Tap(worm);
        var ground = new Vector2(900, 500);
        finger.Drag(ground, ground + 40 * new Vector2(4 * inwards, beside));
        game.Show.Play(8);
        // Since it was tapped it has been steered, and is sent nowhere any more.
        finger.Tap(Find.All<Stone>().Find(stone => stone != letter)!);
        game.Show.Play(8);

        Assert.Equal((isNext, isNext ? 0 : 1), (letter.IsDestroyed, Constants.WRONG_ANSWER));
    }

    /// <param name="pause">Between two swipes.</param>
    /// <param name="isAlone">Nothing else lies on that side.</param>
    [Theory]
    [InlineData(0.9f, false)]
    [InlineData(1.5f, true)]
    public void Whoever_swipes_again_and_again_means_the_one_letter_whatever_lies_beyond(float pause, bool isAlone)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (_, letter, inwards) = PutAhead(game, isNext: true, beside: 0);
        if (!isAlone)
            Lay(
                Find.All<Stone>().Find(stone => !IsFirst(stone) && !IsSecond(stone))!,
                letter.Place + new Vector2(4 * inwards, 0)
            );

        for (var (swipe, late) = (0, 0); swipe < 6 && late < 2; swipe++)
        {
            new Finger(game.Show).Drag(new Vector2(900, 500), new Vector2(900 + 150 * inwards, 500));
            game.Show.Play(pause);
            late += letter.IsDestroyed ? 1 : 0;
        }
        game.Show.Play(8);

        Assert.Equal((true, 0), (letter.IsDestroyed, Constants.WRONG_ANSWER));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_letter_that_the_worm_only_passes_is_no_answer(bool isNext)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (worm, letter, inwards) = PutAhead(game, isNext, beside: 0);
        var beyond = Find.All<Stone>().Find(stone => stone != letter && !IsFirst(stone))!;
        Lay(beyond, letter.Place + new Vector2(4 * inwards, 0));

        new Finger(game.Show).Drag(worm, beyond);
        var start = worm.Place;
        game.Show.Play(0.5f);
        // It hurries only for who sends it twice.
        Assert.InRange(Vector2.Distance(worm.Place, start), 0.9f, 1.1f);
        game.Show.PlayUntil(() => Constants.WRONG_ANSWER > 0, atMost: 20);

        Assert.False(letter.IsDestroyed);
        Assert.True((worm.Place.X - letter.Place.X) * inwards > 0);
    }

    [Fact]
    public void Whoever_takes_the_worm_away_before_it_has_come_to_a_letter_has_not_chosen_that()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (_, letter, inwards) = PutAhead(game, isNext: false, beside: 0);
        // Nothing lies elsewhere.
        Find.All<Stone>().ForEach(stone => Lay(stone, letter.Place));
        var finger = new Finger(game.Show);

        finger.Drag(new Vector2(900, 500), new Vector2(900 + 150 * inwards, 500));
        game.Show.Play(0.7f);
        finger.Drag(new Vector2(900, 500), new Vector2(900 - 300 * inwards, 500));
        game.Show.Play(8);

        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_letter_to_which_it_was_sent_is_judged_when_it_arrives_whatever_the_child_taps_meanwhile(bool isNext)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (worm, letter, inwards) = PutAhead(game, isNext, beside: 0);
        var finger = new Finger(game.Show);

        finger.Drag(new Vector2(900, 500), new Vector2(900 + 150 * inwards, 500));
        for (var tap = 0; tap < 8; tap++)
        {
            finger.Tap(letter.IsDestroyed ? worm : letter);
            game.Show.Play(0.5f);
        }

        Assert.Equal((isNext, isNext ? 0 : 1), (letter.IsDestroyed, Constants.WRONG_ANSWER));
    }

    [Fact]
    public void Who_has_erred_and_then_corrects_where_it_sends_the_worm_sees_it_arrive_before_help_comes()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (worm, letter, inwards) = PutAhead(game, isNext: true, beside: 0);
        var (finger, guide) = (new Finger(game.Show), Find.First<PlayedGame>()!.Guide);
        for (var error = 0; error < 2; error++)
        {
            finger.Drag(Other, worm);
            game.Show.Play(2);
        }
        Lay(letter, worm.Place + new Vector2(10 * inwards, 0));

        finger.Drag(worm, Other);
        finger.Drag(worm, letter);
        game.Show.PlayUntil(() => letter.IsDestroyed || guide.IsHinting, atMost: 20);

        Assert.True(letter.IsDestroyed);
    }

    /// <param name="taps">It taps the letter, and then the worm.</param>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void Whoever_brings_a_letter_to_the_worm_feeds_it(bool isNext, bool taps)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (worm, letter, _) = PutAhead(game, isNext, beside: 0);
        var (finger, home) = (new Finger(game.Show), letter.Place);

        if (taps)
        {
            finger.Tap(letter);
            game.Show.Play(1);
            finger.Tap(worm);
        }
        else
        {
            finger.Drag(letter, Aim.World(home.X, home.Y + 1.5f));
            game.Show.Play(2);
            Assert.Equal((home, 0), (letter.Object.Position.AsVector2(), Constants.WRONG_ANSWER));
            finger.Drag(letter, worm);
        }
        game.Show.Play(4);

        // Listening is no answer: by taps, it gets only what it wants.
        Assert.Equal((isNext, isNext || taps ? 0 : 1), (letter.IsDestroyed, Constants.WRONG_ANSWER));
    }

    /// <param name="isLifted">If not, the finger rests where it has come to.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void One_pull_with_a_bend_gets_one_letter(bool isLifted)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (worm, letter, inwards) = PutAhead(game, isNext: true, beside: 2.4f);
        var left = Find.All<Stone>().Count - 1;
        Lay(Find.All<Stone>().Find(IsSecond)!, letter.Place + new Vector2(0, 3));
        var finger = new Finger(game.Show);

        finger.Press(worm);
        finger.MoveTo(Aim.World(letter.Place.X, worm.Place.Y), frames: 20);
        finger.MoveTo(letter, frames: 20);
        if (isLifted)
            finger.Release();
        game.Show.Play(12);

        Assert.Equal((true, left), (letter.IsDestroyed, Find.All<Stone>().Count));
    }

    /// <param name="isRight">It has pulled towards the right letter, and watches what comes of it.</param>
    [Theory]
    [InlineData(7, false)]
    [InlineData(12, true)]
    public void Who_holds_on_to_the_worm_may_think_first_or_only_watch(float seconds, bool isRight)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (worm, ahead, inwards) = PutAhead(game, isNext: isRight, beside: 0);
        var next = Next;
        if (!isRight)
            Lay(next, worm.Place + new Vector2(2 * inwards, 3));
        var finger = new Finger(game.Show);

        finger.Press(worm);
        finger.MoveTo(Aim.World(worm.Place.X + 1.1f * inwards, worm.Place.Y), frames: 20);
        game.Show.Play(seconds);
        Assert.Equal(isRight, ahead.IsDestroyed);
        if (!isRight)
            finger.MoveTo(next, frames: 20);
        finger.Release();
        game.Show.Play(8);

        Assert.Equal((true, 0), (next.IsDestroyed, Constants.WRONG_ANSWER));
    }

    [Theory]
    [InlineData(0.6f)]
    [InlineData(3)]
    public void Who_pulls_on_without_lifting_its_finger_has_pulled_once_more(float rest)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", grade: 2);
        game.Show.PlayUntil(() => Find.Named("Way") != null, atMost: 120);
        game.Show.Play(1);
        var (worm, finger) = (Find.First<Worm>()!, new Finger(game.Show));
        var at = worm.Place + new Vector2(1.5f, 0);

        finger.Press(worm);
        finger.MoveTo(Aim.World(at.X, at.Y), frames: 30);
        game.Show.PlayUntil(() => !worm.IsCrawling, atMost: 5);
        game.Show.Play(rest);
        finger.MoveTo(Aim.World(at.X + 1, at.Y), frames: 20);

        Assert.True(worm.IsCrawling);
    }

    /// <summary>It draws the way to each letter along and across, and waits for the worm at the corner.</summary>
    [Theory]
    [InlineData(1.5f, 5)]
    [InlineData(2.5f, 3)]
    public void Who_waits_for_the_worm_on_the_way_hears_of_no_error(float rest, int grade)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "GameSavedDataWormy.xml", grade: grade);
        var (played, finger) = (Find.First<InGame>()!, new Finger(game.Show));

        while (!InGame.IsWon)
        {
            var (worm, stones) = (Find.First<Worm>()!, Find.All<Stone>());
            var missing = played.AskedNow?.Wanted.Text[^stones.Count..];
            if (stones.Find(stone => missing!.StartsWith(stone.Letter)) is { } next)
            {
                Vector2[] corners =
                [
                    new(next.Place.X, worm.Place.Y),
                    new(worm.Place.X, next.Place.Y),
                    (worm.Place + next.Place) / 2,
                ];
                // It does not wait on another letter.
                var corner = Array.Find(
                    corners,
                    at => stones.TrueForAll(each => Vector2.Distance(each.Place, at) > 1.3f)
                );
                finger.Press(worm);
                finger.MoveTo(Aim.World(corner.X, corner.Y), frames: 40);
                game.Show.Play(rest);
                if (!next.IsDestroyed)
                    finger.MoveTo(next, frames: 40);
                finger.Release();
                game.Show.Play(7);
            }
            game.Show.Play(0.5f);
        }

        Assert.Equal(0, played.Errors);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(50)]
    public void Whose_other_hand_rests_on_a_letter_steers_all_the_same(float slid)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (worm, letter, inwards) = PutAhead(game, isNext: false, beside: 0);
        var (palm, at, ground) = (new Finger(game.Show, 0), Camera.Main.ToScreen(letter.Place), new Vector2(900, 560));

        palm.Press(at);
        palm.MoveTo(at + new Vector2(slid, 0), frames: 10);
        game.Show.Play(2);
        var place = worm.Place;
        new Finger(game.Show, 1).Drag(ground, ground + new Vector2(250 * inwards, 0));
        game.Show.Play(1);

        Assert.NotEqual(place, worm.Place);
    }

    /// <summary>It lies there, and the right one swipes up to the letter.</summary>
    [Fact]
    public void Who_lays_down_its_other_hand_just_before_sends_the_worm_where_it_swipes()
    {
        for (var frames = 24; frames < 36; frames++)
        {
            using var game = new GameRehearsal();
            game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
            var (worm, other, inwards) = PutAhead(game, isNext: false, beside: 1);
            var (next, up) = (Next, worm.Place.Y < -1 ? 1 : -1);
            Lay(next, worm.Place + new Vector2(0, 3.4f * up));
            Lay(other, worm.Place + new Vector2(4 * inwards, up));
            var ground = new Vector2(960 + 540 * inwards, 600 - 250 * up);

            new Finger(game.Show, 0).Press(new Vector2(960 - 860 * inwards, 600));
            game.Show.Play(frames / 60f);
            var finger = new Finger(game.Show, 1);
            finger.Press(ground);
            finger.MoveTo(ground + new Vector2(0, 400 * up), frames: 50);
            finger.Release();
            game.Show.PlayUntil(() => next.IsDestroyed || Constants.WRONG_ANSWER > 0, atMost: 20);

            Assert.Equal(0, Constants.WRONG_ANSWER);
        }
    }

    [Fact]
    public void The_hand_that_leads_the_worm_feeds_it_whatever_a_finger_does()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        var (worm, hand, finger) = (Find.First<Worm>()!, Find.First<FUEHand>()!, new Finger(game.Show));
        game.Show.PlayUntil(() => hand.Acts && worm.IsCrawling, atMost: 300);
        var (left, begun) = (Find.All<Stone>().Count, Clock.Time);

        finger.Press(new Vector2(900, 500));
        for (var turn = 0f; Find.All<Stone>().Count == left && Clock.Time < begun + 12; turn += 0.1f)
            finger.MoveTo(new Vector2(800, 500) + 100 * new Vector2(MathF.Cos(turn), MathF.Sin(turn)));

        Assert.Equal(left - 1, Find.All<Stone>().Count);
    }

    [Fact]
    public void Of_two_letters_in_one_line_nobody_can_tell_which_is_meant_and_it_is_the_one_that_is_due()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (_, letter, inwards) = PutAhead(game, isNext: false, beside: 0);
        var next = Next;
        Lay(next, letter.Place + new Vector2(4 * inwards, 0));

        new Finger(game.Show).Drag(new Vector2(900, 500), new Vector2(900 + 150 * inwards, 500));
        game.Show.Play(8);

        Assert.Equal((true, 0), (next.IsDestroyed, Constants.WRONG_ANSWER));
    }

    /// <param name="pause">At the letter, before the child goes on: before it is eaten, or just after.</param>
    /// <param name="isBeyond">The next one lies straight on, and not beside.</param>
    [Theory]
    [InlineData(0.3f, false)]
    [InlineData(0.3f, true)]
    [InlineData(2.4f, false)]
    [InlineData(2.4f, true)]
    public void Whoever_leads_the_worm_on_to_the_letter_that_follows_gets_both(float pause, bool isBeyond)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var (worm, letter, inwards) = PutAhead(game, isNext: true, beside: 0);
        var second = Find.All<Stone>().Find(IsSecond)!;
        var beside = new Vector2(0, worm.Place.Y > Pavement.Field.Centre.Y ? -3 : 3);
        Lay(second, letter.Place + (isBeyond ? new Vector2(4 * inwards, 0) : beside));
        var (finger, ground) = (new Finger(game.Show), new Vector2(900, 500));

        finger.Drag(ground, ground + new Vector2(150 * inwards, 0));
        game.Show.PlayUntil(() => !worm.IsCrawling);
        game.Show.Play(pause);
        finger.Drag(ground, ground + 150 * Vector2.Normalize(second.Place - worm.Place));
        game.Show.Play(8);

        Assert.Equal((true, true, 0), (letter.IsDestroyed, second.IsDestroyed, Constants.WRONG_ANSWER));
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(1, 0)]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    public void Whoever_pulls_the_worm_about_before_the_letters_lie_there_has_chosen_none(int x, int y)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.First<Sign>()!.Object.Position.AsVector2() == Pavement.SignPlace);

        new Finger(game.Show).Drag(new Vector2(900, 600), new Vector2(900 + 200 * x, 600 - 200 * y));
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(8);

        Assert.Equal((0, 4), (Constants.WRONG_ANSWER, InGame.Answered));
    }

    [Fact]
    public void Whoever_taps_a_letter_hears_it_as_often_as_it_likes()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(1.5f);
        var (finger, other) = (new Finger(game.Show), Other);

        foreach (var pause in (float[])[0, 2, 2, 8, 8])
        {
            finger.Tap(other);
            game.Show.Play(pause);
        }

        Assert.Equal((0, false), (Constants.WRONG_ANSWER, Find.First<Worm>()!.IsAsleep));
    }

    [Fact]
    public void Who_goes_on_touching_the_sign_is_not_read_the_word_again_and_again()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        var (finger, word) = (new Finger(game.Show), Find.First<InGame>()!.AskedNow!.Wanted.Text);

        for (var touch = 0; touch < 20; touch++)
        {
            finger.Tap(Find.First<Sign>()!);
            game.Show.Play(1);
        }

        Assert.InRange(game.Show.Heard().Count(each => each == word), 2, 4);
    }

    /// <param name="isLate">It has tapped the worm, but for another word.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_has_not_chosen_the_worm_for_a_letter_only_hears_it(bool isLate)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.First<Sign>()!.Object.Position.AsVector2() == Pavement.SignPlace);
        var (finger, worm) = (new Finger(game.Show), Find.First<Worm>()!);
        if (isLate)
            finger.Tap(worm);
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(1.5f);

        if (!isLate)
        {
            // A letter lies right before its nose.
            worm.Stop();
            var nose = worm.Place;
            Lay(Next, nose - new Vector2(1.7f * MathF.Sign(nose.X), 0));
            finger.Tap(Aim.World(nose.X - MathF.Sign(nose.X), nose.Y));
            game.Show.Play(2);
        }
        finger.Tap(Other);
        game.Show.Play(8);

        Assert.Equal((0, 4), (Constants.WRONG_ANSWER, InGame.Answered));
    }

    [Theory]
    [InlineData(Temper.Clever, 1, 1)]
    [InlineData(Temper.Quiet, 0, 0.9f)]
    [InlineData(Temper.Watching, 0, 0)]
    public void What_the_hand_has_shown_or_done_was_not_known(Temper temper, float atLeast, float atMost)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        float? known = null;
        Find.First<PlayedGame>()!.Answered += (_, share) => known ??= share;

        game.Show.LetPlay(temper, until: () => known != null);

        Assert.InRange(known!.Value, atLeast, atMost);
    }

    [Fact]
    public void Who_brings_a_wrong_letter_while_the_hand_leads_the_worm_may_soon_steer_it_again()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        var (worm, hand, finger) = (Find.First<Worm>()!, Find.First<FUEHand>()!, new Finger(game.Show));
        game.Show.PlayUntil(() => hand.Acts && worm.IsCrawling, atMost: 300);

        finger.Drag(Other, worm);
        game.Show.Play(4);
        Assert.False(worm.IsCrawling);
        finger.Drag(new Vector2(900, 500), new Vector2(900, 650));

        Assert.True(worm.IsCrawling);
    }

    [Fact]
    public void After_a_wrong_letter_the_worm_stays_with_the_child()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(1.5f);
        var worm = Find.First<Worm>()!;

        new Finger(game.Show).Drag(worm, Other);
        game.Show.PlayUntil(() => Constants.WRONG_ANSWER > 0, atMost: 20);
        var place = worm.Place;
        game.Show.Play(5);

        Assert.Equal((place, 1), (worm.Place, Constants.WRONG_ANSWER));
    }

    [Fact]
    public void Nobody_is_to_blame_for_where_the_worm_crawls_by_itself()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");

        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(60);

        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Fact]
    public void A_quick_child_may_eat_the_next_letter_while_the_worm_still_speaks_of_it()
    {
        using var game = new GameRehearsal();
        var scene = game.Open("GameWormy");
        var child = PretendChild.Start(Temper.Clever, scene);
        game.Show.PlayUntil(() => Find.All<Stone>().Count == 3, atMost: 200);
        game.Show.PlayUntil(() => Find.All<Stone>().Count == 2, atMost: 100);
        child.Object.DestroyNow();

        // The a lies above the worm, and the t below.
        while (Find.All<Stone>().Count > 1 && Clock.Time < 100)
            Swipe(up: 200);
        while (Find.All<Stone>().Count > 0 && Clock.Time < 100)
            Swipe(up: -200);

        game.Show.LetPlay(Temper.Clever, scene);
        Assert.True(InGame.IsWon);

        void Swipe(float up)
        {
            game.Show.Play(0.2f);
            new Finger(game.Show).Drag(new Vector2(900, 500), new Vector2(900, 500 + up));
        }
    }

    [Fact]
    public void Nobody_is_told_again_of_a_letter_of_the_lesson_that_was_eaten_before()
    {
        using var game = new GameRehearsal();
        game.Open("GameWormy");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<InGame>()!.Bookmark.Notes.Deeds.Count == 1);
        game.Restart();

        game.Open("GameWormy");
        game.Show.PlayUntil(() => Find.All<Stone>().Count == 2, atMost: 60);
        game.Show.Play(8);

        Assert.DoesNotContain(game.Show.Lines, line => line.Text.Contains("starts with") || line.Text.Contains("Yum"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_letter_stays_hidden_by_the_worm_or_by_what_rides_on_it(bool isNext)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(1.5f);
        var worm = Find.First<Worm>()!;
        worm.Stop();
        var hidden = isNext ? Next : Other;

        foreach (var cover in (IPlaced[])[worm, worm.Folds[6], Find.All<Rider>()[1]])
        {
            var place = cover.Object.Position.AsVector2();
            Lay(hidden, place);
            game.Show.Play(3);
            Assert.True(Vector2.Distance(hidden.Place, place) > Stone.Radius);
        }
    }

    [Fact]
    public void A_finger_that_turns_steers_without_being_lifted()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.First<Worm>()!.Place.X > -4 && Find.First<Worm>()!.IsCrawling);
        var worm = Find.First<Worm>()!;

        var finger = new Vector2(900, 500);
        Input.Feed(new PointerDown(finger));
        Drag(0, 150);
        Assert.Equal(Vector2.UnitY, Worm.Along(worm.Heading));
        Drag(250, 0);
        Assert.Equal(Vector2.UnitX, Worm.Along(worm.Heading));
        Drag(0, -450);
        Assert.Equal(-Vector2.UnitY, Worm.Along(worm.Heading));
        Input.Feed(new PointerUp(finger));
        game.Show.Step();

        Input.Feed(new PointerDown(finger));
        Drag(-100, 0);
        Input.Feed(new PointerUp(finger));
        game.Show.Play(0.1f);
        Assert.Equal(-Vector2.UnitX, Worm.Along(worm.Heading));

        void Drag(float x, float y)
        {
            var from = finger;
            finger += new Vector2(x, y);
            for (var step = 1; step <= 5; step++)
            {
                Input.Feed(new PointerMove(from + new Vector2(x, y) * step / 5));
                game.Show.Step();
            }
        }
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0, 1)]
    public void Wherever_the_worm_crawls_nothing_hides_who_rides_on_it(int x, int y)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 5, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        var worm = Find.First<Worm>()!;
        worm.Steer(worm.Place + Stroke.Away * new Vector2(x, y));
        game.Show.Play(4);
        Assert.All(Places(), place => Assert.True(Vector2.Distance(worm.Place, place) > 0.9f));

        // Over itself.
        worm.Steer(worm.Place - Stroke.Away * new Vector2(x, y));
        game.Show.Play(2);
        worm.Stop();
        game.Show.Play(1);

        Assert.All(
            Places().Index(),
            one =>
                Assert.All(Places().Skip(one.Index + 1), other => Assert.True(Vector2.Distance(one.Item, other) > 0.7f))
        );

        static List<Vector2> Places() => Find.All<Rider>().ConvertAll(rider => rider.Object.Position.AsVector2());
    }

    [Fact]
    public void What_rides_on_the_worm_speaks_when_it_is_tapped_and_not_when_it_is_pulled_at()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 1, saved: "GameSavedDataWormy.xml");
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(1.5f);
        var (finger, rider) = (new Finger(game.Show), Find.First<Rider>()!);
        var figure = rider.Object.Child("Figure")!;

        finger.Drag(figure, Sight.Centre(figure) + new Vector2(0, 200));
        game.Show.Play(1);
        Assert.DoesNotContain(rider.Word.Audio!.Name, game.Show.Heard());

        finger.Tap(figure);
        game.Show.Play(1);
        Assert.Contains(rider.Word.Audio!.Name, game.Show.Heard());
    }

    // All others lie beside the worm, where nothing hides them.
    static (Worm Worm, Stone Letter, int Inwards) PutAhead(GameRehearsal game, bool isNext, float beside)
    {
        game.Show.PlayUntil(() => Find.All<Stone>().Count > 1);
        game.Show.Play(1.5f);
        var (worm, letter) = (Find.First<Worm>()!, isNext ? Next : Other);
        worm.Stop();
        var inwards = -MathF.Sign(worm.Place.X);
        var away = worm.Place + new Vector2(-inwards, 5.5f);
        Find.All<Stone>().ForEach(stone => Lay(stone, away));
        Lay(letter, worm.Place + new Vector2(4 * inwards, beside));
        return (worm, letter, inwards);
    }

    static void Lay(Stone stone, Vector2 place) =>
        stone.Object.Position = stone.OriginalPosition = new Vector3(place, 0);

    // Of a word that nobody has begun.
    static Stone Next => Find.All<Stone>().Find(IsFirst)!;

    static Stone Other => Find.All<Stone>().Find(stone => !IsFirst(stone))!;

    static bool IsFirst(Stone stone) => Find.First<InGame>()!.AskedNow!.Wanted.Text.StartsWith(stone.Letter);

    static bool IsSecond(Stone stone) => Find.First<InGame>()!.AskedNow!.Wanted.Text[1..].StartsWith(stone.Letter);

    /// <summary>Read by somebody who knows that words are written from left to right.</summary>
    [Theory]
    [InlineData(Temper.Quiet)]
    [InlineData(Temper.Guessing)]
    public void The_next_letter_of_the_sign_is_what_calls_is_lit_and_is_heard_and_the_others_lie_there(Temper temper)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameWormy", answered: 4, saved: "GameSavedDataWormy.xml");
        var played = Find.First<WordGame>()!;
        var words = played.Level.Questions.Select(question => question.Wanted.Text).ToList();
        HashSet<string> faults = [];
        var heard = 0;
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(temper);

        Assert.Empty(faults);
        // The ants see all words. Who likes to touch them hears them again.
        if (temper == Temper.Quiet)
            Assert.Equal(words, game.Show.Heard()[^words.Count..]);

        void Look()
        {
            var said = game.Show.Heard();
            var news = said.Skip(heard).ToList();
            heard = said.Count;
            if (played.AskedNow is not { } asked || Find.First<Sign>() is not { } sign)
                return;
            var letters = sign
                .Object.AllInChildren<TextRenderer>()
                .OrderBy(letter => letter.Object.Position.X)
                .ToList();
            var missing = letters.SkipWhile(letter => letter.Colour == Pavement.Pink).ToList();
            if (missing is not [var next, ..] || letters.Count != asked.Wanted.Text.Length)
                return;
            var stones = Find.All<Stone>().ConvertAll(stone => stone.Object.Child("Letter")!.Need<TextRenderer>());
            if (missing.Exists(letter => letter.Colour == Pavement.Pink))
                faults.Add($"{asked} is filled from behind.");
            if (missing.Exists(letter => letter.Plain != next.Plain && letter.Object.LocalScale.X > 1.1f))
                faults.Add($"Of {asked}, another letter calls than {next.Plain}.");
            if (stones.Exists(stone => stone.Colour == Pavement.Pink && stone.Plain != next.Plain))
                faults.Add($"Of {asked}, another letter is lit than {next.Plain}.");
            if (stones.Count == missing.Count && !Sorted(stones).SequenceEqual(Sorted(missing)))
                faults.Add(
                    $"Of {asked}, {string.Concat(Sorted(missing))} is missing, and {string.Concat(Sorted(stones))} lies there."
                );
            // The worm speaks of no letter that nobody has sent it to.
            var place = letters.Count - missing.Count;
            if (temper == Temper.Quiet && news.Exists(sound => IsOtherLetter(sound, asked.Wanted, place)))
                faults.Add($"Of {asked}, {string.Join(' ', news)} is heard, and {next.Plain} comes next.");
        }

        static IEnumerable<string> Sorted(List<TextRenderer> letters) => letters.Select(letter => letter.Plain).Order();

        static bool IsOtherLetter(string sound, Item word, int place) =>
            sound != word.Spell(place)?.Name && sound != word.Audio?.Name;
    }
}
