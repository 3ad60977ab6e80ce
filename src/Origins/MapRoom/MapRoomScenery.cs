/*
 * Registers the map room's pictures as sprites on one shared sheet, each with a callback that
 * draws it. Single things such as the moon and the clouds are plain fields, while pins and names
 * are made for each entry of GlobeLocationData.GlobeLocations and looked up by location name. The
 * marks on the globe take their sprites from here and swap one for another to show a change, such
 * as a cloud that wakes.
 */
using Corvanta.Look.Areas;
using Corvanta.Look.Worlds;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Earth = Corvanta.Look.Worlds.Travel.Globe;

namespace Corvanta.MapRoom;

/// <summary>The room under the stars, and what stands on the globe.</summary>
static class MapRoomScenery
{
    /// <summary>In units.</summary>
    public const float GlobeRadius = 3.7f;

    /// <summary>
    /// The beats divide an eighth of a turn into steps of 7.5 degrees: beat 0 is drawn at 0 and
    /// beat 5 at 37.5, just short of 45.
    /// </summary>
    const int WingBeats = 6;
    /// <summary>
    /// DrawPin sets the pin 1.34 radii above the pivot, here 80.4 pixels, so the offset follows
    /// when this changes.
    /// </summary>
    const float PinRadius = 60;

    /// <summary>
    /// Has to stay above the sprites: static fields are set in the order of the text, and each Add
    /// below needs it.
    /// </summary>
    public static readonly Sheet Sheet = new("map-room");

