namespace Corvanta.Dovodizudud;

/// <summary>A letter or word that lights up while it is spoken.</summary>
public static class HighlightExtension
{
    /// <summary>
    /// Swells and colours as the voice begins, in so much time, stays so until the clip has been said, and goes back. One that is still
    /// under way on the same thing is ended first, so that quick taps never leave it large.
    /// </summary>
    public static Sequence DoAudioHighlight(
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
        Tweens.Of(thing).Named(typeof(HighlightExtension)).Complete();
        var (size, swollen) = (thing.LocalScale, thing.LocalScale);
        var (colour, outline) = (textObj.Colour, textObj.OutlineColour);
        var length = clip?.Length ?? 0;
        // Somebody may have to finish a sentence first.
        var wait = Math.Max(0, clip.PlayCurriculum() - length);
        var lit = Math.Max(length, time);
        var highlight = new Sequence(thing);
        highlight.Named(typeof(HighlightExtension));
        return highlight
            .At(wait, Tween.Over(thing, lit + time, Swell).Eased(Ease.Linear))
            .With(textObj.TintTo(highlightBase, time))
            .With(textObj.TintOutlineTo(highlightStroke, time))
            .At(wait + lit, textObj.TintTo(colour, time))
            .With(textObj.TintOutlineTo(outline, time));

        void Swell(float share)
        {
            // What is still growing goes on with that.
            if (thing.LocalScale != swollen)
                size = thing.LocalScale;
            var way = Math.Clamp(Math.Min(share, 1 - share) * (lit + time) / time, 0, 1);
            thing.LocalScale = swollen = size * float.Lerp(1, scale, Ease.Default.At(way));
        }
    }
}
