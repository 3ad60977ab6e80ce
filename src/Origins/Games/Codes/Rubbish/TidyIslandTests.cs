using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;
using SkiaSharp;

namespace Corvanta.Games.Codes.Rubbish;

public sealed class TidyIslandTests
{
    public static TheoryData<int> AllLevels => [.. Enumerable.Range(1, Levels.Count)];

    [Theory(Explicit = true)]
    [MemberData(nameof(AllLevels))]
    public void Every_level_can_be_tidied(int level)
    {
        using var game = new GameRehearsal();
        Play(game, Temper.Clumsy, level);
    }

    /// <summary>The newspapers lie right before the mouth that wants them.</summary>
    [Fact]
    public void What_lies_near_its_bin_goes_in_by_itself_like_everything_else()
    {
        using var game = new GameRehearsal();
        Play(game, Temper.Watching, level: 1);
    }

    [Fact]
    public void A_special_toy_stays_on_the_shelf_and_is_made_only_once()
    {
        using var game = new GameRehearsal();
        Settings.SetText(
            "GameData",
            """{"unlockedSpecialGifts":[{"SOCKET_ID":2,"ITEM_ID":0},{"SOCKET_ID":2,"ITEM_ID":99},{"SOCKET_ID":7,"ITEM_ID":5}]}"""
        );

        Play(game, Temper.Clever, level: 8);

        var toys = GameSaveData.Load().unlockedSpecialGifts;
        Assert.Equal(4, toys.Count);
        Assert.DoesNotContain(toys[^1].ITEM_ID, (int[])[0, 5]);
        Assert.DoesNotContain(toys[^1].SOCKET_ID, (int[])[2, 7]);
        Settings.SetText("GameData", "{ torn");
        Assert.Empty(GameSaveData.Load().unlockedSpecialGifts);
    }

    [Fact]
    public void A_bin_that_has_swallowed_leaves_the_rest_for_the_next_one()
    {
        using var game = new GameRehearsal();
        Open(game, level: 3);
        var child = PretendChild.Start(Temper.Clever, Scenes.Named("DiviDeduruduv"));
        game.Show.PlayUntil(() => InGame.Answered == 1);
        child.Object.Destroy();

        foreach (var load in Find.All<Load>().Take(3).ToList())
            new Finger(game.Show).Drag(load.Object, Find.Named("Counting")!);
        game.Show.LetPlay(Temper.Clever);

        Assert.Equal((true, 4), (InGame.IsWon, InGame.Answered));
    }

    [Fact]
    public void Each_piece_that_a_hungry_bin_gets_is_counted_aloud_and_once_more_when_it_is_full()
    {
        using var game = new GameRehearsal();
        Open(game, level: 3);
        var counted = new List<int>();
        Find.First<Speech>()!.Begins += word =>
        {
            if (int.TryParse(word, out var number))
                counted.Add(number);
        };

        PretendChild.Start(Temper.Clever, Scenes.Named("DiviDeduruduv"));
        game.Show.PlayUntil(() => counted is [var first, ..] && counted.Count > 2 * first);

        // What it wants is said first.
        var wanted = counted[0];
        Assert.Equal([wanted, .. Enumerable.Range(1, wanted), .. Enumerable.Range(1, wanted)], counted);
        game.Show.Step();
        Assert.Equal($"{wanted}", Find.All<TextRenderer>().Last(text => text.Object.Name == "Count").Plain);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(5)]
    public void Each_bin_is_presented_by_its_colour_and_takes_what_is_said(int level)
    {
        using var game = new GameRehearsal();
        Open(game, level);
        List<string> said = [];
        Find.First<Speech>()!.Begins += said.Add;

        game.Show.PlayUntil(() => Find.All<TalkingBin>().Count > 1, atMost: 120);
        game.Show.PlayUntil(() => !Find.First<Speech>()!.HasMoreToSay);

        var bins = Find.All<TalkingBin>();
        foreach (var bin in bins)
        {
            var colour = BinPuppets.All[Enum.Parse<BinType>(bin.Object.Name)].Name.Split(' ')[0].ToLowerInvariant();
            var wanted = said[said.IndexOf($"into-the-{colour}-bin") - 1];
            Assert.All(Find.All<Load>(), load => Assert.Equal(load.Trash.Is(wanted), bin.Wants(load)));
        }
    }

