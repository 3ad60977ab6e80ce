/*
 * Keeps one child's progress records in memory, hands changed ones to the profile service and
 * writes a copy of the whole beside them. Save only notes a record; Write compares its JSON with
 * what was last handed on, passes on the differences, sets the time stamp and stores the copy.
 * Gather writes what is pending and bundles the records, Take spreads such a bundle out again, and
 * Recover uses both to join the copy with the files. The three dictionaries are keyed by record
 * type, so there is one record of each type.
 */
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.Scatterbots;
using Stamp = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionLastSyncTimestamp;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// One child's records in memory. Beside their files it keeps a copy of the whole progress that only this device writes,
/// because the profile service overwrites those files with whatever another device saved last, however far that came.
/// </summary>
sealed class ChildRecords(string childId)
{
    public const string OwnCopy = nameof(VadavizezasProgressionData) + ".json";

    readonly Dictionary<Type, VadavizezasProgressionBase> cached = [];
    readonly Dictionary<Type, VadavizezasProgressionBase> unwritten = [];
    /// <summary>
    /// The JSON last handed on, by type. A type without an entry counts as changed.
    /// </summary>
    readonly Dictionary<Type, string> written = [];

    public string ChildId => childId;

    bool HasFolder => Folders.IsPlainName(childId);

    public T Load<T>()
        where T : VadavizezasProgressionBase, new()
    {
        if (cached.TryGetValue(typeof(T), out var known))
            return (T)known;
        // A failed or empty read gives a fresh record that is not cached, so changes to it are
        // lost unless the caller saves it.
        if (ProfileSystem.GetGameDataForKey<T>(childId, typeof(T).Name) is not { Status: true, Obj: { } read })
            return new();
        cached[typeof(T)] = read;
        return read;
    }

    /// <summary>
    /// Keeps the object itself, not a copy: changes made to it before Write are written too. Of two
    /// saves of one type, the later wins.
    /// </summary>
    public void Save(VadavizezasProgressionBase record) =>
        cached[record.GetType()] = unwritten[record.GetType()] = record;

    /// <summary>Hands on what has been saved and has changed. Progress is stamped, unless it brings a time of its own.</summary>
    public void Write()
    {
        if (unwritten.Count == 0)
            return;
        // A stamp that was saved explicitly brings its own time. It is taken out here so that it
        // does not go through HandOver; it is stored further down.
        var keepsItsTime = unwritten.Remove(typeof(Stamp));
        // ToList makes HandOver run now, once for each record. A lazy query would look at the
        // dictionary only after it has been cleared.
        var changed = unwritten.Values.Where(HandOver).ToList();
        unwritten.Clear();
        // Put straight into the cache, because a Save would leave it waiting as unwritten.
        if (!keepsItsTime && changed.Exists(record => record.ShouldSyncToServer()))
            cached[typeof(Stamp)] = Stamp.After(Load<Stamp>().Time);
        if (!HasFolder || (!keepsItsTime && changed.Count == 0))
            return;
        Store.SaveToFileInternal(Load<Stamp>(), childId: childId);
        // Gather calls Write in turn. That ends at once, because unwritten has been cleared by
        // now.
        Files.Save(Store.GetSavePath(OwnCopy, childId), RecordJson.Write(Gather()));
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
        // Saving the stamp as well makes Write keep the time of the progress taken over instead of
        // setting a new one.
        Save(progress.timestamp);
        // Works in one direction only: a finished opening experience is carried over, an
        // unfinished one never reopens it.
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
        if (
            !HasFolder
            || Files.Read(Store.GetSavePath(OwnCopy, childId), json => VadavizezasProgressionData.Read(json, childId))
                is not { } own
        )
            return;
        var inFiles = Gather();
        // Writes only if joining adds something to what the files say.
        if (own.JoinedWith(inFiles) is var joined && !joined.IsSameAs(inFiles))
            Take(joined);
    }

    bool HandOver(VadavizezasProgressionBase record)
    {
        var (type, json) = (record.GetType(), GeneralJson.Write(record));
        if (written.GetValueOrDefault(type) == json)
            return false;
        // Noted before the call, whose result is not looked at. Saving the same content again
        // right after this hands on nothing.
        written[type] = json;
        Log.Info($"Save data at  :: {childId}_{type.FullName}");
        Log.Info($"Save data  :: {json}");
        _ = ProfileSystem.SaveGameDataForKey<object>(childId, type.Name, record);
        return true;
    }

    /// <summary>
    /// Makes the next save of this type go out even if its content is unchanged.
    /// </summary>
    public void Forget(Type type) => written.Remove(type);
}
