using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>Star jellies out of a magic well. Nobody cleans up here: they hop happily ever after.</summary>
sealed class Castle : Dressing
{
    const string Stone = "#8E6AA8";
    const string Ruby = "#C2446B";

    static readonly int[] windows = [330, 960, 1590];

    static readonly Sheet jellySheet = new("star-jellies") { Zoom = 1.6f };
    static readonly JellyKind[] jellies = JellyKind.Draw(
        jellySheet,
        "fairy",
        Colour.Teal,
        Colour.Coral,
        Colour.Leaf,
        Colour.Rose,
        Colour.Egg
    );
    static readonly BossKind boss = BossKind.Draw(jellySheet, "fairy", Ruby);

    static readonly Sheet sheet = new("jelly-castle");
    static readonly Sprite hall = sheet.Add("hall", DrawHall, area: Sheet.WholeScreen);
    static readonly Sprite front = sheet.Add("front", DrawFront, area: new SKRect(0, 1040, 1920, 1200));
    static readonly Sprite lamp = sheet.Add("lamp", DrawLamp, lift: 8);
    static readonly Sprite banner = sheet.Add("banner", DrawBanner, lift: 6);
    static readonly Sprite splat = sheet.Add("splat", c => SplatDrawing.Draw(c, Ruby), area: SplatDrawing.Area);

    public override Sheet Sheet => sheet;

    public override Sheet JellySheet => jellySheet;

    public override JellyKind[] Jellies => jellies;

    public override BossKind Boss => boss;

    public override Sprite ScreenSplat => splat;

    public override Sprite Front => front;

    public override Vector2[] Stains => [Screen.Spot(645, 520), Screen.Spot(1275, 520), Screen.Spot(190, 560)];

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Hall", new SpriteRenderer(hall), Screen.Spot(0, 0));
        foreach (var x in new[] { 645, 1275 })
        {
            stage
                .Put("Banner", new SpriteRenderer(banner), Screen.Spot(x, -20))
                .With(new Toy(() => Sounds.SFX_LettersSlide.Play()) { Swings = true });
        }
        stage
            .Put("Lamp", new SpriteRenderer(lamp), Screen.Spot(960, -30))
            .With(new Toy(() => Sounds.Tap.Play()) { Swings = true });
    }

    // As a king does: through the door, from one side to the other, and everybody has to look.
    public override Story LetIn(BossJelly boss)
    {
        boss.Object.Position = new Vector3(-11, Room.Floor + boss.Radius, 0);
        foreach (var x in new[] { -5f, 4.5f, 0 })
        {
            Sounds.bossFlyin.Play();
            yield return Wait.For(boss.HopIn(new Vector2(x, Room.Floor + boss.Radius), height: 3));
            Sounds.bossLand.Play();
        }
    }

    public override Story End(JumpingJellies game)
    {
        yield return Wait.For(game.LetThemHop());
        yield return Wait.For(game.PopTheRest());
    }

    static void DrawHall(SKCanvas c)
    {
        Backdrop.Wall(c, Stone, Prints.Bricks("#7A5894", 150, 74, .5f));
        foreach (var x in windows)
        {
            // It is dusk: the jellies are the brightest there.
            c.Cut(Arch(x, 690, 300, 440), "#A384BA", 7);
            using var _ = c.InHole(Arch(x, 680, 250, 400), "#B98DB4", 12);
            DrawView(c, x);
        }
        Backdrop.Floor(c, 860, "#5B3C66", Prints.Bricks("#6F4C7C", 190, 74, .5f), "#B79ACB");
        c.Cut(Oval(960, 1080, 330, 70), "#B79ACB", 8);
        using (c.InHole(Oval(960, 1076, 250, 46), "#2F2A55", 9))
            Flecks(Colour.Marigold, 26, 6, 3)(c, new(700, 1020, 1220, 1120));
        c.LampGlow(Screen.Width, Screen.Height);
    }

    static void DrawView(SKCanvas c, int x)
    {
        c.Cut(Oval(x + 50, 420, 46), "#E3C2CB", 3);
        c.Torn(Blob(x - 220, 610, x - 60, 540, x + 80, 590, x + 240, 550, x + 240, 760, x - 220, 760), "#9A74A6", 5, 5);
    }

    static void DrawFront(SKCanvas c)
    {
        c.Cut(Box(-40, 1132, 2000, 160, 6), "#B79ACB", 13, Prints.Bricks("#9A7BB4", 130, 60, .6f));
        c.Cut(Box(-40, 1118, 2000, 26, 8), "#D3BCE0", 8);
        foreach (
            var (x, colour) in new[]
            {
                (70, Colour.Coral),
                (210, Colour.Rose),
                (1720, Colour.Rose),
                (1860, Colour.Coral),
            }
        )
        {
            c.Cut(Leafy(x, 1150, 92, 56, 9, x), Colour.Moss, 7, Leaves(Colour.Leaf, 36, .5f));
            c.Cut(Scallop(x, 1136, 30, 7, .16f), colour, 5);
            c.Cut(Oval(x, 1136, 11), Colour.Marigold, 2);
        }
    }

    static void DrawLamp(SKCanvas c)
    {
        c.Thread(0, -20, 150);
        c.Cut(Strip(Oval(0, 190, 130, 34), 20), Colour.Marigold, 7);
        foreach (var x in new[] { -126, -44, 44, 126 })
        {
            c.Cut(Box(x - 11, 140, 22, 56, 5), Colour.Cream, 4);
            c.Cut(D($"M{x} 96 Q{x + 20} 124 {x} 142 Q{x - 20} 124 {x} 96Z"), Colour.Coral, 2);
        }
    }

    static void DrawBanner(SKCanvas c)
    {
        const string velvet = "#74497F";
        c.Cut(D("M-96 0 H96 V300 L0 370 L-96 300Z"), velvet, 8, Stripes(Tone(velvet, .12f), 14, 64, 90, .5f));
        c.Cut(Star(0, 170, 62), "#C7A5C9", 5);
        c.Cut(Box(-112, -6, 224, 30, 8), Colour.Marigold, 5);
    }
}
