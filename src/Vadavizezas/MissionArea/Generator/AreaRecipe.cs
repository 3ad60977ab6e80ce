using Corvanta.Look.Areas;
using static Corvanta.MissionArea.ColorRules;

namespace Corvanta.MissionArea;

/// <summary>What the generator makes an area from. What is not said is as its theme has it.</summary>
/// <param name="Papers">The colour families of sky, hills and ground, with spaces between; "-" keeps a layer as drawn.</param>
public sealed record AreaRecipe(string Name, AreaTheme Theme, string Papers = "- - -")
{
    public AreaTheme Hills { get; init; } = Theme;
    public AreaTheme Ground { get; init; } = Theme;

    /// <summary>Some of its pieces stand among the theme's own.</summary>
    public AreaTheme? Guest { get; init; }

    public ParticleKind? Weather { get; init; }

    /// <summary>Each piece at its x, for an area laid out by hand. Without any, the generator chooses and places them.</summary>
    public IReadOnlyList<(Piece Piece, AreaTheme Theme, float X)> Places { get; init; } = [];

    /// <summary>Where somebody stands: no flower or toy lies there.</summary>
    public IReadOnlyList<float> Stops { get; init; } = [];

    /// <summary>A layer that stays as drawn asks for a family that there is not, and so gets no paper.</summary>
    public ColorRules Rules
    {
        get
        {
            var families = Papers.Split(' ').Select(family => "+" + family).ToArray();
            return new ColorRules(
                new Rule("Base", new(Intensity: "+deep", HUE: "+plum")),
                new Rule("BaseGradientTop", new(families[0], Intensity: "+soft")),
                new Rule("BaseGradientBottom", new("+rose,+marigold", Intensity: "+pale")),
                new Rule("Ground", new(families[2], Intensity: "+soft")),
                new Rule("ForegroundBottom", new(Intensity: "+faint")),
                new Rule("Background1", new(families[1], Intensity: "+soft")),
                new Rule("Midground", new(Intensity: "+faint", Extra: "-GroundColor")),
                new Rule("MidgroundPattern", new(families[2], Intensity: "+full"))
            );
        }
    }
}
