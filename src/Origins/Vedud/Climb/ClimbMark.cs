namespace Corvanta.Origin.VedudRedo;

/// <summary>How far a child has brought him up in its grade. It stands in a setting.</summary>
sealed class ClimbMark(string key) : Bookmark
{
    readonly Notebook notes = Settings.GetText(key) is { Length: > 0 } kept ? RecordJson.Read<Notebook>(kept)! : new();

    public override Notebook Notes => notes;

    public override void Save() => Settings.SetText(key, RecordJson.Write(notes));

    /// <summary>He is up, and the next climb is another one.</summary>
    public void Close() => Settings.Delete(key);

    /// <summary>He asks the same once more: those pictures are there already.</summary>
    public override void Clear()
    {
        notes.Deeds.Clear();
        notes.Open = null;
        Save();
    }
}
