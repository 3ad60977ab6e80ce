namespace Corvanta.Content.Tests.Lines;

/// <summary>Fails with the faults written out whole, which an assertion on a collection would cut short.</summary>
static class Faults
{
    public static void None(string remedy, IEnumerable<object> faults)
    {
        var all = faults.ToList();
        Assert.True(all.Count == 0, $"{remedy} ({all.Count}):\n{string.Join('\n', all.Take(20))}");
    }
}
