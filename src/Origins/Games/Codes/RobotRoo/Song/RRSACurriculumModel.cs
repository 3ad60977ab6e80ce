namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The table "Curriculum_SA": the songs of each level, told by how long they are and what comes again in them.</summary>
static class RRSACurriculumModel
{
    public static List<CodeQuestion> GetQuestions(int level) =>
        [
            .. LevelTable
                .Read<RRSACurriculumLevel>("Curriculum_SA", level)
                .Select((row, index) => new Composer(level, index).Compose(row)),
        ];
}

/// <summary>One row of it.</summary>
sealed class RRSACurriculumLevel : ILevelRow
{
    public int Level { get; init; }

    /// <summary>Notes of the song.</summary>
    public int Slots { get; init; }

    /// <summary>So many of its notes come again, and each so many times.</summary>
    public int NumberOfRepeatNotes { get; init; }

    public int NumberOfRepetitions { get; init; }
}
