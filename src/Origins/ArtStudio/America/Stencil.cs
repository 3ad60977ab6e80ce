using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>A card with a hole in the shape of something.</summary>
sealed class Stencil(Tool tool) : Component
{
    const float HalfCard = 170;

    SKPath? hole;
    SKPath? card;

    public static IReadOnlyList<string> Names { get; } = ["Star", "Rocket", "Heart", "Cat"];

    /// <summary>In the picture's pixels.</summary>
    public Vector2 Place { get; private set; }

    public SKPath Hole => hole ??= Craft.Move(Shape(tool.Name), Place.X, Place.Y);

    public SKPath Card => card ??= Box(Place.X - HalfCard, Place.Y - HalfCard, 2 * HalfCard, 2 * HalfCard, 12);

    public static SKPath Shape(string name) =>
        name switch
        {
            "Star" => Star(0, 6, 138),
            "Heart" => D(
                "M0 118 C-170 10 -150 -124 -66 -128 C-22 -128 0 -98 0 -70 C0 -98 22 -128 66 -128 C150 -124 170 10 0 118Z"
            ),
            "Rocket" => D(
                "M0 -140 C60 -80 66 10 52 60 L92 112 L36 98 L24 132 H-24 L-36 98 L-92 112 L-52 60 C-66 10 -60 -80 0 -140Z"
            ),
            _ => D("M-96 -126 L-40 -84 H40 L96 -126 L104 -10 C100 70 60 116 0 116 C-60 116 -100 70 -104 -10Z"),
        };

    public static void Draw(SKCanvas c, string name)
    {
        c.Cut(
            Minus(Box(-HalfCard, -HalfCard, 2 * HalfCard, 2 * HalfCard, 12), Shape(name)),
            Colour.Kraft,
            0,
            Stripes(Tone(Colour.Kraft, .2f), 4, 16, 90, .4f)
        );
        foreach (var k in new[] { -1, 1 })
            using (c.At(k * 148, -148, rot: k * 45))
                c.Cut(Box(-40, -13, 80, 26, 2), Colour.Egg, 2);
    }

    public void MoveTo(PaintLayer page, Vector2 place)
    {
        (Place, hole, card) = (place, null, null);
        Object.LocalPosition = new Vector3(page.PlaceOf(place), 0);
    }

    public void Jiggle() => Object.PunchTurn(5, 0.4f, vibrato: 5);

    public void FlyOff()
    {
        Object.MoveBy(new Vector2(3, 9), 0.45f).Eased(Ease.InBack);
        Object.TurnBy(-50, 0.45f).Then(Object.Destroy);
    }

    protected override void OnCreated() => Object.Add(new SpriteRenderer(AmericaWall.CardOf(tool.Name)) { Order = 2 });
}
