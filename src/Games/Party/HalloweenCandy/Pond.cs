/*
 * Dresses the stage as a jungle river. The static sprites are registered on one sheet, each with a
 * method that paints it. PutBackground sets up what is far away, and PutForeground lays river and
 * bank over it by their Order, with the river following a distance it asks the caller for. Rest is
 * a timed story in which the eaters go under one after the other.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>A river in the jungle. Treats float by on leaves, and what nobody takes drifts into a basket.</summary>
sealed class Pond : Dressing
{
    const float WavePitch = 16;

    // Far to near.
    static readonly string[] water = ["#8CCBC2", "#6FB7B4", "#57A3A6"];

    /// <summary>
    /// Stands above the sprites because static fields are set in the order they are written.
    /// Further down, it would still be null at the first Add.
    /// </summary>
    static readonly Sheet sheet = new("jungle-pond");

    static readonly Sprite jungle = sheet.Add("jungle", DrawJungle, area: Sheet.WholeScreen);
    static readonly Sprite waves = sheet.Add("waves", DrawWaves, area: new SKRect(-1, 830, 1921, 1200));
    static readonly Sprite bank = sheet.Add("bank", DrawBank, area: new SKRect(0, 980, 1920, 1200));
    static readonly Sprite basket = sheet.Add("basket", c => Props.Basket(c, 0, 0, 1.45f));
    static readonly Sprite frond = sheet.Add("frond", c => Props.Fern(c, 0, 0, 1, 190, Colour.Moss), lift: 8);
    static readonly Sprite board = sheet.Add("board", c => DrawBoard(c, Colour.Marigold, stick: 440));

    public override Sheet Sheet => sheet;

    public override Puppet[] Eaters => [Hippos.He, Hippos.She];

    public override Puppet Guest => Guests.Parrot;

    public override (string, Vector2) Mouth => ("jaw", new Vector2(0, -0.7f));

    public override Sprite Board => board;

    public override Sprite Basket => basket;

    public override bool IsWet => true;

    public override void PutBackground(StageObject stage)
    {
        stage.Put("Jungle", new SpriteRenderer(jungle), Places.Corner);
        foreach (var x in new[] { 560, 1300, 1640 })
            stage
                .Put("Frond", new SpriteRenderer(frond), Screen.Spot(x, -30))
                .With(new Toy(() => Sounds.Halloween_Candy_BagRustle.Play()) { Swings = true });
    }

    /// <summary>
    /// River at 40 and bank at 42 lie between Places.Eaters at 20 and Places.Riding at 60. The row
    /// is given a function and not a number, so it can ask again as the distance grows, and the
    /// minus reverses the direction.
    /// </summary>
    public override void PutForeground(StageObject stage, Func<float> passed)
    {
        stage.Put(
            "River",
            new EndlessRow(waves, WavePitch, () => -passed()) { Mirrors = true, Order = Places.Belt },
            Places.Corner
        );
        stage.Put("Bank", new SpriteRenderer(bank) { Order = Places.Belt + 2 }, Places.Corner);
    }

    // They are so full that they go under, and nap.
    public override Story Rest(IReadOnlyList<Eater> eaters)
    {
        // A nap is started but not waited for. Half a second passes after each eater, the last one
        // too, so with two of them the splashes come at 0 and 0.5 seconds, the bubbles at 1, and
        // the story ends at 3.
        foreach (var eater in eaters)
        {
            Sounds.HC_JungleReskinAuido_HippoSubmerge_Short.Play();
            Particles.Burst(ParticleKind.Splash, eater.Object.Position.AsVector2() + Vector2.UnitY);
            eater.Play("nap");
            yield return Wait.Seconds(0.5f);
        }
        foreach (var eater in eaters)
            Particles.Burst(
                ParticleKind.Bubbles with
                {
                    Duration = 3,
                },
                eater.Object.Position.AsVector2() + new Vector2(0.8f, 1)
            );
        yield return Wait.Seconds(2);
    }

    static void DrawJungle(SKCanvas c)
    {
        // Painted from far to near, since later shapes cover earlier ones: sky, trunks, crowns
        // over the trunks' upper ends, then the two rows of hills.
        Backdrop.Sky(c, "#8CC6A4", "#D5E6B4", 1000);
        foreach (var (x, width) in new[] { (90, 70), (560, 46), (1240, 54), (1800, 84) })
            c.Cut(Box(x - width / 2f, -40, width, 900, 10), "#8FA878", 7, Wood("#6D8A5E", 16, .4f, true));
        foreach (
            var (x, y, size, tone) in new[]
            {
                (120, 60, 300, 0f),
                (640, -10, 260, .08f),
                (1180, 20, 290, .03f),
                (1760, 70, 320, .1f),
            }
        )
            c.Cut(Leafy(x, y, size, size * .62f, 13, x), Tone(Colour.Moss, tone), 8, Leaves(Colour.Leaf, 40, .45f));
        Backdrop.Hills(c, "#6FA876", 9, 7, Leaves(Colour.Moss, 54, .35f), 690, 660, 700, 680, 700, 660, 690);
        Backdrop.Hills(c, "#4F8F6A", 9, 7, Leaves(Colour.Pine, 50, .3f), 800, 780, 806, 796, 806, 780, 800);
        c.LampGlow(1920, 1200);
    }

    static void DrawWaves(SKCanvas c)
    {
        // The bands start around 872, 956 and 1040, and each covers the lower part of the one
        // before.
        foreach (var (i, colour) in water.Index())
        {
            var top = 872 + i * 84;
            var ridge = new List<float>();
            // Whole-number division makes the ridge zigzag: 120 gives 1 and so -9, 240 gives 2 and
            // so +9. Both 0 and 1920 give +9, so the ends of the picture are equally high where
            // repeats meet.
            for (var x = 0; x <= 1920; x += 120)
                ridge.AddRange([x, top + (x / 120 % 2 == 0 ? 9 : -9)]);
            c.TornWide(Backdrop.HillShape([.. ridge]), colour, 6, 5, Prints.Ripples(Colour.Cream, 60, .35f));
        }
    }

    static void DrawBank(SKCanvas c)
    {
        // Smaller numbers are higher up, so the bank climbs from 1130 at the left to 1060 at the
        // right.
        Backdrop.Hills(c, "#2F5B50", 10, 7, Leaves("#4F7E62", 40, .5f), 1130, 1146, 1136, 1150, 1140, 1100, 1060);
        foreach (var (x, size) in new[] { (90, 1.5f), (700, 1.1f), (1180, 1.3f) })
            Props.Grass(c, x, 1170, size, "#4F7E62");
    }
}
