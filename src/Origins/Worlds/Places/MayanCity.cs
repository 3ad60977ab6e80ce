using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>An old town in the forest. When the flutes play, the bird of the kings comes down.</summary>
[Scene("WorldMexicoMayan")]
public sealed class MayanCity() : WorldScreenController(picture, "ZoraZovezOdu_Mayan")
{
    static readonly WorldPicture picture = new(MayanWorld.Scene, flying: ["quetzal"]);

    protected override string Air => "summer-loop";

    protected override Vector2 FreePlace => Screen.Spot(1460, 480);

    protected override void Cast()
    {
        Falling(Weather.Leaves([Colour.Moss, Colour.Leaf]));
        When("clay flutes", () => Roam("quetzal", 5, (800, 500), (700, 850), (450, 500)));
        When("quetzal", () => Roam("quetzal", 5, (900, 150), (1600, 350), (1000, 550)));
        When("jaguar", () => Hop("jaguar", 2, 1.4f), () => Throw(ParticleKind.Hearts, "jaguar"));
        When("iguana", () => Glide("iguana", -520, seconds: 2.4f));
        When("cacao tree", () => Shake("cacao tree", 3));
        When("pyramid", () => Throw(ParticleKind.Stars with { Burst = 24 }, "pyramid"));
    }
}
