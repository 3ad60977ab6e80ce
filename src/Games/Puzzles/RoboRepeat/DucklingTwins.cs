namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>Up in Nettle's tree.</summary>
[Scene("Nest Repeat"), NeedsLesson]
public sealed class DucklingTwins() : RepeatGame(new Treetop());
