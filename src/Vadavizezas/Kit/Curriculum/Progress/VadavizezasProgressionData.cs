using Corvanta.Dovodizudud.Scatterbots;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>A child's progress in one piece, as the family's devices hand it to each other.</summary>
public sealed record VadavizezasProgressionData
{
    public string ChildId = "";
    public bool CompletedOpeningExperience;
    public CurriculumProgression CurriculumProgression = new();
    public CollectedScatterbotsData CollectedScatterbots = new();
    public VadavizezasProgressionLastSyncTimestamp timestamp = new();

    (int GamesCompleted, DateTime Time) Standing =>
        (CurriculumProgression.CurriculumState.TotalGamesCompleted, timestamp.Time);

    /// <summary>
    /// The further of the two, or of two equally far the later, or else this one. An opening that was completed is kept from
    /// both. The bots stay this one's: what others have come with their own record.
    /// </summary>
    internal VadavizezasProgressionData JoinedWith(VadavizezasProgressionData other) =>
        (Standing.CompareTo(other.Standing) >= 0 ? this : other) with
        {
            CompletedOpeningExperience = CompletedOpeningExperience || other.CompletedOpeningExperience,
            CollectedScatterbots = CollectedScatterbots,
        };

    internal bool IsSameAs(VadavizezasProgressionData other) => RecordJson.Write(this) == RecordJson.Write(other);

    /// <summary>None unless the text is the whole progress of this child.</summary>
    internal static VadavizezasProgressionData? Read(string json, string childId) =>
        VadavizezasProgressionServer.Understand<VadavizezasProgressionData>(json)
            is {
                timestamp: not null,
                CollectedScatterbots.CollectedScatterBotsData: not null,
                CurriculumProgression:
                {
                    CurriculumState.LastPickedGamesData: not null,
                    SkippedCompetencies.skippedData: not null,
                    BlacklistGames.BlacklistGamesData: not null,
                    GamesPlayed.GamesPlayed: not null,
                },
            } progress
        && progress.ChildId == childId
            ? progress
            : null;
}

/// <summary>The four flow records.</summary>
public sealed class CurriculumProgression
{
    public CurriculumState CurriculumState = new();
    public SkippedCompetency SkippedCompetencies = new();
    public BlacklistGames BlacklistGames = new();
    public GamePlayedCountData GamesPlayed = new();
}
