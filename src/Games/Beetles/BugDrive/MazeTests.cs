namespace Corvanta.Games.Beetles.BugDriveGame;

public sealed class MazeTests
{
    // Leaves and branches are what the curriculum asks for.
    [Theory]
    [InlineData(4, 2)]
    [InlineData(4, 3)]
    [InlineData(3, 2)]
    [InlineData(6, 5)]
    public void Every_one_of_10_000_mazes_can_be_finished_without_a_wrong_leaf(int leaves, int branches)
    {
        using var show = new Rehearsal();
        for (var i = 0; i < 2500; i++)
        {
            var maze = Maze.Of(leaves, branches);

            Assert.Equal(branches, maze.Branches.Count);
            Assert.Equal(leaves, maze.Leaves.Count);
            Assert.Equal(maze.Way.Skip(1), maze.GetPathToTile(maze.Way[0], maze.Way[^1]));
            Assert.Empty(maze.Way.Intersect(maze.Branches.SelectMany(branch => branch)));
            foreach (var branch in maze.Branches)
                maze.Close(branch[0]);
            Assert.Equal(maze.Way.Skip(1), maze.GetPathToTile(maze.Way[0], maze.Way[^1]));
        }
    }
}
