using Corvanta.Stage;

namespace Corvanta.Content.Tests;

/// <summary>The project's files beside its content, as in "authoring/sound/make".</summary>
static class Checkout
{
    public static string PathOf(string path) => Path.GetFullPath($"../{path}", ContentFolder.Root);

    public static string Text(string path) => File.ReadAllText(PathOf(path));
}
