/*
 * Sets up the savanna scene, where most happenings reach beyond the thing tapped. Cast registers
 * them by name: the lion and the meerkats wake others, and the penny whistle makes four animals
 * dance.
 */
using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>The wide savanna. News travels fast from one end to the other.</summary>
[Scene("WorldSouthAfrica")]
public sealed class Savanna() : WorldScreenController(picture, "GameDuzOzo")
{
    static readonly WorldPicture picture = new(SavannaWorld.Scene);

    protected override string Air => "summer-loop";

    protected override Vector2 FreePlace => Screen.Spot(390, 590);

    protected override void Cast()
    {
        Drifting(Weather.Sand, new(-60, 800));
        // Both start together. The zebras leave on the right, jump to the left side and are home
        // after 3.4 seconds.
        When("elephant", () => Wait.All(Shake("elephant", 4), Cross("zebras", 3.4f)));
        When("zebras", () => Cross("zebras", 3.4f));
        When("lion", () => Wake("meerkats", "elephant"), () => Throw(ParticleKind.Dust, "lion"));
        When("meerkats", () => Wake("weaver nests", "lion"));
        When("weaver nests", () => Swing("weaver nests"));
        When("penny whistle", () => Dance("elephant", "meerkats", "zebras", "lion"));
    }
}
