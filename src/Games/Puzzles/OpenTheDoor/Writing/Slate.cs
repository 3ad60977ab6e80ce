/*
 * Dresses a WritingSheet in paper, handing the base class its colours and sounds. Expect chooses
 * the ground for what is to be written. AddCrayons is an extra step: from then on a tapped crayon
 * calls Take, which sets the one current colour that Ink passes on. Until then the colour is
 * SlatePaper.Ink.
 */
using Corvanta.Look.Strokes;
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Cream paper on a board, with an eraser, and with crayons where a door has them.</summary>
sealed class Slate() : WritingSheet(Order, SlatePaper.Eraser, new(3.75f, -2))
{
    public const int Order = 200;

    /// <summary>
    /// Scales of the rays at a share of 0 and of 1; a half gives 1.75. Lerp does not clamp, so a
    /// share above 1 would go beyond Bright.
    /// </summary>
    const float Dim = 1.4f;
    const float Bright = 2.1f;

    static readonly Vector2 FirstCrayon = new(3.3f, 1.9f);

    readonly List<Crayon> crayons = [];

    readonly SpriteRenderer paper = new() { Order = Order };
    /// <summary>
    /// Five below the paper, and below the crayons too, which lie at Order - 1.
    /// </summary>
    readonly SpriteRenderer rays = new(SlatePaper.Rays) { Order = Order - 5, IsLit = false };

    /// <summary>The colour in which the child writes.</summary>
    public Rgba Crayon { get; private set; } = SlatePaper.Ink;

    public override Rgba Ink => Crayon;

    protected override Rgba Shown => SlatePaper.Shown;

    protected override Rgba Faint => SlatePaper.Faint;

    protected override Rgba Proud => SlatePaper.Proud;

    /// <summary>The more is written, the further it shines.</summary>
    public Tween Shine(float share) => rays.ScaleTo(float.Lerp(Dim, Bright, share), 0.6f).Eased(Ease.OutBack);

    public override void Expect(string text)
    {
        // A text that names a known shape gets no help lines; anything else counts as letters or
        // numbers.
        paper.Sprite = Shape.All.ContainsKey(text) ? SlatePaper.Blank : SlatePaper.Board;
        base.Expect(text);
    }

    /// <summary>They stick in its upper right edge, and the chosen one stands out.</summary>
    public void AddCrayons()
    {
        foreach (var (i, colour) in SlatePaper.Colours.Index())
        {
            // Each crayon hangs 0.85 below the one before: 1.9, 1.05, 0.2. It is given its x as
            // home, to which it returns when another is chosen.
            var place = FirstCrayon - new Vector2(0, 0.85f * i);
            crayons.Add(Object.Put("Crayon", new Crayon(this, colour, SlatePaper.Crayons[i], place.X), place));
        }
        // Makes the colour and the crayon that stands out agree from the start.
        Take(crayons[0]);
    }

    public void Take(Crayon crayon)
    {
        Crayon = crayon.Colour;
        // The others are told as well, which sends the last chosen one back.
        crayons.ForEach(each => each.StandOut(each == crayon));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("Rays", rays).Sized(Dim);
        Object.Add(paper);
        // Covers the writing area only, without the board's rim.
        Object.Add(new BoxCollider { Size = SlatePaper.Size });
    }

    protected override void Sound(PenSound sound)
    {
        switch (sound)
        {
            case PenSound.Writes:
                Sounds.SFX_Writing.Play();
                break;
            case PenSound.Rests:
                // Ends the sound that Writes began, softly instead of with a cut.
                Sounds.SFX_Writing.FadeOut(0.2f);
                break;
            case PenSound.Calls:
                Sounds.SFX_TapOnMe.Play();
                break;
            case PenSound.EraserComes:
                Sounds.SFX_PopIn.Play();
                break;
            case PenSound.EraserGoes:
                Sounds.SFX_PopOut.Play();
                break;
            case PenSound.Erases:
                Sounds.SFX_Tap.Play();
                Sounds.SFX_Erase.Play();
                break;
        }
    }
}
