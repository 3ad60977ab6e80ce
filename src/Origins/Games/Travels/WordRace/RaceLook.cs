namespace Corvanta.Games.Travels.WordRace;

/// <summary>Who races where. Everything else is the same in both races.</summary>
/// <param name="name">As the table of sounds calls it.</param>
sealed class RaceLook(string name)
{
    public string Name => name;

    public required Sheet Sheet { get; init; }

    /// <summary>As large as the screen; it joins itself above and below.</summary>
    public required Sprite Ground { get; init; }

    public required Sprite Garage { get; init; }

    /// <summary>The gate's wall, with three openings over the lanes, and what is seen in them.</summary>
    public required Sprite Wall { get; init; }

    public required Sprite Inside { get; init; }

    public required Sprite Finish { get; init; }

    public required IReadOnlyList<Entrant> Racers { get; init; }

    /// <summary>From here hangs, head down, who waits to be chosen. Without it, all stand on the floor.</summary>
    public float? Beam { get; init; }

    /// <summary>Stands beside the course.</summary>
    public required Sprite Tree { get; init; }

    /// <summary>Sits beside the course, and jumps away.</summary>
    public required Sprite Animal { get; init; }

    public required Sprite Puddle { get; init; }

    public required Sprite Ramp { get; init; }

    /// <summary>Stands in each lane, and is light enough to fly away.</summary>
    public required Sprite Cone { get; init; }

    /// <summary>The cards show words in place of pictures.</summary>
    public bool IsForReading { get; init; }
}
