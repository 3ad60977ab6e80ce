using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;
using static Corvanta.WorldScreens.Weather;

namespace Corvanta.Zadarid.Worlds;

/// <summary>A winter lake at dusk. When the fiddle plays, the whole shore dances.</summary>
[Scene("WorldCanada")]
public sealed class Canada() : WorldScreenController(picture, "GameDamBeavers")
{
    static readonly WorldPicture picture = new(CanadaWorld.Scene);

    protected override string Air => "hills-loop";

    protected override void Cast()
    {
        Falling(Snow);
        this["fiddle"].Answers.Add(() => Wake("moose", "loon", "pancakes"));
        this["maple tree"]
            .Answers.Add(() =>
                Burst(
                    ParticleKind.Leaves with
                    {
                        Colours = [Colour.Coral, Colour.Marigold],
                    },
                    this["maple tree"].Flipbook.Middle
                )
            );
        this["northern lights"].Answers.Add(() => Burst(ParticleKind.Stars, this["northern lights"].Flipbook.Middle));
    }
}
