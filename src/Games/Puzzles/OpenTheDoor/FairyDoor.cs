namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Letters and shapes open the door of a fairy's castle.</summary>
[Scene("Open The Door"), NeedsLesson]
public sealed class FairyDoor() : DoorGame(new FairyCastle(), look: "Fantasy");
