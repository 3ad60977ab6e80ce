/*
 * Sets up the Rio beach scene and hands the base class its picture and game. Cast ties happenings
 * to the things by name; where a thing has two, its taps bring another one each time. The drum and
 * the tambourine share one local function, Parade, so both start the same dance.
 */
using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>The beach of Rio. One drum, and everybody is in the parade.</summary>
[Scene("WorldBrazil")]
public sealed class Rio() : WorldScreenController(picture, "GameStamper")
{
    static readonly WorldPicture picture = new(RioWorld.Scene, flying: ["football", "tambourine"]);

    protected override string Air => "shore-loop";

    protected override Vector2 FreePlace => Screen.Spot(1750, 670);

    protected override void Cast()
    {
        When("drum", () => Parade("drum"));
        When(
            "tambourine",
            () => Parade("tambourine"),
            () => Roam("tambourine", 2.5f, (1100, 1080), (500, 1080), (1000, 1060))
        );
        When(
            "football",
            () => Roam("football", 3, (900, 300), (1400, 800), (500, 350), (300, 900)),
            () => Hop("football", 5, 2)
        );
        // Wake staggers its things by 0.22 seconds: the football is surprised after 0.22 and the
        // stall after 0.44.
        When("marmoset", () => Hop("marmoset", 3, 1.4f), () => Wake("football", "coconut stall"));
        When("coconut stall", () => Hop("coconut stall", 2, 0.3f));
        When("sailing boat", () => Glide("sailing boat", 420, seconds: 5));
        When("cable car", () => Throw(ParticleKind.Sparks, "cable car"));

        // The dance takes 2.8 seconds, with neighbours in the list leaning opposite ways; the
        // confetti flies from whichever thing was tapped.
        Beat Parade(string leader) =>
            Wait.All(
                Dance("drum", "tambourine", "marmoset", "coconut stall", "sailing boat"),
                Throw(ParticleKind.Confetti, leader)
            );
    }
}
