/*
 * Dresses the stage as a street at night with a conveyor belt. The static sprites share one sheet,
 * and each is painted by a lambda or one of the Draw methods below. PutBackground hangs bats
 * before the night sky, and PutForeground stacks belt, slats, wall and lanterns by Order. Only the
 * slats are tied to the distance passed, which makes the still belt seem to run. Rest lets the
 * eaters celebrate and ends when their motion does.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>A street at night, under a great moon. Treats come on a belt, and bats bring the last ones.</summary>
sealed class Street : Dressing
{
    const float SlatPitch = 1.2f;

    /// <summary>
    /// Has to be set before the sprites that are added to it, and static fields are set from top to
    /// bottom.
    /// </summary>
    static readonly Sheet sheet = new("halloween-street");

    static readonly Sprite night = sheet.Add("night", DrawNight, area: Sheet.WholeScreen);
    static readonly Sprite belt = sheet.Add("belt", DrawBelt, area: new SKRect(0, 880, 1920, 1200));
    static readonly Sprite slat = sheet.Add("slat", c => c.Cut(Box(0, 0, 74, 22, 8), "#6B4A78", 2));
    static readonly Sprite wall = sheet.Add("wall", DrawWall, area: new SKRect(0, 1040, 1920, 1200));
    static readonly Sprite basket = sheet.Add("basket", c => DrawPumpkin(c, 1.25f, "#E8823C"));
    static readonly Sprite lantern = sheet.Add("lantern", c => DrawPumpkin(c, .72f, "#D9713A"));
    static readonly Sprite bat = sheet.Add("bat", DrawPaperBat, lift: 8);
    static readonly Sprite board = sheet.Add("board", c => DrawBoard(c, Colour.Teal, stick: 350));

    public override Sheet Sheet => sheet;

    public override Puppet[] Eaters => [TrickOrTreaters.Pumpkin, TrickOrTreaters.Witch];

    public override Puppet Guest => Guests.Bat;

    /// <summary>
    /// The bag is a part that TrickOrTreaters.Build gives to both puppets, so the name must be the
    /// same there and here.
    /// </summary>
    public override (string, Vector2) Mouth => ("bag", new Vector2(0, 0.1f));

    public override Sprite Board => board;

    public override Sprite Basket => basket;

    public override void PutBackground(StageObject stage)
    {
        stage.Put("Night", new SpriteRenderer(night), Places.Corner);
        // Hung at -30, just above the upper edge, so that the top of the thread is out of sight.
        // The drawing has its origin at that top end, with the bat far below it.
        foreach (var (x, size) in new[] { (330, .9f), (1290, .7f), (1530, 1f) })
            stage
                .Put("Paper bat", new SpriteRenderer(bat), Screen.Spot(x, -30))
                .Sized(size)
                .With(new Toy(() => Sounds.Halloween_Candy_CandyFly.Play()) { Swings = true });
    }

    /// <summary>
    /// The four layers take the orders 40 to 43, above Places.Eaters at 20 and below Places.Riding
    /// at 60. A new layer must keep within these bounds to stay behind what rides.
    /// </summary>
    public override void PutForeground(StageObject stage, Func<float> passed)
    {
        stage.Put("Belt", new SpriteRenderer(belt) { Order = Places.Belt }, Places.Corner);
        // A slat is 22 high and starts at 914, so it ends at 936 and fits in the lighter strip
        // that DrawBelt paints from 906 to 944.
        stage.Put(
            "Slats",
            new EndlessRow(slat, SlatPitch, () => -passed()) { Order = Places.Belt + 1 },
            Screen.Spot(0, 914)
        );
        stage.Put("Wall", new SpriteRenderer(wall) { Order = Places.Belt + 2 }, Places.Corner);
        foreach (var x in new[] { 210, 930 })
            stage
                .Put("Lantern", new SpriteRenderer(lantern) { Order = Places.Belt + 3 }, Screen.Spot(x, 1186))
                .With(new Toy(() => Sounds.Halloween_Candy_BagRustle.Play()));
    }

    public override Story Rest(IReadOnlyList<Eater> eaters)
    {
        Sounds.Halloween_Candy_EndingCheer.Play();
        Particles.Burst(ParticleKind.Confetti, Places.Middle);
        // The dance is a loop in TrickOrTreaters and has no end to wait for, so it is only
        // started. The story waits for the happy motion, which runs once for 1.7 seconds, and the
        // Select starts it for all eaters at the same time.
        foreach (var eater in eaters)
            eater.Play("dance");
        yield return Wait.All([.. eaters.Select(eater => eater.Play("happy"))]);
    }

    static void DrawNight(SKCanvas c)
    {
        Backdrop.Sky(c, "#47213F", "#B04F45", 1000, Flecks(Colour.Marigold, 60, 6, 4));
        c.Thread(900, -40, 180);
        c.Cut(Oval(910, 430, 300), "#F6B85A", 10);
        // These spots have to stay within the moon, whose radius is 300. The farthest reaching one
        // lies about 184 from the centre and has a radius of 60, which makes 244.
        foreach (var (x, y, size) in new[] { (800, 330, 44), (1040, 560, 60), (960, 270, 28), (790, 560, 34) })
            c.Fill(Oval(x, y, size), "#E59A3E", .5f);
        Backdrop.Hills(c, "#6A2D49", 8, 8, null, 700, 640, 720, 690, 720, 640, 690);
        foreach (
            var (x, width, height, roof) in new[]
            {
                (130, 200, 250, 0),
                (1790, 210, 270, 0),
                (700, 130, 120, 2),
                (1120, 140, 110, 0),
            }
        )
        {
            // Houses stand on 800, and the lit window sits at 72 percent of the height: 620 for a
            // house of 250. The near hills are cut afterwards and so lie in front of the houses.
            Props.House(c, x, 800, width, height, "#5A2945", "#3E1D3A", roof);
            c.Hole(Oval(x, 800 - height * .72f, 22), "#FFD27A", 4);
        }
        Backdrop.Hills(c, "#3A1C38", 10, 8, null, 800, 780, 810, 800, 810, 780, 800);
        c.LampGlow(1920, 1200);
    }

    static void DrawBelt(SKCanvas c)
    {
        // Runs from -80 to 2020, so that the round ends stay off the screen. With a radius of 74
        // the left curve is over at -6, before the picture begins at 0.
        c.Cut(Box(-80, 894, 2100, 150, 74), "#3A2448", 10);
        c.Cut(Box(-80, 906, 2100, 38, 18), "#523560", 3);
        for (var x = 60; x < 1900; x += 196)
            GameParts.Cog(c, x, 1000, 40, 8, x % 2 == 0 ? Colour.Marigold : Colour.Egg, x, 3, false);
    }

    static void DrawWall(SKCanvas c)
    {
        // Wider than the screen at both sides and deeper than its lower edge at 1200, so only the
        // top edge at 1062 is seen.
        c.Cut(Box(-20, 1062, 1960, 190, 2), "#552A4A", 9, Wood("#2B1738", 22, .4f));
        Props.Bunting(c, -20, 1070, 1940, 1070, 18, 24, .85f);
    }

    // Lit from within.
    static void DrawPumpkin(SKCanvas c, float size, string skin)
    {
        // Comes first, so that basket and lantern share the measures below and differ only in size
        // and skin.
        c.Scale(size);
        c.Ground(0, 0, 210);
        // The stalk is cut before the ribs. It starts at -150, and the middle rib reaches up to
        // -162 and hides that end.
        c.Cut(Strip(D("M0 -150 Q-2 -186 30 -196"), 22), Colour.Moss, 5);
        // Outer ribs come first and the middle one last, so each overlaps its outer neighbour. The
        // tones grow lighter towards the middle, which makes the flat ovals look round.
        foreach (
            var (x, width, tone) in new[]
            {
                (-78, 42, -.12f),
                (78, 42, -.12f),
                (-42, 52, 0),
                (42, 52, 0),
                (0, 54, .12f),
            }
        )
            c.Cut(Oval(x, -80, width, 82), Tone(skin, tone), 5);
        foreach (var side in new[] { -1, 1 })
            c.Hole(Oval(side * 38, -96, 17, 20), "#FFE08A", 4);
        c.Hole(D("M-50 -58 Q0 -40 50 -58 Q40 -16 0 -16 Q-40 -16 -50 -58Z"), "#FFE08A", 4);
    }

    // It hangs on a thread, and is asleep.
    static void DrawPaperBat(SKCanvas c)
    {
        const string skin = "#3B2750";
        // Drawn before the origin is moved and scaled, so the thread keeps its full size and hangs
        // from the origin. What follows is measured from the middle of the bat, 190 lower.
        c.Thread(0, -10, 165);
        c.Translate(0, 190);
        c.Scale(.62f);
        foreach (var side in new[] { -1, 1 })
        {
            // The wing is drawn for one side and mirrored by the scale of -1. Without Save and
            // Restore the mirroring would last into the second round, and both wings would end up
            // on the same side.
            c.Save();
            c.Scale(side, 1);
            c.Cut(
                D("M30 -14 Q90 -58 168 -22 Q142 2 144 36 Q116 16 98 42 Q76 18 52 42 Q38 30 30 24Z"),
                Tone(skin, .1f),
                6
            );
            c.Restore();
            c.Cut(Poly(6, [side * 10, -40, side * 40, -74, side * 46, -24]), skin, 4);
        }
        // Covers the inner ends of the wings, which begin 30 from the middle, while the body is 54
        // wide to each side.
        c.Cut(Oval(0, 0, 54, 50), skin, 7);
        c.Cut(Oval(0, 6, 40, 34), Tone(skin, .5f), 2);
        Faces.WideFace(c, 0, -2, 9.5f, Faces.Mood("shut", "smile"), 17, 1.9f);
    }
}
