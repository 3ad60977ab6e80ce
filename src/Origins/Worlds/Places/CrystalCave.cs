using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>A cave that answers. What the blue crystals say, the pink ones say after them.</summary>
[Scene("WorldUndergroundCave")]
public sealed class CrystalCave() : WorldScreenController(picture, "GameBatRacer")
{
    static readonly WorldPicture picture = new(CaveWorld.Scene, flying: ["little bats"]);

    protected override string Air => "night-loop";

    protected override Vector2 FreePlace => Screen.Spot(640, 845);

    protected override void Cast()
    {
        Drifting(Weather.Fireflies, new(960, 500));
        When("blue crystals", () => Echo("celesta-note", "pink crystals"));
        When("pink crystals", () => Echo("celesta-note", "glow-worms"));
        When("stone chimes", () => Wake("blue crystals", "pink crystals"));
        When("glow-worms", () => Throw(ParticleKind.Sparkles with { Rate = 50, Area = new(9, 2) }, "glow-worms"));
        When("little bats", () => Roam("little bats", 4, (1300, 500), (700, 300), (400, 600)));
        When("cave newt", () => Glide("cave newt", -260, seconds: 4));
        When("mushrooms", () => Hop("mushrooms", 3, 0.4f));
        When("lantern", () => Throw(ParticleKind.Sparkles, "lantern"));

        Beat Echo(string note, string other) => Wait.All(Sound(note), Wake(other));
    }
}
