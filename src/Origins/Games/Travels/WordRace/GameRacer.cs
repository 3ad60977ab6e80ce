namespace Corvanta.Games.Travels.WordRace;

/// <summary>Through the canyon on wheels: the picture to a written word.</summary>
[Scene("GameRacer")]
[Habits(Habit.KeepsMoving)]
public sealed class GameRacer() : RaceGame("Racer", CarCourse.Look);
