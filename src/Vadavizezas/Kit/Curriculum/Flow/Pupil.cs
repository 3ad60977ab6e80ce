using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Who is playing, with all records that an offer reads or changes.</summary>
sealed class Pupil
{
    public Data.User? User;
    public SkippedCompetency Skipped = new();
    public BlacklistGames Blacklist = new();
    public CurriculumState State = new();
    public GamePlayedCountData Played = new();
    public IgnoredIndicesData Ignored = new();

    /// <summary>A worker's copy: what happens to it is neither saved nor announced.</summary>
    [JsonIgnore]
    public bool IsDraft;

    public string Snapshot() => RecordJson.Write(this);

    public void Restore(string snapshot)
    {
        var read = RecordJson.Read<Pupil>(snapshot)!;
        (User, Played) = (read.User, read.Played);
        Adopt(read);
    }

    /// <summary>Takes over the records that an offer changes.</summary>
    public void Adopt(Pupil draft) =>
        (Skipped, Blacklist, State, Ignored) = (draft.Skipped, draft.Blacklist, draft.State, draft.Ignored);
}
