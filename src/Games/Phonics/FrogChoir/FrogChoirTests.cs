/*
 * Plays the choir's scenes in a rehearsal and checks what is heard, where the singers stand and
 * what state the game is in. A test first calls Open or OpenCat, which set the field choir that
 * Waiting and Place depend on. It then acts through Finger, or lets a PretendChild play up to the
 * moment it needs, and moves the show on with Play, Step or PlayUntil. What is sung is collected
 * by the function that Listen returns, which has to be asked in every frame.
 */
using Corvanta.Game.Tests;
using static Corvanta.Dovodizudud.FrogChoir.FrogChoirManager;

namespace Corvanta.Dovodizudud.FrogChoir;

public sealed class FrogChoirTests : IDisposable
{
    readonly GameRehearsal game = new();
    FrogChoirManager choir = null!;

    /// <summary>
    /// Made on first use, because a field initialiser could not read game.
    /// </summary>
    Finger Finger => field ??= new(game.Show);

    /// <summary>
    /// Follows Placed, as Place does, so after a block locks both mean the next one. Tests that
    /// look at a block after it has moved therefore keep it in a variable first.
    /// </summary>
    IceBlock Waiting => choir.Choir.Blocks[choir.Choir.Placed];

    Silhouette Place => choir.Choir.Silhouettes[choir.Choir.Placed];

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Seal Choir", "Syllables")]
    [InlineData("Frog Choir", "Growing Words")]
    public void Words_may_have_four_parts(string scene, string competency)
    {
        // Four is the most parts that a Songbook accepts; a word with five would be skipped.
        Open(scene, competency, parts: 4);

        game.Show.LetPlay(Temper.Clumsy);

        Assert.NotEmpty(choir.Songbook.Words);
        Assert.All(choir.Songbook.Words, word => Assert.Equal(4, word.phonemes.Count));
        Assert.All(choir.Analytics.Questions, question => Assert.Equal(1, question.QuestionCompleted));
    }

