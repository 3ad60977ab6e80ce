namespace Corvanta.ArtApp;

// What a finger does.
public partial class DotPaint
{
    sealed class Carrying(DotPaint picture) : Stroke
    {
        readonly Piece piece = picture.Piece!;
        readonly float turn = Chance.Range(-1f, 1f);
        readonly Tint colour = Tint.Of(picture.Piece!.Colours is [_, ..] own ? Chance.Pick(own) : picture.Pot.Colour);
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
            if (!Sketches.Contains(place))
                return;
            picture.Sounds.Play(picture.SoundOf(piece.Tool));
            var gap = Gap.Near(picture.Gaps, piece.Tool, place);
            if (gap != null)
                picture.Praise(gap);
            var laid = new DotsData
            {
                ridavID = piece.Tool.Name,
                pos = Stamps.PlaceOf(gap?.Pixel ?? place),
                rot = new(0, 0, -gap?.Turn ?? Turn),
                scale = new(1, 1, 1),
                col = colour,
            };
            picture.Add(laid, withColour: piece.Colours.Count == 0);
        }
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
            var found = picture.pieces.FindLast(piece =>
                Vector2.Distance(Stamps.PixelOf(piece), place) < picture.Stamps.RadiusOf(piece) * 0.85f
            );
            if (found == null)
                return;
            picture.Sounds.Play("SFX_Tap");
            picture.Remove(found);
        }
    }
}
