namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>With the lamp and the genie on it, there and back.</summary>
/// <param name="FarAway">So small it gets on the way.</param>
sealed record RugFlight(float Seconds, float FarAway, int Loops, Vector2[] Way);
