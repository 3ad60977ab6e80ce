/*
 * Sets the stage that the scenes of the time-out share, and leaves them the sleepers, the reader,
 * his voice and a way to turn the lamp down. CastCommon builds it from back to front, with each
 * row of bots put in before the cover that lies over it, so the order of its calls matters. What
 * hangs in the room group is tinted together, while the window, the lamp and the valance stand
 * outside it and keep their colours.
 */
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;

namespace Corvanta.Vadavizeza.TimeOut;

/// <summary>Thirteen bots in one bed, and Pellix with his book: the set of both scenes of the time-out.</summary>
public abstract class Bedroom : Storyboard
{
    internal const string Paper = "#4A4380";

    static readonly Rgba evening = "#E6DCEC";
    static readonly Rgba night = "#8F88C2";

    SortingGroup room = null!;
    SpriteRenderer light = null!;

    /// <summary>
    /// Named after the handler and not after this class, so the table is looked up under that name.
    /// </summary>
    internal static SoundTable Lines { get; } = SoundTable.Named(nameof(HomeRoomTimeOutHandler));

    /// <summary>
    /// The back row comes first, then the front row, each in the order of its berths.
    /// </summary>
    protected List<BotTucking> Sleepers { get; } = [];

    protected Actor Reader { get; private set; } = null!;

    /// <summary>Pellix's.</summary>
    protected SoundSource Voice { get; } = new();

    protected sealed override IEnumerable<Asset> CommonNeeds => [BedtimeScenery.Sheet, Bots.Front, Pellix.Front];

    protected sealed override void CastCommon()
    {
        Put("Gate", new InputController());
        room = Put("Room", new SortingGroup { Colour = evening });
        PutLayer(BedtimeScenery.Room);
        PutRow(BedtimeScenery.BackRow);
        PutLayer(BedtimeScenery.Blanket);
        PutRow(BedtimeScenery.FrontRow);
        PutLayer(BedtimeScenery.Quilt);
        PutReader();
        Put("Window", new SpriteRenderer(BedtimeScenery.Window), Screen.Spot(1680, 282));
        var hook = Put("Hook", Screen.Spot(300, 0));
        light = hook.Put("Light", new SpriteRenderer(BedtimeScenery.Light));
        hook.Put("Lamp", new SpriteRenderer(BedtimeScenery.Lamp));
        // Starts at one end of the swing, so that it goes evenly to both sides; from 0 it would
        // lean only one way.
        hook.LocalAngle = -1.5f;
        hook.TurnTo(1.5f, 2.6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Put("Valance", new SpriteRenderer(BedtimeScenery.Valance), Screen.Spot(0, 0));
    }

    /// <summary>
    /// Tints the group and fades the light in one tween, so a scene can wait for both.
    /// </summary>
    protected Tween TurnLampDown(float seconds) => room.TintTo(night, seconds).With(light.FadeTo(0.15f, seconds));

    void PutLayer(Sprite layer) => room.Object.Put(layer.Name, new SpriteRenderer(layer), Screen.Spot(0, 0));

    void PutRow(IEnumerable<Berth> berths) =>
        Sleepers.AddRange(berths.Select(berth => BotTucking.PutInto(room.Object, berth)));

    void PutReader()
    {
        Reader = room.Object.Put(
            "Pellix",
            new Actor(Pellix.Front) { FacesLeft = true, Voice = Voice },
            Screen.Spot(1730, 1168)
        );
        // Multiplied, not set, to keep the scale he was given when he was put there.
        Reader.Object.LocalScale *= 1.2f;
        Reader.Gaze = new Vector2(-0.8f, 0);
        Reader.Object.Add(Voice);
        // Pinned to his body, so the book moves along with it.
        var book = Reader.Pin("body").Put("Book", new SpriteRenderer(BedtimeScenery.Book), new Vector2(0.42f, 0.36f));
        book.Object.LocalScale *= 0.9f;
    }
}
