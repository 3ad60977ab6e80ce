using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>On the moon. Whatever hops comes down again, but later.</summary>
[Scene("WorldMoon")]
public sealed class MoonStation() : WorldScreenController(picture, "GameVideZideOriginal")
{
    static readonly WorldPicture picture = new(MoonWorld.Scene);

    protected override string Air => "moon-loop";

    protected override Vector2 FreePlace => Screen.Spot(515, 620);

    protected override void Cast()
    {
        When("moon buggy", () => Float("moon buggy", 2), () => Cross("moon buggy", 5));
        When("crater mice", () => Float("crater mice", 1.5f));
        When("cheese", () => Wait.All(Float("cheese", 3), Wake("crater mice")));
        When("greenhouse", () => Throw(ParticleKind.Leaves with { Gravity = 0.3f, Lifetime = (3, 4) }, "greenhouse"));
        When(
            "star harp",
            () => Throw(ParticleKind.Stars with { Gravity = 0.4f, Lifetime = (3, 4), Burst = 18 }, "star harp")
        );
        When("earth", () => Glide("earth", -90, 40, 6));

        Beat Float(string thing, float height) => Hop(thing, 1, height, seconds: 3.6f);
    }
}
