namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>In Robin's workshop.</summary>
[Scene("Robo Repeat"), NeedsLesson]
public sealed class RobotTwins() : RepeatGame(new Factory());
