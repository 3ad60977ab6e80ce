using Corvanta.Look.Games.JellyBath;
using Corvanta.Look.Games.OceanBubbles;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>Jellyfish on the beach. In the end a wave takes everything along, and they leap off into the sea.</summary>
sealed class Seashore : Dressing
{
    const string Pink = "#D9688A";
    const string Sand = "#F6D79A";
    const string Rock = "#E3B98C";

    static readonly Sheet jellySheet = new("sea-jellies") { Zoom = 1.6f };
    static readonly JellyKind[] jellies = JellyKind.Draw(
        jellySheet,
        "ocean",
        Tone(Colour.Lilac, .15f),
        Pink,
        Colour.Rose,
        "#5FB7A8",
        Colour.Coral
    );
    static readonly BossKind boss = BossKind.Draw(jellySheet, "ocean", Pink);

    static readonly Sheet sheet = new("jelly-shore");
    static readonly Sprite sky = sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    static readonly Sprite sea = sheet.Add("sea", DrawSea, area: Sheet.WholeScreen);
    static readonly Sprite beach = sheet.Add("beach", DrawBeach, area: Sheet.WholeScreen);
    static readonly Sprite front = sheet.Add("front", DrawFront, area: new SKRect(0, 980, 1920, 1200));
    static readonly Sprite boat = sheet.Add("boat", DrawBoat, lift: 5);
    static readonly Sprite sun = sheet.Add("sun", c => Props.Sun(c, 0, 250, 76, top: 0), lift: 8);
    static readonly Sprite wave = sheet.Add("wave", DrawWave, area: new SKRect(-1300, -560, 2100, 700));
    static readonly Sprite splat = sheet.Add("splat", c => SplatDrawing.Draw(c, Pink), area: SplatDrawing.Area);

    readonly List<StageObject> leapers = [];
    StageObject shore = null!;

    public override Sheet Sheet => sheet;

    public override Sheet JellySheet => jellySheet;

    public override JellyKind[] Jellies => jellies;

    public override BossKind Boss => boss;

    public override Sprite ScreenSplat => splat;

    public override Sprite Front => front;

    public override Vector2[] Stains => [Screen.Spot(210, 430), Screen.Spot(1700, 440), Screen.Spot(330, 640)];

    public override void PutScenery(StageObject stage)
    {
        shore = stage;
        stage.Put("Sky", new SpriteRenderer(sky), Screen.Spot(0, 0));
        stage
            .Put("Sun", new SpriteRenderer(sun), Screen.Spot(1220, -20))
            .With(new Toy(() => Sounds.SFX_LettersSlide.Play()) { Swings = true });
        for (var i = 0; i < 3; i++)
        {
            var leaper = stage.Put("Leaper", new SpriteRenderer(jellies[i].Body), Below(600 + 330 * i)).Sized(0.95f);
            leaper.Object.Put("Face", new SpriteRenderer(jellies[i].Faces[(int)Feeling.Happy]));
            leapers.Add(leaper.Object);
        }
        stage.Put("Sea", new SpriteRenderer(sea), Screen.Spot(0, 0));
        stage
            .Put("Boat", new SpriteRenderer(boat), Screen.Spot(900, 520))
            .With(new Toy(() => Sounds.bounce.Play()) { Swings = true });
        stage.Put("Beach", new SpriteRenderer(beach), Screen.Spot(0, 0));
    }

    public override Story End(JumpingJellies game)
    {
        yield return Wait.For(game.Wipe());
        yield return Wait.For(game.LetThemHop());
        Sounds.waterSpurtLoop.Play();
        var surf = shore.Put("Wave", new SpriteRenderer(wave) { Order = Slime.InFront }, Screen.Spot(3300, 900));
        yield return surf.MoveXTo(0, 1.2f).Eased(Ease.OutSine);
        game.WashAway();
        yield return surf.MoveTo(Screen.Spot(-2200, 1300), 1.5f).Eased(Ease.InSine);
        foreach (var (i, leaper) in leapers.Index())
        {
            Sounds.jellyHopin.Play();
            leaper.LocalAngle = 35;
            leaper.TurnBy(-70, 1.5f);
            leaper.JumpTo(Below(780 + 330 * i), 4.6f, 1.5f).Eased(Ease.Linear);
            yield return Wait.Seconds(0.45f);
        }
        yield return Wait.Seconds(1.1f);
    }

