namespace Corvanta.Dovodizudud.SyllableCollider;

[Scene("Syllable Runes"), NeedsLesson]
public sealed class SyllableRunes() : ColliderGame(new StoneCircle(), Colour.Moss);
