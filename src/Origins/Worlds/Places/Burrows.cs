using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>Under the ground, where the neighbours knock on each other's walls.</summary>
[Scene("WorldUnderground")]
public sealed class Burrows() : WorldScreenController(picture, "GameWormy")
{
    static readonly WorldPicture picture = new(UndergroundWorld.Scene);

    protected override string Air => "room-loop";

    protected override Vector2 FreePlace => Screen.Spot(1405, 322);

    protected override float SizeOfGuest => 0.8f;

    protected override void Cast()
    {
        When("mole's room", () => Wake("badger"));
        When("badger", () => Wake("mole's room"));
        When("ants' larder", () => Throw(ParticleKind.Leaves with { Gravity = 2 }, "ants' larder"));
        When("vegetables", () => Glide("vegetables", 0, -90), () => Hop("vegetables", 2, 0.4f));
        When("tree root", () => Wait.All(Throw(ParticleKind.Splash, "tree root"), Wake("vegetables")));
        When("fossil", () => Throw(ParticleKind.Dust, "fossil"));
        When("gems", () => Throw(ParticleKind.Sparkles with { Rate = 40 }, "gems"));
    }
}
