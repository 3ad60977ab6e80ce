using System.Text.RegularExpressions;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.PellixRobin;

namespace Corvanta.Game.Tests;

public sealed class GreetingTests
{
    static readonly Regex partOfDay = new(@"\b(morning|afternoon|evening|night)\b");

    [Theory]
    [InlineData(8, "morning")]
    [InlineData(13, "afternoon")]
    [InlineData(18, "evening")]
    public void Robin_and_the_chalkboard_greet_by_the_hour(int hour, string part)
    {
        using var show = new Rehearsal(startsAt: new DateTime(2027, 1, 4, hour, 30, 0));
        var (robin, lines) = (new PellixRobinAudio(), SoundTable.Named(nameof(PellixRobinAudioDB)));
        var greetings = robin
            .conditionalWelcomes[(int)PellixRobinAudio.PartOfDay(hour)]
            .Concat(robin.defaultWelcomes)
            .SelectMany(name => partOfDay.Matches(lines[$"{name}"].Text.ToLowerInvariant()))
            .Select(word => word.Value);

        Assert.Equal([part], greetings.Distinct());
        Assert.Equal($"good {part}", BlackBoardFeature.GetMessageByTime().Text.ToLowerInvariant().Replace('\n', ' '));
    }
}
