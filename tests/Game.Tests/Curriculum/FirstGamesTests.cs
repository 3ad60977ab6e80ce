namespace Corvanta.Game.Tests;

public sealed class FirstGamesTests
{
    static readonly string[] firstGames =
    [
        "Letter Doors",
        "Letter Doors Space",
        "Number Train",
        "Frog Choir",
        "Pirate Choir",
        "Robot Choir",
        "Seal Choir",
        "Energy Girl",
    ];

    [Fact]
    public void Three_hundred_children_play_with_only_eight_games_built()
    {
        using var school = new School(firstGames.Contains);

        school.Teach(300);

        Assert.Equal(firstGames.Length, school.Built.Count);
        Assert.True(school.Faults.Count == 0, string.Join('\n', school.Faults));
    }

    [Fact]
    public void Three_hundred_children_play_the_games_that_are_really_built_or_are_told_that_there_are_none()
    {
        using var school = new School(App.Game.Repertoire.Contains);

        if (school.Built.Any(name => name != CurriculumController.PuzzleBot))
            school.Teach(300);
        else
        {
            Assert.Empty(DataSystem.GetGamesToPlay().games);
            Assert.Contains("none of the curriculum's games is built", Assert.Single(school.Warnings));
            Assert.Equal(-1, DataSystem.CurriculumIndex);
        }

        Assert.True(school.Faults.Count == 0, string.Join('\n', school.Faults));
    }
}
