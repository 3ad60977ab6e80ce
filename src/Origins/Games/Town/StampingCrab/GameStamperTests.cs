using System.Text.RegularExpressions;
using Corvanta.Game.Tests;
using Corvanta.Look.Paper;
using Corvanta.Zadarid;

namespace Corvanta.Games.Town.StampingCrab;

public sealed class GameStamperTests
{
    [Fact]
    public void Whoever_has_stamped_words_before_begins_at_once()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameStamper", saved: "GameSavedDataStamper.xml");

        game.Show.LetPlay(Temper.Clumsy);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
    }

    [Fact]
    public void A_picture_that_has_a_third_of_its_colours_keeps_them_for_who_is_called_away()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameStamper", saved: "GameSavedDataStamper.xml");
        game.Show.PlayUntil(() => Find.All<BeachWord>().Count == 9);
        game.Show.Play(6);
        var word = Find.All<BeachWord>().Find(IsPictured)!;
        new Finger(game.Show).Tap(word);
        game.Show.PlayUntil(() => Rolled() is [_]);
        var rolled = Rolled();

        game.Show.Open("GameStamper");
        game.Show.PlayUntil(() => Find.All<BeachWord>().Count == 8);

        Assert.Equal(rolled, Rolled());
        Assert.Equal(2, Find.All<BeachWord>().Count(each => each.Means.Text == word.Means.Text));
        game.Show.LetPlay(Temper.Clever);
        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));

        static List<string> Rolled() =>
            Find.All<PictureBoard>()
                .SelectMany(board => board.Object.AllInChildren<SortingGroup>(includeInactive: true))
                .Where(part => part.Object.Name.StartsWith("Blind") && !part.Object.IsOn)
                .Select(blind => $"{blind.Object.Name} at {blind.Object.Position}")
                .ToList();
    }

    [Fact]
    public void Of_a_word_that_is_sounded_out_those_letters_light_up_that_are_heard()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameStamper", saved: "GameSavedDataStamper.xml");
        BeachWord? word = null;
        game.Show.LetPlay(
            Temper.Clever,
            until: () =>
                (word = Find.All<BeachWord>().Find(each => each is { IsTaken: true, Means.Text: "ship" })) != null
        );
        var letters = word!.Object.Child("Body")!.Child("Letters")!.Need<TextRenderer>();
        var (voice, heard, lit) = (Find.First<AudioHandler>()!.CurriculumAudioSource!, new List<string>(), "");

        game.Show.PlayUntil(() =>
        {
            var piece = voice.IsPlaying ? word.Means.Phonemes.Find(each => each.Audio == voice.Clip) : null;
            lit = string.Concat(letters.Plain.Where((_, place) => letters.ColourOf(place) == Colour.Coral));
            if (piece != null && lit != "" && heard.LastOrDefault() != $"{piece.Text}: {lit}")
                heard.Add($"{piece.Text}: {lit}");
            return heard.Count > 0 && lit == word.Means.Text;
        });

        Assert.Equal(word.Means.Phonemes.Select(piece => $"{piece.Text}: {piece.Text}"), heard);
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(1, 0.86f, 0.857f)]
    [InlineData(3, 0.67f, 0.667f)]
    [InlineData(42, 0.12f, 0.125f)]
    public void What_else_was_tapped_costs_a_little_of_both_words_and_counts_once(int wrong, float share, float ratio)
    {
        var score = new StampScore();
        for (var time = 0; time < 6; time++)
            score.AddRight();
        for (var time = 0; time < wrong; time++)
            score.AddWrong(["ship", "fish"]);

        Assert.Equal((share, share, ratio), (score.Of("ship"), score.Of("fish"), score.Ratio));
    }

    [Fact]
    public void Each_word_is_heard_with_its_picture_in_its_sounds_as_it_is_whole_and_at_the_ball()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameStamper", saved: "GameSavedDataStamper.xml", grade: 3);
        var words = Find.First<WordGame>()!.Level.Questions.Select(question => question.Wanted).ToList();

        game.Show.LetPlay(Temper.Clever);

        var heard = string.Join(' ', game.Show.Heard());
        Assert.All(
            words,
            word =>
            {
                Assert.Equal(3, Regex.Count(heard, $@"\b{word.Audio!.Name}\b"));
                Assert.Contains(string.Join(' ', word.Phonemes.Select(piece => piece.Audio!.Name)), heard);
            }
        );
    }

    [Fact]
    public void What_the_coach_calls_over_the_sand_is_so()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameStamper", saved: "GameSavedDataStamper.xml");
        var claims = new Claims(
            game.Show,
            ("One more word", () => Find.All<BeachWord>().Count(word => !word.IsTaken && IsPictured(word)) == 1),
            ("have legs", () => Find.All<BeachWord>().Exists(word => word.HasLegs)),
            ("water stays", () => Find.Named("Shallows") is { IsOn: true })
        );

        game.Show.LetPlay(Temper.Quiet);

        claims.Check();
    }

    [Fact]
    public void Who_takes_another_word_for_one_of_two_pictures_has_known_both_a_little_less_and_all_others()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameStamper", saved: "GameSavedDataStamper.xml", grade: 3);
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<BeachWord>().Exists(word => word.IsTaken));
        var words = Find.All<BeachWord>();
        // What is missing is heard as one.
        Assert.All(words, word => Assert.Contains(MissingIn(word), word.Means.Phonemes.Select(piece => piece.Text)));
        var pictured = words.FindAll(IsPictured).Select(word => word.Means.Text).Distinct();

        // Whoever misses one in a running pile is forgiven.
        BeachWord? Wrong() => Find.All<BeachWord>().Find(word => !IsPictured(word) && !word.IsOnItsWay);
        game.Show.PlayUntil(() => Wrong() != null);
        new Finger(game.Show).Tap(Wrong()!);
        game.Show.LetPlay(Temper.Clever);

        var report = Settings.GetText($"PedagogyFields_P{Constants.USER_CHILD_PROFILE_ID}")!;
        Assert.Equal(6, Regex.Count(report, "_Q[1-6]_"));
        Assert.Equal(
            pictured.Order(),
            Regex.Matches(report, "([a-z]+):0").Select(word => word.Groups[1].Value).Order()
        );

        static string MissingIn(BeachWord word)
        {
            var letters = word.Object.Child("Body")!.Child("Letters")!.Need<TextRenderer>();
            var missing = string.Concat(letters.Plain.Where((_, place) => letters.ColourOf(place).A == 0));
            return word.IsTaken ? word.Means.Phonemes[0].Text : missing;
        }
    }

    [Fact]
    public void What_was_known_of_a_picture_is_reported_also_if_the_game_is_closed_before_the_next_one()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameStamper", saved: "GameSavedDataStamper.xml");
        game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered == 1);

        var report = $"PedagogyFields_P{Constants.USER_CHILD_PROFILE_ID}";
        game.Restart();

        Assert.Matches("_Q1_[a-z]+:1", Settings.GetText(report) ?? "");
    }

    static bool IsPictured(BeachWord word) => Find.All<PictureBoard>().Exists(board => board.Word == word.Means);
}
