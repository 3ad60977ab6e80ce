/*
 * Shows the wanted number on a sign that rises out of the snow and sinks back into it. It is flat
 * from OnCreated until Show, and Hide flattens it again without clearing the number.
 */
using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>The number that the parrot wants, in the snow. Tapped, it says itself.</summary>
sealed class NumberSign(LetterColours colours) : InteractableObject
{
    readonly TextRenderer text = new("", 1.35f)
    {
        Area = new Vector2(1.35f, 2),
        AutoSize = (0.2f, 1.35f),
        Wraps = false,
        Order = 21,
    };
    StandardCurriculumData? number;

    /// <summary>
    /// Reads the colours at each call, so the sign may be created before a lesson has brought them.
    /// </summary>
    public void Show(StandardCurriculumData wanted)
    {
        number = wanted;
        (text.Text, text.Colour) = (wanted.Text, colours.Skill1Color);
        Sounds.MenuScaleUp.Play();
        this.ScaleYTo(1, 0.4f).Eased(Ease.OutBack);
    }

    /// <summary>Somebody says it.</summary>
    public void Swell() => text.PunchScale(0.15f, 0.6f, vibrato: 1);

    public void Hide() => this.ScaleYTo(0, 0.3f).Eased(Ease.InBack);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(Ice.SignBoard) { Order = 20 });
        Object.Put("Number", text, Ice.OnSign);
        // Only the height is 0. The origin is at the foot, so the sign rises from the ground and
        // not from its middle.
        Object.LocalScale = new Vector3(1, 0, 1);
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Tap.Play();
        // Before the first Show there is no number, and a touch only makes the tapping sound.
        if (number != null)
            text.DoAudioHighlight(number.Audio, text, colours.TextHighlightColor, colours.StrokeHighlightColor);
    }
}
