/*
 * Hangs a letter on a piece of fruit, with rays behind it that Glow opens as a hint. Text and rays
 * are children of the fruit, one order above and one below its own, so they move with it and stay
 * stacked.
 */
namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>A fruit with a letter, which says it when it is touched.</summary>
sealed class Fruit(Sprite picture, Question question, LetterColours colours) : Treat(picture)
{
    static readonly Vector2 room = new(0.95f, 1.5f);

    /// <summary>
    /// The colour is read as the fruit is made, so ParrotGame.Learn must have taken the lesson's
    /// colours before.
    /// </summary>
    readonly TextRenderer text = new(question.Wanted.Text, 1)
    {
        Area = room,
        AutoSize = (0.1f, 1),
        Wraps = false,
        Colour = colours.TextNormalColor,
        Order = Order + 1,
    };
    readonly SpriteRenderer rays = new(Island.Rays) { Order = Order - 1 };

    public Question Question => question;

    public StandardCurriculumData Letter => question.Wanted;

    /// <summary>Until it has been said.</summary>
    public Beat Read() =>
        text.DoAudioHighlight(
            Letter.Audio,
            text,
            colours.TextHighlightColor,
            colours.StrokeHighlightColor,
            scale: 1.25f
        );

    public void StopGlowing() => rays.ScaleTo(0, 0.2f);

    public void Glow()
    {
        rays.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        Dim(false);
        this.PunchScale(0.2f, 1, vibrato: 3);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Scaled to nothing until Glow, and again after StopGlowing.
        Object.Put("Rays", rays).Object.LocalScale = default;
        Object.Put("Letter", text, Island.Label);
    }

    protected override void Say() => Read();
}
