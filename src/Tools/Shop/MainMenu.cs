using Corvanta.OriginDataSystem;
using Corvanta.Tools;

namespace Corvanta.ShoppingGame;

/// <summary>The shop of either country, at any level. After the last one, the tables begin anew.</summary>
[Scene("MainMenu"), NeedsClassicChild]
public sealed class MainMenu()
    : TestersMenu(
        "Level",
        least: 1,
        most: 30,
        unit: "",
        ("In pounds", "GameShopping_UK"),
        ("In dollars", "GameShopping_USA")
    )
{
    protected override void Open(string scene, int chosen) => ClassicLevel.Open(scene, chosen);
}
