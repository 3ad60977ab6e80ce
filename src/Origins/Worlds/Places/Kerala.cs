using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>The quiet waters of Kerala, until the drum calls the boats to race.</summary>
[Scene("WorldIndiaKerala")]
public sealed class Kerala() : WorldScreenController(picture, "GameDibbaa")
{
    static readonly WorldPicture picture = new(KeralaWorld.Scene, flying: ["kingfisher"]);

    protected override string Air => "sea-loop";

    protected override Vector2 FreePlace => Screen.Spot(850, 535);

    protected override void Cast()
    {
        When("chenda drum", () => Wait.All(Cross("snake boat", 3), Dance("chenda drum", "otter")));
        When("snake boat", () => Cross("snake boat", 4, toTheLeft: true));
        When("otter", () => Splash("otter"), () => Glide("otter", -320, seconds: 4));
        When("kingfisher", () => Roam("kingfisher", 3, (1150, 1000), (1000, 700), (1300, 500)));
        When("fishing net", () => Throw(ParticleKind.Splash, "fishing net"));
        When("meal on a banana leaf", () => Hop("meal on a banana leaf", 2, 0.3f));

        Beat Splash(string swimmer) => Wait.All(Hop(swimmer, 2, 0.9f), Throw(ParticleKind.Splash, swimmer));
    }
}