    public static readonly Sprite Wall = Sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);
    /// <summary>
    /// The area repeats the size given to the texture, so the two have to change together.
    /// </summary>
    public static readonly Sprite Map = Sheet.Add(
        "map",
        c => Earth.Texture(c, 3072, 1536),
        area: new(0, 0, 3072, 1536)
    );
    public static readonly Sprite GlobeShadow = Sheet.Add(
        "globe shadow",
        c => c.Fill(Oval(0, 0, 420), "#160F30", .45f, 26)
    );
    public static readonly Sprite Moon = Sheet.Add("moon", c => DrawMoon(c, "open"), lift: 10);
    public static readonly Sprite MoonAsleep = Sheet.Add("moon asleep", c => DrawMoon(c, "shut"), lift: 10);
    public static readonly Sprite Asteroid = Sheet.Add("asteroid", DrawAsteroid, lift: 9);
    public static readonly Sprite Burrow = Sheet.Add("burrow", DrawBurrow, lift: 8);
    public static readonly Sprite BasketBack = Sheet.Add("basket back", HeadquartersPictures.BasketBack);
    public static readonly Sprite BasketFront = Sheet.Add("basket front", HeadquartersPictures.BasketFront);
    /// <summary>
    /// Differs from the awake cloud only in its face, so LockedClouds can swap the two without the
    /// cloud shifting.
    /// </summary>
    public static readonly Sprite Cloud = Sheet.Add("cloud", c => DrawCloud(c, "shut", "sleep"), lift: 7);
    public static readonly Sprite CloudAwake = Sheet.Add("cloud awake", c => DrawCloud(c, "wide", "o"), lift: 7);
    public static readonly Sprite Dot = Sheet.Add("dot", c => c.Cut(Oval(0, 0, 11), Colour.Cream, 2));
    public static readonly Sprite Shadow = Sheet.Add("shadow", c => c.Ground(0, 0, 290));
    public static readonly Sprite Worm = Sheet.Add("worm", DrawWorm, lift: 4);

    /// <summary>From closed to wide open.</summary>
    public static readonly Sprite[] Zipper =
    [
        .. new[] { 0, .35f, .7f, 1 }.Select(open =>
            Sheet.Add($"zipper {open}", c => MapPictures.Zipper(c, 0, 0, .62f, open), lift: 4)
        ),
    ];

    /// <summary>Pellix in his box, one picture for each moment of a wing beat. The pivot is below it.</summary>
    public static readonly Sprite[] FlyingBox =
    [
        .. Enumerable
            .Range(0, WingBeats)
            .Select(beat =>
                Sheet.Add(
                    $"box {beat}",
                    c => MapPictures.FlyingBox(c, 0, -10, .5f, MathF.Tau / 8 * beat / WingBeats),
                    lift: 9
                )
            ),
    ];

    /// <summary>The island of rubbish, once the child has tidied it up.</summary>
    public static readonly Sprite CleanIsland = Sheet.Add(
        "clean island",
        c =>
        {
            DrawPin(c, "Zeridodoz", 0);
            // Upwards is negative: the middle leaf runs from 112 to 154 above the pivot, and its
            // neighbours lean outwards by 40 degrees.
            foreach (var (x, y, turn) in new[] { (-34f, -112f, -40f), (0f, -124f, 0f), (34f, -112f, 40f) })
                using (c.At(x, y, rot: turn))
                    c.Cut(D("M0 12 Q-18 -8 0 -30 Q18 -8 0 12Z"), Colour.Leaf, 3);
        },
        lift: 5
    );

    /// <summary>
    /// Two locations with the same LocationName would throw here and leave the whole class
    /// unusable. PinOf and NameOf throw for a location whose name is not in GlobeLocations.
    /// </summary>
    static readonly Dictionary<string, (Sprite Pin, Sprite New, Sprite Name)> marks =
        GlobeLocationData.GlobeLocations.ToDictionary(
            location => location.LocationName,
            location =>
                (
                    Sheet.Add($"pin {location.Emblem}", c => DrawPin(c, location.Emblem, 0), lift: 5),
                    Sheet.Add($"new pin {location.Emblem}", c => DrawPin(c, location.Emblem, 1), lift: 5),
                    Sheet.Add($"name {location.Title}", c => c.Label(location.Title, 0, 0, 40), lift: 4)
                )
        );

    /// <param name="isNew">One of its worlds opens next, or has just opened: it has a coral collar.</param>
    public static Sprite PinOf(GlobeLocation location, bool isNew = false) =>
        isNew ? marks[location.LocationName].New : marks[location.LocationName].Pin;

    public static Sprite NameOf(GlobeLocation location) => marks[location.LocationName].Name;

    // Its point is the pivot.
    static void DrawPin(SKCanvas c, string emblem, int state) =>
        WorldPlaces.Pin(c, 0, -1.34f * PinRadius, PinRadius, emblem, state);

    static void DrawMoon(SKCanvas c, string eyes)
    {
        // The thread ends at -100, just within the disc of radius 104 that is cut after it, so the
        // paper hides its end.
        c.Thread(0, -420, -100);
        c.Cut(Oval(0, 0, 104), "#F6E7C2", 10);
        foreach (var (x, y, size) in new[] { (-40f, 38f, 20f), (42f, -44f, 15f), (30f, 58f, 11f) })
            c.Hole(Oval(x, y, size), "#DCC9A6", 4);
        // The eyes choose the mouth: "shut" sleeps, and anything else smiles.
        AreaParts.Face(c, -8, -10, 10, eyes, eyes == "shut" ? "sleep" : "smile");
    }

    static void DrawAsteroid(SKCanvas c)
    {
        c.Cut(
            Blob(-110, 0, -70, -70, 10, -90, 90, -50, 100, 30, 40, 80, -60, 90),
            "#A98FB0",
            9,
            Flecks("#CDB9D2", 30, 8)
        );
        AreaParts.Face(c, -10, -10, 12, "open", "open");
        foreach (var (x, y, size) in new[] { (-70f, 44f, 14f), (64f, -34f, 12f) })
            c.Hole(Oval(x, y, size), "#7E6690", 4);
    }

    /// <summary>
    /// Painted from back to front: the burrow comes last and covers whatever part of the bunny it
    /// overlaps.
    /// </summary>
    static void DrawBurrow(SKCanvas c)
    {
        Props.Cloud(c, 0, 20, 1.5f, -640, "#E9DCF0");
        Zoo.Head(c, -6, -128, .5f, Zoo.Bunny, "happy");
        BunnyIslandWorld.Burrow(c, 0, 2, .62f, Colour.Rose);
    }

    /// <summary>
    /// Both layers end about 4 above the pivot (-70 + 66 and -50 + 46), so the cloud rests on its
    /// place.
    /// </summary>
    static void DrawCloud(SKCanvas c, string eyes, string mouth)
    {
        c.Cut(Leafy(0, -70, 118, 66, 9, 3), Tone(Colour.Lilac, .45f), 7);
        c.Cut(Leafy(-12, -50, 92, 46, 7, 5), Colour.Cream, 4, Dots("#E4DCEB", 5, 30, .6f));
        AreaParts.Face(c, -8, -62, 9, eyes, mouth);
    }

    static void DrawWorm(SKCanvas c) => UndergroundWorld.Earthworm(c, 0, 0, .4f, "#E99A8A");

    /// <summary>
    /// The glow is laid over the finished room; painted first, it would be covered.
    /// </summary>
    static void DrawWall(SKCanvas c)
    {
        MapPictures.EmptyMapRoom(c);
        c.LampGlow(Screen.Width, Screen.Height, .42f, .26f, .9f);
    }
}
