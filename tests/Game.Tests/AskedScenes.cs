namespace Corvanta.Game.Tests;

/// <summary>The sweeps through all scenes play only those that the variable SCENES names, if there is one.</summary>
static class AskedScenes
{
    static readonly string[]? asked = Environment.GetEnvironmentVariable("SCENES")?.Split(',');

    public static TheoryData<string> Among(IEnumerable<string> names) => [.. names.Where(Has)];

    public static bool Has(string name) => asked?.Contains(name) != false;
}
