namespace Corvanta.Zadarid;

/// <summary>
/// A scene in which a child stays for as long as it likes, so that the day's play can end there. Games, stories and journeys
/// are played to their end: they lead to a room.
/// </summary>
public abstract class Room : Storyboard
{
    /// <summary>Over a picture or a book that lies open. Both are kept as they are.</summary>
    protected const float RestOverWork = 20;

    /// <summary>So many seconds the child's hands must have been still before night falls; none while it does not.</summary>
    internal virtual float? Rest => 3;
}
