/*
 * Draws the close view of each country: its land, the sign with its name, the pins of its worlds,
 * and the sea, boat, whale and rim that go with them. Lands and signs come from WorldLocationsDB,
 * pins from the table of spots, and all go onto one sheet as the class is first used. Callers then
 * look pictures up by country or by world. Drawings count in pixels from the middle of the window
 * with y downwards, while SpotOf and SeaOf answer in units with y upwards.
 */
using Corvanta.Look.Cast;
using Corvanta.Look.Worlds;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.MapRoom;

/// <summary>The countries, each as one sheet of paper in the sea, and the window through which they are seen.</summary>
static class CountryScenery
{
    /// <summary>Of the window, in a drawing's pixels.</summary>
    const float Radius = 520;
    const float PinRadius = 92;

    // It opens a little too wide, and settles.
    const float Wide = Radius * 1.14f;

    /// <summary>
    /// Comes first because the sprite fields below add themselves to it while the class is being
    /// set up.
    /// </summary>
    public static readonly Sheet Sheet = new("map-countries");

    public static readonly Sprite Sea = Sheet.Add("sea", DrawSea);
    public static readonly Sprite Whale = Sheet.Add(
        "whale",
        c => Zoo.Whale(c, 0, 0, .42f, "#3F7E92", Colour.Cream),
        lift: 5
    );
    public static readonly Sprite Boat = Sheet.Add("boat", DrawBoat, lift: 6);
    public static readonly Sprite Window = Sheet.Add("window", c => c.Fill(Oval(0, 0, Radius), Colour.Cream));
    public static readonly Sprite Rim = Sheet.Add("rim", DrawRim, lift: 14);

    /// <summary>
    /// The underground has no entry, since DrawLand never asks for its paper. Any other country
    /// without one fails when its land is drawn.
    /// </summary>
    static readonly Dictionary<string, string> papers = new()
    {
        ["Canada"] = "#B9C8E6",
        ["USA"] = "#E9A06A",
        ["Mexico"] = "#E58AA0",
        ["Brazil"] = "#8FC07A",
        ["UK"] = "#A9C08A",
        ["Egypt"] = "#F2C877",
        ["SouthAfrica"] = "#EE9A5C",
        ["India"] = "#F2B56A",
        ["China"] = "#8FC4A4",
        ["Australia"] = "#DB7A52",
    };

    // Where each world's pin is stuck, from the middle of the window.
    static readonly Dictionary<string, Vector2> spots = new()
    {
        ["AustraliaReef"] = new(215, -70),
        ["Australia"] = new(-80, 80),
        ["Canada"] = new(110, 80),
        ["CanadaVancouver"] = new(-190, 190),
        ["BrazilAmazon"] = new(-110, -70),
        ["Brazil"] = new(150, 190),
        ["SouthAfrica"] = new(-140, 130),
        ["SouthAfricaZulu"] = new(190, 50),
        ["Mexico"] = new(-70, 80),
        ["MexicoMayan"] = new(250, 190),
        ["UK"] = new(-60, 30),
        ["UKLondonCity"] = new(150, 290),
        ["India"] = new(-90, -20),
        ["IndiaKerala"] = new(-90, 300),
        ["Underground"] = new(-190, 30),
        ["UndergroundCave"] = new(170, 250),
        ["China"] = new(0, 120),
        ["USACanyons"] = new(-180, 110),
        ["USA"] = new(210, 30),
        ["Egypt"] = new(10, 70),
    };

    /// <summary>
    /// A country added to WorldLocationsDB also needs a globe location, or reading its Title throws
    /// here, as well as a paper above and a spot for each of its worlds.
    /// </summary>
    static readonly Dictionary<string, (Sprite Land, Sprite Sign)> countries =
        WorldLocationsDB.WorldLocations.ToDictionary(
            world => world.worldName,
            world =>
                (
                    Sheet.Add($"land {world.worldName}", c => DrawLand(c, world.worldName), area: Whole),
                    AddSign(GlobeLocationData.GetGlobeLocation(world.worldName)!.Title)
                )
        );

    /// <summary>
    /// Reads the keys of spots, which therefore has to be declared earlier. A world without a spot
    /// has no pin, and PinOf throws for it.
    /// </summary>
    static readonly Dictionary<string, Sprite> pins = spots.Keys.ToDictionary(
        world => world,
        world => Sheet.Add($"pin {world}", c => WorldPlaces.Pin(c, 0, -1.34f * PinRadius, PinRadius, world), lift: 8)
    );

    /// <summary>
    /// A square of 1185.6 pixels a side, so that the land still fills the window while it is opened
    /// too wide.
    /// </summary>
    static SKRect Whole => new(-Wide, -Wide, Wide, Wide);

    public static Sprite LandOf(string country) => countries[country].Land;

    /// <summary>Its name on a board. The pivot is where its threads are tied.</summary>
    public static Sprite SignOf(string country) => countries[country].Sign;

    /// <summary>
    /// Takes a world, not a country, though some names are both: "Brazil" is also one of the two
    /// worlds of Brazil.
    /// </summary>
    public static Sprite PinOf(string world) => pins[world];

