using Corvanta.Stage;

namespace Corvanta.Content.Tests.Lines;

/// <summary>The files that rows play, by their exact names, whatever the file system makes of capitals.</summary>
static class Sounds
{
    static readonly HashSet<string> Addresses = [.. In("Lines"), .. In("Effects"), .. In("Music")];

    public static IEnumerable<string> In(string folder) =>
        Directory.EnumerateFiles(ContentFolder.PathOf(folder)).Select(file => $"{folder}/{Path.GetFileName(file)}");

    public static bool Has(string address) => Addresses.Contains(address);

    public static string? Named(string name) => Array.Find([$"Effects/{name}.ogg", $"Music/{name}.ogg"], Has);

    /// <summary>The names that "name-#" stands for; any other name stands for itself.</summary>
    public static IEnumerable<string> VariantsOf(string name) =>
        name.EndsWith("-#")
            ? Enumerable
                .InfiniteSequence(1, 1)
                .Select(number => name.Replace("#", $"{number}"))
                .TakeWhile((variant, index) => index == 0 || Named(variant) is not null)
            : [name];
}
