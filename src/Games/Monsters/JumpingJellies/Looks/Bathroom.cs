using Corvanta.Look.Games.JellyBath;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>Puddings in the bathtub. What is left of them goes down the drain.</summary>
sealed class Bathroom : Dressing
{
    const string Tiles = "#8CCFCB";
    const string Berry = "#C94F6E";
    const string Steel = "#E9E2F0";
    const string Inside = "#C9B6DC";
    const int TubRim = 600;
    const int TubFront = 1128;

    static readonly Sheet jellySheet = new("bath-jellies") { Zoom = 1.6f };
    static readonly JellyKind[] jellies = JellyKind.Draw(
        jellySheet,
        "home",
        Berry,
        Colour.Leaf,
        Colour.Marigold,
        "#E9845C",
        Colour.Lilac
    );
    static readonly BossKind boss = BossKind.Draw(jellySheet, "home", Berry);

    static readonly Sheet sheet = new("jelly-bath");
    static readonly Sprite wall = sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);
    static readonly Sprite front = sheet.Add("front", DrawFront, area: new SKRect(0, 1040, 1920, 1200));
    static readonly Sprite tap = sheet.Add("tap", DrawTap, lift: 8);
    static readonly Sprite duck = sheet.Add("duck", c => JellyParts.Duck(c, 0, 0, 1.2f, true), lift: 6);
    static readonly Sprite shelf = sheet.Add("shelf", DrawShelf, lift: 7);
    static readonly Sprite splat = sheet.Add("splat", c => SplatDrawing.Draw(c, Berry), area: SplatDrawing.Area);

    public override Sheet Sheet => sheet;

    public override Sheet JellySheet => jellySheet;

    public override JellyKind[] Jellies => jellies;

    public override BossKind Boss => boss;

    public override Sprite ScreenSplat => splat;

    public override Sprite Front => front;

    public override Vector2[] Stains => [Screen.Spot(330, 330), Screen.Spot(640, 210), Screen.Spot(1240, 330)];

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Wall", new SpriteRenderer(wall), Screen.Spot(0, 0));
        stage
            .Put("Tap", new SpriteRenderer(tap), Screen.Spot(960, 10))
            .With(new Toy(() => Drip(Screen.Spot(1022, 250))));
        stage.Put("Shelf", new SpriteRenderer(shelf), Screen.Spot(1610, 420));
        stage.Put("Duck", new SpriteRenderer(duck), Screen.Spot(1610, 414)).With(new Toy(() => Sounds.bounce.Play()));
    }

    public override Story End(JumpingJellies game)
    {
        yield return Wait.For(game.Wipe());
        Sounds.slime.Play();
        yield return Wait.For(game.WashOff(into: Screen.Spot(960, 1110)));
    }

    static void Drip(Vector2 mouth)
    {
        Sounds.Tap.Play();
        Particles.Burst(ParticleKind.Splash with { Burst = 8, Direction = (250, 290), Speed = (1, 3) }, mouth);
    }

    static void DrawWall(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), Tiles, 0, DrawTiles, 0, .6f);
        c.Cut(Box(-40, TubRim, 2000, 700, 40), Colour.Cream, 14);
        c.Cut(D($"M-40 {TubRim + 64} H1960 V1300 H-40Z"), Inside, 2, Stripes(Tone(Inside, .14f), 40, 150, 0, .6f));
        c.Cut(Oval(480, 760, 42), Colour.Cream, 5);
        foreach (var x in new[] { -16, 0, 16 })
            c.Hole(Box(480 + x - 4, 744, 8, 32, 4), Tone(Inside, -.4f), 3);
        c.Cut(D("M-60 1000 Q960 890 1980 1000 V1260 H-60Z"), Tone(Inside, .2f), 4, Dots(Tone(Inside, .4f), 9, 90, .5f));
        c.Cut(Oval(960, 1080, 170, 46), Steel, 5);
        c.Hole(Oval(960, 1078, 132, 32), "#4A4A70", 9);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    static void DrawTiles(SKCanvas c, SKRect area)
    {
        for (var row = 0; row < 6; row++)
        for (var column = 0; column < 17; column++)
            c.Fill(
                Box(-8 + column * 120, -14 + row * 120, 110, 110, 10),
                ((column * 7 + row * 5) % 9) switch
                {
                    0 => "#BFE6DE",
                    4 => "#74BDBB",
                    _ => "#A3DAD4",
                },
                .9f
            );
    }

    static void DrawFront(SKCanvas c)
    {
        c.Cut(Box(-40, TubFront, 2000, 160, 34), Colour.Cream, 14);
        c.Cut(Box(-40, TubFront + 44, 2000, 30, 4), Colour.Coral, 2);
        foreach (var (x, size, seed) in new[] { (90f, 1.1f, 3), (330f, .7f, 9), (1600f, .8f, 12), (1840f, 1.2f, 6) })
            JellyParts.Foam(c, x, TubFront + 14, size, seed);
    }

    static void DrawTap(SKCanvas c)
    {
        c.Cut(
            Strip(D("M-30 -40 V110 Q-30 160 16 160 Q62 160 62 214"), 34),
            Steel,
            8,
            Stripes(Colour.Cream, 8, 26, 0, .4f)
        );
        foreach (var (x, colour) in new[] { (-114, Colour.Coral), (150, Colour.Teal) })
        {
            c.Cut(Scallop(x, 80, 50, 5, .16f), Steel, 7);
            c.Cut(Oval(x, 80, 22), colour, 3);
        }
    }

    static void DrawShelf(SKCanvas c)
    {
        c.Cut(Box(-170, 0, 340, 26, 8), Colour.Kraft, 9, Wood(Colour.Bark, 8, .4f));
        foreach (var x in new[] { -120, 120 })
            c.Brad(x, 13, 7);
    }
}
