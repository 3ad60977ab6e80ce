namespace Corvanta.Games.Runners.JumpRun;

/// <summary>The badges of all runs: who is running.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Gingerbread Jump.png")]
    public static GameIcon GingerbreadJump { get; } =
        Of("Gingerbread Jump", Colour.Coral, "#F6E2B0", Cookie.Ginger, 218);

    [BuiltIn("Game Icons/Gingerbread Pattern.png")]
    public static GameIcon GingerbreadPattern { get; } =
        Of("Gingerbread Pattern", Colour.Rose, "#BFE3D4", Cookie.Baker, 232);

    [BuiltIn("Game Icons/Pirate Jump.png")]
    public static GameIcon PirateJump { get; } = Of("Pirate Jump", Colour.Teal, "#F3D79C", Cookie.Captain, 206);

    [BuiltIn("Game Icons/Leprechaun Jump.png")]
    public static GameIcon LeprechaunJump { get; } = Of("Leprechaun Jump", Colour.Moss, "#F7E08E", Clover.Front, 200);

    [BuiltIn("Game Icons/Snowman Jump.png")]
    public static GameIcon SnowmanJump { get; } = Of("Snowman Jump", Colour.Egg, "#7FA6CC", Flurry.Front, 190);

    [BuiltIn("Game Icons/Farm Jump.png")]
    public static GameIcon FarmJump { get; } = Of("Farm Jump", Colour.Leaf, "#F7DDA0", Hen.Front, 130, 1.32f);

    static GameIcon Of(string game, string rim, string sky, Puppet runner, float feet, float size = .86f) =>
        new(game, rim, sky, c => runner.Draw(c, 0, feet, size, Faces.Mood("happy", "open")));
}
