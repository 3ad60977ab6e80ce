namespace Corvanta.Games.Town.Shop;

/// <summary>What Pellix says before the child goes into the shop.</summary>
public enum PellixLines
{
    // Filled in by authoring/lines/make.
    LetsGoShopping = 0,
}
