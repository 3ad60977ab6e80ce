using System.Text.Json;

namespace Corvanta.Origin.VedudRedo;

/// <summary>How far a child has brought him up in its grade. It stands in a setting.</summary>
sealed class ClimbMark(string key) : Bookmark
{
    public override Notebook Notes { get; } = Read(Settings.GetText(key));

    public override void Save() => Settings.SetText(key, RecordJson.Write(Notes));

    /// <summary>He is up, or begins at the bottom: the next climb is another one.</summary>
    public override void Clear()
    {
        base.Clear();
        Settings.Delete(key);
    }

    // Earlier versions kept a climb in words of their own. It begins anew.
    static Notebook Read(string kept)
    {
        try
        {
            return RecordJson.Read<Notebook>(kept) ?? new();
        }
        catch (JsonException)
        {
            return new();
        }
    }
}
