/*
 * Sets up the Zulu village scene and registers its happenings by name. The huts pass a surprise on
 * to one another through Wake, while the other things move, dance or throw particles.
 */
using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>A village of round huts. One door after the other opens for a guest.</summary>
[Scene("WorldSouthAfricaZulu")]
public sealed class ZuluVillage() : WorldScreenController(picture, "ZoraZovezOdu_Tribal")
{
    static readonly WorldPicture picture = new(ZuluWorld.Scene);

    protected override string Air => "hills-loop";

    protected override Vector2 FreePlace => Screen.Spot(385, 560);

    protected override void Cast()
    {
        // The far huts follow after 0.22 seconds and the second hut after 0.44.
        When("hut", () => Wake("far huts", "second hut"));
        When("second hut", () => Wake("hut"));
        When("far huts", () => Throw(ParticleKind.Dust, "far huts"));
        // Taps alternate: a glide of 2 seconds each way, then two hops in 0.84 seconds.
        When("cow", () => Glide("cow", 180, seconds: 4), () => Hop("cow", 2));
        When(
            "bead cloth",
            () => Throw(ParticleKind.Confetti with { Shapes = [PaperBits.Dot], Burst = 36 }, "bead cloth")
        );
        When("clay pots and maize", () => Dance("clay pots and maize", "cow"));
        When("aloe", () => Throw(ParticleKind.Sparkles, "aloe"));
    }
}
