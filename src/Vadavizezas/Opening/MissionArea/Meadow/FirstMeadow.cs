using Corvanta.Look.Areas;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>
/// The meadow of the first trip, laid out by hand: six places, one for each bot, with a short walk between them. At each,
/// its bot hides in the piece that stands to the right of the middle.
/// </summary>
static class FirstMeadow
{
    /// <summary>From one place to the next, in units.</summary>
    const float Walk = 14.5f;

    /// <summary>From the middle of a place to its hideout.</summary>
    const float ToHideout = 3.4f;

    /// <summary>Where they stand in the view while the meadow passes by.</summary>
    public static readonly Vector2 Pellix = new(-5.9f, -4.1f);

    /// <inheritdoc cref="Pellix"/>
    public static readonly Vector2 Robin = new(-3.7f, -3.75f);

    static readonly AreaTheme forest = Forest.World;
    static readonly AreaTheme garden = LanternGarden.World;
    static readonly AreaTheme toys = ToyMeadow.World;

    public static StoredArea Area { get; } =
        new(
            new AreaRecipe("first meadow", forest, "egg - -")
            {
                Hills = toys,
                Ground = toys,
                Weather = Drift.Petals,
                Stops =
                [
                    .. Enumerable.Range(0, 6).SelectMany(bot => new[] { XOf(bot) + Pellix.X, XOf(bot) + Robin.X }),
                ],
                Places =
                [
                    (Forest.FernFan, forest, XOf(0) - 10),
                    (Forest.OwlBirch, forest, XOf(0) - 6),
                    (Forest.FernFan, forest, XOf(0) + ToHideout),
                    (Forest.MillWheel, forest, XOf(0) + 6.6f),
                    (Forest.Bramble, forest, XOf(1) + ToHideout),
                    (LanternGarden.SnailLamp, garden, XOf(1) + 6.6f),
                    (Forest.OwlBirch, forest, XOf(2) - 7.4f),
                    (Forest.HollowLog, forest, XOf(2) + 6),
                    (LanternGarden.TeaTable, garden, XOf(3) + ToHideout),
                    (ToyMeadow.Pinwheels, toys, XOf(3) + 6.6f),
                    (Forest.LeafHeap, forest, XOf(4) + ToHideout),
                    (Forest.Stump, forest, XOf(4) + 6.8f),
                    (LanternGarden.Moonflower, garden, XOf(5) + ToHideout),
                    (LanternGarden.LilyFrog, garden, XOf(5) + 6.6f),
                ],
            },
            seed: 1,
            isNight: false
        );

    /// <summary>The x of the middle of a bot's place.</summary>
    public static float XOf(int bot) => (bot - 2.5f) * Walk;

    /// <summary>The piece in which the bot of this place hides.</summary>
    public static TagData HideoutOf(int bot, MissionAreaManager manager) =>
        manager
            .midLayer.Object.AllInChildren<TagData>()
            .Where(piece => piece.Object.Get<SceneryPiece>() != null)
            .MinBy(piece => MathF.Abs(piece.Object.LocalPosition.X - XOf(bot) - ToHideout))!;
}
