using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>New York. Everybody is in a hurry, except when the saxophone plays.</summary>
[Scene("WorldUSA")]
public sealed class NewYork() : WorldScreenController(picture, "GameShopping_USA")
{
    static readonly WorldPicture picture = new(CityWorld.Scene, flying: ["pigeons"]);

    protected override string Air => "street-loop";

    protected override Vector2 FreePlace => Screen.Spot(990, 615);

    protected override void Cast()
    {
        When("taxi", () => Hop("taxi", 2, 0.3f), () => Cross("taxi", 3));
        When("pigeons", () => Roam("pigeons", 4, (1300, 500), (700, 250), (1600, 300)));
        When(
            "fire hydrant",
            () =>
                Wait.All(
                    Throw(ParticleKind.Splash with { Burst = 50, Speed = (6, 12) }, "fire hydrant"),
                    Wake("pigeons")
                )
        );
        When("saxophone", () => Dance("taxi", "pretzel cart", "pigeons", "saxophone"));
        When("pretzel cart", () => Hop("pretzel cart", 2, 0.3f));
        When("water tower", () => Throw(ParticleKind.Splash with { Burst = 26 }, "water tower"));
        When("towers", () => Throw(ParticleKind.Stars with { Area = new(8, 3), Burst = 24 }, "towers"));
    }
}
