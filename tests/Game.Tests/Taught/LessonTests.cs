using Corvanta.Tools;

namespace Corvanta.Game.Tests;

/// <summary>Lessons of a kind that the first one of a game is not.</summary>
public sealed class LessonTests
{
    const string Sounding = "Phoneme Segmentation";

    /// <summary>Every game that takes words apart.</summary>
    public static TheoryData<string> Sounders
    {
        get
        {
            using var game = new GameRehearsal();
            game.Show.Finish(Scenes.Prepare("Frog Choir"));
            return AskedScenes.Among(
                TrialLesson
                    .All()
                    .Where(static lesson => lesson.Row.Competency == Sounding)
                    .Select(static lesson => lesson.Row.Game)
                    .Distinct()
                    .Where(static name => App.Game.Repertoire.Names.Contains(name))
            );
        }
    }

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(Sounders))]
    public void A_word_with_the_same_sound_twice_is_played_like_any_other(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, row => row.Competency == Sounding, set: ["dad"]);
        var analytics = Find.First<MiniGame>()!.Analytics;

        game.Show.LetPlay(Temper.Clever);

        Assert.All(analytics.Questions, static question => Assert.Equal(1, question.QuestionCompleted));
    }

    [Theory]
    [InlineData("Halloween Candy")]
    [InlineData("Jungle Candy")]
    [InlineData("Monster Egg")]
    [InlineData("Gingerbread Jump")]
    public void Who_errs_now_and_then_has_known_some_of_it(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, change: static row => row.GameFunction.SetCurrentData("T"));
        var analytics = Find.First<MiniGame>()!.Analytics;

        game.Show.LetPlay(Temper.Clumsy);

        Assert.Contains(analytics.Questions, static question => question.Accuracy is not ("0" or "1" or ""));
    }
}
