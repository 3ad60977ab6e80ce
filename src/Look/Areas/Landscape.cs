namespace Corvanta.Look.Areas;

/// <summary>All of an area but its pieces: whose sky, hills and ground it has, and on what paper.</summary>
/// <param name="Theme">Gives the sky and the dark frame.</param>
public sealed record Landscape(AreaTheme Theme, AreaTheme Hills, AreaTheme Ground, bool IsNight)
{
    /// <summary>Without them, and without a dye, a layer keeps the colours of its theme.</summary>
    public (string Top, string Low)? SkyColours { get; init; }

    public string? HillsDye { get; init; }
    public string? GroundDye { get; init; }
    public string? LandDye { get; init; }

    /// <summary>Says where the sun hangs and which stretch of the endless hills is shown.</summary>
    public int Seed { get; init; }
}
