using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

// Where there are several pots, the child paints in the colour that it likes.
sealed partial class TraceDoor
{
    const float BetweenPots = 1.45f;

    PaintBrush brush = null!;
    double dippedAt = double.NegativeInfinity;
    int pot;
    bool isChosen;

    /// <summary>What the brush has been in.</summary>
    public Paint Paint => paper.Paints[pot];

    /// <summary>Who does not care about colours gets another one each time.</summary>
    public void OfferNextPaint()
    {
        if (!isChosen)
            Dip((pot + 1) % paper.Paints.Count);
    }

    void PutPots()
    {
        brush = Doorway.Object.Put("Brush", new PaintBrush(BrushableTextHandler), PlaceOf(0));
        brush.Dip(Paint, PlaceOf(0));
        foreach (var (i, paint) in paper.Paints.Index())
        {
            var tin = new SpriteRenderer(paint.Pot) { Order = DrawOrder.InTheLight + 1 };
            Doorway.Object.Put("Pot", tin, PlaceOf(i));
            if (paper.Paints.Count > 1)
                tin.With(new Tappable { Tapped = { () => Choose(i), () => tin.PunchScale(0.15f, 0.4f, vibrato: 3) } });
        }
    }

    Vector2 PlaceOf(int pot) => paper.Pot + new Vector2(BetweenPots * pot, 0);

    void Choose(int pot)
    {
        (isChosen, dippedAt) = (true, Clock.Time);
        Sounds.PaintSplash.Play();
        Dip(pot);
    }

    // What is painted already changes its colour, too.
    void Dip(int pot)
    {
        this.pot = pot;
        brush.Dip(Paint, PlaceOf(pot));
        Tuning.colorTraceRidav = Paint.Colour;
        BrushableTextHandler.SiteText.TintTo(Paint.Colour, 0.2f);
    }
}
