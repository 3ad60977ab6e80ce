using Corvanta.Game.Tests;
using Corvanta.Look.Paper;
using Corvanta.Zadarid;

namespace Corvanta.Games.Town.StampingCrab;

public sealed class GameStamperTests
{
    [Theory]
    [InlineData(Temper.Clever, 0, 1)]
    [InlineData(Temper.Clumsy, 2, 8)]
    [InlineData(Temper.Quiet, 3, 40)]
    [InlineData(Temper.Tapping, 4, 13)]
    [InlineData(Temper.Watching, 4, 22)]
    public void Every_child_gets_all_words_stamped(Temper temper, int answered, int grade)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameStamper", answered, saved: "GameSavedDataStamper.xml", grade);

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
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
}
