using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>A street in which each house has a voice, and the piñata is never empty.</summary>
[Scene("WorldMexico")]
public sealed class MexicanStreet() : WorldScreenController(picture, "GameBarrio")
{
    static readonly WorldPicture picture = new(MexicoWorld.Scene);

    protected override string Air => "street-loop";

    protected override Vector2 FreePlace => Screen.Spot(1690, 400);

    protected override void Cast()
    {
        When("pink house", () => Sing("string-pluck-1", "yellow house"));
        When("yellow house", () => Sing("string-pluck-2", "lilac house"));
        When("lilac house", () => Sing("string-pluck-3", "orange house"));
        When("orange house", () => Sing("string-pluck-4", "banners"));
        When(
            "piñata",
            () => Swing("piñata"),
            () => Throw(ParticleKind.Confetti with { Direction = (200, 340), Speed = (3, 9) }, "piñata")
        );
        When(
            "banners",
            () => Throw(ParticleKind.Confetti with { Burst = 40, Area = new(12, 1), Speed = (0, 2) }, "banners")
        );
        When("taco cart", () => Cross("taco cart", 4), () => Hop("taco cart", 2, 0.3f));
        When("guitar", () => Dance("dog", "maracas", "cactus", "guitar", "taco cart"));
        When("dog", () => Hop("dog", 3), () => Cross("dog", 3, toTheLeft: true));
        When("maracas", () => Shake("maracas", 14));
        When("cactus", () => Throw(ParticleKind.Stars, "cactus"));

        Beat Sing(string note, string next) => Wait.All(Sound(note), Wake(next));
    }
}
