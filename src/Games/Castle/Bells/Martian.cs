/*
 * Joins a word to a puppet: the label is pinned to the puppet's body, so it moves along with every
 * motion that Play or Speak starts.
 */
using Item = Corvanta.Dovodizudud.StandardCurriculumData;

namespace Corvanta.Games.Castle.BellsGame;

/// <summary>Carries its word on its belly, and says it with both arms.</summary>
sealed class Martian(Item word, Puppet looks, LetterColours colours, Vector2 home) : Piece(word, home)
{
    // From the pivot of its body.
    static readonly Vector2 belly = new(0, 0.23f);

    readonly Actor paper = new(looks);
    readonly Lettering label = new(colours, 0.74f, new Vector2(1.12f, 0.72f));

    public Beat Play(string motion) => paper.Play(motion);

    public override Beat Speak()
    {
        // Not waited for: the returned Beat is that of the reading, not of the motion.
        paper.Play("say");
        return label.Read(Item.Audio);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("Paper", paper).Sized(Mars.MartianSize);
        paper.Pin("body").Put("Label", new SpriteRenderer(Mars.SeatLabel) { Order = 1 }, belly);
        paper.Pin("body").Put("Word", label, belly);
        // Above the paper label, which has order 1 at the same spot.
        label.Order = 2;
        label.Write(Item.Text, taught: "");
    }
}
