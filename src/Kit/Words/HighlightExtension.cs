namespace Corvanta.Dovodizudud;

/// <summary>A letter or word that lights up while it is spoken.</summary>
public static class HighlightExtension
{
    /// <summary>
    /// Swells and colours as the voice begins, in so much time, stays so until the clip has been said, and goes back. Whoever
    /// taps again meanwhile sees and hears it go on. If somebody has to finish a sentence first, and another word is asked for
    /// meanwhile, this one stays dark.
    /// </summary>
    public static Tween DoAudioHighlight(
        this IPlaced scaleObj,
        SoundClip? clip,
        TextRenderer textObj,
        Rgba highlightBase,
        Rgba highlightStroke,
        float scale = 1.15f,
        float time = 0.2f
    )
    {
        var thing = scaleObj.Object;
        var before = Tweens.Of(thing).Named(typeof(HighlightExtension));
        var goesOn = AudioHandler.IsSaying(clip);
        var seconds = clip.PlayCurriculum();
        if (goesOn && before is [var light])
            return light;
        before.Complete();
        var colour = textObj.Colour;
        var outline = textObj.OutlineColour;
        var swelling = new Swelling();
        var length = clip?.Length ?? 0;
        var wait = Math.Max(0, seconds - length);
        var lit = Math.Max(length, time);
        var isHeard = wait == 0;
        return Tween.Over(thing, lit + time, Light).Eased(Ease.Linear).After(wait).Named(typeof(HighlightExtension));

        void Light(float share)
        {
            isHeard |= AudioHandler.IsSaying(clip);
            if (!isHeard)
                return;
            var way = Ease.Default.At(Math.Clamp(Math.Min(share, 1 - share) * (lit + time) / time, 0, 1));
            textObj.Colour = Rgba.Lerp(colour, highlightBase, way);
            textObj.OutlineColour = Rgba.Lerp(outline, highlightStroke, way);
            swelling.Show(thing, float.Lerp(1, scale, way));
        }
    }
}
