namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Words, written letter by letter, open a hero's secret door.</summary>
[Scene("Hero Door"), NeedsLesson]
public sealed class HeroDoor() : DoorGame(new HeroTower(), look: "Superheroes");
