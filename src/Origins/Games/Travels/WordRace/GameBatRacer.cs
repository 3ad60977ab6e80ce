namespace Corvanta.Games.Travels.WordRace;

/// <summary>Through the night on wings: a written word to the same one.</summary>
[Scene("GameBatRacer")]
public sealed class GameBatRacer() : RaceGame("BatRacer", BatCourse.Look);
