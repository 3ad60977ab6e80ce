using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>A garden among bamboo. Its bells and lanterns answer each other.</summary>
[Scene("WorldChina")]
public sealed class BambooForest() : WorldScreenController(picture, "GameDivAdo")
{
    static readonly WorldPicture picture = new(ChinaWorld.Scene, flying: ["crane", "dragon kite"]);

    protected override string Air => "garden-loop";

    protected override Vector2 FreePlace => Screen.Spot(1015, 525);

    protected override void Cast()
    {
        Falling(Weather.Leaves([Colour.Leaf, "#CFE0A8"]));
        When("pagoda", () => Wake("lanterns", "dragon kite"));
        When("lanterns", () => Throw(ParticleKind.Sparkles, "lanterns"), () => Swing("lanterns", 7));
        When("dragon kite", () => Roam("dragon kite", 6, (1000, 150), (450, 500), (900, 700), (1700, 450)));
        When("crane", () => Dance("crane"), () => Roam("crane", 5, (700, 350), (1500, 300), (900, 500)));
        When("dumplings", () => Hop("dumplings", 2, 0.4f));
        When("pipa", () => Dance("crane", "dragon kite", "pipa"));
    }
}