    [Fact]
    public void No_lesson_of_the_curriculum_holds_a_word_that_is_skipped()
    {
        game.Show.Finish(Scenes.Prepare("Seal Choir"));
        var trials = TrialLesson.All().FindAll(trial => trial.Row.GroupName == "FrogChoir");

        Assert.NotEmpty(trials);
        foreach (var row in trials.Select(trial => trial.Prepare()))
        {
            var (keys, data, _) = game.Show.Finish(DataHandler.Instance.SetGame(row, set: null));
            Assert.NotEmpty(new Songbook(new LessonReader(row, keys!, data!).Read()).Words);
        }
        // The Songbook logs a warning for each word it drops, so an empty list shows that every
        // word of every trial was kept.
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    /// <summary>
    /// A bar stands where a part has been placed and the next singer has come. In "c a t c | a |
    /// ..." the three places sound first and then the first singer. Growing words also sing the
    /// blend so far, "ca" after the second part and "cat" after the third.
    /// </summary>
    [Theory]
    [InlineData("Frog Choir", "Growing Words", "c a t c c | a c a ca | t ca t cat cat")]
    [InlineData("Seal Choir", "Growing Words", "c a t c c | a c a ca | t ca t cat cat")]
    [InlineData("Seal Choir", "Phoneme Blends", "c a t c | a | t c a t c a t cat")]
    [InlineData("Robot Choir", "Phoneme Blends", "c a t c | a | t c a t c a t cat")]
    [InlineData("Pirate Choir", "Phoneme Blends", "c a t c | a | t c a t cat")]
    public void The_choir_sings_in_the_order_of_its_lesson(string scene, string competency, string expected)
    {
        Open(scene, competency, set: ["cat"]);
        var heard = new List<string>();
        var ear = Listen(heard);

        for (var part = 0; part < 3; part++)
        {
            // ear() always answers true and decides nothing. It stands first so that && cannot
            // pass over it in any frame, which would lose clips.
            game.Show.PlayUntil(() => ear() && choir.CurrentState == GameState.GAME_PLAY);
            Finger.Drag(Waiting, Place);
            game.Show.PlayUntil(() => !AudioHandler.IsCurriculumPlaying());
            game.Show.PlayUntil(() => ear() && (choir.Back.IsLeaving || NextHasCome(part)));
            heard.Add("|");
        }

        // The loop also adds a bar after the third part, which the expected text does not have.
        Assert.Equal(expected, string.Join(' ', heard.SkipLast(1)));

        // After the last part there is no block 3, so ElementAtOrDefault gives null and this stays
        // false; the wait then ends only when the game leaves.
        bool NextHasCome(int part) => choir.Choir.Blocks.ElementAtOrDefault(part + 1) is { Object.IsOn: true };
    }

    [Fact]
    public void A_singer_sets_in_on_a_beat_of_the_tune_and_hums_with_the_effects()
    {
        Open("Seal Choir", "Phoneme Blends");

        game.Show.PlayUntil(() => choir.Choir.Blocks is [{ IsSinging: true }, ..]);
        // Measures the distance to the nearest beat: 7.95 gives -0.05 and passes, 7.8 gives -0.2
        // and fails.
        Assert.InRange(Tune.Beats - MathF.Round(Tune.Beats), -0.1f, 0.1f);
        game.Show.Step(5);

        var hum = Waiting.Seal.Object.Need<SoundSource>();
        Assert.True(hum.IsPlaying);
        Assert.NotEqual(Mixer.Master, hum.Group);
    }

    [Fact]
    public void An_offer_of_the_curriculum_is_played_and_leads_back_to_the_mission_area()
    {
        game.Show.Finish(Scenes.Prepare("Seal Choir"));
        // The query is lazy, so First stops at the first row that offers this game, and the
        // curriculum index set by OffersAt stays on that row while the offer is played. Row 0 is
        // left out.
        var offer = Enumerable
            .Range(1, DataSystem.Flow.Count - 1)
            .SelectMany(OffersAt)
            .First(row => row.GroupName == "FrogChoir");
        game.Show.Finish(DataHandler.Instance.SetGame(offer, set: null));
        game.Show.Open(offer.Game);

        game.Show.LetPlay(Temper.Clever);

        Assert.NotEmpty(Find.First<FrogChoirManager>()!.Analytics.Questions);
        game.Show.PlayUntil(() => Scenes.Active.Name == "MissionArea");

        static List<GameData> OffersAt(int row)
        {
            DataSystem.SetCurriculumIndex(row);
            var offered = DataSystem.GetGamesToPlay().games;
            DataSystem.RefuseOffer();
            return offered;
        }
    }

    [Fact]
    public void A_block_flies_back_from_elsewhere_and_locks_in_its_place_without_being_let_go()
    {
        OpenCat();
        var (block, place) = (Waiting, Place);

        // Place 2 belongs to the last part of "cat", so for the first singer this is a miss. It
        // has to fly home and light up the right place.
        Finger.Drag(block, choir.Choir.Silhouettes[2]);
        game.Show.Play(1);
        Assert.True(Vector2.Distance(block.Home, block.Object.Position.AsVector2()) < 0.01f);
        Assert.True(place.IsHighlighted);

        Finger.Press(block);
        Finger.MoveTo(place, frames: 10);
        // The finger has not been released, so reaching the right place is enough to lock the
        // block.
        Assert.Equal((IceBlockState.LOCKED, GameState.CHECKING), (block.CurrentState, choir.CurrentState));
    }

    [Fact]
    public void Who_pounds_on_a_singer_without_a_pause_is_shown_what_to_do()
    {
        OpenCat();
        var isShown = false;
        // Looks at every frame, since the hand might come and go between two taps; |= keeps the
        // answer once it has been seen.
        Theatre.Current.On(FrameStage.EndOfFrame, () => isShown |= choir.Hand.IsShowing);

        // Thirty taps with 0.6 seconds after each make at least 18 seconds without a long rest.
        for (var tap = 0; tap < 30; tap++)
        {
            Finger.Tap(Waiting);
            game.Show.Play(0.6f);
        }

        Assert.True(isShown);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_taps_a_singer_and_then_its_place_has_brought_it_there_and_who_taps_it_twice_only_listens(
        bool isSingerAgain
    )
    {
        OpenCat();
        var (block, place) = (Waiting, Place);

        Finger.Tap(block);
        game.Show.Play(2);
        Finger.Tap(isSingerAgain ? block : place);
        game.Show.Play(0.5f);

        // Tapping the place has to lock the singer, while a second tap on the singer must not.
        Assert.Equal(!isSingerAgain, block.CurrentState == IceBlockState.LOCKED);
    }

    [Fact]
    public void Who_only_pulls_a_little_at_a_singer_has_not_erred_and_may_tap_its_place_next()
    {
        OpenCat();
        var (block, place) = (Waiting, Place);

        Finger.Press(block);
        Finger.MoveTo(Sight.Centre(block.Object) + new Vector2(60, 0), frames: 6);
        Finger.Release();
        game.Show.Play(2);
        // Neither an error nor a lit place: the short pull was not taken for a miss.
        Assert.Equal((0, false), (choir.Errors, place.IsHighlighted));

        // The pull still counts as choosing the singer, so one tap on the place is enough to bring
        // it.
        Finger.Tap(place);
        game.Show.Play(0.5f);
        Assert.Equal(IceBlockState.LOCKED, block.CurrentState);
    }

    [Fact]
    public void For_who_carries_a_singer_elsewhere_again_and_again_the_hand_brings_it()
    {
        OpenCat();
        var block = Waiting;

        // The limit of 12 turns a hand that never helps into a failed assertion instead of an
        // endless loop.
        for (var time = 0; time < 12 && block.CurrentState != IceBlockState.LOCKED; time++)
        {
            game.Show.PlayUntil(() => choir.CurrentState == GameState.GAME_PLAY && !choir.Hand.IsShowing);
            // The finger aims only at the wrong place, so the lock has to come from the hand.
            Finger.Drag(block, choir.Choir.Silhouettes[2]);
            game.Show.Play(8);
        }

        Assert.Equal(IceBlockState.LOCKED, block.CurrentState);
    }

    [Fact]
    public void A_child_finds_out_which_place_fits_and_is_shown_after_a_miss()
    {
        OpenCat();
        var places = choir.Choir.Silhouettes;

        Finger.Press(Waiting);
        // Before any miss all places light up alike, which gives nothing away. After the miss
        // below, only place 0 does.
        Assert.All(places, each => Assert.True(each.IsHighlighted));
        Finger.MoveTo(places[2], frames: 10);
        Finger.Release();
        game.Show.Play(1);

        Finger.Press(Waiting);
        Assert.Equal([true, false, false], places.Select(each => each.IsHighlighted));
    }

    [Fact]
    public void Who_has_heard_the_empty_place_knows_the_bubble_that_sings_the_same()
    {
        Open("Robot Choir", "Phoneme Blends", set: ["cat", "hen"]);
        var helper = PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(() => Find.All<Hideout>().Count > 0, atMost: 180);
        // The helper has played up to the bubbles and has to go, or it would tap them itself.
        helper.Object.DestroyNow();

        var heard = new List<string>();
        var ear = Listen(heard);
        // Sorted from left to right, the order in which the bubbles are expected to sound.
        var bubbles = Find.All<Hideout>().OrderBy(bubble => bubble.Place.X).ToList();
        // Waits for four clips: the empty place first, then one for each of the three bubbles.
        game.Show.PlayUntil(() => ear() && heard.Count > bubbles.Count, atMost: 20);

        Assert.Equal(3, bubbles.Count);
        // The place's own clip shifts the list by one. If h, e, h, n were heard, the last h is at
        // 2, so the bubble is number 1.
        var sameAsPlace = heard.FindLastIndex(sound => sound == heard[0]) - 1;
        Assert.Equal(heard.Skip(1).Distinct().Count(), bubbles.Count);
        game.Show.PlayUntil(() => ear() && !AudioHandler.IsCurriculumPlaying());
        heard.Add("|");
        Finger.Tap(bubbles[sameAsPlace]);
        game.Show.PlayUntil(() => ear() && heard[^1] != "|", atMost: 3);
        // The first tap only makes the bubble sing. The singer stays hidden until the second tap
        // below.
        Assert.Equal((heard[0], false), (heard[^1], Waiting.Object.IsOn));
        game.Show.Play(1);
        Finger.Tap(bubbles[sameAsPlace]);
        game.Show.PlayUntil(() => Waiting.Object.IsOn, atMost: 3);
    }

    [Fact]
    public void The_last_singer_is_never_heard_first_nor_hides_twice_in_the_same_bubble()
    {
        Open("Robot Choir", "Number Order 3");
        PretendChild.Start(Temper.Clever, Scenes.Active);
        // Begins with the leftmost hideout as if the singer had just been there, so the comparison
        // of neighbours below also fails if the first wanted bubble is the leftmost, the one heard
        // first.
        var places = new List<float> { Places.Hideouts.Min(place => place.X) };

        for (var word = 1; word < choir.Songbook.Words.Count; word++)
        {
            game.Show.PlayUntil(() => Find.All<Hideout>().Exists(IsWanted), atMost: 90);
            places.Add(Find.All<Hideout>().Find(IsWanted)!.Place.X);
            // Waits until the bubbles are gone, or the next round would read the same bubble
            // again.
            game.Show.PlayUntil(() => Find.All<Hideout>() is [], atMost: 30);
        }

        Assert.True(places.Count > 2);
        // Pairs each place with the one after it: a, b, c gives (a, b) and (b, c).
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));

        static bool IsWanted(Hideout bubble) => bubble.Object.Get<Cue>()?.Role == CueRole.Wanted;
    }

