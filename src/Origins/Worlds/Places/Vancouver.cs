/*
 * Sets up the Vancouver scene under steady rain. Cast registers the happenings by name and keeps
 * two combined ones, Leap and Pour, as local functions, which start several effects at once.
 */
using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>A town between mountains and sea. It rains, and nobody minds.</summary>
[Scene("WorldCanadaVancouver")]
public sealed class Vancouver() : WorldScreenController(picture, "GameVodudAdar&TheVirus")
{
    static readonly WorldPicture picture = new(VancouverWorld.Scene);

    protected override string Air => "shore-loop";

    protected override Vector2 FreePlace => Screen.Spot(1490, 650);

    protected override void Cast()
    {
        Falling(Weather.Rain);
        When("rain clouds", () => Pour("rain clouds"));
        When("raccoon", () => Hop("raccoon", 3), () => Throw(ParticleKind.Splash, "raccoon"));
        // Taps take turns between the jump and a glide of 700 pixels to the left and back.
        When("orca", () => Leap(), () => Glide("orca", -700, seconds: 5));
        When(
            "cherry tree",
            () => Throw(ParticleKind.Leaves with { Colours = [Colour.Rose], Burst = 26 }, "cherry tree")
        );
        When("steam clock", () => Throw(ParticleKind.Dust with { Burst = 18 }, "steam clock"), () => Wake("towers"));
        When("towers", () => Throw(ParticleKind.Stars, "towers"));
        When("sushi boat", () => Glide("sushi boat", 300, seconds: 4));

        // Within Cast this name hides the inherited Leap that takes a thing and stands. One hop, 3
        // high, lasts 0.42 seconds.
        Beat Leap() => Wait.All(Hop("orca", 1, 3), Throw(ParticleKind.Splash with { Burst = 30 }, "orca"));
        // Wake returns after a frame, so Pour does not wait for the raccoon, which is surprised
        // 0.22 seconds later.
        Beat Pour(string cloud) =>
            Wait.All(
                Throw(ParticleKind.Splash with { Burst = 60, Area = new(12, 1), Speed = (0, 1) }, cloud),
                Wake("raccoon")
            );
    }
}
