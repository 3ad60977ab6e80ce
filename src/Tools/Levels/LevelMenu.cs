using Corvanta.OriginDataSystem;

namespace Corvanta.Tools;

/// <summary>Classic games with levels of their own, at any of them.</summary>
[Scene("LevelMenu"), NeedsClassicChild]
public sealed class LevelMenu()
    : TestersMenu(
        "Level",
        least: 1,
        most: 40,
        unit: "",
        ("Panda", "GameDivAdo"),
        ("Giraffes", "GameDuzOzo"),
        ("Rubbish island", "DiviDeduruduv")
    )
{
    protected override void Open(string scene, int chosen) => ClassicLevel.Open(scene, chosen);
}