    [Fact]
    public void A_tap_on_the_row_reads_each_part_once_but_not_while_a_block_is_carried()
    {
        OpenCat();
        Finger.Drag(Waiting, Place);
        PlayToTheChildsTurn();
        Finger.Press(Waiting);
        Finger.MoveTo(Aim.World(5, -3), frames: 5);
        // A second finger taps the placed block while the first still carries another. The state
        // has to stay GAME_PLAY, which shows that no reading began.
        new Finger(game.Show, id: 1).Tap(choir.Choir.Blocks[0]);
        Assert.Equal(GameState.GAME_PLAY, choir.CurrentState);
        Finger.Release();
        game.Show.Play(2);

        var heard = new List<string>();
        var ear = Listen(heard);
        Finger.Tap(choir.Choir.Blocks[0]);
        game.Show.PlayUntil(() => ear() && choir.CurrentState == GameState.GAME_PLAY);

        // Only "c" has been placed, yet the whole word is read, each part once.
        Assert.Equal(["c", "a", "t"], heard);
    }

    [Theory]
    [InlineData("Seal Choir")]
    [InlineData("Robot Choir")]
    public void Who_has_placed_a_block_is_hinted_at_the_next_before_the_hand_comes(string scene)
    {
        OpenCat(scene);
        var block = Waiting;

        // Sits through one full demonstration: the hand shows, the state becomes SCAFFOLDING, and
        // the turn comes back with the block at home.
        game.Show.PlayUntil(() => choir.Hand.IsShowing);
        game.Show.PlayUntil(() => choir.CurrentState == GameState.SCAFFOLDING);
        PlayToTheChildsTurn();
        Assert.True(Vector2.Distance(block.Home, block.Object.Position.AsVector2()) < 0.01f);

        Finger.Drag(block, Place);
        PlayToTheChildsTurn();
        game.Show.Play(12);
        Assert.False(choir.Hand.IsShowing);
    }

