namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>The letter, the number or the shape itself, to be copied.</summary>
sealed class Card(Question question, LetterColours colours) : Clue(question)
{
    public override int Hearings => 3;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.LocalPosition = new Vector3(Corner, 0);
        Object.Add(new SpriteRenderer(SlatePaper.Card) { Order = Order });
        if (Question.Wanted.Image is { } picture)
            Object.PutPicture(picture, size: 1.8f, order: Order + 1);
        else
            Object.Put(
                "Text",
                new TextRenderer(Question.Wanted.Text, 2) { Order = Order + 1, Colour = colours.TextNormalColor }
            );
    }
}