    /// <summary>In units from the middle of the window.</summary>
    public static Vector2 SpotOf(string world) => spots[world] * new Vector2(1, -1) / Screen.PixelsPerUnit;

    /// <summary>Where a boat sails and a whale swims, in units from the middle of the window.</summary>
    public static (Vector2 Boat, Vector2 Whale) SeaOf(string country) =>
        country switch
        {
            "China" => (new(1.2f, -3.5f), new(3.45f, -2.15f)),
            "Egypt" => (new(-2.3f, 2.75f), new(1.5f, 2.35f)),
            _ => (new(-3.55f, -2.1f), new(3.45f, -2.15f)),
        };

    static Sprite AddSign(string title) =>
        Sheet.Add(
            $"sign {title}",
            c =>
            {
                // The threads start at the pivot and run down to the board, which is drawn over
                // their lower ends.
                c.Thread(-90, 0, 210);
                c.Thread(90, 0, 210);
                c.Label(title, 0, 240, 64);
            },
            lift: 8
        );

    static void DrawSea(SKCanvas c)
    {
        c.Cut(Oval(0, 0, Wide), "#5DB3B0", 0, null, 0);
        for (var row = 0; row < 11; row++)
        for (var wave = 0; wave < 7; wave++)
        {
            // Odd rows are shifted by 85, half the distance between waves, so that the waves do
            // not stand in columns.
            var (x, y) = (-500 + wave * 170 + row % 2 * 85, -450 + row * 90);
            // A wave is 80 wide, so x + 40 is its middle, which must lie within 460 of the centre.
            // In row 0, at y = -450, only wave 3 passes: its middle is at 50, about 453 away,
            // while wave 2 is about 466 away.
            if (new Vector2(x + 40, y).Length() < Radius - 60)
                c.Ink(D($"M{x} {y} q20 -18 40 0 t40 0"), Colour.Cream, 5, .4f);
        }
    }

    static void DrawBoat(SKCanvas c) => MapPictures.SailingBoat(c, 0, 0, .42f);

    static void DrawRim(SKCanvas c)
    {
        // The ring runs from 516 to 558, so it overlaps the window's edge by 4 and leaves no gap.
        using var ring = Minus(Oval(0, 0, Radius + 38), Oval(0, 0, Radius - 4));
        c.Cut(ring, Colour.Marigold, 14, Dots(Tone(Colour.Marigold, .4f), 4, 26, .7f));
        foreach (var angle in new[] { 45f, 135f, 225f, 315f })
        {
            // Radius + 17 is 537, the middle of the ring, so a change to its width has to be
            // followed here.
            var at = Angles.Direction(angle) * (Radius + 17);
            c.Brad(at.X, at.Y, 15);
        }
    }

    static void DrawLand(SKCanvas c, string country)
    {
        // Saved so that the round clip ends with this land; without the restore below, later
        // drawing on the same canvas would be clipped too.
        c.Save();
        c.ClipPath(Oval(0, 0, Wide), antialias: true);
        if (country == GlobeLocationData.Underground)
            DrawBurrows(c);
        else
            MapPictures.Country(c, country, RoomOf(country), papers[country], pins: false);
        c.Restore();
    }

    // Britain is narrow, and its islands reach far to the north.
    static SKRect RoomOf(string country) =>
        country == "UK" ? SKRect.Create(-450, -420, 900, 880) : SKRect.Create(-370, -290, 740, 660);

    // Under the grass the earth lies in layers, and a tunnel leads from room to room.
    static void DrawBurrows(SKCanvas c)
    {
        // Reaches 600 each way, beyond the clip of 592.8, so no bare edge shows.
        c.Cut(Box(-600, -600, 1200, 1200, 0), "#A9D6D2", 0, null, 0);
        // Painted from the top down. Each layer reaches to 700 and the next covers its lower part,
        // so the order matters: the grass from -190 shows only as far as about -140.
        foreach (
            var (y, paper) in new[]
            {
                (-190f, "#7FAE5A"),
                (-140f, "#A8694F"),
                (40f, "#8F5648"),
                (200f, "#B57A56"),
                (360f, "#7A4A4A"),
            }
        )
            c.TornWide(
                Blob(-620, y, -300, y - 18, 0, y + 14, 300, y - 16, 620, y, 620, 700, -620, 700),
                paper,
                8,
                6,
                Flecks(Tone(paper, .3f), 90, 7)
            );
        // The two rooms lie around the spots of Underground and UndergroundCave. Their floors are
        // at 58 and 284, and the pins stand at 30 and 250, so rooms and spots have to move
        // together.
        using var tunnel = Join(
            Oval(-190, -60, 150, 118),
            Oval(170, 160, 160, 124),
            Strip(D("M-190 -20 Q0 -30 20 60 T170 170"), 74)
        );
        // Stays open to the end of the method, so the glow is painted within it. It is then closed
        // before the tunnel's path is disposed.
        using var _ = c.InHole(tunnel, "#5F3F4C", 13);
        c.Fill(Oval(-10, 60, 330, 260), "#FFE9B0", .4f, 40);
    }
}