    [Theory]
    [InlineData("Seal Choir")]
    [InlineData("Frog Choir")]
    [InlineData("Pirate Choir")]
    [InlineData("Robot Choir")]
    public void After_its_bow_each_singer_sings_its_part_for_whoever_taps_it(string scene)
    {
        Open(scene, "Phoneme Blends", set: ["cat"]);
        var helper = PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(() => choir.TakesRequests, atMost: 120);
        helper.Object.DestroyNow();
        game.Show.PlayUntil(() => choir.Guide.HasSaid(Moment.Play), atMost: 30);

        var heard = new List<string>();
        var ear = Listen(heard);
        // Tapped out of order, so that "t" and then "c" can only come from the singers that were
        // touched.
        foreach (var part in (int[])[2, 0])
        {
            Finger.Tap(choir.Choir.Blocks[part]);
            game.Show.PlayUntil(() => ear() && !choir.Choir.Blocks[part].IsSinging, atMost: 5);
        }

        Assert.Equal(["t", "c"], heard);
        Assert.False(choir.Back.IsLeaving);
    }

    [Fact]
    public void All_robots_of_all_words_take_the_bow()
    {
        Open("Robot Choir", "Number Order 3");
        PretendChild.Start(Temper.Clever, Scenes.Active);

        game.Show.PlayUntil(() => choir.TakesRequests, atMost: 240);

        // Blocks has to hold the singers of every word by now, not just those of the last.
        Assert.Equal(choir.Songbook.Words.Sum(word => word.phonemes.Count), choir.Choir.Blocks.Count);
        Assert.All(choir.Choir.Blocks, block => Assert.InRange(block.Place.X, -8, 8));
    }

