namespace Corvanta.Dovodizudud.JurassicRace;

/// <summary>Words written down by hand, for each kind of lesson. The game itself plays only what the curriculum sends.</summary>
public sealed record CurriculumData
{
    public List<Question> Phonemes { get; init; } = [];

    public List<Question> SightWords { get; init; } = [];

    public List<Question> LetterBlends { get; init; } = [];
}
