namespace Corvanta.Core;

/// <summary>The colour of a <see cref="FadingCanvasTransition"/>, and how many times faster than usual it moves.</summary>
public sealed record FadingCanvasSettings(Rgba FadeColor, float AnimationSpeed);

/// <summary>Makes <see cref="FadingCanvasTransition"/>s.</summary>
public sealed record FadingCanvasStrategy : ITransitionStrategy
{
    public required FadingCanvasSettings Settings { get; set; }

    public ISceneTransitionVisual InstantiateVisual() =>
        new StageObject("FadingCanvas").Add(new FadingCanvasTransition(Settings));
}
