namespace Corvanta.Kit.Tests;

public sealed class DiceTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void The_logged_seed_plays_a_run_again()
    {
        var first = Run();
        RandomGenerator.SetSeed(int.Parse(Assert.Single(show.Lines).Text["Random seed ".Length..]));

        Assert.Equal(first, Run());
        Assert.Equal(4 + 2, RandomGenerator.RandomTick);

        static string Run()
        {
            int[] numbers = [1, 2, 3, 4, 5];
            numbers.Shuffle();
            return $"{string.Concat(numbers)} {RandomGenerator.insideUnitCircle}";
        }
    }

    [Fact]
    public void A_list_with_twins_is_shuffled_fairly_and_left_as_it_was()
    {
        List<char> letters = ['a', 'a', 'b'];

        var orders = Enumerable.Range(0, 900).CountBy(_ => string.Concat(GameUtils.ShuffleList(letters))).ToList();

        Assert.Equal(["aab", "aba", "baa"], orders.Select(order => order.Key).Order());
        Assert.All(orders, order => Assert.InRange(order.Value, 250, 350));
        Assert.Equal("aab", string.Concat(letters));
        Assert.Equal(2700, RandomGenerator.RandomTick);
    }
}
