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
    public void Sixty_children_play_with_only_eight_games_built()
    {
        using var school = new School(firstGames.Contains);

        school.Teach(60);

        Assert.Equal(firstGames.Length, school.Built.Count);
        Assert.True(school.Faults.Count == 0, string.Join('\n', school.Faults));
    }

    [Fact]
    public void Without_any_game_nothing_is_offered_and_a_warning_says_why()
    {
        using var school = new School(isBuilt: _ => false);

        Assert.Empty(DataSystem.GetGamesToPlay().games);
        Assert.Contains("none of the curriculum's games is built", Assert.Single(school.Warnings));
        Assert.Equal(-1, DataSystem.CurriculumIndex);
    }
}
