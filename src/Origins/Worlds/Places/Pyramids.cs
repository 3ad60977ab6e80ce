using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>By the Nile. The boats go with the wind, and the cat decides who may dance.</summary>
[Scene("WorldEgypt")]
public sealed class Pyramids() : WorldScreenController(picture, "GameEgyptianPyramids")
{
    static readonly WorldPicture picture = new(EgyptWorld.Scene, flying: ["ibis"]);

    protected override string Air => "desert-loop";

    protected override Vector2 FreePlace => Screen.Spot(415, 485);

    protected override void Cast()
    {
        Drifting(Weather.Sand, new(-60, 600));
        When("felucca", () => Glide("felucca", 560, seconds: 6));
        When("hippo", () => Dive("hippo"), () => Glide("hippo", -220, seconds: 4));
        When("ibis", () => Roam("ibis", 4.5f, (1000, 450), (500, 250), (1100, 180)));
        When("cat", () => Wake("ibis", "hippo"), () => Hop("cat", 2));
        When("lute", () => Dance("cat", "ibis", "lute"));
        When("date palms", () => Shake("date palms", 2));
        When("sphinx", () => Throw(ParticleKind.Dust with { Burst = 24 }, "sphinx"));

        Beat Dive(string swimmer) => Wait.All(Glide(swimmer, 0, 130), Throw(ParticleKind.Splash, swimmer));
    }
}
