using Corvanta.Look.Games.SpaceRockets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>A rocket flies to a green planet, over the letters of the sounds that are blended.</summary>
sealed class Space : Journey
{
    // A letter blend is two letters, met twice on each flight.
    const int Laps = 2;
    const int LettersOfABlend = 2;

    static readonly Way[] ways =
    [
        new(
            (170, 1010),
            (430, 1160),
            (610, 980),
            (640, 760),
            (670, 500),
            (860, 330),
            (1090, 420),
            (1280, 500),
            (1270, 700),
            (1560, 660)
        ),
        new(
            (170, 560),
            (330, 330),
            (640, 330),
            (740, 620),
            (840, 920),
            (1160, 960),
            (1250, 700),
            (1300, 560),
            (1420, 540),
            (1560, 660)
        ),
        new(
            (170, 880),
            (220, 520),
            (480, 420),
            (700, 640),
            (900, 860),
            (1020, 400),
            (1240, 420),
            (1400, 430),
            (1460, 560),
            (1560, 660)
        ),
    ];

    static readonly Sheet sheet = new("rocket-zoom");
    static readonly Sprite sky = sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    static readonly Sprite saturn = sheet.Add("saturn", DrawSaturn, lift: 7);
    static readonly Sprite ring = sheet.Add("ring", c => ZoomParts.Sound(c, 0, 0, 84, "", Colour.Teal), lift: 6);
    static readonly Sprite rays = sheet.Add("rays", DrawRays, lift: 7);
    static readonly Sprite moon = sheet.Add("moon", c => ZoomParts.WordMoon(c, 0, 200, 70, null), lift: 6);
    static readonly Sprite helmet = sheet.Add("helmet", c => RocketParts.Helmet(c, 0, 0, .96f));
    static readonly (Way, Sprite)[] tracks =
    [
        .. ways.Select(
            (way, i) =>
                (
                    way,
                    sheet.Add(
                        $"track {i}",
                        c => ZoomParts.Track(c, way.Drawn(), "#8E8FC0", 88),
                        area: Sheet.WholeScreen
                    )
                )
        ),
    ];

    static readonly Route toThePlanet = Through((-200, 900), (500, 560), (1000, 520), (1330, 640));
    static readonly Route loops = Through(
        (1330, 640),
        (1640, 520),
        (1500, 260),
        (1240, 420),
        (1100, 820),
        (700, 900),
        (420, 620),
        (680, 380),
        (900, 620),
        (700, 860),
        (800, 700),
        (1060, 640)
    );

    /// <summary>On the rocket's back.</summary>
    static readonly Vector2 saddle = new(-0.1f, 0.55f);

    readonly Actor bot = new(Bots.Front);
    readonly SpriteRenderer glass = new(helmet) { Order = 1 };

    public override Sheet Sheet => sheet;

    public override Puppet Traveller => RocketPuppet.Side;

    public override Puppet[] Friends => [Bots.Front];

    public override float TrailWidth => .5f;

    public override Rgba TrailColour => Colour.Marigold;

    public override (Way Way, Sprite Track)[] Ways => tracks;

    public override int WaysAtATime => 2;

    public override Sprite Ring => ring;

    public override Sprite Rays => rays;

    public override Sprite Trophy => moon;

    public override ZoomingAudioDB Flight => ZoomingAudioDB.Space_ShipFlyFast;

    public override bool CanBeOutrun => true;

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Sky", new SpriteRenderer(sky), Screen.Spot(0, 0));
        stage
            .Put("Saturn", new SpriteRenderer(saturn), Screen.Spot(1270, -30))
            .With(new Toy(() => ZoomingAudioDB.Space_SpaceBurst.Play()) { Swings = true });
        stage.Put("Bot", bot.Wear("rose"), Screen.Spot(1770, 712)).With(new Toy(() => bot.Play("hop")));
        bot.Pin("body").Put("Helmet", glass, new Vector2(0, .57f));
    }

    public override IEnumerable<StandardPhonemeData> SoundsOf(Question question) =>
        Enumerable.Repeat(question.Wanted.Phonemes.Take(LettersOfABlend), Laps).SelectMany(letters => letters);

    // The first time round each letter is met at leisure.
    public override int UntilItRaces(int sounds) => sounds / Laps;

    public override StandardCurriculumData WordOf(Question question) =>
        question.Parts is [var word, ..] ? word : question.Wanted;

    // The friend from the green planet climbs on, and they fly loops.
    public override Story End(Traveller traveller, Train train)
    {
        traveller.Way = toThePlanet;
        traveller.Share = 0;
        traveller.IsRacing = true;
        yield return traveller.FlyTo(1, 1.6f).Eased(Ease.OutSine);
        traveller.IsRacing = false;
        (bot.Order, glass.Order) = (40, 41);
        bot.HasShadow = false;
        bot.Play("hop");
        yield return Wait.Seconds(0.25f);
        yield return bot.JumpTo(traveller.Object.ToWorld(new Vector3(saddle, 0)).AsVector2(), 1.2f, 0.6f);
        bot.Object.SetParent(traveller.Object);
        traveller.Play("wiggle");
        yield return bot.Play("cheer");

        traveller.Way = loops;
        traveller.IsRacing = true;
        yield return traveller.FlyTo(0, 0);
        yield return traveller.FlyTo(1, 4.5f).Eased(Ease.InOutSine);
        traveller.IsRacing = false;
        bot.Play("cheer");
    }

    static void DrawRays(SKCanvas c) => c.Cut(Star(0, 0, 124, 14, .8f, -84, 6), Colour.Marigold, 7);

    static void DrawSaturn(SKCanvas c) => RocketParts.Planet(c, 0, 230, 48, Colour.Lilac, Colour.Cream);

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#1C2246", "#5A5C94", 1250, DrawMilkyWay);
        c.Torn(Oval(1660, 1170, 480), "#86BFA8", 14, 9, DrawBands);
        RocketParts.Crater(c, 1450, 930, 130, "#5E9C8A", -16);
        RocketParts.Crater(c, 1800, 860, 160, "#5E9C8A", 10);
        RocketParts.Crater(c, 1640, 1080, 190, "#5E9C8A");
    }

    static void DrawMilkyWay(SKCanvas c, SKRect area)
    {
        Flecks(Colour.Sand, 130, 6, 5)(c, area);
        const string Edge =
            "-100 300, 500 180, 1000 330, 1500 100, 2050 160, 2050 330, 1500 380, 1000 560, 400 400, -100 520";
        c.Fill(Blob(Edge), Colour.Lilac, .18f, 34);
    }

    static void DrawBands(SKCanvas c, SKRect area)
    {
        foreach (var (y, height) in new[] { (760f, 50f), (880f, 90f), (1030f, 46f), (1130f, 90f) })
            c.Fill(
                Blob(
                    1100,
                    y,
                    1400,
                    y - 24,
                    1700,
                    y + 14,
                    2000,
                    y - 10,
                    2000,
                    y + height,
                    1700,
                    y + height + 20,
                    1400,
                    y + height - 14,
                    1100,
                    y + height
                ),
                Colour.Cream,
                .42f
            );
    }
}
