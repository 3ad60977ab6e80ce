using Mirolune.LocalDataStore;

namespace Mirolune.ProfileSystem.GameDataService.Impl;

/// <summary>The records of one child that the server does not have yet. Their keys outlast a restart.</summary>
sealed class UnsentRecords(ILocalDataStoreService store)
{
    Dictionary<string, string> Texts => field ??= Load();

    public List<string> Keys => [.. Texts.Keys];

    /// <summary>The record's JSON text; none if the server has it.</summary>
    public string? this[string key]
    {
        get => Texts.GetValueOrDefault(key);
        set
        {
            var before = Texts.Count;
            if (value == null)
                Texts.Remove(key);
            else
                Texts[key] = value;
            if (Texts.Count != before)
                store.Save(nameof(UnsentRecords), Keys).Forget(this);
        }
    }

    Dictionary<string, string> Load()
    {
        // On some systems two keys that differ only in case are one file.
        var texts = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        // A damaged record is set aside by this reading, and so is never sent over the server's good one.
        foreach (var key in store.Get<List<string>>(nameof(UnsentRecords)).Obj ?? [])
            if (store.Get<object>(key).Obj is { } record)
                texts[key] = GeneralJson.Write(record);
        return texts;
    }
}
