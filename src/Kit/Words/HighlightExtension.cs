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
        var (size, colour, outline) = (thing.LocalScale, textObj.Colour, textObj.OutlineColour);
        var length = clip?.Length ?? 0;
        var highlight = new Sequence(thing);
        highlight.Named(typeof(HighlightExtension));
        return highlight
            // Somebody may have to finish a sentence first.
            .Rest(Math.Max(0, clip.PlayCurriculum() - length))
            .Then(Tween.Rest(thing, length))
            .With(thing.ScaleTo(size * scale, time))
            .With(textObj.TintTo(highlightBase, time))
            .With(textObj.TintOutlineTo(highlightStroke, time))
            .Then(thing.ScaleTo(size, time))
            .With(textObj.TintTo(colour, time))
            .With(textObj.TintOutlineTo(outline, time));
    }
}
