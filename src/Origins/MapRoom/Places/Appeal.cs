namespace Corvanta.MapRoom;

/// <summary>How gladly a child would fly somewhere.</summary>
static class Appeal
{
    const int OfUnknownGame = 1000;
    const int OfNewLevel = 100;

    /// <summary>
    /// A game that the child does not know yet comes first, then what brings most for the key. The first flight of a day leads
    /// to something new in any case, if only to a new level.
    /// </summary>
    public static int Of(string world) =>
        DataSystem.Worlds.FirstOrDefault(each => each.Name == $"World{world}")?.Game is not { } game
        || !Theatre.Current.Options.Repertoire.Contains(game)
            ? -1
        : !DataSystem.HasPlayed(game) ? OfUnknownGame
        : DataSystem.Travels.Count == 0 && DataSystem.HasNewLevel(game) ? OfNewLevel
        : ActivityProgressRecorder.PointsForMinigame(game);

    public static bool IsOfUnknownGame(string world) => Of(world) == OfUnknownGame;
}

/// <summary>Something that a tap lets the child fly to.</summary>
interface IDestination : IPlaced
{
    /// <summary>Where it stands on the globe; the moon does not.</summary>
    GlobeLocation? Location => null;

    /// <summary>It is open, and the child is not there already.</summary>
    bool IsElsewhere { get; }

    /// <summary>A tap would reach it.</summary>
    bool IsUp { get; }

    /// <inheritdoc cref="MapRoom.Appeal"/>
    int Appeal { get; }

    /// <summary>"Tap me."</summary>
    void PlayScaffolding();
}
