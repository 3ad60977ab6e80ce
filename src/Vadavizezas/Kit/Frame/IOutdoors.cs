namespace Corvanta.Vadavizeza;

/// <summary>Where a child has found a game, and goes on after it. The rooms hand it in, so that no game knows them.</summary>
public interface IOutdoors
{
    /// <summary>Whoever has called "Come, play with me!" is in the game, too.</summary>
    void ComeAlong(Scene game);

    /// <summary>A game has begun. It comes again after a restart.</summary>
    void PreloadMissionArea();

    /// <inheritdoc cref="BackButton.PreloadNextScene"/>
    void PreloadNextScene();

    /// <inheritdoc cref="BackButton.PreloadNextSceneForSkippedGame"/>
    void PreloadNextSceneForSkippedGame();

    /// <inheritdoc cref="BackButton.LoadOEMissionArea"/>
    void LoadOEMissionArea();

    /// <summary>A game is covered: opens the room, or the testers' screen, from which the child has come.</summary>
    void ReturnFromGame();
}
