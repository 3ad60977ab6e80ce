namespace Corvanta.Games.Monsters;

/// <summary>Tells what is asked for: a picture, or else the word or number itself.</summary>
/// <param name="isSecret">It shows its back until it is turned round.</param>
sealed class Card(
    Question question,
    Lesson lesson,
    LetterColours colours,
    (Sprite Front, Sprite Back) paper,
    bool isSecret
) : Component
{
    const float HalfTurn = 0.16f;

    readonly SpriteRenderer sheet = new(isSecret ? paper.Back : paper.Front);
    readonly TextRenderer text = new("", 0.95f)
    {
        Area = new Vector2(1.15f, 0.95f),
        AutoSize = (0.3f, 0.95f),
        Wraps = false,
    };

    StageObject print = null!;

    /// <summary>Until it has been said.</summary>
    public Beat Say() =>
        this.DoAudioHighlight(
            question.Wanted.Audio,
            text,
            colours.TextHighlightColor,
            colours.StrokeHighlightColor,
            scale: 1.14f
        );

    public Beat TurnRound() =>
        this.ScaleXTo(0, HalfTurn)
            .Then(() => (sheet.Sprite, print.IsOn) = (paper.Front, true))
            .Then(this.ScaleXTo(1, HalfTurn).Eased(Ease.OutBack));

    protected override void OnCreated()
    {
        Object.Add(sheet);
        print = new StageObject("Print", Object) { IsOn = !isSecret };
        // A blend is only letters: the word that it comes from would mislead.
        if (question.Wanted.Image != null && !lesson.Game.Competency.StartsWith("Letter Blends"))
            print.PutPicture(question.Wanted.Image, 1.1f);
        else
        {
            text.Text =
                lesson.IsColourCoded && question.Wanted.IsColored ? question.Wanted.ColoredText : question.Wanted.Text;
            text.Colour = colours.TextNormalColor;
        }
        print.Add(text);
    }
}
