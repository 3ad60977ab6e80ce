using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;
using Zadarid.GameData.Zeridodoz;

namespace Corvanta.Zadarid.Worlds;

/// <summary>An island of rubbish. Whoever has sorted all of it finds a green one in its place.</summary>
[Scene("WorldZeridodoz")]
public sealed class RubbishIsland() : WorldScreenController(IsClean ? clean : dirty, "ZeridodozIntro")
{
    static readonly WorldPicture dirty = new(RubbishIslandWorld.Scene(false), flying: ["gull", "newspaper planes"]);
    static readonly WorldPicture clean = new(
        RubbishIslandWorld.Scene(true),
        " clean",
        flying: ["gull", "newspaper planes"]
    );

    protected override string Air => "shore-loop";

    static bool IsClean =>
        DataSystem.IsChildProfileInitialized
        && ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<ZeridodozGameData>().IsZeridodozCompleted;

    protected override void Cast()
    {
        When("gull", () => Roam("gull", 4, (900, 400), (1500, 300), (600, 250)));
        When("crab with a tin house", () => Glide("crab with a tin house", 560, seconds: 5));
        When("guitar made of a tin", () => Dance("gull", "crab with a tin house", "left heap", "right heap"));
        if (IsClean)
            When("left heap", () => Throw(ParticleKind.Leaves, "left heap"));
        else
        {
            When("left heap", () => Hop("left heap", 3, 0.6f));
            When("right heap", () => Shake("right heap"));
            When("newspaper planes", () => Roam("newspaper planes", 4, (1000, 300), (400, 450), (900, 600)));
        }
        When("top of the island", () => Wake("left heap", "right heap"));
    }
}
