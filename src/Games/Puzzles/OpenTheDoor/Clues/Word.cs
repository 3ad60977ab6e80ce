using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>A picture, and a box for each letter of its word. Big children don't see the letters until they are written.</summary>
sealed class Word(Question question, List<Step> steps, LetterColours colours, bool isShown) : Clue(question)
{
    const float BoxWidth = 1.18f;
    const float NextSize = 1.1f;

    static readonly Vector2 row = new(0, 4);

    readonly Rgba waiting = Rgba.Lerp(colours.TextNormalColor, Colour.Cream, 0.45f);
    readonly List<SpriteRenderer> boxes = [];
    readonly List<TextRenderer> letters = [];

    public override void Mark(int step)
    {
        Sounds.SFX_LineHighlight.Play();
        foreach (var (i, box) in boxes.Index())
        {
            box.Sprite = i == step ? SlatePaper.NextBox : SlatePaper.Box;
            box.ScaleTo(i == step ? NextSize : 1, 0.2f);
            if (i >= step)
                letters[i].TintTo(i == step ? colours.TextNormalColor : waiting, 0.2f);
        }
    }

    public override Vector2? PlaceOf(int step) => boxes[step].Object.Position.AsVector2();

    public override void Fill(int step)
    {
        Sounds.SFX_Rune_Light.Play();
        letters[step].Object.IsOn = true;
        letters[step].Colour = colours.Skill1Color;
        Particles.Burst(ParticleKind.Sparks, boxes[step].Object.Position.AsVector2());
        if (step == steps.Count - 1)
            Mark(steps.Count);
    }

    /// <summary>All letters are there: they swell in turn, and the word is heard.</summary>
    public override Story Finish()
    {
        foreach (var (i, step) in steps.Index())
        {
            boxes[i].ScaleBy(Swell, 0.2f).ThereAndBack();
            yield return step.Sound?.PlayInTurn() ?? Wait.Seconds(0.3f);
        }
        yield return Wait.Seconds(0.3f);
        yield return Wait.For(Say());
        yield return Wait.Seconds(0.3f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        var card = Object.Put("Card", new SpriteRenderer(SlatePaper.Card) { Order = Order }, Corner).Object;
        card.Add(new BoxCollider { Size = new Vector2(2.8f) });
        if (Question.Wanted.Image != null)
            card.PutPicture(Question.Wanted.Image, size: 2, order: Order + 1);
        for (var i = 0; i < steps.Count; i++)
        {
            var place = row + new Vector2((i - (steps.Count - 1) / 2f) * BoxWidth, 0);
            boxes.Add(Object.Put("Box", new SpriteRenderer(SlatePaper.Box) { Order = Order }, place));
            letters.Add(
                boxes[i]
                    .Object.Put("Letter", new TextRenderer(steps[i].Text, 1) { Order = Order + 1, Colour = waiting })
            );
            letters[i].Object.IsOn = isShown;
        }
    }
}
