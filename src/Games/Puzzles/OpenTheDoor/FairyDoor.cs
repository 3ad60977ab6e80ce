namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Letters and shapes open the door of a fairy's castle.</summary>
[Scene("Open The Door"), NeedsLesson]
public sealed class FairyDoor : DoorGame
{
    readonly FairyCastle castle;

    public FairyDoor()
        : this(new FairyCastle()) { }

    FairyDoor(FairyCastle castle)
        : base(castle, look: "Fantasy") => this.castle = castle;

    /// <summary>For testers: what may be behind the door, each with its number.</summary>
    public static IReadOnlyList<(int Ending, string Name)> EndingNames => FairyCastle.EndingNames;

    /// <summary>For testers. From 6 on somebody is at home; below, the door leads to another place.</summary>
    public void DebugSelectEnding(int ending) => castle.DebugEnding = ending;
}
