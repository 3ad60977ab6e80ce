namespace Corvanta.Stage.Tests;

/// <summary>The least that has a colour.</summary>
sealed class Lamp : Component, ITinted
{
    public Rgba Colour { get; set; } = Rgba.White;
}
