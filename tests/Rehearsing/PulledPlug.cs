using Microsoft.Data.Sqlite;

namespace Corvanta.Rehearsing;

/// <summary>What a machine finds on its disk after the plug was pulled: whatever was not yet written out is missing.</summary>
public static class PulledPlug
{
    /// <summary>Copies the running game's folder as it is at one instant.</summary>
    public static ScratchFolder Pull()
    {
        // With this in hand nobody is halfway through a transaction.
        using var pause = Hold(Path.Combine(Folders.BackEnd, "corvanta.db"));
        return Copy(Theatre.Current.Options.StateFolder);
    }

    public static ScratchFolder Copy(string folder)
    {
        var copy = new ScratchFolder();
        while (!TryToCopy(folder, copy.Path)) { }
        return copy;
    }

    static SqliteConnection? Hold(string database)
    {
        if (!File.Exists(database))
            return null;
        var connection = new SqliteConnection($"Data Source={database};Pooling=False");
        connection.Open();
        using var begin = new SqliteCommand("BEGIN IMMEDIATE", connection);
        begin.ExecuteNonQuery();
        return connection;
    }

    // Files come one after the other, so a copy during which one of them changed is of no instant.
    static bool TryToCopy(string folder, string to)
    {
        try
        {
            var before = Look(folder);
            foreach (var (file, _, _) in before)
            {
                var place = Path.Combine(to, Path.GetRelativePath(folder, file));
                Directory.CreateDirectory(Path.GetDirectoryName(place)!);
                File.Copy(file, place);
            }
            if (before.SequenceEqual(Look(folder)))
                return true;
        }
        catch (IOException)
        {
            // A file has gone while it was copied.
        }
        Directory.Delete(to, recursive: true);
        Directory.CreateDirectory(to);
        return false;
    }

    static List<(string, long, DateTime)> Look(string folder) =>
        [
            .. new DirectoryInfo(folder)
                .EnumerateFiles("*", SearchOption.AllDirectories)
                .Select(file => (file.FullName, file.Length, file.LastWriteTimeUtc))
                .Order(),
        ];
}