    // Out of sight behind the sea.
    static Vector2 Below(float x) => Screen.Spot(x, 800);

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#8FCFC9", "#FBF0D0", 560);
        Props.Cloud(c, 560, 190, .8f, -40, Colour.Cream);
        Props.Cloud(c, 1560, 150, .6f, -40, Colour.Cream);
    }

    static void DrawSea(SKCanvas c)
    {
        Backdrop.WaveEdge(c, 470, "#6CC0BC", 210, 8, 30, 7, Prints.Ripples(Colour.Cream, 80, .4f));
        Backdrop.WaveEdge(c, 560, "#46A9AB", 250, 10, 140, 8, Prints.Ripples(Colour.Cream, 90, .35f));
    }

    static void DrawBeach(SKCanvas c)
    {
        Backdrop.WaveEdge(c, 650, "#348F96", 290, 11, 60, 9, Prints.Ripples(Colour.Egg, 90, .35f));
        c.Cut(
            Poly(40, -200, 300, 60, 250, 300, 290, 430, 520, 500, 860, -200, 900),
            Rock,
            12,
            Flecks(Colour.Kraft, 90, 6)
        );
        c.Cut(
            Poly(40, 2120, 300, 1850, 240, 1640, 300, 1540, 560, 1450, 860, 2120, 900),
            Rock,
            12,
            Flecks(Colour.Kraft, 90, 6, 8)
        );
        Backdrop.Hills(c, Sand, 12, 10, Flecks(Colour.Kraft, 220, 5, 9), 800, 770, 750, 745, 750, 770, 800);
        c.Cut(Oval(960, 1070, 560, 104), Tone(Sand, -.12f), 2);
        c.Hole(Oval(960, 1086, 150, 36), "#2F7F88", 9);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    static void DrawFront(SKCanvas c)
    {
        SeaParts.Weed(c, 70, 1200, 1, "#1F5F5A", 1);
        SeaParts.Weed(c, 1850, 1200, .9f, "#1F5F5A", 2);
        c.TornWide(
            Blob(-80, 1150, 300, 1128, 700, 1148, 960, 1140, 1300, 1148, 1700, 1126, 2000, 1150, 2000, 1320, -80, 1320),
            "#C98F5C",
            12,
            8,
            Flecks(Colour.Sand, 120, 5, 4)
        );
        foreach (var (x, colour) in new[] { (360, Colour.Rose), (1420, Colour.Cream), (1560, Colour.Coral) })
            c.Cut(Scallop(x, 1158, 30, 7, .12f), colour, 5, Stripes(Tone(colour, -.15f), 3, 12, 0, .5f));
    }

    static void DrawBoat(SKCanvas c)
    {
        c.Cut(Strip(Line(0, -190, 0, 0), 9), Colour.Bark, 3);
        c.Cut(Poly(6, 8, -186, 110, -30, 8, -30), Colour.Cream, 5, Stripes(Colour.Coral, 12, 40, 0, .8f));
        c.Cut(Poly(6, -8, -150, -78, -30, -8, -30), Colour.Marigold, 5);
        c.Cut(D("M-100 -14 H110 L72 40 H-66Z"), Colour.Coral, 6, Wood(Colour.Ink, 9, .2f));
    }

    static void DrawWave(SKCanvas c)
    {
        c.Cut(
            D(
                "M-1240 700 C-1280 200 -1180 -260 -860 -430 C-660 -520 -470 -420 -520 -290 C-400 -340 100 -400 1240 -300 C1640 -260 1860 200 2060 700Z"
            ),
            "#46A9AB",
            14,
            Prints.Ripples(Colour.Cream, 90, .4f)
        );
        c.Cut(
            D("M-1200 700 C-1200 300 -1060 0 -760 -60 C-300 -130 500 -60 1240 -120 C1560 -80 1760 300 1940 700Z"),
            "#348F96",
            8
        );
        for (var i = 0; i < 9; i++)
            c.Cut(Oval(-900 + i * 62, -400 + i % 3 * 26 + i * 8, 48 - i * 2), Colour.Cream, 4);
    }
}
