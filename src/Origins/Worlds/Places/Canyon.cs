using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>Between red rocks. Each sound comes back from the other side.</summary>
[Scene("WorldUSACanyons")]
public sealed class Canyon() : WorldScreenController(picture, "GameRacer")
{
    static readonly WorldPicture picture = new(CanyonWorld.Scene, flying: ["bighorn sheep", "condor"]);

    protected override string Air => "desert-loop";

    protected override Vector2 FreePlace => Screen.Spot(1230, 665);

    protected override void Cast()
    {
        Drifting(Weather.Sand, new(-60, 500));
        When("condor", () => Roam("condor", 7, (700, 250), (1300, 450), (1700, 150), (900, 120)));
        When(
            "bighorn sheep",
            () => Leap("bighorn sheep", (-460, -88), (-1110, -36), (-460, -88)),
            () => Hop("bighorn sheep")
        );
        When("tunnel", () => Wake("bighorn sheep", "condor"));
        When("banjo", () => Dance("cactus", "banjo", "bighorn sheep"));
        When("cactus", () => Throw(ParticleKind.Stars, "cactus"));
        When("river raft", () => Glide("river raft", 60, 160, 4));
    }
}