    [Fact]
    public void A_bin_without_a_sign_shows_one_only_while_somebody_says_what_it_wants()
    {
        using var game = new GameRehearsal();
        Open(game, level: 2);
        game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered == 3);
        game.Show.PlayUntil(() => Find.All<TalkingBin>().Count == 0);
        game.Show.PlayUntil(() => Find.All<TalkingBin>().Count == 3 && !Find.First<Speech>()!.IsSpeaking);
        game.Show.PlayUntil(() => !Find.All<TalkingBin>().Exists(HasSign), atMost: 3);

        var asked = Find.All<TalkingBin>()[1];
        new Finger(game.Show).Tap(asked);
        game.Show.Play(0.5f);

        Assert.Equal([asked], Find.All<TalkingBin>().Where(HasSign));

        static bool HasSign(TalkingBin bin) =>
            bin.Object.AllInChildren<SpriteRenderer>().Exists(picture => picture.Object.Name == "Sign");
    }

    [Fact]
    public void A_bin_opens_its_mouth_for_whatever_is_held_over_it_and_shakes_itself_if_it_gets_the_wrong_thing()
    {
        using var game = new GameRehearsal();
        Open(game, level: 1);
        game.Show.PlayUntil(() => Find.All<TalkingBin>().Count > 1, atMost: 120);
        game.Show.Play(3);
        var (load, finger) = (Find.All<Load>().First(), new Finger(game.Show));

        finger.Press(load);
        foreach (var bin in Find.All<TalkingBin>().OrderByDescending(bin => bin.Wants(load)))
        {
            finger.MoveTo(Sight.Centre(bin.Object) + new Vector2(0, 200), frames: 30);
            game.Show.Play(0.5f);
            Assert.Equal([bin], Find.All<TalkingBin>().Where(each => each.Object.Child("Inside")!.IsOn));
        }
        finger.Release();
        game.Show.Play(0.3f);

        Assert.Single(Find.All<TalkingBin>(), bin => bin.Actor.Doing == "refuse");
    }

    [Theory]
    [InlineData(10)]
    [InlineData(19)]
    [InlineData(25)]
    public void What_is_in_a_bin_to_be_counted_covers_nothing_else(int level)
    {
        using var game = new GameRehearsal();
        Open(game, level);
        var (most, isHidden) = (0, false);
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal((true, false), (most > 4, isHidden));

        void Look()
        {
            var held = Find.All<TalkingBin>()
                .SelectMany(bin => bin.Held)
                .Where(load =>
                    (load.Place, load.Object.LocalScale) == (load.OriginalPosition.AsVector2(), load.OriginalSize)
                )
                .Select(load => Sight.Extent(load.Object.Child("Picture")!))
                .ToList();
            most = Math.Max(most, held.Count);
            isHidden |= held.Index().Any(one => held.Skip(one.Index + 1).Any(one.Item.Overlaps));
        }
    }

    [Fact]
    public void The_clock_is_told_of_when_the_task_has_been_said()
    {
        using var game = new GameRehearsal();
        Open(game, level: 9);

        game.Show.PlayUntil(() => RubbishAudioDB.ClockStarts.IsPlaying(), atMost: 60);

        Assert.False(Find.First<Speech>()!.IsSpeaking);
    }

    [Theory]
    [InlineData(-1, "wants more")]
    [InlineData(1, "too many")]
    public void Who_has_miscounted_is_told_whether_it_was_too_much(int difference, string told)
    {
        using var game = new GameRehearsal();
        Open(game, level: 3);
        game.Show.PlayUntil(() => Find.First<Board>() is { Tick: not null }, atMost: 120);
        game.Show.Play(2);
        var (bin, finger) = (Find.First<TalkingBin>()!, new Finger(game.Show));
        var wanted = ((CountingQuestion)Find.First<TidyIsland>()!.AskedNow!).Amount;

        while (bin.Held.Count < wanted + difference)
        {
            finger.Drag(Find.All<Load>().First(load => !bin.Held.Contains(load)), bin);
            game.Show.Play(1);
        }
        game.Show.Take(Severity.Info);
        finger.Tap(Find.First<Board>()!.Tick!);
        game.Show.Play(6);

        Assert.Contains(game.Show.Take(Severity.Info), line => line.Contains(told));
    }

    [Fact]
    public void Who_has_put_too_much_into_a_bin_is_led_to_take_it_out_and_not_to_the_check_mark()
    {
        using var game = new GameRehearsal();
        Open(game, level: 3);
        game.Show.PlayUntil(() => Find.First<Board>() is { Tick: not null }, atMost: 120);
        game.Show.Play(2);
        var (bin, finger) = (Find.First<TalkingBin>()!, new Finger(game.Show));
        var wanted = ((CountingQuestion)Find.First<TidyIsland>()!.AskedNow!).Amount;
        while (bin.Held.Count <= wanted)
        {
            finger.Drag(Find.All<Load>().First(load => !bin.Held.Contains(load)), bin);
            game.Show.Play(1);
        }

        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        finger.Tap(Find.Named("Rerorore")!);
        Assert.True(Find.First<Speech>()!.IsSpeaking);
        game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered == 1);

        Assert.Equal(0, Constants.WRONG_ANSWER);
    }

    [Fact]
    public void Who_taps_the_check_mark_twice_while_too_much_is_in_the_bin_has_erred_once_and_counts_anew()
    {
        using var game = new GameRehearsal();
        Open(game, level: 3);
        game.Show.PlayUntil(() => Find.First<Board>() is { Tick: not null }, atMost: 120);
        game.Show.Play(2);
        var (bin, finger) = (Find.First<TalkingBin>()!, new Finger(game.Show));
        var wanted = ((CountingQuestion)Find.First<TidyIsland>()!.AskedNow!).Amount;
        while (bin.Held.Count <= wanted)
        {
            finger.Drag(Find.All<Load>().First(load => !bin.Held.Contains(load)), bin);
            game.Show.Play(1);
        }

        for (var tap = 0; tap < 2; tap++)
        {
            finger.Tap(Find.First<Board>()!.Tick!);
            game.Show.Play(0.2f);
        }
        game.Show.Play(2);

        Assert.Equal((0, 0, 1), (bin.Held.Count, InGame.Answered, Constants.WRONG_ANSWER));
    }

    [Fact]
    public void Who_taps_the_question_mark_twice_sees_what_it_has_opened()
    {
        using var game = new GameRehearsal();
        Open(game, level: 4);
        game.Show.PlayUntil(() => Find.First<CodeDisplay>() != null, atMost: 120);
        game.Show.Play(1);
        var (finger, place) = (new Finger(game.Show), Workshop.QuestionMark);

        for (var tap = 0; tap < 2; tap++)
        {
            finger.Tap(Aim.World(place.X, place.Y));
            game.Show.Play(0.2f);
        }
        game.Show.Play(2);

        Assert.True(Find.First<Tutorial>()!.IsOpen);
    }

    [Fact]
    public void How_many_there_are_is_asked_again_after_a_while_and_when_Rerorore_or_the_bin_is_touched()
    {
        using var game = new GameRehearsal();
        Open(game, level: 7);
        var child = PretendChild.Start(Temper.Clever, Scenes.Named("DiviDeduruduv"));
        game.Show.PlayUntil(() => RubbishAudioDB.HowMany.IsPlaying(), atMost: 300);
        child.Object.DestroyNow();
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());

        AskedAgain(within: 25);
        foreach (var friend in (string[])["Rerorore", "Counting"])
        {
            new Finger(game.Show).Tap(Find.Named(friend)!);
            AskedAgain(within: 1);
        }

        void AskedAgain(float within)
        {
            game.Show.PlayUntil(() => RubbishAudioDB.HowMany.IsPlaying(), atMost: within);
            game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
            game.Show.Play(0.5f);
        }
    }

    [Fact]
    public void A_piece_that_comes_by_itself_after_many_errors_is_no_deed_of_the_child()
    {
        using var game = new GameRehearsal();
        Open(game, level: 1);
        game.Show.PlayUntil(() => Find.All<TalkingBin>().Count > 1, atMost: 120);
        game.Show.Play(2);
        var bin = Find.First<TalkingBin>()!;
        var other = Find.All<Load>().First(load => !bin.Wants(load));

        while (bin.Refusals < 5)
        {
            new Finger(game.Show).Drag(other, bin);
            game.Show.Play(2);
        }

        var open = Find.First<PlayedGame>()!.Bookmark.Notes.Open!;
        game.Show.PlayUntil(() => open.DoneByChild + open.DoneByHand > 0, atMost: 10);
        Assert.Equal((0, 1), (open.DoneByChild, open.DoneByHand));
    }

    [Fact]
    public void Nobody_tells_a_child_to_take_a_block_out_of_an_empty_screen()
    {
        using var game = new GameRehearsal();
        Open(game, level: 12);
        game.Show.LetPlay(
            Temper.Clever,
            until: () => InGame.Answered == 3 && Find.First<CodeDisplay>()?.Program.All(block => block == null) == true
        );
        game.Show.Play(1);
        List<string> said = [];
        Find.First<Speech>()!.Begins += said.Add;

        foreach (var advice in (string[])["CodeIncomplete", "WhatWillHelpZovoFindTheCorrectPile"])
        {
            said.Clear();
            new Finger(game.Show).Tap(Find.Named("Lever")!);
            game.Show.PlayUntil(() => said.Count == 2);
            Assert.Equal(["reading_code_now", advice], said);
            game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        }
    }

    [Fact]
    public void The_first_tries_of_a_level_are_counted_over_several_sittings()
    {
        using var game = new GameRehearsal();
        Open(game, level: 1);
        PretendChild.Start(Temper.Clever, Scenes.Named("DiviDeduruduv")!);
        game.Show.PlayUntil(() => InGame.Answered == 2, atMost: 600);
        game.Show.Open("DiviDeduruduv");

        game.Show.LetPlay(Temper.Clever);

        var report = Settings.GetText("PedagogyFields_P" + Constants.USER_CHILD_PROFILE_ID);
        Assert.Contains("P1_DiviDeduruduv_L1_Sorting_Score:4|", report);
    }

    [Fact]
    public void Rerorore_asks_once_however_early_she_is_touched()
    {
        using var game = new GameRehearsal();
        Open(game, level: 4);
        List<string> said = [];
        Find.First<Speech>()!.Begins += said.Add;

        while (Find.First<CodeDisplay>() == null)
        {
            new Finger(game.Show).Tap(Find.Named("Rerorore")!);
            game.Show.Play(0.3f);
        }
        game.Show.PlayUntil(() => !Find.First<Speech>()!.HasMoreToSay);

        Assert.Single(said, piece => piece.StartsWith("zovo-should"));
    }

    [Fact]
    public void Whoever_has_tidied_the_last_level_sees_the_film_of_the_clean_island_next()
    {
        using var game = new GameRehearsal();
        Play(game, Temper.Clever, level: Levels.Count);

        game.Show.PlayUntil(() => Scenes.Active.Name == IslandFilm.SceneName, atMost: 60);
        game.Show.Play(1);

        Assert.True(
            ModuleRegistry
                .Instance.GetModule<IGameDataService>()
                .GetGameData<global::Zadarid.GameData.Zeridodoz.ZeridodozGameData>()
                .IsZeridodozEnd
        );
    }

    [Fact]
    public void Zovo_greets_who_touches_his_face_and_Rerorore_says_the_task_again()
    {
        using var game = new GameRehearsal();
        Open(game, level: 4);
        game.Show.PlayUntil(() => Find.First<CodeDisplay>() != null, atMost: 120);
        game.Show.Play(1);
        LetFinish();
        var finger = new Finger(game.Show);

        foreach (var friend in (string[])["Zovo's face", "Rerorore"])
        {
            finger.Tap(Find.Named(friend)!);
            Assert.True(Find.First<Speech>()!.IsSpeaking, friend);
            LetFinish();
        }

        void LetFinish()
        {
            game.Show.PlayUntil(() => !Find.First<Speech>()!.HasMoreToSay);
            game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        }
    }

    [Fact]
    public void Whoever_strokes_the_paper_still_sees_who_says_goodbye()
    {
        using var game = new GameRehearsal();
        Open(game, level: 4);
        var child = PretendChild.Start(Temper.Clever, Scenes.Named("DiviDeduruduv"));
        game.Show.PlayUntil(() => Find.Named("Guest") != null, atMost: 600);
        child.Object.DestroyNow();

        new Finger(game.Show).Drag(Aim.World(Workshop.Away - 5, -1), Aim.World(Workshop.Away + 3, -1));
        game.Show.PlayUntil(() => Find.First<TidyIsland>()!.IsLeaving);

        var (hole, view) = (Find.Named("Peephole")!.Position, Camera.Main.Object.Position);
        Assert.InRange(Vector2.Distance(hole.AsVector2(), view.AsVector2()), 0, 1);
    }

    [Fact]
    public void A_block_goes_to_any_gap_that_is_tapped_after_it()
    {
        using var game = new GameRehearsal();
        Open(game, level: 28);
        game.Show.PlayUntil(() => Find.First<CodeDisplay>() != null, atMost: 120);
        game.Show.Play(1);
        var display = Find.First<CodeDisplay>()!;
        Assert.Equal([null, null], display.Program.Skip(1));
        var (block, finger) = (display.Next!.Value.Block, new Finger(game.Show));

        // First into a wrong one, and from there to where it belongs.
        foreach (var socket in (int[])[2, 1])
        {
            var gap = Find.Named($"Socket {socket}")!.Position;
            finger.Tap(block);
            game.Show.Play(0.5f);
            finger.Tap(Aim.World(gap.X, gap.Y));
            game.Show.Play(2);
            Assert.Equal(block.Code, display.Program[socket]);
        }
    }

    [Fact]
    public void Who_taps_the_blocks_of_its_program_one_after_the_other_only_reads_it()
    {
        using var game = new GameRehearsal();
        Open(game, level: 28);
        game.Show.PlayUntil(() => Find.First<CodeDisplay>() != null, atMost: 120);
        game.Show.Play(1);
        var display = Find.First<CodeDisplay>()!;
        var wrong = Find.All<CodeBlock>().First(block => !display.Codes.Contains(block.Code));
        var (block, finger) = (display.Next!.Value.Block, new Finger(game.Show));
        finger.Drag(block, Find.Named("Socket 2")!);
        finger.Drag(wrong, Find.Named("Socket 1")!);

        foreach (var laid in (CodeBlock[])[block, wrong])
        {
            game.Show.Play(1);
            finger.Tap(laid);
        }
        game.Show.Play(2);

        Assert.Equal([wrong.Code, block.Code], display.Program.Skip(1));
    }

    [Fact]
    public void A_block_that_leads_nowhere_breaks_off_nothing_that_is_shown()
    {
        using var game = new GameRehearsal();
        Open(game, level: 28);
        game.Show.PlayUntil(() => Find.First<CodeDisplay>() != null, atMost: 120);
        var (display, hand) = (Find.First<CodeDisplay>()!, Find.First<FUEHand>()!);
        var wrong = Find.All<CodeBlock>().First(block => !display.Codes.Contains(block.Code));
        game.Show.PlayUntil(() => hand.IsShowing, atMost: 120);
        game.Show.Play(1);
        var finger = new Finger(game.Show);

        finger.Drag(wrong, Find.Named("Socket 2")!);
        game.Show.Step(2);
        Assert.Equal((wrong.Code, true), (display.Program[2], hand.IsShowing));

        var right = display.Next!.Value.Block;
        finger.Drag(right, Find.Named("Socket 1")!);
        game.Show.Step(2);
        Assert.False(hand.IsShowing);

        // Taken away and laid again, it leads on as well.
        finger.Drag(right, Aim.World(right.Place.X, right.Place.Y - 3));
        game.Show.PlayUntil(() => hand.IsShowing, atMost: 120);
        finger.Drag(right, Find.Named("Socket 1")!);
        game.Show.Step(2);
        Assert.False(hand.IsShowing);
    }

    [Fact]
    public void A_block_takes_the_place_of_a_wrong_one_that_is_tapped_after_it()
    {
        const int last = 2;
        using var game = new GameRehearsal();
        Open(game, level: 28);
        game.Show.PlayUntil(() => Find.First<CodeDisplay>() != null, atMost: 120);
        game.Show.Play(1);
        var display = Find.First<CodeDisplay>()!;
        var wrong = Find.All<CodeBlock>().First(block => !display.Codes.Contains(block.Code));
        var finger = new Finger(game.Show);
        finger.Drag(wrong, Find.Named($"Socket {last}")!);
        finger.Drag(display.Next!.Value.Block, Find.Named("Socket 1")!);
        game.Show.Play(0.5f);
        var block = display.Next!.Value.Block;

        finger.Tap(block);
        game.Show.Play(0.5f);
        finger.Tap(wrong);
        game.Show.Play(2);

        Assert.Equal(block.Code, display.Program[last]);
    }

    [Fact]
    public void A_block_takes_the_place_of_one_that_is_borrowed_just_now()
    {
        using var game = new GameRehearsal();
        Open(game, level: 28);
        game.Show.PlayUntil(() => Find.First<CodeDisplay>() != null, atMost: 120);
        game.Show.Play(1);
        var display = Find.First<CodeDisplay>()!;
        var wrong = Find.All<CodeBlock>().First(block => !display.Codes.Contains(block.Code));
        var finger = new Finger(game.Show);
        finger.Drag(wrong, Find.Named("Socket 1")!);
        var (home, block) = (wrong.Place, display.Next!.Value.Block);

        display.Lend(wrong);
        finger.Drag(block, Find.Named("Socket 1")!);
        display.TakeBack(wrong);
        game.Show.Play(1);

        Assert.Equal(block.Code, display.Program[1]);
        Assert.NotEqual(home, wrong.Place);
    }

    [Fact]
    public void What_is_brought_for_one_bin_would_not_do_for_another()
    {
        using var show = new Rehearsal();
        for (var time = 0; time < 50; time++)
        {
            Assert.NotEqual("Red paper cup", Flotsam.Any("Red", ["Red", "Paper"]).Name);
            Assert.NotEqual("apple core", Flotsam.Any("Food", ["Red", "Food"]).Name);
            Assert.Contains(Flotsam.Any("Glass", ["Glass", "Food"]).Name, (string[])["marble", "vase"]);
        }
    }

    [Theory]
    [InlineData("Red", 345, 375)]
    [InlineData("Green", 75, 165)]
    [InlineData("Blue", 170, 235)]
    [InlineData("Purple", 245, 320)]
    public void Nothing_beside_a_bin_for_a_colour_looks_like_it(string colour, int from, int to)
    {
        const int side = 300;
        const float most = 0.25f;
        using var show = new Rehearsal();
        using var paper = new SKBitmap(side, side);
        var drawn = new Dictionary<string, float>();
        foreach (var material in (string[])["Paper", "Plastic", "Glass", "Metal", "Food"])
            for (var time = 0; time < 30; time++)
            {
                var name = Flotsam.Any(material, [colour, material]).Name;
                if (!drawn.ContainsKey(name))
                    drawn[name] = ShareOf(name);
            }

        Assert.Empty(drawn.Where(thing => thing.Value > most).Select(thing => $"{thing.Key} {thing.Value:0.00}"));

        float ShareOf(string name)
        {
            using var canvas = new SKCanvas(paper);
            canvas.Clear();
            TrashDrawings.Draw(canvas, name, side / 2, side / 2 + 60);
            var pixels = paper.Pixels.Where(pixel => pixel.Alpha > 200).ToList();
            return pixels.Count(IsSo) / (float)pixels.Count;
        }

        bool IsSo(SKColor pixel)
        {
            pixel.ToHsv(out var hue, out var strength, out _);
            return strength > 15 && (hue >= from && hue <= to || hue + 360 <= to);
        }
    }

    [Fact]
    public void Every_level_has_four_questions_of_a_kind()
    {
        using var show = new Rehearsal();
        foreach (var level in Enumerable.Range(1, Levels.Count).Select(Levels.Read))
        {
            Assert.Equal("abcd", string.Concat(level.Select(question => question.Letter)));
            Assert.Single(level.Select(question => question.Competency).Distinct());
            // Each bin wants something that would do in none of the others.
            foreach (var question in level.OfType<SortingQuestion>())
                Assert.All(
                    question.Wishes,
                    wish => Flotsam.Any(wish.Value, question.Wishes.Select(each => each.Value))
                );
            Assert.True(level.OfType<CountingQuestion>().Sum(question => question.Lying) <= Beach.Around.Count);
        }
        Assert.Equal((30, 1, 30), (Levels.Of(30), Levels.Of(31), Levels.Of(60)));
    }

    static void Play(GameRehearsal game, Temper temper, int level)
    {
        Open(game, level);

        game.Show.LetPlay(temper);

        Assert.Equal((true, 4), (InGame.IsWon, InGame.Answered));
    }

    // The island counts its own levels.
    static void Open(GameRehearsal game, int level)
    {
        const string island = "DiviDeduruduv";
        game.Show.Finish(Scenes.Prepare(island));
        var record = DataSystemUtility.LoadGameData(island);
        while (record.GradeList.Count < level)
            record.GradeList.Add(new());
        record.CurrentGrade = level;
        DataSystemUtility.SaveGameData(island, record);
        game.Show.Open(island);
    }
}
