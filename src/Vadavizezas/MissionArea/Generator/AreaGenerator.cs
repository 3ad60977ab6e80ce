/*
 * Turns a recipe and a seed into the data of one area. Initialize first chooses the papers, then
 * the pieces, either from the recipe's own places or by the dice, and last sets up the layers from
 * sky to tufts. Base and ground papers are kept in fields, as the colour rules of later roles can
 * lean on them. Dice and papers change with use, so a second Initialize on the same generator
 * would not repeat the first.
 */
using Corvanta.Look.Areas;

namespace Corvanta.MissionArea;

/// <summary>
/// Makes an area from a recipe: chooses its papers and pieces, and lays them out. It throws its own dice and touches no
/// stage, so the same seed gives the same area on any thread.
/// </summary>
public sealed partial class AreaGenerator(AreaRecipe recipe, int seed, bool isNight = false)
{
    const float BaseTotal = 10;
    const int Rows = 5;
    const int MidgroundColours = 5;
    /// <summary>
    /// A rule may have fewer than five different papers to give; this ends the search then.
    /// </summary>
    const int MostDraws = 100;

    // Depths: all of these share one sorting order.
    const float SkyZ = 8;
    const float HillsZ = 7;
    const float GroundZ = 6;
    const float LandZ = 5;

    /// <summary>
    /// Random must not be used by several threads at once, so the parallel queries leave it alone.
    /// </summary>
    readonly Random dice = new(seed);
    /// <summary>
    /// Each generator needs its own, since a rule can change the brightness of a paper in it.
    /// </summary>
    readonly ColorData papers = new();
    readonly ColorRules rules = recipe.Rules;
    ColorData.Colors? baseColour;
    ColorData.Colors? groundColour;

    public GeneratorData generatorData { get; init; } = new();

    public float LoopSize => generatorData.loopSize;
    public float GroundHeight => generatorData.baseRatio * BaseTotal;

    /// <summary>The heights of the five rows, the farthest first.</summary>
    public float[] MidYValues =>
        [.. Enumerable.Range(1, Rows).Select(row => CalculateBackY() - GroundHeight * row / Rows)];

    /// <summary>True if the same paper was chosen already, or two of its family.</summary>
    public static bool CheckColorExists(IReadOnlyList<ColorData.Colors> chosen, ColorData.Colors candidate) =>
        chosen.Any(each => each.H == candidate.H && each.S == candidate.S)
        || chosen.Count(each => each.HUE == candidate.HUE) >= 2;

    /// <summary>The far edge of the ground.</summary>
    public float CalculateBackY() => generatorData.bottomForegroundY + GroundHeight;

    public GeneratedAreaData Initialize()
    {
        // Has to come before the pieces: it sets baseColour, used below, and groundColour, which
        // the "Midground" rule avoids.
        var landscape = new LandscapeSheet(recipe.Name.Replace(' ', '-'), ChooseLandscape());
        var pieces = recipe.Places.Count > 0 ? PlaceByHand() : PlacePieces(ChooseElements(), ChooseMidgroundColours());
        // The members are filled in the order written. PlaceBits throws dice before the tufts do,
        // so swapping the two would change the area of every seed.
        return new GeneratedAreaData(recipe.Name, landscape)
        {
            GroundData =
            [
                Element(landscape.Base, 0, 0, SkyZ) with
                {
                    Scale = new Vector3(2 * LoopSize, 1, 1),
                    Color = baseColour!.Html,
                },
                Element(landscape.Frame, 0, 0, -1),
                Element(landscape.Sky, 0, 0, SkyZ),
                new SavedElementData("Ground") { ChildElements = Strips(landscape.Ground, GroundZ) },
            ],
            PatternData = Strips(landscape.Land, LandZ),
            BackgroundData = Strips(landscape.Hills, HillsZ, isMirrored: false),
            MidgroundData = [.. pieces.Select(piece => piece.Element), .. PlaceBits(landscape, pieces)],
            ForegroundData = PlaceTufts(landscape.Tuft, Choose("ForegroundBottom")?.Html ?? Rgba.White),
            OpenSpots = FindOpenSpots(pieces),
            Weather = isNight ? Drift.Fireflies : recipe.Weather,
        };
    }

