namespace Corvanta.Dovodizudud.SyllableCollider;

[Scene("Syllable Lab"), NeedsLesson]
public sealed class SyllableLab() : GameEventManager(new Laboratory(), Colour.Plum);
