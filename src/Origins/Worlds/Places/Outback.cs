using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>The red outback. Whoever laughs here is not alone for long.</summary>
[Scene("WorldAustralia")]
public sealed class Outback() : WorldScreenController(picture, "ZoraZovezOdu")
{
    static readonly WorldPicture picture = new(AustraliaWorld.Scene, flying: ["kookaburra"]);

    protected override string Air => "desert-loop";

    protected override Vector2 FreePlace => Screen.Spot(235, 575);

    protected override void Cast()
    {
        Drifting(Weather.Sand, new(-60, 700));
        When(
            "kookaburra",
            () => Wake("kangaroo", "koala", "emu"),
            () => Roam("kookaburra", 4, (900, 500), (1500, 250), (600, 300))
        );
        When("kangaroo", () => Cross("kangaroo", 4), () => Hop("kangaroo", 4, 1.6f));
        When("emu", () => Cross("emu", 2.6f, toTheLeft: true));
        When("koala", () => Throw(ParticleKind.Leaves, "koala"));
        When("wind pump", () => Throw(ParticleKind.Dust, "wind pump"), () => Wake("tin house"));
        When("accordion", () => Dance("kangaroo", "emu", "koala", "accordion"));
        When("tin house", () => Shake("tin house", 2));
    }
}
