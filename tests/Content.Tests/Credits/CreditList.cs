using System.Text.RegularExpressions;

namespace Corvanta.Content.Tests.Credits;

/// <summary>The tables of CREDITS.md: what was taken in, where it lies or who made it, and its licence.</summary>
sealed class CreditList(string markdown)
{
    /// <summary>Licences under which the game may be sold with its source closed.</summary>
    static readonly HashSet<string> Allowed =
    [
        "our own",
        "public domain",
        "Apache-2.0",
        "BSD-2-Clause",
        "BSD-3-Clause",
        "CC-BY-4.0",
        "CC0-1.0",
        "ISC",
        "MIT",
        "MS-PL",
        "OFL-1.1",
        "Zlib",
        // Nothing of it lies in the game or the repository.
        "only run",
    ];

    readonly List<(string What, string Where, string Licence)> rows =
    [
        .. Regex
            .Matches(markdown, @"^\|(?!-)([^|\n]*)\|([^|\n]*)\|([^|\n]*)\| *$", RegexOptions.Multiline)
            .Select(row => (row.Groups[1].Value.Trim(), row.Groups[2].Value.Trim(), row.Groups[3].Value.Trim()))
            .Where(row => row.Item3 != "licence"),
    ];

    /// <summary>Rows with a licence that is not allowed, or none. Several are parted by ";"; brackets hold remarks.</summary>
    public IEnumerable<string> Unlicensed =>
        rows.Where(row => !Regex.Replace(row.Licence, @"\(.*?\)", "").Split(';').All(IsAllowed))
            .Select(row => row.What);

    public static bool IsAllowed(string licence) => Allowed.Contains(licence.Trim());

    /// <summary>Whether a row names the folder, or something in it.</summary>
    public bool NamesFolder(string folder) =>
        rows.Any(row => row.Where.Contains($"`{folder}`") || row.Where.Contains($"`{folder}/"));

    /// <summary>Whether a row names the package, or begins with its family: SkiaSharp for SkiaSharp.HarfBuzz.</summary>
    public bool NamesPackage(string package) =>
        rows.Select(row => row.What.Split([' ', ',', ':', ';', '`', '(', ')']))
            .Any(words => words.Contains(package) || package.StartsWith(words[0] + "."));
}
