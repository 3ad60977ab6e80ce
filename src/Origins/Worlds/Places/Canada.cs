using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>A winter lake at dusk. When the fiddle plays, the whole shore dances.</summary>
[Scene("WorldCanada")]
public sealed class Canada() : WorldScreenController(picture, "GameDamBeavers")
{
    static readonly WorldPicture picture = new(CanadaWorld.Scene, flying: ["loon"]);

    protected override string Air => "hills-loop";

    protected override Vector2 FreePlace => Screen.Spot(420, 400);

    protected override void Cast()
    {
        Falling(Weather.Snow);
        When("fiddle", () => Dance("moose", "loon", "pancakes", "fiddle"));
        When("northern lights", () => Throw(ParticleKind.Stars with { Burst = 24 }, "northern lights"));
        When("moose", () => Throw(ParticleKind.Dust, "moose"));
        When("maple tree", () => Throw(ParticleKind.Leaves with { Colours = [Colour.Coral] }, "maple tree"));
        When("pancakes", () => Hop("pancakes"), () => Wake("moose"));
        When("loon", () => Roam("loon", 4, (1100, 800), (1500, 420), (700, 330), (250, 700)));
    }
}
