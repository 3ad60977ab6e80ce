/*
 * Holds the recipes that AreaGenerator turns into areas. The first ten show one theme each, as
 * drawn; the other twenty dye a theme with papers, and nearly all borrow hills, ground or guests
 * from another. Since the place in the list is the seed, a new recipe belongs at the end: put in
 * between, it would give all later areas another layout and other records.
 */
using Corvanta.Look.Areas;
using static Corvanta.MissionArea.Drift;

namespace Corvanta.MissionArea;

/// <summary>The thirty areas. A place in this list is an area's seed, and what children's records know it by.</summary>
public static class Atlas
{
    /// <summary>
    /// Static fields are filled from top to bottom, so the themes have to stand above Areas; below
    /// it, the recipes would be given null.
    /// </summary>
    static readonly AreaTheme forest = Forest.World;
    static readonly AreaTheme shore = Seashore.World;
    static readonly AreaTheme village = Village.World;
    static readonly AreaTheme snow = SnowHills.World;
    static readonly AreaTheme market = Market.World;
    static readonly AreaTheme garden = LanternGarden.World;
    static readonly AreaTheme desert = Desert.World;
    static readonly AreaTheme railway = Railway.World;
    /// <summary>
    /// As a ground, this one changes the layout: the generator puts rafts into the open spots and
    /// moves the small bits to the far edge. That holds for the three recipes with harbour as their
    /// theme, but not for "toys on the beach", which takes only its hills from here.
    /// </summary>
    static readonly AreaTheme harbour = Harbour.World;
    static readonly AreaTheme toys = ToyMeadow.World;

    /// <summary>
    /// The papers must be three words with single spaces between; with fewer, making the generator
    /// fails, not this list. A family that does not exist raises no error: its layer just stays as
    /// drawn. In "egg - -" only the sky is dyed. Weather holds by day, as every night area gets
    /// fireflies.
    /// </summary>
    public static IReadOnlyList<AreaRecipe> Areas { get; } =
    [
        new("forest", forest) { Weather = Leaves },
        new("seashore", shore),
        new("village street", village),
        new("snowy hills", snow) { Weather = Snow },
        new("market square", market) { Weather = Streamers },
        new("lantern garden", garden) { Weather = Fireflies },
        new("desert caravan", desert),
        new("mountain railway", railway),
        new("harbour", harbour),
        new("toy meadow", toys) { Weather = Bubbles },
        new("autumn wood", forest, "marigold coral marigold") { Guest = market, Weather = Leaves },
        new("palm island", shore, "coral lilac rose") { Guest = desert },
        new("mountain village", village, "egg - -")
        {
            Hills = railway,
            Ground = toys,
            Guest = forest,
        },
        new("winter town", snow, "rose egg -")
        {
            Hills = village,
            Guest = village,
            Weather = Snow,
        },
        new("fair in the meadow", market, "egg leaf -")
        {
            Hills = toys,
            Ground = forest,
            Guest = toys,
            Weather = Streamers,
        },
        new("blossom garden", garden, "egg rose leaf") { Hills = forest, Weather = Petals },
        new("oasis", desert, "marigold egg -")
        {
            Hills = garden,
            Ground = shore,
            Guest = garden,
        },
        new("canyon line", railway, "marigold coral kraft") { Guest = desert },
        new("harbour town", harbour, "egg - -") { Hills = village, Guest = village },
        new("toys on the beach", toys, "marigold - marigold")
        {
            Hills = harbour,
            Ground = desert,
            Guest = shore,
            Weather = Bubbles,
        },
        new("winter wood", forest, "lilac lapis -")
        {
            Ground = snow,
            Guest = snow,
            Weather = Snow,
        },
        new("mountain lake", shore, "rose lilac egg") { Hills = snow, Guest = forest },
        new("seaside promenade", village, "lilac - marigold") { Hills = shore, Guest = shore },
        new("sugar hills", snow, "egg rose rose")
        {
            Hills = toys,
            Guest = toys,
            Weather = Snow,
        },
        new("bazaar", market, "egg coral -") { Ground = desert, Guest = desert },
        new("tea terraces", garden, "marigold moss teal")
        {
            Hills = desert,
            Guest = forest,
            Weather = Petals,
        },
        new("violet dunes", desert, "rose plum lilac") { Weather = Fireflies },
        new("forest line", railway, "egg marigold teal")
        {
            Hills = forest,
            Guest = forest,
            Weather = Leaves,
        },
        new("ice harbour", harbour, "lilac - lapis")
        {
            Hills = snow,
            Guest = snow,
            Weather = Snow,
        },
        new("toy town", toys, "rose lilac egg")
        {
            Hills = market,
            Ground = village,
            Guest = village,
            Weather = Streamers,
        },
    ];
}
