/*
 * Hangs a letter on a pale cloth that Light colours, swells and swings, using the sorting group
 * and spring that OnCreated attaches, so the flag must be on its object first.
 */
using Corvanta.Look;
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.ABCSong;

/// <summary>A letter on a flag that hangs from its object. It is pale until it has been sung.</summary>
sealed class LetterFlag(int letter) : Component
{
    readonly SpriteRenderer cloth = new(SongScenery.PaleFlag);
    readonly TextRenderer text = new($"{(char)('A' + letter)}", 1) { Colour = "#8F83A6", Level = Level.CapLine };
    readonly Springy spring = new();

    public bool IsLit => cloth.Sprite != SongScenery.PaleFlag;

    public void Light()
    {
        // Colours repeat when the letters outnumber them: with 5 flags, letter 7 takes index 2.
        cloth.Sprite = SongScenery.Flags[letter % SongScenery.Flags.Count];
        text.Colour = Colour.Coral;
        text.TintTo(Colour.Ink, 0.3f).After(0.6f);
        Object.LocalScale = Vector3.One;
        // Lifts the flag above those in order 0 while it is swollen; the last step of the chain
        // below puts it back.
        Object.Need<SortingGroup>().Order = 1;
        this.ScaleTo(1.35f, 0.14f)
            .Eased(Ease.OutBack)
            .Then(this.ScaleTo(1, 0.25f).After(0.35f))
            .Then(() => Object.Need<SortingGroup>().Order = 0);
        Swing();
    }

    /// <summary>
    /// Neighbouring letters are nudged opposite ways: A (0) by 90, B (1) by -90.
    /// </summary>
    public void Swing() => spring.Nudge(letter % 2 == 0 ? 90 : -90);

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup());
        Object.Add(cloth);
        Object.Add(spring);
        Object.Put("Letter", text, new Vector2(0, -0.68f));
    }
}
