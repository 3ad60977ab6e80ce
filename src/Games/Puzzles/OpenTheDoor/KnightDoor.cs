namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Counted shields, written as a number, open a knight's gate.</summary>
[Scene("Knight Door"), NeedsLesson]
[Habits(Habit.NumbersPlaces)]
public sealed class KnightDoor() : DoorGame(new KnightGate(), look: "Knights");
