using Corvanta.Look.Games.JellyBath;
using Corvanta.Look.Games.LetterChoir;
using Corvanta.Look.Games.OceanBubbles;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>Under water: shells that clap, and heaps of sand to dig into.</summary>
sealed class Seabed : Dressing
{
    static readonly int[] heapColumns = [545, 975, 1395];
    static readonly int[] fishColumns = [190, 1776];
    static readonly Sheet sheet = new("ocean-bubbles");
    static readonly Sprite water = sheet.Add("water", DrawWater, area: Sheet.WholeScreen);
    static readonly Sprite heap = sheet.Add("heap", DrawHeap);
    static readonly Sprite[] fish =
    [
        sheet.Add("jellyfish", DrawJellyfish, lift: 5),
        sheet.Add("dolphin", DrawDolphin, lift: 5),
    ];
    static readonly Sprite crab = sheet.Add("crab", c => Presenters.Crab(c, 0, 0, .9f, Colour.Plum, "happy"));
    static readonly Sprite[] weeds =
    [
        sheet.Add("weed 0", c => SeaParts.Weed(c, 0, 0, 1.16f, Colour.Moss), lift: 5),
        sheet.Add("weed 1", c => SeaParts.Weed(c, 0, 0, 1.1f, Colour.Plum, 1), lift: 5),
        sheet.Add("weed 2", c => SeaParts.Weed(c, 0, 0, .9f, Colour.Teal, 0), lift: 5),
    ];

    static readonly Sprite around = sheet.Add("bubble", c => SeaParts.Bubble(c, 0, 0, 170, top: 0));

    readonly SpriteRenderer looker = new(crab);
    readonly SpriteRenderer bubble = new(around);

    public override string Sounds => "Oceans";

    public override Sheet Sheet => sheet;

    public override Puppet[] Hoppers => ShellPuppets.All;

    public override float HopperSize => .7f;

    public override float HopperHeight => 2.5f;

    public override ParticleKind Trail => ParticleKind.Bubbles with { Rate = 12 };

    public override Vector2[] Perches =>
        [Screen.Spot(330, 960), Screen.Spot(760, 1010), Screen.Spot(1190, 960), Screen.Spot(1600, 1010)];

    public override Hideout[] Hideouts =>
        [.. heapColumns.Select((x, i) => new Hideout(Screen.Spot(x, 1090 - i % 2 * 50), heap))];

    public override bool HasBubbles => true;

    public override TapTheHatAudioDB Comes => TapTheHatAudioDB.Gingerbread_Man_Jump_TrayUp;

    public override TapTheHatAudioDB Goes => TapTheHatAudioDB.SFX_LongDrop;

    public override TapTheHatAudioDB Gargles => TapTheHatAudioDB.SFX_ShellClose;

    public override TapTheHatAudioDB Spits => TapTheHatAudioDB.SFX_ShellOpen;

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Water", new SpriteRenderer(water), Screen.Spot(0, 0));
        foreach (var (i, at) in new[] { (110, 1000), (1800, 1010), (1420, 900) }.Index())
            stage
                .Put($"Weed {i}", new SpriteRenderer(weeds[i]), Screen.Spot(at.Item1, at.Item2))
                .With(new Toy(() => TapTheHatAudioDB.SFX_BubblesAppear.Play()) { Swings = true });
        foreach (var (i, x) in fishColumns.Index())
            stage
                .Put($"Fish {i}", new SpriteRenderer(fish[i]), Screen.Spot(x, -20))
                .With(new Toy(() => TapTheHatAudioDB.SFX_BubblesAppear.Play()) { Swings = true });
        stage.Put("Crab", looker, Screen.Spot(975, 935)).With(new Toy(() => TapTheHatAudioDB.SFX_Tap.Play()));
    }

    /// <summary>In a ring, clapping.</summary>
    public override (Vector2 At, float Size) Finale(int place) =>
        (Screen.Spot(place == 0 ? 960 : 160 + place * 400, place == 0 ? 1150 : 620 + place % 2 * 100), 1);

    /// <summary>One bubble has caught the crab.</summary>
    public override Story Encore(Hopper hero)
    {
        var home = looker.Object.Position;
        (bubble.Order, looker.Order) = (Hopper.InFront + 4, Hopper.InFront + 5);
        looker.Object.Put("Bubble", bubble, new Vector2(0, 0.6f)).Sized(0);
        TapTheHatAudioDB.SFX_BubblesAppear.Play();
        yield return bubble.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        looker.TurnBy(16, 0.5f).Eased(Ease.InOutSine).Times(4).ThereAndBack();
        yield return looker.MoveBy(new Vector2(0, 5.2f), 2.6f).Eased(Ease.InOutSine);
        Particles.Burst(ParticleKind.Bubbles, looker.Object.Position.AsVector2());
        TapTheHatAudioDB.Sprint3_Burst.Play();
        bubble.Object.Destroy();
        yield return Wait.Seconds(0.25f);
        yield return looker.MoveTo(home, 0.5f).Eased(Ease.InQuad);
        TapTheHatAudioDB.BaseGame_Bounce.Play();
        yield return looker.ScaleTo(new Vector2(1.3f, 0.6f), 0.12f).ThereAndBack();
        yield return Wait.Seconds(0.8f);
    }

    static void DrawWater(SKCanvas c)
    {
        Backdrop.Sky(c, "#A8DAD0", "#2E8E97", 1100, Prints.Ripples(Colour.Cream, 90, .18f));
        SeaParts.Beams(c);
        Backdrop.Hills(c, "#5DB0AF", 8, 8, null, 860, 800, 840, 900, 880, 800, 760, 800);
        SeaParts.Weed(c, 560, 900, .8f, "#79BDB2", 1);
        SeaParts.Weed(c, 1420, 860, 1, "#4B9C94");
        Backdrop.Hills(c, "#EBCB96", 12, 8, Flecks(Colour.Kraft, 160, 6), 930, 900, 920, 950, 930, 890, 900);
    }

    static void DrawJellyfish(SKCanvas c)
    {
        c.Thread(0, 0, 330);
        JellyParts.Jelly(c, "ocean", 0, 500, .74f, Colour.Lilac, "", Faces.Mood("happy", "smile"));
    }

    // Lower than the bubbles that are counted.
    static void DrawDolphin(SKCanvas c)
    {
        c.Thread(0, 0, 440);
        Zoo.Whale(c, 0, 480, .5f, "#6F8FB8", Colour.Cream);
    }

    static void DrawHeap(SKCanvas c)
    {
        c.Ground(0, 92, 380);
        c.Cut(
            Blob(-190, 96, -150, 10, -60, -34, 50, -26, 150, 14, 196, 96, 0, 106),
            "#DDB57C",
            9,
            Flecks(Colour.Kraft, 34)
        );
        c.Cut(Star(96, 40, 34, 5, .5f, -70, 10), Colour.Coral, 4, Dots(Colour.Cream, 3, 14));
    }
}
