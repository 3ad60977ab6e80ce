/*
 * Sets up the reef scene: its looping sound, the free spot and what goes with each thing's
 * surprise. Cast starts the bubbles and fills the elements' answers through When, which looks
 * things up by name, so each name must match one in the scene.
 */
using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>Under the sea. Here everything swims its rounds.</summary>
[Scene("WorldAustraliaReef")]
public sealed class Reef() : WorldScreenController(picture, "GameTurtleSwim")
{
    static readonly WorldPicture picture = new(ReefWorld.Scene, flying: ["manta ray", "small fish"]);

    protected override string Air => "sea-loop";

    protected override Vector2 FreePlace => Screen.Spot(1725, 555);

    protected override void Cast()
    {
        Rising(Weather.Bubbles);
        // Roam takes pixels from the upper left and adds home at both ends, so the ray swims a
        // closed round through these four spots in 6 seconds.
        When("manta ray", () => Roam("manta ray", 6, (1650, 500), (900, 640), (250, 380), (600, 150)));
        When("small fish", () => Roam("small fish", 3, (400, 250), (900, 500), (1300, 300)), () => Dance("small fish"));
        When("anemone", () => Throw(ParticleKind.Bubbles, "anemone"));
        When("octopus", () => Throw(ParticleKind.Bubbles, "octopus"), () => Wake("giant clam"));
        When("giant clam", () => Throw(ParticleKind.Stars, "giant clam"));
        When("sea fans", () => Dance("sea fans", "anemone"));
    }
}
