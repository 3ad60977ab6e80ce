using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Whoever is called away finds what it had done, and nothing else.</summary>
public sealed class ComingBackTests
{
    public static TheoryData<string> Games =>
        AskedScenes.Among(
            App.Game.Repertoire.Names.Where(name => typeof(InGame).IsAssignableFrom(App.Game.Repertoire.ClassOf(name)))
        );

    static OriginDataSystem.Data.Grade Level =>
        OriginDataSystem.DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex();

    [Theory]
    [MemberData(nameof(Games))]
    public void A_game_that_is_left_after_each_answer_asks_only_the_others_and_is_won_once(string scene)
    {
        using var game = new GameRehearsal();
        List<string> faults = [];
        List<string> done = [];
        while (!InGame.IsWon)
        {
            game.Open(scene);
            var played = Find.First<InGame>()!;
            if (!NamesOf(played.Done).SequenceEqual(done))
                faults.Add(
                    $"Done was {string.Join(", ", done)}, and found is {string.Join(", ", NamesOf(played.Done))}."
                );
            game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered > done.Count || InGame.IsWon);
            done = NamesOf(played.Done);
        }
        var asked = Find.First<InGame>()!.Taught.Cast<LevelQuestion>().CountBy(question => question.Id).ToDictionary();
        foreach (var (name, times) in Level.QuestionList.Take(done.Count).CountBy(answer => answer.Name))
            if (times > asked.GetValueOrDefault(name, 1))
                faults.Add($"{name} was asked {times} times.");
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.Equal(1, Level.Completed);

        game.Show.LetPlay(Temper.Clever);
        Assert.Equal(1, Level.Completed);
        game.Open(scene);
        Assert.Equal((0, false), (InGame.Answered, InGame.IsWon));
    }

    static List<string> NamesOf(IEnumerable<Question> questions) =>
        [.. questions.Select(question => $"{((LevelQuestion)question).Id} \"{question}\"")];
}
