using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// Dots that find their places by themselves, so that any hand paints them in rows. A finger that goes on leaves one stamp
/// after the other.
/// </summary>
sealed class DotsOnGrid(Course course, int activity, Stamps stamps, SKPath inside) : DotPaint(course, activity, stamps)
{
    // Dots are small, so half the pixels will do.
    const float Drawn = 0.5f;

    Texture places = null!;
    StageObject grid = null!;

    // Dots lie on the grid.
    public override bool CanTurn => false;

    public override IReadOnlyList<Vector2> Example
    {
        get
        {
            var taken = Pieces.Select(Place).ToHashSet();
            var free = Nodes.FirstOrDefault(node => !taken.Contains(node), Nodes[Pieces.Count % Nodes.Count]);
            return [PixelOf(free)];
        }
    }

    List<Vector2> Nodes => field ??= [.. GridSystem.Nodes.Where(IsInside).OrderBy(node => node.LengthSquared())];

    protected override SKPath Ground => Craft.Move(inside, Sketches.Side / 2f, Sketches.Side / 2f);

    protected override Stroke? Begin(Vector2 place) =>
        Tool.IsEraser ? Enter(place)
        : IsInside(GridSystem.Nearest(UnitsOf(place))) ? new Steady(new Stamping(this))
        : null;

    protected override Stroke? Enter(Vector2 place) => Tool.IsEraser ? base.Enter(place) : new Stamping(this);

    protected override DotsData Dance(DotsData piece, int number, float seconds, Tint[] colours) =>
        piece with
        {
            col = colours[(number + (int)(seconds * 10)) % colours.Length],
            scale = piece.scale * (1 + 0.25f * MathF.Sin(seconds * 8 + piece.pos.x + piece.pos.y)),
        };

    protected override void OnCreated()
    {
        base.OnCreated();
        places = Texture.Drawn((int)(Sketches.Side * Drawn), (int)(Sketches.Side * Drawn), DrawPlaces, "places");
        var picture = Sprite.Of(places, pixelsPerUnit: Screen.PixelsPerUnit * Drawn);
        grid = Page.Object.Put("Grid", new SpriteRenderer(picture)).Object;
    }

    // They shine through faintly where dots can still be laid, and are no part of the picture.
    protected override void Update()
    {
        base.Update();
        grid.IsOn = !IsClosed;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        places.Dispose();
    }

    void DrawPlaces(SKCanvas canvas)
    {
        canvas.Scale(Drawn);
        foreach (var node in Nodes.Select(PixelOf))
            canvas.Fill(Craft.Oval(node.X, node.Y, 7), Colour.Lilac, 0.32f);
    }

    bool IsInside(Vector2 node) => inside.Contains(node.X * Screen.PixelsPerUnit, -node.Y * Screen.PixelsPerUnit);

    GridSystem.STICKER_TYPE Cork => Enum.Parse<GridSystem.STICKER_TYPE>(Tool.Name);

    void Stamp(Vector2 node)
    {
        var type = Cork;
        Sounds.Play($"Aus_SFX{(int)type + 1}");
        var fresh = GridSystem
            .SnapToNode(node, type)
            .Where(dot => IsInside(dot.Place))
            .Select(dot => new DotsData
            {
                ridavID = Tool.Name,
                pos = new(MathF.Round(dot.Place.X, 3), MathF.Round(dot.Place.Y, 3), 0),
                scale = new(dot.Scale, dot.Scale, 1),
                col = Tint.Of(Pot.Colour),
            })
            .ToList();
        if (fresh.Count > 0)
            Add(fresh, [.. Pieces.Where(other => fresh.Exists(dot => GridSystem.Hides(dot, other)))]);
    }

    static Vector2 Place(DotsData dot) => new(MathF.Round(dot.pos.x, 2), MathF.Round(dot.pos.y, 2));

    static Vector2 PixelOf(Vector2 units) => Stamps.PixelOf(new DotsData { pos = new(units.X, units.Y, 0) });

    static Vector2 UnitsOf(Vector2 pixel) => Stamps.PlaceOf(pixel) is var place ? new(place.x, place.y) : default;

    sealed class Stamping(DotsOnGrid picture) : Stroke
    {
        readonly List<Vector2> laid = [];
        readonly float breadth = GridSystem.BreadthOf(picture.Cork);

        public override void MoveTo(Vector2 place)
        {
            var node = GridSystem.Nearest(UnitsOf(place));
            if (laid.Exists(other => Vector2.Distance(other, node) < breadth) || !picture.IsInside(node))
                return;
            laid.Add(node);
            picture.Stamp(node);
        }
    }
}