    static SavedElementData Element(Sprite sprite, float x, float y, float z) =>
        new(sprite.Name) { Sprite = sprite, Position = new Vector3(x, y, z) };

    /// <summary>
    /// Until base and ground are chosen they go in as null, and a rule that leans on them is then
    /// not bound by them.
    /// </summary>
    ColorData.Colors? Choose(string role) => rules.GetColor(role, papers, dice, baseColour, groundColour);

    Landscape ChooseLandscape()
    {
        baseColour = Choose("Base");
        // The sky is dyed only if both papers are found. For a recipe with "-" as its first paper,
        // top is null and the sky stays as drawn.
        var (top, low) = (Choose("BaseGradientTop"), Choose("BaseGradientBottom"));
        groundColour = Choose("Ground");
        return new Landscape(recipe.Theme, recipe.Hills, recipe.Ground, isNight)
        {
            SkyColours = top == null || low == null ? null : (top.Html, low.Html),
            GroundDye = groundColour?.Html,
            HillsDye = Choose("Background1")?.Html,
            LandDye = Choose("MidgroundPattern")?.Html,
            Seed = seed,
        };
    }

    /// <summary>
    /// Gives one to five tints. Draws that repeat a paper or bring a third of one family are
    /// dropped, and white stands in if nothing was found, so PlacePieces has a colour to draw.
    /// </summary>
    List<Rgba> ChooseMidgroundColours()
    {
        var chosen = new List<ColorData.Colors>();
        for (var draw = 0; draw < MostDraws && chosen.Count < MidgroundColours; draw++)
            if (Choose("Midground") is { } paper && !CheckColorExists(chosen, paper))
                chosen.Add(paper);
        // Only a breath of it: the pieces have colours of their own.
        return [.. chosen.Select(paper => Rgba.Lerp(Rgba.White, paper.Html, 0.3f)).DefaultIfEmpty(Rgba.White)];
    }

    List<ElementsData> ChooseElements()
    {
        var guests = recipe.Guest is { } guest ? Shuffled(guest).Take(generatorData.guests).ToList() : [];
        // Two guests take the place of one own piece: with 4 guests, 2 of the theme's own stay
        // away.
        var own = Shuffled(recipe.Theme).SkipLast(guests.Count / 2);
        // The shuffling is done by now, so the threads need no dice. AsOrdered keeps the shuffled
        // order, which decides between equal scores in Next.
        return
        [
            .. own.Concat(guests)
                .ToList()
                .AsParallel()
                .AsOrdered()
                .Select(each => new ElementsData(each.Piece, each.Theme, recipe.Ground, isNight)),
        ];

        // Pieces that cannot stand on this recipe's ground are left out before the dice are
        // thrown.
        List<(Piece Piece, AreaTheme Theme)> Shuffled(AreaTheme theme) =>
            [
                .. theme
                    .Pieces.Where(piece => ElementsData.CanStand(piece, theme, recipe.Ground))
                    .OrderBy(_ => dice.Next())
                    .Select(piece => (piece, theme)),
            ];
    }

    List<SavedElementData> Strips(Sprite strip, float z, bool isMirrored = true)
    {
        const float width = LandscapeSheet.StripWidth / Screen.PixelsPerUnit;
        // Rounded up, so the strips reach at least to the right end. With strips 20 wide and
        // LoopSize 30, three stand at -20, 0 and 20. Every second one is flipped, so neighbours
        // meet at the same edge of the picture.
        var count = (int)MathF.Ceiling(2 * LoopSize / width);
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(i =>
                    Element(strip, (i + 0.5f) * width - LoopSize, 0, z) with
                    {
                        FlipX = isMirrored && i % 2 == 1,
                    }
                ),
        ];
    }
}
