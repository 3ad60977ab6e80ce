namespace Corvanta.Game.Tests;

public sealed class WholeCurriculumTests
{
    [Fact]
    public void Three_hundred_children_play_all_games_of_the_tables()
    {
        using var school = new School(isBuilt: _ => true);

        school.Teach(300);

        Assert.True(school.Faults.Count == 0, string.Join('\n', school.Faults));
    }
}
