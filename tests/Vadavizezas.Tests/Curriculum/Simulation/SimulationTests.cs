namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class WholeCurriculumTests
{
    [Fact]
    public void Three_hundred_children_play_all_games_of_the_tables()
    {
        using var school = new School(isBuilt: _ => true);

        school.Teach(300);

        Assert.Empty(school.Faults);
    }
}

public sealed class FirstGamesTests
{
    static readonly string[] firstGames =
        ["Letter Doors", "Letter Doors Space", "Number Train", "Frog Choir", "Pirate Choir", "Robot Choir", "Seal Choir", "Energy Girl"];

    [Fact]
    public void Three_hundred_children_play_with_only_eight_games_built()
    {
        using var school = new School(firstGames.Contains);

        school.Teach(300);

        Assert.Equal(firstGames.Length, school.Built.Count);
        Assert.Empty(school.Faults);
    }
}
