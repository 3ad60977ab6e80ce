/*
 * Sets up the garden scene with its evening sound and a fall of coloured leaves. Cast ties the
 * happenings to the things by name, and the music links them: the sitar wakes the tabla, and both
 * can make the peacock dance.
 */
using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Zadarid.Worlds;

/// <summary>A garden at dusk, full of flowers and music.</summary>
[Scene("WorldIndia")]
public sealed class TajMahal() : WorldScreenController(picture, "GameMyReved")
{
    static readonly WorldPicture picture = new(IndiaWorld.Scene);

    protected override string Air => "evening-loop";

    protected override Vector2 FreePlace => Screen.Spot(335, 820);

    protected override void Cast()
    {
        // Falling lets them start just above the upper edge, in the middle.
        Falling(Weather.Leaves([Colour.Marigold, Colour.Coral]));
        When(
            "marigold garland",
            () =>
                Throw(
                    ParticleKind.Leaves with
                    {
                        Colours = [Colour.Marigold],
                        Burst = 30,
                        Area = new(9, 1),
                    },
                    "marigold garland"
                )
        );
        // The "with" makes a changed copy, so Sparkles keeps its own rate and area for other
        // scenes.
        When("taj mahal", () => Throw(ParticleKind.Sparkles with { Rate = 40, Area = new(5, 4) }, "taj mahal"));
        // Pixels count downwards, so -60 lifts the kites while they move 190 to the right: 2.5
        // seconds out and 2.5 back.
        When("kites", () => Glide("kites", 190, -60, 5));
        When("peacock", () => Throw(ParticleKind.Stars, "peacock"), () => Dance("peacock"));
        When("sitar", () => Wake("tabla"), () => Dance("sitar", "peacock"));
        When("tabla", () => Dance("tabla", "peacock", "sweets"));
        When("sweets", () => Hop("sweets", 3, 0.4f));
    }
}
