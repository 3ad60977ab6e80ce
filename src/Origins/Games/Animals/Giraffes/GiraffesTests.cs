using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.GiraffesGame;

public sealed class GiraffesTests
{
    [Fact]
    public void A_card_can_be_heard_as_often_as_one_likes()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", saved: "GameSavedDataDuzOzo.xml");
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        var finger = new Finger(game.Show);

        foreach (var card in Find.All<Card>())
            for (var time = 0; time < 2; time++)
            {
                finger.Tap(card);
                game.Show.Play(3);
            }

        Assert.Equal((0, 0), (Find.First<Giraffes>()!.Errors, InGame.Answered));
    }

    [Fact]
    public void Who_taps_the_head_right_before_a_card_that_was_heard_sends_it_there_right_or_wrong()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", saved: "GameSavedDataDuzOzo.xml");
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        game.Show.Play(5);
        var (finger, asked) = (new Finger(game.Show), Find.First<Wish>()!.Kind);

        foreach (var isRight in (bool[])[false, true])
        {
            var card = Find.All<Card>().First(card => card.Kind == asked == isRight);
            var before = Outcome();
            TapHead();
            // Whoever touches it again wants to hear it again.
            for (var time = 0; time < 2; time++)
            {
                finger.Tap(card);
                game.Show.Play(5);
            }
            Assert.Equal(before, Outcome());
            TapHead();
            finger.Tap(card);
            game.Show.Play(5);
            Assert.Equal((1, isRight ? 1 : 0), Outcome());
        }

        void TapHead()
        {
            finger.Tap(Find.First<Giraffe>()!.Head);
            game.Show.Play(4);
        }

        (int Errors, int Answered) Outcome() => (Find.First<Giraffes>()!.Errors, InGame.Answered);
    }

    [Fact]
    public void A_right_card_that_the_head_only_comes_by_is_no_answer_either()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", saved: "GameSavedDataDuzOzo.xml");
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        game.Show.Play(5);
        var (finger, giraffe, asked) = (new Finger(game.Show), Find.First<Giraffe>()!, Find.First<Wish>()!.Kind);
        var card = Find.All<Card>().First(card => card.Kind == asked);

        finger.Press(giraffe.Head);
        foreach (var place in giraffe.Ways.Between(giraffe.Neck.Spot, card.Fork))
            finger.MoveTo(Camera.Main.ToScreen(place), frames: 20);
        game.Show.Play(0.5f);
        var answeredByComing = InGame.Answered;
        finger.Release();
        game.Show.Play(1);

        Assert.Equal((0, 1), (answeredByComing, InGame.Answered));
    }

    [Fact]
    public void The_hand_shows_how_a_neck_is_pulled_before_it_shows_where_to()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo");
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        var (hand, neck) = (Find.First<FUEHand>(includeInactive: true)!, Find.First<Giraffe>()!.Neck);

        Assert.False(LeadsOn());
        Assert.True(LeadsOn());

        bool LeadsOn()
        {
            var isOut = false;
            game.Show.PlayUntil(() => hand.IsShowing, atMost: 80);
            game.Show.PlayUntil(() => !hand.IsShowing || (isOut |= neck.IsOut));
            game.Show.PlayUntil(() => !hand.IsShowing);
            return isOut;
        }
    }

    [Fact]
    public void The_hand_leads_to_the_card_that_shines_however_near_another_right_one_is()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", saved: "GameSavedDataDuzOzo.xml");
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        var (finger, giraffe, asked) = (new Finger(game.Show), Find.First<Giraffe>()!, Find.First<Wish>()!.Kind);
        foreach (var wrong in Find.All<Card>().Where(card => card.Kind != asked).Take(3))
        {
            PullTowards(wrong, rest: 0);
            game.Show.PlayUntil(() => !giraffe.IsFree);
            game.Show.PlayUntil(() => giraffe.IsFree);
        }
        var shining = Find.All<Cue>().Select(cue => cue.Hinted?.Get<Card>()).First(card => card != null)!;

        PullTowards(Find.All<Card>().First(card => card.Kind == asked && card != shining), rest: 1.5f);

        game.Show.PlayUntil(
            () => Vector2.Distance(giraffe.Head.Object.Position.AsVector2(), shining.Home) < 1.5f,
            atMost: 40
        );

        void PullTowards(Card card, float rest)
        {
            finger.Press(giraffe.Head);
            foreach (var place in Bends.Shorter(giraffe.Ways.Between(giraffe.Neck.Spot, card.Fork), rest))
                finger.MoveTo(Camera.Main.ToScreen(place), frames: 20);
            game.Show.Play(0.5f);
            finger.Release();
        }
    }

    [Fact]
    public void However_quickly_cards_and_boxes_are_tapped_one_word_and_one_window_lie_open()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", answered: 2);
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        var finger = new Finger(game.Show);
        var (words, windows) = (0, 0);
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        // Two of them are fetched meanwhile.
        for (var round = 0; round < 30 && InGame.Answered < 4; round++)
        {
            foreach (var card in Find.All<Card>().Where(card => card.IsAtHome))
            {
                if (Find.First<Giraffe>() is { IsFree: true } giraffe)
                    TapAndWait(giraffe.Head.Object);
                TapAndWait(card.Object);
                TapAndWait(card.Object);
                foreach (var box in Find.All<CategoryBox>())
                    TapAndWait(box.Object.Child("Front")!);
            }
            game.Show.Play(0.5f);
        }

        Assert.Equal((4, 1, 1), (InGame.Answered, words, windows));

        void TapAndWait(StageObject thing)
        {
            finger.Tap(thing);
            game.Show.Play(0.5f);
        }

        void Look()
        {
            words = Math.Max(
                words,
                Find.All<Card>().Count(card => card.Object.Child("Text")!.Need<TextRenderer>().Enabled)
            );
            windows = Math.Max(windows, Find.All<CategoryBox>().Count(box => box.IsOpen));
        }
    }

    [Fact]
    public void A_head_that_is_pulled_into_the_leaves_comes_back_a_little_and_can_be_led_on()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo", saved: "GameSavedDataDuzOzo.xml");
        game.Show.PlayUntil(() => Find.First<Giraffe>() is { IsFree: true }, atMost: 60);
        var (giraffe, longest) = (Find.First<Giraffe>()!, 0f);
        var finger = Sight.Centre(giraffe.Head.Object);

        Input.Feed(new PointerDown(finger));
        Pull(finger - new Vector2(600, 0));
        var afterwards = LengthOfNeck();
        Pull(finger - new Vector2(610, 10));
        Pull(finger - new Vector2(760, 160));

        Assert.InRange(afterwards, longest - 2, longest - 0.5f);
        Assert.True(LengthOfNeck() > afterwards + 0.5f);

        void Pull(Vector2 to)
        {
            Input.Feed(new PointerMove(to));
            for (var frame = 0; frame < 60; frame++)
            {
                game.Show.Step();
                longest = Math.Max(longest, LengthOfNeck());
            }
        }

        float LengthOfNeck() => Bends.Length(giraffe.Ways.Upto(giraffe.Neck.Spot));
    }

    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    public void All_that_is_said_and_thought_of_a_kind_is_about_the_one_that_is_looked_for(Temper temper)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameDuzOzo");
        var (played, boxes) = (Find.First<Giraffes>()!, Find.All<CategoryBox>());
        var lines = boxes.ToDictionary(box => box, box => LinesOf(box.Kind));
        HashSet<string> faults = [];
        CategoryBox? sought = null;
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(temper);

        Assert.Empty(faults);

        void Look()
        {
            sought = boxes.Find(box => box.Kind.Item == played.Sought) ?? sought;
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (boxes.Find(box => lines[box].Contains(playback.Clip?.Name)) is { } spokenOf && spokenOf != sought)
                    faults.Add($"{playback.Clip!.Name} is said, and {sought?.Kind.Name} is looked for.");
            if (
                Find.First<Wish>() is { } wish
                && played.Sought != null
                && PicturesOn(wish).Except(PicturesOn(sought!)).Any()
            )
                faults.Add($"Something else is thought of, and {sought!.Kind.Name} is looked for.");
        }

        // A box that is tapped tells of itself.
        static HashSet<string?> LinesOf(Kind kind) =>
            [
                .. SoundTable
                    .Named($"DuzOzo.Audio.Category.{kind.Id}")
                    .Entries.Where(entry => entry != kind.Box)
                    .SelectMany(entry => entry.Takes)
                    .Select(take => take.Clip.Name),
            ];

        static IEnumerable<Sprite?> PicturesOn(Component thing) =>
            thing
                .Object.AllInChildren<SpriteRenderer>()
                .Where(paper => paper.Object.Name == "Sign" || paper.Object.Parent?.Name == "Sign")
                .Select(paper => paper.Sprite);
    }
}
