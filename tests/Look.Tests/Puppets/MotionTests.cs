namespace Corvanta.Look.Tests;

public sealed class MotionTests
{
    [Fact]
    public void Every_track_is_for_a_part_and_looks_that_somebody_has_and_no_habit_jumps()
    {
        foreach (var (heading, motion) in MotionScript.Common)
        {
            var players = CastShelves.Puppets.Where(puppet =>
                heading == motion.Name || heading.StartsWith(puppet.Name + ".")
            );
            foreach (var track in motion.Tracks)
            {
                var parts = players.SelectMany(puppet => puppet.Parts).Where(part => part.Name == track.Part).ToList();
                Assert.True(parts.Count > 0, $"{heading}: nobody has the part {track.Part}");
                if (track.Channel == Channel.Look)
                    foreach (var key in track.Keys)
                        Assert.True(parts.Exists(part => part.Look(key.Look) >= 0), $"{heading}: no look {key.Look}");
                else if (motion.Loops)
                    Assert.True(track.At(0) == track.At(motion.Length), $"{heading}: {track.Part} jumps");
            }
        }
    }

    [Fact]
    public void A_puppets_own_way_goes_before_the_common_one()
    {
        var snail = new Puppet("Snail", Puppet.NewSheet("Snail")).Part("root").Knowing("hop 9s\n  root.y 4:-2 9:0");

        Assert.Equal(
            [1.1f, 1.2f, 9],
            new[] { Bots.Front, Animals.Frog, snail }.Select(each => each.Clip("hop").Length)
        );
    }

    [Theory]
    [InlineData("nod", 1)]
    [InlineData("nod 0s", 1)]
    [InlineData("nod 1s lop", 1)]
    [InlineData("  head 0:1", 1)]
    [InlineData("nod 1s\n  head.tilt 0:1", 2)]
    [InlineData("nod 1s\n  head 0:1 .5", 2)]
    [InlineData("nod 1s\n  head 0:1 1:3?", 2)]
    [InlineData("nod 1s\n# again\nnod 2s", 3)]
    public void A_slip_of_the_pen_is_told_with_its_line(string text, int line) =>
        Assert.StartsWith($"Line {line} ", Assert.Throws<FormatException>(() => MotionScript.Read(text)).Message);
}
