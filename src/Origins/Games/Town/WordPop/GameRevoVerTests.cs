using Corvanta.Game.Tests;
using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;
using static Corvanta.Games.Town.WordPop.GameConstantsRevoVer;

namespace Corvanta.Games.Town.WordPop;

public sealed class GameRevoVerTests
{
    [Theory]
    [InlineData(Temper.Clever, TWO_PLAYER, UI_CONTROLL_LEFT_SIDE, 0)]
    [InlineData(Temper.Clumsy, ONE_PLAYER, UI_CONTROLL_RIGHT_SIDE, 1)]
    public void What_is_said_on_the_way_down_is_true_and_in_the_park_all_stages_are_done(
        Temper temper,
        int players,
        int side,
        int stagesDone
    )
    {
        using var game = Prepared(players, side);
        RevoVerStatus.StagesDone = stagesDone;
        game.Show.Open("GameRevoVer");
        var claims = new Claims(
            game.Show,
            ("Tap the space rocks", () => Find.First<Asteroid>() != null),
            ("Wipe them all away", () => Find.First<Cloud>() != null),
            ("Tap the birds", () => Find.First<Crow>() != null),
            ("Half of them are gone", () => Find.All<PopElement>().Count > 5),
            ("Only a few left", () => Find.All<PopElement>().Count is > 0 and < 9)
        );

        game.Show.LetPlay(temper);

        claims.Check();
        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
        Assert.Equal((true, 0), (RevoVerStatus.IsPractised, RevoVerStatus.StagesDone));
        Assert.False(Rewards.ShouldTriggerRevoVer);
    }

    [Fact]
    public void Who_leaves_while_the_last_words_float_down_has_won_all_the_same()
    {
        using var game = Prepared(ONE_PLAYER);
        RevoVerStatus.StagesDone = 2;
        game.Show.Open("GameRevoVer");
        PretendChild.Start(Temper.Clever, Scenes.Named("GameRevoVer")!);

        game.Show.PlayUntil(() => RevoVerStatus.StagesDone == 0, atMost: 600);

        Assert.True(InGame.IsWon);
        Assert.False(Rewards.ShouldTriggerRevoVer);
        // Nobody has asked for the second word of the stage.
        Assert.DoesNotContain(
            "GameRevoVer",
            Settings.GetText("PedagogyFields_P" + Constants.USER_CHILD_PROFILE_ID) ?? ""
        );
    }

    [Theory]
    [InlineData(WORD_TO_PIC, true, false)]
    [InlineData(PIC_TO_WORD, false, true)]
    [InlineData(AUDIO_TO_PIC, null, false)]
    [InlineData(AUDIO_TO_WORD, null, true)]
    public void What_is_held_above_and_below_is_the_same_word_once_in_letters(int way, bool? isAsked, bool isAnswered)
    {
        using var game = Prepared(TWO_PLAYER);
        (CURRICULUM_TYPE, RevoVerStatus.IsPractised, RevoVerStatus.StagesDone) = (way, true, 2);
        game.Show.Open("GameRevoVer");
        var level = Find.First<WordGame>()!.Level;
        HoldPanel? panel = null;
        game.Show.LetPlay(
            Temper.Clever,
            until: () => (panel = Find.All<HoldPanel>().Find(panel => panel.IsHeld)) != null
        );
        var target = panel!.Object.Child("Target")!;
        var answer = Assert.Single(panel.Object.AllInChildren<AnswerBox>(), box => box.IsDown).Object;
        // Whoever presses an ear once more hears the word again.
        game.Show.Play(4);
        new Finger(game.Show).Tap(target);
        game.Show.Play(1);

        Assert.Equal(isAsked == null ? game.Show.Heard()[^1] : level.WordOn(target), level.WordOn(answer));
        Assert.Equal((isAsked ?? IsWritten(target), isAnswered), (IsWritten(target), IsWritten(answer)));
        game.Show.LetPlay(Temper.Clever);

        // At last, all of them float down.
        var words = level.Questions.Select(question => question.Wanted.Text).ToList();
        Assert.Equal(words, game.Show.Heard()[^words.Count..]);

        // Its key has a digit.
        static bool IsWritten(StageObject button) =>
            button.AllInChildren<TextRenderer>().Exists(text => text.Plain.Length > 1);
    }

    [Fact]
    public void Two_hands_that_tap_by_turns_pop_each_rock()
    {
        using var game = Prepared(ONE_PLAYER);
        game.Show.Open("GameRevoVer");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Asteroid>() != null);
        game.Show.Play(3);
        var rocks = Find.All<Asteroid>();
        Finger[] hands = [new(game.Show), new(game.Show, 1)];

        for (var tap = 0; tap < 4; tap++)
        {
            hands[tap % 2].Press(rocks[tap]);
            hands[(tap + 1) % 2].Release();
            game.Show.Play(0.2f);
        }
        game.Show.Play(1);

        Assert.Equal(rocks[4..], Find.All<Asteroid>());
    }

    static GameRehearsal Prepared(int players, int side = UI_CONTROLL_LEFT_SIDE)
    {
        var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("GameRevoVer"));
        (NO_OF_PLAYER, UI_CONTROLL_SIDE) = (players, side);
        return game;
    }
}
