using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>London. When the clock strikes, all that can hop hops.</summary>
[Scene("WorldUKLondonCity")]
public sealed class London() : WorldScreenController(picture, "GameShopping_UK")
{
    static readonly WorldPicture picture = new(LondonWorld.Scene, flying: ["raven"]);

    protected override string Air => "street-loop";

    protected override Vector2 FreePlace => Screen.Spot(560, 535);

    protected override void Cast()
    {
        When("clock tower", () => Wake("bus", "raven", "letter box"), () => Shake("clock tower", 2));
        When("bridge", () => Glide("river boat", -420, seconds: 6));
        When("river boat", () => Wake("bridge"), () => Glide("river boat", -420, seconds: 6));
        When("bus", () => Cross("bus", 4), () => Hop("bus", 2, 0.4f));
        When("raven", () => Roam("raven", 4, (500, 500), (1000, 250), (300, 300)));
        When(
            "letter box",
            () =>
                Throw(
                    ParticleKind.Confetti with
                    {
                        Shapes = [PaperBits.Strip],
                        Colours = [Colour.Cream],
                        Burst = 18,
                    },
                    "letter box"
                )
        );
        When("big wheel", () => Throw(ParticleKind.Stars, "big wheel"));
    }
}