    [Fact]
    public void A_skip_ends_the_game_after_the_present_word()
    {
        Open("Frog Choir", "Phoneme Blends", set: ["cat", "hen"]);
        choir.OnSkip();

        game.Show.LetPlay(Temper.Clever);

        // The skip came before the first word was built, yet "cat" is still finished; "hen" is
        // never begun.
        Assert.Equal([1, 0], choir.Analytics.Questions.Select(question => question.QuestionCompleted));
    }

    [Fact]
    public void Without_a_word_to_build_the_game_leaves()
    {
        Open("Seal Choir", "Phoneme Blends", set: ["cat"]);
        // Cleared while the scene is still entering, so PlayWords finds an empty list when it
        // starts.
        choir.Songbook.Words.Clear();

        game.Show.PlayUntil(() => choir.Back.IsLeaving, atMost: 5);
    }

    [Fact]
    public void A_testers_menu_holds_the_game_until_play_is_pressed()
    {
        Open("Seal Choir", "Phoneme Blends", set: ["cat"]);
        // Has to be on the stage before Enter is over, because Play looks for a menu only once,
        // right after it.
        var menu = new StageObject("Menu").Add(new Menu(choir, new Toggle(isOn: false)));
        game.Show.Play(5);
        Assert.Empty(choir.Choir.Blocks);

        menu.PressPlay();
        PlayToTheChildsTurn();

        // The lesson itself is PHONEMES, so NUMBER comes from the menu, whose toggle is off.
        Assert.Equal((CurriculumType.NUMBER, false), (choir.Songbook.curriculumType, menu.Object.IsOn));
    }

    [Fact]
    public void A_singer_that_is_cut_short_does_not_hold_up_the_game()
    {
        Open("Seal Choir", "Phoneme Blends", set: ["cat"]);
        game.Show.PlayUntil(() => choir.Choir.Blocks is [{ IsSinging: true }, ..]);
        game.Show.Step(3);

        Waiting.ForceStopSinging();

        // Stopping has to put the scale back at once, without waiting for another frame.
        Assert.Equal((false, Vector3.One), (Waiting.IsSinging, Waiting.Object.LocalScale));
        PlayToTheChildsTurn();
    }

    void Open(string scene, string competency, int parts = 3, List<string>? set = null)
    {
        game.OpenLesson(scene, Suits, set, AskForSyllables);
        choir = Find.First<FrogChoirManager>()!;

        // A row for which HasOptions is false fits whatever parts is; any other has to name the
        // same number, such as "3".
        bool Suits(GameData row) =>
            row.Competency == competency
            && (!row.VocabularyNumberOfSounds.HasOptions() || row.VocabularyNumberOfSounds.Equals($"{parts}"));

        void AskForSyllables(GameData row)
        {
            // Only syllable rows are changed: they are given the wanted number of parts and lose
            // their word set.
            if (competency == "Syllables")
                (row.SyllableNumberOfSounds, row.WordSet) = (GameCellData.Of($"{parts}"), null);
        }
    }

    void OpenCat(string scene = "Seal Choir")
    {
        Open(scene, "Phoneme Blends", set: ["cat"]);
        PlayToTheChildsTurn();
    }

    /// <summary>
    /// Any frame in GAME_PLAY will do, so this does not wait for a new turn if the present one has
    /// not ended.
    /// </summary>
    void PlayToTheChildsTurn() => game.Show.PlayUntil(() => choir.CurrentState == GameState.GAME_PLAY);

    /// <summary>To be asked in every frame. It notes each clip that the curriculum's voice begins.</summary>
    static Func<bool> Listen(List<string> heard)
    {
        var voice = Find.First<AudioHandler>()!.CurriculumAudioSource!;
        // The highest value stands for silence, so the first frame of any clip counts as a
        // beginning.
        var time = float.MaxValue;
        return () =>
        {
            // A clip has begun when the time falls: 0.1, 0.2, 0.0 notes one at 0.0. The same clip
            // sung twice is therefore noted twice.
            if (voice.IsPlaying && voice.Time < time)
                heard.Add(voice.Clip!.Name);
            time = voice.IsPlaying ? voice.Time : float.MaxValue;
            return true;
        };
    }
}
