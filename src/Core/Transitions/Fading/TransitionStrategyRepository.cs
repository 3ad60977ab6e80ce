namespace Corvanta.Core;

/// <summary>The game's own way of hiding a change of scene.</summary>
public interface ITransitionStrategyRepository
{
    /// <summary>Shared by all: whoever wants other settings makes a copy.</summary>
    FadingCanvasStrategy FadingCanvasStrategy { get; }
}

/// <inheritdoc cref="ITransitionStrategyRepository"/>
public sealed class TransitionStrategyRepository
    : ModuleComponent<ITransitionStrategyRepository>,
        ITransitionStrategyRepository
{
    public FadingCanvasStrategy FadingCanvasStrategy { get; } =
        new() { Settings = new(LoadSceneWithCanvasFading.BLUE, AnimationSpeed: 1) };
}
