namespace Corvanta.Zadarid;

/// <summary>A question of a classic game, as the child's record keeps it.</summary>
/// <param name="Id">Its name in the record.</param>
/// <param name="Number">Its place in its level, counted from 1.</param>
public record LevelQuestion(
    string Id,
    int Number,
    StandardCurriculumData Wanted,
    IReadOnlyList<StandardCurriculumData> Parts,
    IReadOnlyList<StandardCurriculumData> Others
) : Question(Wanted, Parts, Others);
