using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>Green hills, where the sheep have learned to dance to the bagpipes.</summary>
[Scene("WorldUK")]
public sealed class Countryside() : WorldScreenController(picture, "GameAirDrop")
{
    static readonly WorldPicture picture = new(BritainWorld.Scene);

    protected override string Air => "meadow-loop";

    protected override Vector2 FreePlace => Screen.Spot(1400, 465);

    protected override void Cast()
    {
        When("bagpipes", () => Dance("sheep", "hedgehog", "bagpipes", "tea table"));
        When("sheep", () => Hop("sheep", 3, 0.9f));
        When("hedgehog", () => Cross("hedgehog", 4));
        When("far train", () => Wait.All(Glide("far train", -260, seconds: 5), Throw(ParticleKind.Dust, "far train")));
        When("telephone", () => Wake("cottage"), () => Shake("telephone", 3));
        When("cottage", () => Throw(ParticleKind.Dust, "cottage"));
        When("tea table", () => Hop("tea table", 2, 0.3f));
        When("castle ruin", () => Throw(ParticleKind.Stars, "castle ruin"));
    }
}
