namespace Corvanta.Dovodizudud.SyllableCollider;

[Scene("Syllable Runes"), NeedsLesson]
public sealed class SyllableRunes() : GameEventManager(new StoneCircle(), Colour.Moss);
