namespace Corvanta.Content.Tests;

/// <summary>Fails with the faults written out whole, which an assertion on a collection would cut short.</summary>
static class Faults
{
    /// <param name="faults">Nothing is no fault.</param>
    public static void None(string remedy, IEnumerable<object?> faults)
    {
        var all = faults.OfType<object>().ToList();
        Assert.True(all.Count == 0, $"{remedy} ({all.Count}):\n{string.Join('\n', all.Take(40))}");
    }
}
