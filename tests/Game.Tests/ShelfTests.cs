using System.Text.RegularExpressions;

namespace Corvanta.Game.Tests;

public sealed partial class ShelfTests
{
    [Fact]
    public void Every_shelf_has_its_project_file() =>
        Assert.Empty(
            from folder in Shelves
            let name = Path.GetFileName(folder)
            where name != "_Empty" && Code(folder) != "" && !File.Exists(Path.Join(folder, $"{name}.csproj"))
            select $"{name} is left out of the game: see the README beside it"
        );

    [Fact]
    public void No_game_names_another_game_of_its_shelf()
    {
        var games = Shelves
            .Where(folder => Directory.GetFiles(folder, "*.csproj").Length > 0)
            .SelectMany(Directory.GetDirectories)
            .ToDictionary(folder => Path.GetFileName(folder), Code);

        var trespasses =
            from owner in games
            from name in Declared().Matches(owner.Value).Select(match => match.Groups[1].Value).Distinct()
            from other in games
            where
                other.Key != owner.Key && Regex.IsMatch(other.Value, $@"(?<!\b(?:Sounds|Look\.Classic)\.)\b{name}[.;]")
            select $"{other.Key} names {name}: what two games need belongs in the kit";

        Assert.Empty(trespasses);
    }

    static string Code(string folder) =>
        string.Concat(Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText));

    // Of both halves.
    static IEnumerable<string> Shelves =>
        from games in (string[])["Games", "Origins/Games"]
        from shelf in Directory.GetDirectories(Path.Join(ContentFolder.Root, "../src", games))
        select shelf;

    // The last word of a namespace is enough to reach it from a neighbour. The kit's own are common ground.
    [GeneratedRegex(@"^namespace Corvanta\.(?:Games\.)?\w+\.(\w+)", RegexOptions.Multiline)]
    private static partial Regex Declared();
}
