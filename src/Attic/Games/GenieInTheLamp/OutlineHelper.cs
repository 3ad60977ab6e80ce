/*
 * Turns the rims on or off whenever OutlineEnabled is assigned, on inactive children too. Pictures
 * have a glow effect switched, while texts get a width of 0.06 or 0.
 */
namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>A rim around all pictures and letters of a figure, which comes and goes as one.</summary>
public sealed class OutlineHelper(Rgba colour) : Component
{
    const int PictureRim = 6;
    const float LetterRim = 0.06f;

    public bool OutlineEnabled
    {
        get;
        set
        {
            field = value;
            // The children are looked up at each assignment, so a picture added later has to wait
            // for the next one.
            foreach (var picture in Object.AllInChildren<SpriteRenderer>(includeInactive: true))
                RimOf(picture).Enabled = value;
            foreach (var text in Object.AllInChildren<TextRenderer>(includeInactive: true))
                (text.OutlineColour, text.OutlineWidth) = (colour, value ? LetterRim : 0);
        }
    }

    /// <summary>
    /// An effect that is already there is reused with its own settings; a new one stays on the
    /// picture.
    /// </summary>
    SpriteGlowEffect RimOf(SpriteRenderer picture) =>
        picture.Object.Get<SpriteGlowEffect>()
        ?? picture.Object.Add(
            new SpriteGlowEffect
            {
                OutlineColor = colour,
                Brightness = 1,
                OutlineWidth = PictureRim,
                DrawOutside = true,
            }
        );
}
