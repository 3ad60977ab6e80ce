using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.Scatterbots;
using Stamp = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionLastSyncTimestamp;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>One child's records in memory. The profile service keeps their files, and joins them with other devices'.</summary>
sealed class ChildRecords(string childId)
{
    /// <summary>What one frame has changed, by the records' names, for as long as only some of it may be on the disk.</summary>
    public const string Unfinished = "UnfinishedRecords.json";

    readonly Dictionary<Type, VadavizezasProgressionBase> cached = [];
    readonly Dictionary<Type, VadavizezasProgressionBase> unwritten = [];
    readonly Dictionary<Type, string> written = [];
    readonly HashSet<VadavizezasProgressionBase> discarded = [];

    public string ChildId => childId;

    bool HasFolder => Folders.IsPlainName(childId);

    public T Load<T>()
        where T : VadavizezasProgressionBase, new()
    {
        if (cached.TryGetValue(typeof(T), out var known))
            return (T)known;
        if (ProfileSystem.GetGameDataForKey<T>(childId, typeof(T).Name) is not { Status: true, Obj: { } read })
            return new();
        cached[typeof(T)] = read;
        return read;
    }

    public void Save(VadavizezasProgressionBase record) =>
        cached[record.GetType()] = unwritten[record.GetType()] = record;

    public void Discard(VadavizezasProgressionBase empty)
    {
        Save(empty);
        discarded.Add(empty);
    }

    /// <summary>Hands on what has been saved and has changed. Progress is stamped, unless it brings a time of its own.</summary>
    public void Write()
    {
        if (unwritten.Count == 0)
            return;
        var keepsItsTime = unwritten.Remove(typeof(Stamp));
        // Bots come home out of a pouch that is still full.
        var changed = unwritten
            .Values.Where(TakeDown)
            .OrderBy(record => record.GetType() != typeof(CollectedScatterbotsData))
            .ToList();
        unwritten.Clear();
        if (!keepsItsTime && changed.Exists(record => record.ShouldSyncToServer()))
            cached[typeof(Stamp)] = Stamp.After(Load<Stamp>().Time);
        var isOneStroke = HasFolder && changed.Count > 1;
        if (isOneStroke)
            SaveUnfinished(changed.ToDictionary(record => record.GetType().Name, object (record) => record));
        changed.ForEach(HandOver);
        if (HasFolder && (keepsItsTime || changed.Count > 0))
            Store.SaveToFileInternal(Load<Stamp>(), childId: childId);
        if (isOneStroke)
            SaveUnfinished([]);
    }

    public VadavizezasProgressionData Gather()
    {
        Write();
        return new()
        {
            ChildId = childId,
            CompletedOpeningExperience = !Load<OpeningExperienceSaveData>().IsInOpeningExperience(),
            CurriculumProgression = new()
            {
                BlacklistGames = Load<BlacklistGames>(),
                CurriculumState = Load<CurriculumState>(),
                SkippedCompetencies = Load<SkippedCompetency>(),
                GamesPlayed = Load<GamePlayedCountData>(),
            },
            CollectedScatterbots = Load<CollectedScatterbotsData>(),
            timestamp = Load<Stamp>(),
        };
    }

    public void Take(VadavizezasProgressionData progress)
    {
        Save(progress.CurriculumProgression.CurriculumState);
        Save(progress.CurriculumProgression.BlacklistGames);
        Save(progress.CurriculumProgression.SkippedCompetencies);
        Save(progress.CurriculumProgression.GamesPlayed);
        Save(progress.CollectedScatterbots);
        Save(progress.timestamp);
        if (
            progress.CompletedOpeningExperience
            && Load<OpeningExperienceSaveData>() is var opening
            && opening.IsInOpeningExperience()
        )
        {
            opening.checkPoint = (int)OpeningExperienceEventType.OpeningExperienceComplete;
            Save(opening);
        }
        Write();
    }

    public void Forget(Type type) => written.Remove(type);

    // Answers whether that was news.
    bool TakeDown(VadavizezasProgressionBase record)
    {
        var (type, json) = (record.GetType(), GeneralJson.Write(record));
        if (written.GetValueOrDefault(type) == json)
            return false;
        written[type] = json;
        return true;
    }

    void HandOver(VadavizezasProgressionBase record)
    {
        var type = record.GetType();
        Log.Info($"Save data at  :: {childId}_{type.FullName}");
        Log.Info($"Save data  :: {written[type]}");
        var saving = ProfileSystem.SaveGameDataForKey<object>(childId, type.Name, record);
        if (discarded.Remove(record))
            DeleteAfter(saving, record).Forget();
    }

    // Unless the next one has been saved meanwhile.
    async Task DeleteAfter(Task saving, VadavizezasProgressionBase record)
    {
        await saving;
        var type = record.GetType();
        if (cached.GetValueOrDefault(type) != record)
            return;
        cached.Remove(type);
        Forget(type);
        try
        {
            Files.Delete(Store.GetSavePath(Store.PrepareSavePath(type), childId));
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            // It is empty anyway.
            Log.Warning($"The record {type.Name} cannot be deleted. {error.Message}");
        }
    }

    void SaveUnfinished(Dictionary<string, object> records) =>
        Files.Save(Store.GetSavePath(Unfinished, childId), GeneralJson.Write(records));

    /// <summary>If the program ended between two files, a bot may be in both or in neither.</summary>
    public void Finish()
    {
        if (!HasFolder)
            return;
        var records = Files.Read(Store.GetSavePath(Unfinished, childId), GeneralJson.Read<Dictionary<string, object>>);
        // A child whom the profile service does not know yet is looked up once more when it does.
        if (records is not { Count: > 0 } || ProfileSystem.GetGameDataForKey<object>(childId, Unfinished) == null)
            return;
        foreach (var (name, record) in records)
            _ = ProfileSystem.SaveGameDataForKey(childId, name, record);
        SaveUnfinished([]);
    }
}
