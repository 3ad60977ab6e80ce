using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Corvanta.Stage;

namespace Corvanta.Content.Tests.Credits;

public sealed class CreditTests
{
    readonly CreditList credits = new(Checkout.Text("CREDITS.md"));

    [Fact]
    public void Everything_credited_has_a_licence_we_may_use() => Assert.Empty(credits.Unlicensed);

    [Fact]
    public void Every_folder_of_content_has_a_row_in_the_credits() =>
        AssertCredited(
            Directory.GetDirectories(ContentFolder.Root).Select(folder => $"content/{Path.GetFileName(folder)}"),
            credits.NamesFolder
        );

    [Fact]
    public void Every_library_has_a_row_in_the_credits() =>
        AssertCredited(
            XDocument
                .Parse(Checkout.Text("Directory.Packages.props"))
                .Descendants("PackageVersion")
                .Select(package => package.Attribute("Include")!.Value),
            credits.NamesPackage
        );

    [Fact]
    public void Every_npm_package_of_the_workshop_has_a_row_in_the_credits() =>
        AssertCredited(
            from manifest in WorkshopFiles("package.json")
            from kind in new[] { "dependencies", "devDependencies" }
            from package in manifest[kind]?.AsObject() ?? []
            select package.Key,
            credits.NamesPackage
        );

    [Fact]
    public void What_those_packages_bring_along_has_a_licence_we_may_use() =>
        Assert.Empty(
            from locked in WorkshopFiles("package-lock.json")
            from package in locked["packages"]!.AsObject()
            let choices = ((string?)package.Value!["license"] ?? "").Trim('(', ')').Split(" OR ")
            where package.Key != "" && !choices.Any(CreditList.IsAllowed)
            select package.Key
        );

    [Fact]
    public void The_soundfont_has_a_row_in_the_credits() =>
        AssertCredited(
            Regex.Matches(Checkout.Text("authoring/sound/make"), @"[\w-]*soundfont[\w-]*").Select(match => match.Value),
            credits.NamesPackage
        );

    [Theory]
    [InlineData("MIT; MS-PL (one part of it)", true)]
    [InlineData("", false)]
    [InlineData("CC-BY-NC-4.0", false)]
    [InlineData("MIT; GPL-3.0", false)]
    public void A_row_needs_all_its_licences_allowed(string licence, bool allowed) =>
        Assert.Equal(allowed ? [] : ["Bells"], Table($"| Bells | `content/Bells` | {licence} |").Unlicensed);

    [Fact]
    public void A_similar_name_or_the_same_maker_is_no_credit()
    {
        var list = Table("| Chime.Core, by Acme | `content/BellsOld` | MIT |");

        Assert.True(list.NamesPackage("Chime.Core.Linux"));
        Assert.False(list.NamesPackage("Chime"));
        Assert.False(list.NamesPackage("Acme.Gong"));
        Assert.False(list.NamesFolder("content/Bells"));
    }

    static void AssertCredited(IEnumerable<string> sources, Func<string, bool> isNamed)
    {
        var all = sources.ToList();

        Assert.NotEmpty(all);
        Faults.None("CREDITS.md needs a row for each of these", all.Where(source => !isNamed(source)));
    }

    static CreditList Table(string row) => new($"| what | where | licence |\n|---|---|---|\n{row}\n");

    static IEnumerable<JsonNode> WorkshopFiles(string name) =>
        Directory
            .GetDirectories(Checkout.PathOf("authoring"))
            .Select(folder => Path.Combine(folder, name))
            .Where(File.Exists)
            .Select(path => JsonNode.Parse(File.ReadAllText(path))!);
}
