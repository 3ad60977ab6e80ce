using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.Scatterbots;
using Stamp = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionLastSyncTimestamp;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// One child's records in memory. Beside their files it keeps a copy of the whole progress that only this device writes,
/// because the profile service joins each file by itself, and two devices may have gone different ways.
/// </summary>
sealed class ChildRecords(string childId)
{
    public const string OwnCopy = nameof(VadavizezasProgressionData) + ".json";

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
        var changed = unwritten.Values.Where(TakeDown).ToList();
        unwritten.Clear();
        if (!keepsItsTime && changed.Exists(record => record.ShouldSyncToServer()))
            cached[typeof(Stamp)] = Stamp.After(Load<Stamp>().Time);
        var own = HasFolder && (keepsItsTime || changed.Count > 0) ? RecordJson.Write(AsTheyAre()) : null;
        var isOneStroke = own != null && changed.Count > 1;
        if (isOneStroke)
            SaveUnfinished(
                new(changed.Select(record => KeyValuePair.Create(record.GetType().Name, (object)record)))
                {
                    [OwnCopy] = own!,
                }
            );
        changed.ForEach(HandOver);
        if (own == null)
            return;
        Store.SaveToFileInternal(Load<Stamp>(), childId: childId);
        Files.Save(Store.GetSavePath(OwnCopy, childId), own);
        if (isOneStroke)
            SaveUnfinished([]);
    }

    public VadavizezasProgressionData Gather()
    {
        Write();
        return AsTheyAre();
    }

    VadavizezasProgressionData AsTheyAre() =>
        new()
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

    /// <summary>Brings back what this device knew and its files no longer say.</summary>
    public void Recover()
    {
        if (!HasFolder)
            return;
        Finish();
        if (
            Files.Read(Store.GetSavePath(OwnCopy, childId), json => VadavizezasProgressionData.Read(json, childId))
            is not { } own
        )
            return;
        var inFiles = Gather();
        if (own.JoinedWith(inFiles) is var joined && !joined.IsSameAs(inFiles))
            Take(joined);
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

    // The program ended between two files, and a bot may be in both or in neither.
    void Finish()
    {
        var records = Files.Read(Store.GetSavePath(Unfinished, childId), GeneralJson.Read<Dictionary<string, object>>);
        // A child whom the profile service does not know yet is looked up once more when it does.
        if (records is not { Count: > 0 } || ProfileSystem.GetGameDataForKey<object>(childId, Unfinished) == null)
            return;
        if (records.Remove(OwnCopy, out var own))
            Files.Save(Store.GetSavePath(OwnCopy, childId), $"{own}");
        foreach (var (name, record) in records)
            _ = ProfileSystem.SaveGameDataForKey(childId, name, record);
        SaveUnfinished([]);
    }
}
