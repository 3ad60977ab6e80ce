using Corvanta.Look.Games.HalloweenCandy;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>A street at night, under a great moon. Treats come on a belt, and bats bring the last ones.</summary>
sealed class Street : Dressing
{
    const float SlatPitch = 1.2f;

    static readonly Sheet sheet = new("halloween-street");

    static readonly Sprite night = sheet.Add("night", DrawNight, area: Sheet.WholeScreen);
    static readonly Sprite belt = sheet.Add("belt", DrawBelt, area: new SKRect(0, 880, 1920, 1200));
    static readonly Sprite slat = sheet.Add("slat", c => Cut(c, Box(0, 0, 74, 22, 8), "#6B4A78", 2));
    static readonly Sprite wall = sheet.Add("wall", DrawWall, area: new SKRect(0, 1040, 1920, 1200));
    static readonly Sprite basket = sheet.Add("basket", c => CandyParts.Pumpkin(c, 0, 0, 1.25f));
    static readonly Sprite lantern = sheet.Add("lantern", c => CandyParts.Pumpkin(c, 0, 0, .72f, true, "#D9713A"));
    static readonly Sprite bat = sheet.Add(
        "bat",
        c => CandyParts.Bat(c, 0, 190, .62f, Faces.Mood("shut", "smile"), 8, top: -10),
        lift: 8
    );
    static readonly Sprite board = sheet.Add(
        "board",
        c => CandyParts.Wish(c, 0, 0, 1.05f, () => { }, 330, Colour.Teal)
    );

    public override Sheet Sheet => sheet;

    public override Puppet[] Eaters => [TrickOrTreaters.Pumpkin, TrickOrTreaters.Witch];

    public override Puppet Guest => Guests.Bat;

    public override (string, Vector2) Mouth => ("bag", new Vector2(0, 0.1f));

    public override Sprite Board => board;

    public override void PutBackground(StageObject stage)
    {
        stage.Put("Night", new SpriteRenderer(night), Places.Corner);
        foreach (var (x, size) in new[] { (330, .9f), (1290, .7f), (1530, 1f) })
            stage
                .Put("Paper bat", new SpriteRenderer(bat), Screen.Spot(x, -30))
                .Sized(size)
                .With(new Toy(() => Sounds.Halloween_Candy_CandyFly.Play()) { Swings = true });
    }

    public override void PutForeground(StageObject stage, Func<float> passed)
    {
        stage.Put("Belt", new SpriteRenderer(belt) { Order = Places.Belt }, Places.Corner);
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
        stage
            .Put("Pumpkin", new SpriteRenderer(basket) { Order = Places.Belt + 3 }, Places.Basket)
            .With(new Toy(() => Sounds.Halloween_Candy_Basket.Play()));
    }

    public override Story Rest(IReadOnlyList<Eater> eaters)
    {
        Sounds.Halloween_Candy_EndingCheer.Play();
        Particles.Burst(ParticleKind.Confetti, Places.Middle);
        yield return Wait.All([.. eaters.Select(eater => eater.Play("happy"))]);
    }

    static void DrawNight(SKCanvas c)
    {
        Backdrop.Sky(c, "#47213F", "#B04F45", 1000, Flecks(Colour.Marigold, 60, 6, 4));
        Thread(c, 900, -40, 180);
        Cut(c, Oval(910, 430, 300), "#F6B85A", 10);
        foreach (var (x, y, size) in new[] { (800, 330, 44), (1040, 560, 60), (960, 270, 28), (790, 560, 34) })
            Fill(c, Oval(x, y, size), "#E59A3E", .5f);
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
            Props.House(c, x, 800, width, height, "#5A2945", "#3E1D3A", roof);
            Hole(c, Oval(x, 800 - height * .72f, 22), "#FFD27A", 4);
        }
        Backdrop.Hills(c, "#3A1C38", 10, 8, null, 800, 780, 810, 800, 810, 780, 800);
        LampGlow(c, 1920, 1200);
    }

    static void DrawBelt(SKCanvas c)
    {
        Cut(c, Box(-80, 894, 2100, 150, 74), "#3A2448", 10);
        Cut(c, Box(-80, 906, 2100, 38, 18), "#523560", 3);
        for (var x = 60; x < 1900; x += 196)
            GameParts.Cog(c, x, 1000, 40, 8, x % 2 == 0 ? Colour.Marigold : Colour.Egg, x, 3, false);
    }

    static void DrawWall(SKCanvas c)
    {
        Cut(c, Box(-20, 1062, 1960, 190, 2), "#552A4A", 9, Wood("#2B1738", 22, .4f));
        Props.Bunting(c, -20, 1070, 1940, 1070, 18, 24, .85f);
    }
}
