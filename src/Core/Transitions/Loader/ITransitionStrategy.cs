namespace Corvanta.Core;

/// <summary>Makes what hides a change of scene.</summary>
public interface ITransitionStrategy
{
    ISceneTransitionVisual InstantiateVisual();
}

/// <summary>What hides one change of scene. Whoever asked for it destroys its object.</summary>
public interface ISceneTransitionVisual
{
    StageObject Object { get; }

    /// <summary>Uncovers the screen. One that has not covered it yet begins closed.</summary>
    Task FadeOut();

    /// <summary>Covers the screen.</summary>
    Task FadeIn();
}
