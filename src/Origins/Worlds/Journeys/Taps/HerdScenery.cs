using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Worlds;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.LoadingScreens;

/// <summary>The savanna in the evening, and who runs across it.</summary>
static class HerdScenery
{
    public const float Length = 16;

    const float Half = Length / 2 * Screen.PixelsPerUnit;

    public static readonly Sheet Sheet = new("journey-savanna");

    /// <summary>The animals alone.</summary>
    public static readonly Sheet Herd = new("journey-herd") { Zoom = 1.4f };

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: new(0, 0, Screen.Width, 720));
    public static readonly Sprite Far = Sheet.Add("far", DrawFar, area: new(-Half - 2, -80, Half + 2, 270));
    public static readonly Sprite Trees = Sheet.Add("trees", DrawTrees, area: new(-Half - 2, -260, Half + 2, 300));
    public static readonly Sprite Ground = Sheet.Add("ground", DrawGround, area: new(-Half - 2, 170, Half + 2, 620));
    public static readonly Sprite Grass = Sheet.Add("grass", DrawGrass, area: new(-Half - 2, 470, Half + 2, 620));

    public static ParticleKind Dust { get; } =
        ParticleKind.Dust with
        {
            Colours = ["#F0C58C", "#E3A56A"],
            Burst = 0,
            Rate = 9,
            Duration = float.PositiveInfinity,
            Direction = (150, 185),
            Speed = (3, 6),
            Size = (0.25f, 0.55f),
        };

    public static readonly AnimalProps[] Animals =
    [
        FourLegged("Elephant", Zoo.Elephant, Trumpet) with
        {
            scale = 1.45f,
        },
        FourLegged("Zebra", Zoo.Zebra, Somersault) with
        {
            scale = 1.25f,
        },
        FourLegged("Lion", Zoo.Lion, Yawn) with
        {
            scale = 1.25f,
        },
        FourLegged("Giraffe", Zoo.Giraffe, Stretch, leg: 110, neck: 190) with
        {
            scale = 1.2f,
        },
        Ostrich(),
    ];

    static AnimalProps FourLegged(string name, Fur fur, Func<Gallop, Beat> trick, float leg = 66, float neck = 0)
    {
        var back = Units(leg);
        return new(name, 2.5f, trick)
        {
            Body = Herd.Add($"{name} body", c => DrawBody(c, fur), lift: 6),
            Leg = Herd.Add($"{name} leg", c => DrawLeg(c, fur, leg), lift: 4),
            Head = Herd.Add($"{name} head", c => DrawHead(c, fur, neck), lift: 6),
            Shoulder = new(0.66f, back + 0.68f),
            Hips =
            [
                new(-0.42f, back + 0.12f),
                new(0.55f, back + 0.12f),
                new(-0.6f, back + 0.1f),
                new(0.36f, back + 0.1f),
            ],
        };
    }

    static AnimalProps Ostrich() =>
        new("Ostrich", 2.1f, HideHead)
        {
            scale = 1.25f,
            Body = Herd.Add("Ostrich body", DrawPlumage, lift: 6),
            Leg = Herd.Add("Ostrich leg", DrawThinLeg, lift: 4),
            Head = Herd.Add("Ostrich head", DrawLongNeck, lift: 6),
            Shoulder = new(0.5f, 1.5f),
            Hips = [new(0.12f, 1), new(-0.12f, 1)],
        };

    static float Units(float pixels) => pixels / Screen.PixelsPerUnit;

    static Sequence Trumpet(Gallop animal)
    {
        var trunk = animal.Head.Position.AsVector2() + new Vector2(1, 0.9f);
        animal.Torso.TurnTo(14, 0.3f).ThereAndBack();
        return animal
            .Head.TurnTo(38, 0.3f)
            .Eased(Ease.OutBack)
            .Then(() => Particles.Burst(ParticleKind.Splash with { Burst = 30, Speed = (6, 11) }, trunk))
            .Then(Tween.Rest(animal, 0.7f))
            .Then(animal.Head.TurnTo(0, 0.2f));
    }

    static Sequence Somersault(Gallop animal) =>
        animal
            .JumpTo(Vector2.Zero, 2.4f, 0.8f, local: true)
            .With(animal.TurnBy(360, 0.8f))
            .Then(animal.PunchScale(0.12f, 0.3f));

    static Sequence Yawn(Gallop animal) =>
        animal
            .Head.ScaleTo(1.7f, 0.5f)
            .Eased(Ease.OutBack)
            .Then(animal.Head.ShakeTurn(9, 0.6f))
            .Then(animal.Head.ScaleTo(1, 0.2f));

    static Sequence Stretch(Gallop animal) =>
        animal
            .Head.ScaleTo(new Vector2(0.9f, 1.9f), 0.35f)
            .Eased(Ease.OutBack)
            .Then(animal.Head.PunchTurn(16, 0.6f, vibrato: 5))
            .Then(animal.Head.ScaleTo(1, 0.3f).Eased(Ease.OutBack));

    static Sequence HideHead(Gallop animal) =>
        animal
            .Head.TurnTo(-142, 0.3f)
            .Eased(Ease.InBack)
            .Then(animal.Torso.PunchTurn(12, 0.8f, vibrato: 6))
            .Then(animal.Head.TurnTo(0, 0.3f).Eased(Ease.OutBack));

    static void DrawBody(SKCanvas c, Fur fur)
    {
        // Its pivot is on the ground, and a leg is as long as its hip is high.
        var height = fur == Zoo.Giraffe ? -110f : -66;
        c.Cut(Strip(D($"M-92 {height - 60} Q-130 {height - 40} -128 {height + 4}"), 11), fur.Coat, 3);
        c.Cut(Leafy(-128, height + 10, 13, 20, 5), fur.Dark, 3);
        c.Cut(
            Blob(
                $"-104 {height - 60}, -76 {height - 104}, 0 {height - 108}, 74 {height - 104}, 104 {height - 60}, 76 {height - 2}, 0 {height + 8}, -78 {height}"
            ),
            fur.Coat,
            6,
            fur.Pr
        );
    }

    static void DrawLeg(SKCanvas c, Fur fur, float length)
    {
        c.Cut(D($"M-23 -12 Q-20 {length} -17 {length} H17 Q19 {length * .5f} 23 -12Z"), fur.Coat, 4, fur.Pr);
        c.Cut(Craft.Box(-19, length - 6, 38, 15, 5), fur.Dark, 2);
    }

    static void DrawHead(SKCanvas c, Fur fur, float neck)
    {
        if (neck > 0)
            c.Cut(
                D($"M-46 36 Q-20 {-neck * .5f} -22 {-neck} H30 Q34 {-neck * .4f} 44 30 Q0 66 -46 36Z"),
                fur.Coat,
                5,
                fur.Pr
            );
        Zoo.Head(c, neck > 0 ? 6 : 16, -neck - 26, .94f, fur, "happy", "open", .4f);
    }

    static void DrawPlumage(SKCanvas c)
    {
        foreach (var (turn, paper) in new[] { (-40f, Colour.Cream), (-16f, "#F1E3E6"), (8f, Colour.Cream) })
            using (c.At(-70, -170, rot: turn))
                c.Cut(Leafy(-46, -10, 60, 28, 7, 3), paper, 5);
        c.Cut(Leafy(0, -160, 100, 70, 10, 4, .08f), "#4E3F63", 8, Dots("#6B5A82", 6, 34, .6f));
        c.Cut(Leafy(-14, -164, 60, 36, 8, 7, .1f), "#695880", 5);
    }

    static void DrawThinLeg(SKCanvas c)
    {
        c.Cut(Strip(D("M0 -6 L4 112"), 15), Colour.Rose, 4);
        c.Cut(Join(Strip(D("M4 114 L42 118"), 14), Strip(D("M4 114 L-14 119"), 12)), Tone(Colour.Rose, -.12f), 3);
    }

    static void DrawLongNeck(SKCanvas c)
    {
        c.Cut(Strip(D("M-16 20 Q34 -50 16 -150"), 27), Colour.Rose, 5);
        c.Cut(Oval(24, -172, 46, 40), Colour.Rose, 6);
        c.Cut(Leafy(12, -208, 26, 15, 5, 2), "#4E3F63", 3);
        c.Cut(Poly(6, 52, -186, 112, -166, 50, -150), Colour.Marigold, 4);
        Faces.Eye(c, 12, -178, 12, "open");
        Faces.Eye(c, 44, -180, 11, "open");
        c.Fill(Oval(14, -154, 11, 7), Colour.Coral, .5f, 2);
    }

    static void DrawSky(SKCanvas c)
    {
        AreaParts.SkyPaper(c, Screen.Width, "#F2B25A", "#F59A72", end: 900);
        c.Cut(Oval(1100, 520, 300), "#FBE3A2", 9, AreaParts.Rings(Colour.Cream, 1100, 520, 300, 300, 5));
        c.LampGlow(Screen.Width, Screen.Height, .55f, .4f, .8f);
    }

    static void DrawFar(SKCanvas c)
    {
        var ridge = new List<float>();
        for (var x = -Half - 120; x <= Half + 120; x += 120)
            ridge.AddRange([x, 40 + 44 * MathF.Cos(3 * MathF.PI * (x + Half) / (2 * Half))]);
        c.TornWide(Blob([.. ridge, Half + 160, 900, -Half - 160, 900]), "#C9737A", 8, 7);
        c.TornWide(
            Craft.Box(-Half - 80, 130, 2 * Half + 160, 700, 0),
            "#E08F4F",
            8,
            7,
            Stripes("#EBA467", 4, 30, 90, .3f)
        );
    }

    static void DrawTrees(SKCanvas c)
    {
        foreach (var (x, size) in new[] { (-560f, .8f), (260f, 1f) })
            SavannaWorld.Acacia(c, x, 230, size, "#8E6A48", "#7A4658");
    }

    static void DrawGround(SKCanvas c)
    {
        c.TornWide(
            Craft.Box(-Half - 80, 230, 2 * Half + 160, 600, 0),
            "#CB7140",
            10,
            8,
            Stripes("#DB8550", 5, 40, 90, .35f)
        );
        for (var i = 0; i < 9; i++)
            c.Cut(Oval(-Half + 100 + i * 213, 300 + i * 79 % 240, 26 + i % 3 * 9, 9), "#A95A38", 2);
    }

    static void DrawGrass(SKCanvas c)
    {
        for (var i = 0; i < 9; i++)
            Props.Grass(c, -Half + 106 + i * 213, 612, 1 + i % 3 * .3f, "#6A3550");
    }
}
