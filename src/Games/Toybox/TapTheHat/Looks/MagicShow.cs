using Corvanta.Look.Games.TapTheHat;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>On a stage: rabbits in upturned hats, and boxes to vanish into.</summary>
sealed class MagicShow : Dressing
{
    const float Giant = 3.1f;
    const float HatHeight = 205;

    static readonly int[] perches = [420, 780, 1140, 1500];
    static readonly int[] boxColumns = [260, 730, 1190, 1660];

    static readonly Sheet rabbits = Puppet.NewSheet("MagicHats", zoom: 1.1f);
    static readonly Puppet[] hoppers =
    [
        Rabbit("Plum", Colour.Plum, Colour.Coral, Colour.Cream),
        Rabbit("Pine", Colour.Pine, Colour.Marigold, Colour.Rose),
        Rabbit("Lapis", "#4B3A66", Colour.Egg, Tone(Colour.Kraft, .3f)),
        Rabbit("Bark", Colour.Bark, Colour.Leaf, Colour.Lilac),
    ];

    static readonly Sheet sheet = new("magic-show");
    static readonly Sprite hall = sheet.Add("hall", DrawHall, area: Sheet.WholeScreen);
    static readonly Sprite table = sheet.Add("table", DrawTable);
    static readonly Sprite wand = sheet.Add("wand", c => HatParts.Wand(c, 0, 300, .9f, 24), lift: 6);
    static readonly Sprite[] boxes =
    [
        .. new[] { Colour.Teal, Colour.Marigold, Colour.Coral, Colour.Lilac }.Select(
            (colour, i) => sheet.Add($"box {i}", c => DrawBox(c, colour))
        ),
    ];

    public override Sheet Sheet => sheet;

    public override Puppet[] Hoppers => hoppers;

    public override float HopperHeight => 4;

    public override Vector2[] Perches => [.. perches.Select(x => Screen.Spot(x, 700))];

    public override Hideout[] Hideouts => [.. boxColumns.Select((x, i) => new Hideout(Screen.Spot(x, 1060), boxes[i]))];

    public override void PutScenery(StageObject stage)
    {
        stage.Put("Hall", new SpriteRenderer(hall), Screen.Spot(0, 0));
        stage
            .Put("Wand", new SpriteRenderer(wand), Screen.Spot(960, -40))
            .With(new Toy(() => TapTheHatAudioDB.Fantasy_MagicBurstFast.Play()) { Swings = true });
        stage.Put("Table", new SpriteRenderer(table), Screen.Spot(960, 690)).With(Heavy());
    }

    /// <summary>All in a row, to take a bow.</summary>
    public override (Vector2 At, float Size) Finale(int place) =>
        (Screen.Spot(place == 0 ? 400 : 440 + place * 390, 1110), 1);

    public override bool IsTheatre => true;

    /// <summary>The last trick: the one that was picked becomes a giant.</summary>
    public override Story Encore(Hopper hero)
    {
        yield return Wait.Seconds(1);
        TapTheHatAudioDB.F_F_MagicComplete.Play();
        Particles.Burst(ParticleKind.Stars, hero.Mouth);
        yield return hero.ScaleBy(0.6f, 0.35f).Eased(Ease.OutQuad);
        TapTheHatAudioDB.Sprint3_Burst.Play();
        yield return hero.ScaleBy(Giant, 0.6f).Eased(Ease.OutBack);
        Particles.Burst(ParticleKind.Confetti, Vector2.Zero);
        yield return Wait.Seconds(2.4f);
    }

    static Puppet Rabbit(string name, string colour, string band, string fur) =>
        new Puppet($"{name}Rabbit", rabbits)
            .Ground(170)
            .Part("root")
            .Part("body", "root", (0, 0), 5, (c, _) => DrawUpturnedHat(c, colour, band), lift: 9)
            .Part("head", "body", (0, -HatHeight + 8), 1, (c, _) => DrawHead(c, fur), lift: 6)
            .Part("face", "head", (0, -92), 2, limit: (-7, 7))
            .Part("eyes", "face", (0, 0), 2, Faces.Pair(29, 14), Faces.Eyes, lift: 0)
            .Part("mouth", "face", (0, 36), 3, Faces.Mouth(12), Faces.Mouths, lift: 0)
            .Knowing(HopperMotions.Text);

    static void DrawUpturnedHat(SKCanvas c, string colour, string band)
    {
        c.Save();
        c.Translate(0, -HatHeight);
        c.Scale(1, -1);
        HatParts.Hat(c, 0, 0, 1, 0, colour, band);
        c.Restore();
    }

    static void DrawHead(SKCanvas c, string fur) => HatParts.Rabbit(c, 0, 0, 1, Faces.Mood("none", "none"), fur);

    static void DrawHall(SKCanvas c)
    {
        Backdrop.Sky(c, "#7E2540", "#B43D48", 900, Stripes("#8F2C45", 40, 110, 0, .5f));
        c.Fill(D("M960 -40 L300 960 H1620Z"), "#FFE3A0", .26f, 30);
        c.Cut(Box(-40, 940, 2000, 300, 2), "#4A2440", 6, Wood("#2B1738", 26, .4f));
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                D(
                    $"M{960 + side * 1000} -20 H{960 + side * 700} Q{960 + side * 790} 500 {960 + side * 880} 960 H{960 + side * 1000}Z"
                ),
                Colour.Coral,
                13,
                Stripes(Tone(Colour.Coral, -.3f), 16, 62, 0, .5f)
            );
        Props.Valance(c, 1920, 74, "#4A1F38");
    }

    static void DrawTable(SKCanvas c)
    {
        c.Ground(0, 290, 1380);
        c.Cut(D("M-690 20 H690 L640 290 H-640Z"), Colour.Plum, 10, Dots(Colour.Marigold, 12, 84, .7f));
        c.Cut(Box(-730, -8, 1460, 46, 14), Colour.Marigold, 9);
    }

    static void DrawBox(SKCanvas c, string colour)
    {
        c.Ground(0, 112, 300);
        c.Cut(Box(-146, -30, 292, 142, 12), colour, 10, Stripes(Tone(colour, .3f), 14, 50, 45, .5f));
        c.Cut(Box(-160, -50, 320, 36, 12), Tone(colour, -.25f), 7);
        c.Cut(Star(0, 46, 50, 5, .5f), Colour.Cream, 5);
    }
}
