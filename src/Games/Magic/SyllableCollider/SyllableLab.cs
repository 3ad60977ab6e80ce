namespace Corvanta.Dovodizudud.SyllableCollider;

[Scene("Syllable Lab"), NeedsLesson]
public sealed class SyllableLab() : ColliderGame(new Laboratory(), Colour.Plum);
