namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Words written down by hand, for each mode. The game itself plays only what the curriculum sends.</summary>
public sealed record CurriculumData(List<Data> Phonemes, List<Data> Blends);

/// <summary>One word of a <see cref="CurriculumData"/>.</summary>
public sealed record Data(string Word, SoundClip? Audio, Sprite? Image, Phonemes[] Phonemes);

/// <summary>One sound of such a word.</summary>
public sealed record Phonemes(string Phoneme, SoundClip? Audio);
