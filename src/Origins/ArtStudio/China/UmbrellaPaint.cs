using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>An umbrella to paint on, to stamp on, and to fill piece by piece from the bucket.</summary>
sealed class UmbrellaPaint(Course course, int activity) : UniPaint(course, activity)
{
    static readonly SKPath dome = Craft.Move(UmbrellaSketches.Paper, Sketches.Side / 2f, Sketches.Side / 2f);

    readonly IReadOnlyList<Region> regions = UmbrellaSketches.Regions(activity);
    readonly PaintCupboard paints = new();

    public override Story PlayEndAnimation()
    {
        Sounds.Play("China_End");
        yield return Paper.TurnBy(720, 3).Eased(Ease.InOutSine);
    }

    protected override SKPath Ground => dome;

    protected override bool CanPaintAt(Vector2 place) => dome.Contains(place.X, place.Y);

    protected override void Lay(SKRect part, Action<SKCanvas> draw, bool isWet = false) =>
        Page.Paint(
            part,
            canvas =>
            {
                canvas.ClipPath(dome, SKClipOperation.Intersect, antialias: true);
                draw(canvas);
            },
            isWet
        );

    protected override Stroke StrokeOf(Tool tool) =>
        tool.Mode switch
        {
            DrawModes.ERASER => new BrushStroke(new Eraser(40), Lay),
            DrawModes.FLOOD_FILL => new Steady(new Filling(this)),
            DrawModes.STICKER => Carry(
                paints.Get(
                    tool.Name,
                    Pot.Colour,
                    colour => Garland.Link(110, c => UmbrellaStamps.Draw(c, tool.Name, colour))
                ),
                Chance.Range(-25f, 25f)
            ),
            _ => Brush(paints.Get(tool.Name, Pot.Colour, colour => new Ink(colour)), "ChinaRidav"),
        };

    void Fill(Region region)
    {
        Sounds.Play("SFX_Tap");
        CountUse(withColour: true);
        foreach (var piece in region.Pieces)
        {
            var part = piece.Bounds;
            part.Offset(Middle.X, Middle.Y);
            Lay(
                part,
                canvas =>
                {
                    canvas.Translate(Middle.X, Middle.Y);
                    RegionPictures.CutOut(canvas, regions.SkipWhile(other => other != region).Skip(1));
                    Pigment.Wash.Fill(canvas, piece, Pot.Colour);
                }
            );
        }
    }

    sealed class Filling(UmbrellaPaint umbrella) : Stroke
    {
        Region? last;

        public override void MoveTo(Vector2 place)
        {
            var region = Region.At(umbrella.regions, place - Middle);
            if (region != null && region != last)
                umbrella.Fill(region);
            last = region ?? last;
        }
    }
}
