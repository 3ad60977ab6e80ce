namespace Corvanta.Games.Town.Shop;

/// <summary>What Pellix says before a child's first visit to the shop.</summary>
public enum PellixLines
{
    // Filled in by authoring/lines/make.
    LetsGoShopping = 0,
}
