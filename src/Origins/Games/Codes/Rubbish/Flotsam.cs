using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>A kind of thing that has washed ashore.</summary>
/// <param name="Colour">Empty for what is as it was made. Only what is painted is sorted by its colour.</param>
/// <param name="Resembles">It might just as well be sorted there: a painted cup is still of paper, and pickles are green.</param>
sealed record Trash(string Name, string Material, string Colour, Sprite Picture, params string[] Resembles)
{
    /// <summary>Whether it is called so, made of it, or painted so.</summary>
    public bool Is(string value) => value == Name || value == Material || value == Colour;
}

/// <summary>All that lies about on the beach. Its pictures stand on their feet.</summary>
static class Flotsam
{
    public static readonly Sheet Sheet = new("flotsam") { Zoom = 1.3f };

    static readonly (string Material, string[] Names)[] found =
    [
        ("Paper", ["newspaper", "box", "egg box", "letter", "paper bag"]),
        ("Plastic", ["water bottle", "broken duck", "toothbrush", "yoghurt cup", "canister"]),
        ("Glass", ["jam jar", "milk bottle", "marble", "vase", "pickle jar"]),
        ("Metal", ["drink can", "key", "spoon", "food tin", "old pot"]),
        ("Food", ["apple core", "banana peel", "fish bone", "egg shell", "carrot top"]),
    ];

    static readonly (string Name, string Paper)[] colours =
    [
        ("Red", Crayon.Red),
        ("Green", Crayon.Green),
        ("Blue", Crayon.Blue),
        ("Purple", Crayon.Purple),
    ];

    static readonly (string Name, string Material)[] painted =
    [
        ("paper cup", "Paper"),
        ("shampoo", "Plastic"),
        ("toothbrush", "Plastic"),
        ("drink can", "Metal"),
        ("yoghurt cup", "Plastic"),
    ];

    // Nobody has painted these, and they are made of something else, and yet a child calls them so.
    static readonly (string Value, string[] Names)[] seeming =
    [
        ("Red", ["apple core", "drink can", "jam jar", "letter", "yoghurt cup"]),
        ("Green", ["canister", "carrot top", "food tin", "jam jar", "marble", "pickle jar", "toothbrush"]),
        ("Blue", ["canister", "food tin", "marble", "water bottle"]),
        ("Purple", ["egg box", "old pot", "vase"]),
        ("Food", ["jam jar", "milk bottle", "pickle jar"]),
    ];

    static readonly IReadOnlyList<Trash> all =
    [
        .. from kind in found
        from name in kind.Names
        select new Trash(
            name,
            kind.Material,
            "",
            Sheet.Add(name, c => TrashDrawings.Draw(c, name, 0, 0), lift: 6),
            [.. seeming.Where(look => look.Names.Contains(name)).Select(look => look.Value)]
        ),
        .. from colour in colours
        from thing in painted
        let name = thing.Name
        select new Trash(
            $"{colour.Name} {name}",
            "",
            colour.Name,
            Sheet.Add($"{colour.Name} {name}", c => TrashDrawings.Draw(c, name, 0, 0, colour: colour.Paper), lift: 6),
            thing.Material
        ),
    ];

    static readonly Dictionary<string, Sprite> drops = colours.ToDictionary(
        colour => colour.Name,
        colour => Sheet.Add($"{colour.Name} drop", c => DrawDrop(c, colour.Paper), lift: 3)
    );

    public static bool Has(string value) => all.Any(trash => trash.Is(value));

    /// <param name="beside">What else is sorted: nothing that would do there, too.</param>
    public static Trash Any(string value, params IEnumerable<string> beside) =>
        Chance.Pick([.. all.Where(trash => trash.Is(value) && !beside.Intersect(trash.Resembles).Any())]);

    public static Trash AnyBut(params IReadOnlyList<string> values) =>
        Chance.Pick([
            .. all.Where(trash =>
                trash.Colour == "" && !values.Any(trash.Is) && !values.Intersect(trash.Resembles).Any()
            ),
        ]);

    /// <summary>What a sign shows: the thing itself, two things of the same stuff, or a drop of paint.</summary>
    public static IReadOnlyList<Sprite> SignOf(string value) =>
        drops.TryGetValue(value, out var drop)
            ? [drop]
            : [.. all.Where(trash => trash.Is(value)).Take(2).Select(trash => trash.Picture)];

    static void DrawDrop(SKCanvas c, string paper)
    {
        c.Cut(
            D("M0 -104 C28 -66 46 -48 46 -28 C46 -8 26 4 0 4 C-26 4 -46 -8 -46 -28 C-46 -48 -28 -66 0 -104Z"),
            paper,
            4
        );
        c.Fill(Oval(-16, -34, 9, 15), Colour.Cream, .7f);
    }
}
