using Corvanta.App;

namespace Corvanta.Game.Tests;

/// <summary>The sweeps through all scenes play only those that the variable SCENES names, if there is one.</summary>
static class AskedScenes
{
    static string[]? Asked =>
        field ??= Environment.GetEnvironmentVariable("SCENES")?.Split(',').Select(CommandLine.SceneNamed).ToArray();

    public static TheoryData<string> Among(IEnumerable<string> names) => [.. names.Where(Has)];

    public static bool Has(string name) => Asked?.Contains(name) != false;
}
