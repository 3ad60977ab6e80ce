namespace Corvanta.Dovodizudud;

/// <summary>
/// Fades, tints and greys all that is drawn on its object and below, and brings it back. Every form can be waited for;
/// those that end in "Wait" go on during a pause. A call that does not fit its state does nothing, and never calls back.
/// </summary>
public sealed partial class ContentFader : Component
{
    readonly Dictionary<Renderer, float> alphas = [];
    readonly Dictionary<Renderer, Rgba> colours = [];
    readonly Dictionary<TextRenderer, Rgba> outlines = [];
    readonly Channel alpha = new();
    readonly Channel tint = new();

    /// <summary>A dark blue.</summary>
    public static Rgba DefaultGreyColor => new(0, 0.14f, 0.33f, 0.8f);

    public float DefaultFadeTime { get; set; } = 0.5f;

    public Rgba DefaultFadeColor { get; set; } = Rgba.White;

    public float DefaultGreyPercentage { get; set; } = 0.5f;

    public int DefaultCurveIndex { get; set; }

    public bool ContentFaded => alpha.IsFaded || tint.IsFaded;

    public Beat FadeOut(Action? callback = null, float? fadeTime = null, int? curveIndex = null) =>
        Hide(new Manner(fadeTime, curveIndex, callback));

    public Beat FadeOutWait(float? fadeTime = null, int? curveIndex = null) =>
        Hide(new Manner(fadeTime, curveIndex, IsStepwise: true));

    public void FadeOutInstant() => (FadeOutWait(0) as Tween)?.Complete();

    public Beat FadeIn(Action? callback = null, float? fadeTime = null, int? curveIndex = null) =>
        Show(new Manner(fadeTime, curveIndex, callback));

    public Beat FadeInWait(float? fadeTime = null, int? curveIndex = null) =>
        Show(new Manner(fadeTime, curveIndex, IsStepwise: true));

    public void FadeInInstant() => (FadeInWait(0) as Tween)?.Complete();

    /// <param name="force">Also if it is tinted already; that tint is then what it comes back to.</param>
    public Beat FadeColor(
        Rgba? colour = null,
        Action? callback = null,
        float? fadeTime = null,
        int? curveIndex = null,
        bool force = false
    ) => Tint(_ => colour ?? DefaultFadeColor, withOutlines: false, force, new Manner(fadeTime, curveIndex, callback));

    /// <inheritdoc cref="FadeColor"/>
    public Beat FadeColorWait(Rgba colour, float? fadeTime = null, int? curveIndex = null, bool force = false) =>
        Tint(_ => colour, withOutlines: false, force, new Manner(fadeTime, curveIndex, IsStepwise: true));

    /// <param name="updateAlpha">Each keeps its own alpha; otherwise that goes towards the grey's too.</param>
    public Beat GreyOut(
        float? percentage = null,
        Rgba? grey = null,
        Action? callback = null,
        float? fadeTime = null,
        int? curveIndex = null,
        bool force = false,
        bool updateAlpha = true
    ) => Tint(Greying(percentage, grey, updateAlpha), withOutlines: true, force, new(fadeTime, curveIndex, callback));

    /// <inheritdoc cref="GreyOut"/>
    public Beat GreyOutWait(
        float? percentage = null,
        Rgba? grey = null,
        float? fadeTime = null,
        int? curveIndex = null,
        bool force = false,
        bool updateAlpha = true
    ) =>
        Tint(
            Greying(percentage, grey, updateAlpha),
            withOutlines: true,
            force,
            new(fadeTime, curveIndex, IsStepwise: true)
        );

    public Beat RevertColor(Action? callback = null, float? fadeTime = null, int? curveIndex = null) =>
        Revert(new Manner(fadeTime, curveIndex, callback));

    public Beat RevertColorWait(float? fadeTime = null, int? curveIndex = null) =>
        Revert(new Manner(fadeTime, curveIndex, IsStepwise: true));

    Func<Rgba, Rgba> Greying(float? percentage, Rgba? grey, bool keepsAlpha)
    {
        var (goal, share) = (grey ?? DefaultGreyColor, Math.Clamp(percentage ?? DefaultGreyPercentage, 0, 1));
        return colour => Rgba.Lerp(colour, keepsAlpha ? goal with { A = colour.A } : goal, share);
    }

    Beat Hide(Manner manner)
    {
        if (alpha.IsFaded)
            return Wait.Frame;
        alpha.Running?.Complete();
        Items.ForEach(item => alphas[item] = ColourOf(item).A);
        return Run(alpha, fades: true, manner, Items.Select(item => AlphaChange(item, 0)));
    }

    Beat Show(Manner manner) =>
        alpha.IsFaded
            ? Run(alpha, fades: false, manner, alphas.Select(each => AlphaChange(each.Key, each.Value)))
            : Wait.Frame;

    Beat Tint(Func<Rgba, Rgba> tinted, bool withOutlines, bool force, Manner manner)
    {
        if (tint.IsFaded && !force)
            return Wait.Frame;
        tint.Running?.Complete();
        Items.ForEach(item => colours[item] = ColourOf(item));
        var outlined = withOutlines ? Text : [];
        outlined.ForEach(text => outlines[text] = text.OutlineColour);
        var faces = Items.Select(item => ColourChange(item, tinted(colours[item])));
        var rims = outlined.Select(text => OutlineChange(text, tinted(outlines[text])));
        return Run(tint, fades: true, manner, faces.Concat(rims));
    }

    Beat Revert(Manner manner)
    {
        var faces = colours.Select(each => ColourChange(each.Key, each.Value));
        var rims = outlines.Select(each => OutlineChange(each.Key, each.Value));
        return tint.IsFaded ? Run(tint, fades: false, manner, faces.Concat(rims)) : Wait.Frame;
    }

    Tween Run(Channel channel, bool fades, Manner manner, IEnumerable<Action<float>> changes)
    {
        var (steps, seconds) = (changes.ToArray(), manner.Seconds ?? DefaultFadeTime);
        channel.Running?.Kill();
        var mine = channel.Running = Tween
            .Over(this, seconds, Step)
            .Eased(GetFadeCurve(manner.Curve ?? DefaultCurveIndex));
        channel.IsFaded = fades || !manner.IsStepwise;
        if (manner.IsStepwise)
            return mine.Unscaled();
        Tween.Rest(this, seconds).Unscaled().Then(Arrive);
        return mine.Then(Settle);

        void Step(float share)
        {
            foreach (var step in steps)
                step(Math.Clamp(share, 0, 1));
        }

        void Settle() => channel.IsFaded = channel.Running == mine ? fades : channel.IsFaded;

        void Arrive()
        {
            Settle();
            manner.Callback?.Invoke();
        }
    }

    readonly record struct Manner(float? Seconds, int? Curve, Action? Callback = null, bool IsStepwise = false);

    sealed class Channel
    {
        public bool IsFaded { get; set; }

        public Tween? Running { get; set; }
    }
}
