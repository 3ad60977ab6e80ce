namespace Corvanta.ArtApp;

// What a finger does.
public partial class DotPaint
{
    sealed class Carrying(DotPaint picture) : Stroke
    {
        const byte Sheer = 200;

        readonly Piece piece = picture.Piece!;
        readonly float turn = Chance.Range(-1f, 1f);
        readonly Tint colour = Tint.Of(
            picture.TakeColour(picture.Piece!),
            picture.Piece!.IsSheer ? Sheer : byte.MaxValue
        );
        Lifted? lifted;

        float Turn => picture.TurnOf(piece.Tool) + MathF.Round(turn * piece.Turns);

        public override void MoveTo(Vector2 place)
        {
            lifted ??= Lifted.From(picture.Page, picture.Stamps.ImageOf(piece, colour.Html), -Turn);
            lifted.MoveTo(picture.Page, place);
        }

        public override void End(Vector2 place)
        {
            lifted?.Object.Destroy();
            if (Sketches.Onto(place) is not { } spot)
                return;
            var laid = new DotsData
            {
                ridavID = piece.Tool.Name,
                rot = new(0, 0, Turn),
                scale = new(1, 1, 1),
                col = colour,
            };
            picture.Lay(piece, laid, spot);
        }
    }

    sealed class Moving(DotPaint picture, DotsData lying) : Stroke
    {
        const float Trembles = 24;

        readonly Piece piece = picture.Stamps.Find(lying.ridavID)!;
        Vector2? start;
        Lifted? lifted;

        public override void MoveTo(Vector2 place)
        {
            start ??= place;
            if (lifted == null && Vector2.Distance(start.Value, place) < Trembles)
                return;
            lifted ??= PickUp();
            lifted.MoveTo(picture.Page, place);
        }

        public override void End(Vector2 place)
        {
            if (lifted == null)
            {
                // The eraser may have been taken meanwhile.
                if (picture.Piece == null)
                    return;
                var another = new Carrying(picture);
                another.MoveTo(place);
                another.End(place);
                return;
            }
            lifted.Object.Destroy();
            // Of two fingers that pull at it, the first one lays it down.
            if (!picture.inHand.Remove(lying))
                return;
            picture.Remove(lying);
            picture.Lay(piece, lying, Sketches.Onto(place) ?? Stamps.PixelOf(lying));
        }

        Lifted PickUp()
        {
            picture.inHand.Add(lying);
            picture.Repaint(picture.Stamps.PartOf(lying));
            return Lifted.From(picture.Page, picture.Stamps.ImageOf(piece, lying.col.Html), -lying.rot.z);
        }
    }

    // That of the one on the tray. Another takes its place there.
    string TakeColour(Piece piece)
    {
        if (piece.Colours is not [var first, ..])
            return Pot.Colour;
        var (colour, _) = onTray.GetValueOrDefault(piece.Tool, first);
        onTray[piece.Tool] = Chance.Pick(piece.Colours);
        return colour;
    }

    // Near a gap that it fits, it slips in.
    void Lay(Piece piece, DotsData laid, Vector2 place)
    {
        Sounds.Play(SoundOf(piece.Tool));
        var gap = Gap.Near(Gaps, piece.Tool, place);
        if (gap != null)
            Praise(gap);
        Add(
            laid with
            {
                pos = Stamps.PlaceOf(gap?.Pixel ?? place),
                rot = gap == null ? laid.rot : new(0, 0, -gap.Turn),
            },
            withColour: piece.Colours.Count == 0
        );
    }

    void Praise(Gap gap)
    {
        Sounds.Play("SFX_DoneHighlight");
        var place = Page.Object.ToWorld(new Vector3(Page.PlaceOf(gap.Pixel), 0)).AsVector2();
        Particles.Burst(ParticleKind.Stars with { Burst = 8 }, place);
    }

    sealed class Erasing(DotPaint picture) : Stroke
    {
        public override void MoveTo(Vector2 place)
        {
            if (picture.PieceAt(place) is not { } found)
                return;
            picture.Sounds.Play("SFX_Tap");
            picture.Remove(found);
        }
    }
}
