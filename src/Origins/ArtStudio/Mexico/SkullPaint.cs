/*
 * Paints a skull's face together with its mirror image: the strokes made by StrokeOf bring their
 * paint to Lay, which clips it to the face and puts it on the page twice. CanPaintAt decides where
 * a stroke may begin, HasEnoughTools whether enough tools of one kind were used, and
 * PlayEndAnimation makes the finished face wink.
 */
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>Whatever a finger paints on one side of the face appears on the other, too.</summary>
sealed class SkullPaint(Course course, int activity) : UniPaint(course, activity)
{
    /// <summary>
    /// Skull is drawn around the origin; half a side each way takes it to the page's pixels, which
    /// count from the corner.
    /// </summary>
    static readonly SKPath face = Craft.Move(SkullSketches.Skull, Sketches.Side / 2f, Sketches.Side / 2f);

    readonly PaintCupboard paints = new();

    public required Sprite Lid { get; init; }

    protected override SKPath Ground => face;

    // Three stamps, or three things to press on. A plain line is none of them.
    protected override bool HasEnoughTools =>
        ridavUsedList
            .Where(tool => tool.Name != SkullTools.Marker)
            .GroupBy(tool => tool.Mode)
            .Any(alike => alike.Count() >= Wanted.Tools);

    /// <summary>
    /// Begin asks this only for the first place; a stroke that leaves the face later is cut off by
    /// the clip in Lay.
    /// </summary>
    protected override bool CanPaintAt(Vector2 place) => face.Contains(place.X, place.Y);

    public override Story PlayEndAnimation()
    {
        Sounds.Play("Mex_End");
        var lids = new[] { -1, 1 }.Select(side => PutLid(side)).ToArray();
        for (var wink = 0; wink < 6; wink++)
        {
            // Left and right take turns, 0.4 seconds each, so six winks last 2.4.
            lids[wink % 2].IsOn = true;
            yield return Wait.Seconds(0.28f);
            lids[wink % 2].IsOn = false;
            yield return Wait.Seconds(0.12f);
        }
        Array.ForEach(lids, lid => lid.Destroy());
    }

    protected override void Lay(SKRect part, Action<SKCanvas> draw, bool isWet = false)
    {
        Page.Paint(part, Within, isWet);
        // Left and right change places: a part from 100 to 160 becomes Side - 160 to Side - 100,
        // so left stays the smaller one.
        var other = new SKRect(Sketches.Side - part.Right, part.Top, Sketches.Side - part.Left, part.Bottom);
        Page.Paint(
            other,
            canvas =>
            {
                // Together these two send x to Side - x. The clip is mirrored as well, which
                // changes nothing, as the skull's outline is symmetrical.
                canvas.Translate(Sketches.Side, 0);
                canvas.Scale(-1, 1);
                Within(canvas);
            },
            isWet
        );

        void Within(SKCanvas canvas)
        {
            canvas.ClipPath(face, SKClipOperation.Intersect, antialias: true);
            draw(canvas);
        }
    }

    /// <summary>
    /// The eraser goes round Brush, so it makes no sound and is not counted as a use, yet it
    /// reaches both sides through Lay.
    /// </summary>
    protected override Stroke StrokeOf(Tool tool) =>
        tool.Mode switch
        {
            DrawModes.ERASER => new BrushStroke(new Eraser(34), Lay),
            DrawModes.STICKER => Carry(
                paints.Get(tool.Name, Pot.Colour, colour => SkullTools.Sticker(tool.Name, colour))
            ),
            _ => Brush(paints.Get(tool.Name, Pot.Colour, colour => SkullTools.Brush(tool.Name, colour)), "SFX_Marker"),
        };

    StageObject PutLid(int side)
    {
        // Sketches count y downwards and the world upwards, hence the minus below: the eye at -44
        // lands above the middle.
        var place = SkullSketches.PlaceOfEye / Screen.PixelsPerUnit;
        var lid = Object
            .Put("Lid", new SpriteRenderer(Lid) { Order = 4 }, new Vector2(side * place.X, -place.Y))
            .Object;
        lid.IsOn = false;
        return lid;
    }
}
