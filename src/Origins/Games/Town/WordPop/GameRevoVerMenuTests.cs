using static Corvanta.Games.Town.WordPop.GameConstantsRevoVer;

namespace Corvanta.Games.Town.WordPop;

public sealed class GameRevoVerMenuTests
{
    [Fact]
    public void A_small_choice_does_what_it_shows_and_says()
    {
        using var game = new GameRehearsal();
        game.Open("GameRevoVerMenu");
        game.Show.Play(4);
        new Finger(game.Show).Tap(Find.Named("plus")!);
        game.Show.Play(1);

        Choose("side 1", "on the right");
        Assert.Equal(UI_CONTROLL_RIGHT_SIDE, UI_CONTROLL_SIDE);
        Choose("side -1", "on the left");
        Assert.Equal(UI_CONTROLL_LEFT_SIDE, UI_CONTROLL_SIDE);
        foreach (
            var (sign, words, way) in new[]
            {
                ("word to picture", "Read a word, and pop its picture", WORD_TO_PIC),
                ("picture to word", "See a picture, and pop its word", PIC_TO_WORD),
                ("sound to picture", "Hear a word, and pop its picture", AUDIO_TO_PIC),
                ("sound to word", "Hear a word, and pop it where it's written", AUDIO_TO_WORD),
                ("any way", "A bit of everything", RANDOM),
            }
        )
        {
            Choose(sign, words);
            Assert.Equal(way, CURRICULUM_TYPE);
        }

        void Choose(string sign, string words)
        {
            var plate = Find.All<SpriteRenderer>().Find(plate => plate.Sprite!.Name == sign)!;
            new Finger(game.Show).Tap(plate);
            game.Show.Play(0.2f);
            Assert.Contains(words, game.Show.Lines.Last(line => line.Text.Contains("Pellix: ")).Text);
        }
    }

    [Fact]
    public void Who_taps_beside_the_question_for_grown_ups_hears_again_that_one_is_to_be_fetched()
    {
        using var game = new GameRehearsal();
        OpenQuestion(game);
        game.Show.Play(8);

        new Finger(game.Show).Tap(new Vector2(960, 60));
        game.Show.Play(1);

        Assert.Equal(2, game.Show.Lines.Count(line => line.Text.Contains("fetch a grown-up")));
    }

    [Fact]
    public void Who_answers_the_question_for_grown_ups_wrongly_goes_on_typing()
    {
        using var game = new GameRehearsal();
        OpenQuestion(game);
        game.Show.Play(1);
        var finger = new Finger(game.Show);
        var field = Find.All<TextField>().Single();
        finger.Tap(field);
        finger.Type("1");

        finger.Strike(Key.Enter);
        finger.Strike(Key.Enter);

        Assert.True(field.HasFocus);
    }

    // For grown-ups.
    static void OpenQuestion(GameRehearsal game)
    {
        game.Open("GameRevoVerGrownUpVerification");
        game.Show.LetPlay(Temper.Clever, until: () => Find.Named("VerificationCode") != null);
    }
}
