/*
 * Plays the candy game with a simulated finger and checks who was fed, what counted as an error
 * and what the analytics wrote down. A test opens a scene or lesson through the rehearsal, mostly
 * waits in NextTreat for a treat that can be taken, moves it with Finger and lets time pass
 * through game.Show. Eaters, treats and the game are looked up in the running scene, so whatever
 * was found before a scene is opened again belongs to the old one. LetPlay with a clever temper
 * plays the rest where only the outcome matters.
 */
using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.HalloweenCandy;

public sealed class CandyTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no two tests share a rehearsal, and Dispose
    /// ends it afterwards.
    /// </summary>
    readonly GameRehearsal game = new();

    /// <summary>
    /// Made at first use and then kept, so that Press, MoveTo and Release within a test act through
    /// the same finger.
    /// </summary>
    Finger Finger => field ??= new(game.Show);

    /// <summary>
    /// Looked up at each call, so it follows a restart or a change of scene. It is null while the
    /// scene holds no game, which the tests of CandyOptions use to wait for the start.
    /// </summary>
    static CandyGame Game => Find.First<CandyGame>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Hippos_that_have_asked_for_nothing_yet_can_be_tapped()
    {
        game.Open("Jungle Candy");
        // The taps go to the two in turn, fifty each, with no playing in between. An Eater has no
        // Wish until Ask is called, and its touch has to cope with that.
        for (var i = 0; i < 100; i++)
            Finger.Tap(Find.All<Eater>()[i % 2].Object);
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void A_treat_that_is_thrown_away_comes_again_and_one_for_the_other_leaves_only_its_owner_at_last()
    {
        game.OpenLesson("Halloween Candy", row => row.Competency == "Big/Small");
        var first = NextTreat();
        Finger.Drag(first.Object, Aim.World(Places.IntoBasket.X, Places.IntoBasket.Y));
        // The discarded treat has to be gone first, or NextTreat could find the same one again.
        game.Show.PlayUntil(() => first.Object.IsDestroyed);
        Assert.Equal(first.Wish, NextTreat().Wish);

        var wrong = Find.All<Eater>().Single(eater => !eater.Wish.IsSameAs(first.Wish));
        for (var i = 0; i < 3; i++)
        {
            Finger.Drag(NextTreat().Object, wrong.Mouth);
            // Input may still be open right after the drag. Without waiting for it to close, the
            // next wait would end at once and the following drag would come in the middle of the
            // reaction.
            game.Show.PlayUntil(() => !InputController.InputAvailable);
            game.Show.PlayUntil(() => InputController.InputAvailable);
        }
        Assert.True(wrong.IsAway);

        // And if the child does nothing, it goes there by itself.
        game.Show.PlayUntil(() => !wrong.IsAway);
        // The three wrong treats were not eaten by anybody, so the sum holds just the one that
        // went to its owner.
        Assert.Equal(1, Find.All<Eater>().Sum(eater => eater.Eaten.Count));
    }

    [Theory]
    [InlineData("Halloween Candy")]
    [InlineData("Jungle Candy")]
    public void Who_goes_on_bringing_it_to_where_one_has_left_feeds_the_other(string scene)
    {
        game.Open(scene);
        var wish = NextTreat().Wish;
        var (owner, wrong) = (Of(true), Of(false));
        // Two units above the mouth is beyond Eater.Reach of 1.5, so Catches says no there and
        // IsAt has to recognise the face. The place is kept from the start because the mouth is
        // pinned to the puppet and sinks with it.
        var face = wrong.Mouth.Position + 2 * Vector3.UnitY;

        // The first three treats are errors and make the wrong one leave. The fourth is laid on
        // the same empty spot and goes to the owner, hence one eaten and three errors.
        for (var i = 0; i < 4; i++)
        {
            Finger.Drag(NextTreat().Object, Aim.World(face.X, face.Y));
            game.Show.PlayUntil(() => !InputController.InputAvailable);
            game.Show.PlayUntil(() => InputController.InputAvailable);
        }

        Assert.Single(owner.Eaten);
        Assert.Equal(3, Game.Errors);

        Eater Of(bool isOwner) => Find.All<Eater>().Single(eater => eater.Wish.IsSameAs(wish) == isOwner);
    }

    [Fact]
    public void Who_throws_away_what_is_wished_for_again_and_again_sees_it_caught()
    {
        game.Open("Halloween Candy");
        var wish = NextTreat().Wish;
        var owner = Find.All<Eater>().Single(eater => eater.Wish.IsSameAs(wish));

        for (var throws = 0; owner.Eaten.Count == 0; throws++)
        {
            // Allows six throws, counted 0 to 5. A seventh round fails here instead of looping for
            // ever.
            Assert.InRange(throws, 0, 5);
            Finger.Drag(Riding()!.Object, Aim.World(Places.IntoBasket.X, Places.IntoBasket.Y));
            // Some time passes first, so that the wait below does not judge the scene as it was at
            // the moment of release.
            game.Show.Play(1);
            // Either the owner has caught the treat, which ends the loop, or another one can be
            // taken and thrown.
            game.Show.PlayUntil(() => owner.Eaten.Count > 0 || IsThere());
        }

        Assert.NotEqual(0, Game.Errors);

        // Asks the same as NextTreat, but as a condition, so that it can be joined with the check
        // for a caught treat.
        static bool IsThere() =>
            InputController.InputAvailable
            && Riding() is { IsRiding: true } treat
            && treat.Object.Position.X > Places.Between;
    }

    [Theory]
    [InlineData("Halloween Candy", "Letter Sounds", false)]
    [InlineData("Jungle Candy", "Sight Words 1", false)]
    [InlineData("Jungle Candy", "Sight Words 1", true)]
    public void A_wrong_treat_is_written_down_of_the_wish_that_was_mistaken_and_of_no_other(
        string scene,
        string competency,
        bool isCalledAway
    )
    {
        // The competency picks the lesson row, and the same row is opened again below if the child
        // is called away.
        game.OpenLesson(scene, row => row.Competency == competency);
        var treat = NextTreat();
        var mistaken = Find.All<Eater>().Find(eater => !eater.Wish.IsSameAs(treat.Wish))!;

        Finger.Drag(treat.Object, mistaken.Mouth);
        game.Show.PlayUntil(() => !InputController.InputAvailable);
        // The restart comes while the reaction to the mistake is still running, so the error has
        // to outlast the scene in which it was made.
        if (isCalledAway)
            game.Restart().OpenLesson(scene, row => row.Competency == competency);
        game.Show.LetPlay(Temper.Clever);

        // Holds in both directions: the question on the mistaken wish must not have an accuracy of
        // "1", and each other one must. After a restart, mistaken is from the old scene, but its
        // wish still has the name to compare.
        Assert.All(
            Game.Analytics.Questions,
            question => Assert.Equal(question.QuestionText != mistaken.Wish.Name, question.Accuracy == "1")
        );
    }

    [Fact]
    public void A_wrong_treat_is_written_down_also_if_it_goes_to_who_has_all_of_his()
    {
        game.OpenLesson("Halloween Candy", row => row.Competency == "Shape Sorting");
        // Once one of the two questions is done, the treats still to come are for the other, so
        // the wrong eater below is the one that has all of its own.
        game.Show.LetPlay(Temper.Clever, until: () => Game.Done.Count == 1);
        var treat = NextTreat();

        Finger.Drag(treat.Object, Find.All<Eater>().Find(eater => !eater.Wish.IsSameAs(treat.Wish))!.Mouth);
        game.Show.PlayUntil(() => !InputController.InputAvailable);
        game.Show.LetPlay(Temper.Clever);

        Assert.Contains(Game.Analytics.Questions, question => question.Accuracy != "1");
    }

    [Fact]
    public void Whoever_is_called_away_finds_both_as_full_as_they_were()
    {
        game.Open("Jungle Candy");
        game.Show.LetPlay(Temper.Clever, until: () => Eaten().Sum() == 3);
        // Keeps the counts and not the eaters, since opening the scene again brings new ones.
        var eaten = Eaten();

        game.Open("Jungle Candy");
        Assert.Equal(eaten, Eaten());
        game.Show.LetPlay(Temper.Clever);

        // Menu.Of shuffles what is coming or repeats it in order, but the number stays the same
        // for the same lesson, so a fresh menu can be compared with the one that was played.
        Assert.Equal(Menu.Of(Game.Lesson).Coming.Count, Eaten().Sum());

        static List<int> Eaten() => [.. Find.All<Eater>().Select(eater => eater.Eaten.Count)];
    }

    [Theory]
    [InlineData("Halloween Candy")]
    [InlineData("Jungle Candy")]
    public void A_slow_hand_carries_a_treat_past_the_one_who_has_not_asked_for_it(string scene)
    {
        game.Open(scene);
        // Stops at the first treat for the second eater, so that its way leads past the first one
        // and its owner has eaten nothing yet. The pattern with var only gives that eater a name.
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Eater>()[1] is var last && NextOwner() == last);
        var (passed, owner) = (Find.All<Eater>()[0], Find.All<Eater>()[1]);
        game.Show.PlayUntil(() => Riding()!.Object.Position.X > passed.Mouth.Position.X - 1);

        Finger.Press(Riding()!.Object);
        // The treat is first held right at the wrong mouth and then moved away slowly, over 200
        // frames, so it stays within reach for a while without being let go.
        Finger.MoveTo(passed.Mouth, frames: 40);
        Finger.MoveTo(owner.Mouth, frames: 200);
        game.Show.PlayUntil(() => owner.Eaten.Count > 0, atMost: 3);

        Assert.Equal(0, Game.Errors);

        // Null while no treat is riding, and also for a treat that neither of the two has wished
        // for.
        static Eater? NextOwner() =>
            Riding() is { IsRiding: true } treat
                ? Find.All<Eater>().Find(eater => eater.Wish.IsSameAs(treat.Wish))
                : null;
    }

    [Fact]
    public void A_treat_that_is_laid_on_a_board_is_for_whoever_holds_it()
    {
        game.OpenLesson("Halloween Candy", row => row.Competency == "Big/Small");
        var treat = NextTreat();
        var owner = Find.All<Eater>().Single(eater => eater.Wish.IsSameAs(treat.Wish));

        // The drop is aimed at the board and not at the mouth. Eater.IsAt accepts the board's
        // collider, provided that the place is above the mouth.
        Finger.Drag(treat.Object, owner.Board.Object);

        // No assertion follows: the test relies on this wait to fail when its limit runs out.
        game.Show.PlayUntil(() => owner.Eaten.Count == 1, atMost: 5);
    }

    [Theory]
    [InlineData("Halloween Candy", "Letter Sounds", 0.1f)]
    [InlineData("Halloween Candy", "Letter Sounds", 0.3f)]
    [InlineData("Jungle Candy", "Big/Small", 0.3f)]
    public void Who_only_taps_a_treat_feeds_nobody(string scene, string competency, float pause)
    {
        game.OpenLesson(scene, row => row.Competency == competency);
        var treat = NextTreat();

        // The pauses make the next tap fall at different moments of the treat's answer to the last
        // one.
        for (var tap = 0; tap < 10; tap++)
        {
            Finger.Tap(treat.Object);
            game.Show.Play(pause);
        }
        // Leaves time for a late landing, so that a treat still on its way would be counted.
        game.Show.Play(2);

        Assert.All(Find.All<Eater>(), eater => Assert.Empty(eater.Eaten));
    }

    [Fact]
    public void Who_listens_to_a_treat_and_to_one_who_wants_another_knows_it()
    {
        game.OpenLesson("Halloween Candy", row => row.Competency == "Letter Sounds");
        var treat = NextTreat();

        Finger.Tap(treat);
        game.Show.Play(1.2f);
        Finger.Tap(Find.All<Eater>().Find(eater => !eater.Wish.IsSameAs(treat.Wish))!);
        game.Show.Play(2.5f);
        game.Show.LetPlay(Temper.Clever);

        // Listening to a treat and then to the wrong eater is no answer, so no question may lose
        // its accuracy.
        Assert.All(Game.Analytics.Questions, question => Assert.Equal("1", question.Accuracy));
    }

    [Fact]
    public void Whose_treat_it_is_was_not_known_where_the_hand_has_shown_it()
    {
        game.OpenLesson("Halloween Candy", row => row.Competency == "Shape Sorting");
        // The name is taken before the wait, while the treat that the hand is going to show is the
        // current one.
        var shown = NextTreat().Wish.Name;
        game.Show.PlayUntil(() => Game.Hand.IsShowing, atMost: 120);
        game.Show.Play(3);

        game.Show.LetPlay(Temper.Clever);

        Assert.All(
            Game.Analytics.Questions,
            question => Assert.Equal(question.QuestionText != shown, question.Accuracy == "1")
        );
    }

    // While it hops back, the other one may want it as well.
    [Theory]
    [InlineData("Halloween Candy", "Shape Sorting")]
    [InlineData("Jungle Candy", "Big/Small")]
    public void Who_only_pulls_a_little_at_each_treat_feeds_nobody(string scene, string competency)
    {
        game.OpenLesson(scene, row => row.Competency == competency);
        // Called only for its waiting. The treat is looked up anew for each pull, since another
        // may have taken its place.
        NextTreat();

        for (var pull = 0; pull < 8; pull++)
        {
            // Without a treat in the scene the pull is left out, but its time still passes.
            if (Riding() is { } treat)
            {
                Aim place = treat;
                // The pull is 60 pixels to the right on the screen, not a distance in the world,
                // and starts from wherever the treat is by then.
                Finger.Drag(place, place.Pixels + new Vector2(60, 0));
            }
            game.Show.Play(1.5f);
        }

        Assert.All(Find.All<Eater>(), eater => Assert.Empty(eater.Eaten));
    }

    [Theory]
    [InlineData("Halloween Candy", "Shape Sorting")]
    [InlineData("Jungle Candy", "Big/Small")]
    public void Who_pulls_at_a_treat_that_still_hops_back_feeds_nobody(string scene, string competency)
    {
        game.OpenLesson(scene, row => row.Competency == competency);
        var treat = NextTreat();

        for (var pull = 0; pull < 12; pull++)
        {
            Finger.Press(treat.Object);
            // Half a unit up from where the treat is at that moment, which may be in the middle of
            // its hop. The same treat is pulled each time, unlike in the test above.
            Finger.MoveTo(Aim.World(treat.Object.Position.X, treat.Object.Position.Y + 0.5f), frames: 10);
            Finger.Release();
            game.Show.Play(3);
        }
        game.Show.Play(2);

        Assert.All(Find.All<Eater>(), eater => Assert.Empty(eater.Eaten));
    }

    [Theory]
    [InlineData("Halloween Candy", "Letter Sounds")]
    [InlineData("Jungle Candy", "Big/Small")]
    public void However_late_it_is_nobody_goes_without_who_was_only_given_a_wrong_treat(string scene, string competency)
    {
        // Set before the lesson opens, so that the time is up from the start and the game wants to
        // end as soon as it may.
        GameOptions.Chosen.MaximumGameTime = 0;
        game.OpenLesson(scene, row => row.Competency == competency);
        var treat = NextTreat();
        var mistaken = Find.All<Eater>().Find(eater => !eater.Wish.IsSameAs(treat.Wish))!;

        Finger.Drag(treat.Object, mistaken.Mouth);
        game.Show.PlayUntil(() => !InputController.InputAvailable);
        game.Show.LetPlay(Temper.Clever);

        // The menu brings at least four treats, so one for each shows both that the game was cut
        // short and that the one with the wrong treat still got its own.
        Assert.All(Find.All<Eater>(), eater => Assert.Single(eater.Eaten));
        Assert.All(Game.Analytics.Questions, question => Assert.Equal(1, question.QuestionCompleted));
    }

    [Fact]
    public void Who_wishes_for_what_never_comes_may_be_offered_the_other_treats()
    {
        // With a single sound in the set, Menu.Words fills Coming with it and gives the right
        // eater a wish from the unwanted ones. That wish never rides past, and only one question
        // is written down.
        game.OpenLesson("Halloween Candy", row => row.Competency == "Letter Sounds", set: ["s"]);
        var wrong = Find.All<Eater>()[1];

        Finger.Drag(NextTreat().Object, wrong.Mouth);
        game.Show.PlayUntil(() => !InputController.InputAvailable);
        game.Show.LetPlay(Temper.Clever);

        Assert.Equal(1, Assert.Single(Game.Analytics.Questions).QuestionCompleted);
    }

    [Fact]
    public void An_odd_number_of_things_is_shared_out_as_it_is_counted()
    {
        var row = new GameData { Competency = "Shape Sorting" };
        row.NumberOfQuestions.SetCurrentData("5");

        var menu = Menu.Of(new Lesson(row, []));

        // Five treats are split at 5 / 2 = 2, so places 0 and 1 go to the left and 2 to 4 to the
        // right. The shuffle changes their order, not these counts.
        Assert.Equal(2, menu.Coming.Count(menu.Left.IsSameAs));
        Assert.Equal(3, menu.Coming.Count(menu.Right.IsSameAs));
        Assert.Empty(menu.Unwanted);
    }

    [Theory]
    [InlineData("Big/Small")]
    [InlineData("Long/Short")]
    public void Each_of_the_two_asks_for_what_it_takes(string competency)
    {
        var menu = Menu.Of(new Lesson(new GameData { Competency = competency }, []));

        foreach (var wish in (Wish[])[menu.Left, menu.Right])
        foreach (var voice in (Voice[])[Voice.Theo, Voice.Nora])
        {
            // Sticks are told by their set of sprites, as Menu.Lengths shuffles the sides. Only
            // then does the size decide: 1.2 is big and 0.62 is small.
            var wanted =
                wish.Treats == Treats.LongSticks ? "long"
                : wish.Treats == Treats.ShortSticks ? "short"
                : wish.Size > 1 ? "big"
                : "small";
            Assert.Contains(wanted, SoundTable.Named("HalloweenCandyAudioDB")[$"{wish.Said!(voice)}"].Text);
        }
    }

    [Fact]
    public void Testers_can_let_fewer_treats_come()
    {
        game.Open("CandyOptions");
        var choices = Find.All<DropDown>();
        // The list is found by one of its options, not by its place, and its first option has to
        // lead to five treats in all.
        choices.Single(list => list.Options.Contains("9")).Index = 0;
        Finger.Tap(Find.First<Button>()!.Object);
        game.Show.PlayUntil(() => Game != null, atMost: 20);

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal(5, Find.All<Eater>().Sum(eater => eater.Eaten.Count));
    }

    [Fact]
    public void Testers_choose_what_is_learnt_and_whether_it_is_read()
    {
        game.Open("CandyOptions");
        Choose("Sight Words 1");
        Choose("text to text");
        Finger.Tap(Find.First<Button>()!.Object);
        game.Show.PlayUntil(() => Game != null, atMost: 20);

        Assert.Equal(("Sight Words 1", "text to text"), (Game.Lesson.Game.Competency, Game.Lesson.Game.Content));

        static void Choose(string name)
        {
            // Single fails if no list or more than one offers the name, so a choice cannot land in
            // the wrong list.
            var list = Find.All<DropDown>().Single(list => list.Options.Contains(name));
            list.Index = list.Options.ToList().IndexOf(name);
        }
    }

    Candy NextTreat()
    {
        // Two waits: first for open input and a riding treat, then until it has passed
        // Places.Between. The treat is looked up once more at the end, because neither wait hands
        // it over.
        game.Show.PlayUntil(() => InputController.InputAvailable && Riding() is { IsRiding: true });
        game.Show.PlayUntil(() => Riding()!.Object.Position.X > Places.Between);
        return Riding()!;
    }

    /// <summary>
    /// Gives the first candy in the scene whether it rides or not, and null if there is none.
    /// Callers that need it on its way check IsRiding themselves.
    /// </summary>
    static Candy? Riding() => Find.First<Candy>();
}
