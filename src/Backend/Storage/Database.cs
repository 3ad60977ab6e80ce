using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using System.Security.Cryptography;
using Microsoft.Data.Sqlite;

namespace Corvanta.Backend.Storage;

/// <summary>The one SQLite file. Whatever stands in the holes of an SQL string is bound as a parameter.</summary>
sealed class Database(string file, Action<string>? log = null) : IDisposable
{
    const int IdLength = 24;

    /// <summary>For so long whoever was lost may come back.</summary>
    public static readonly TimeSpan DamagedLifetime = TimeSpan.FromDays(30);

    readonly string spare = $"{file}.accounts";
    readonly Lock turn = new();
    readonly Errands errands = new();
    readonly List<Action> undoings = [];
    SqliteConnection? connection;

    string Damaged => $"{file}.damaged";

    // An empty file is what is left of a lost one.
    bool IsGone => new FileInfo(file) is not { Exists: true, Length: > 0 };

    public static string NewId() => RandomNumberGenerator.GetHexString(IdLength, lowercase: true);

    /// <summary>The id by which a device still knows what this server has lost, or else a new one.</summary>
    public string IdFor(string table, string? known) =>
        known?.Length == IdLength
        && known.All(char.IsAsciiHexDigitLower)
        && Number(FormattableStringFactory.Create($"SELECT count(*) FROM {table} WHERE id = {{0}}", known)) == 0
            ? known
            : NewId();

    /// <summary>
    /// Does all of the work or none of it; once it returns, the work is on the disk. It may have to be begun anew: whatever
    /// else it does, it takes back with <see cref="OnFailure"/>.
    /// </summary>
    public T Transact<T>(Func<T> work)
    {
        if (turn.IsHeldByCurrentThread)
            throw new InvalidOperationException("A transaction is begun within another.");
        T result = default!;
        var errand = new Errand(() => result = work());
        errands.Run(errand, RunAll);
        errand.Fault?.Throw();
        return result;
    }

    /// <summary>Takes back something done outside the database, should the running transaction fail.</summary>
    public void OnFailure(Action undo) => undoings.Add(undo);

    /// <summary>Runs a statement and answers how many rows it changed.</summary>
    public int Run(FormattableString sql)
    {
        using var command = Command(sql);
        return command.ExecuteNonQuery();
    }

    /// <summary>The rows of a query, each as an object with a member for each column.</summary>
    public List<JsonObject> Rows(FormattableString sql)
    {
        using var command = Command(sql);
        using var reader = command.ExecuteReader();
        List<JsonObject> rows = [];
        while (reader.Read())
            rows.Add(new(Enumerable.Range(0, reader.FieldCount).Select(column => Cell(reader, column))));
        return rows;
    }

    public JsonObject? Row(FormattableString sql) => Rows(sql).FirstOrDefault();

    public long Number(FormattableString sql)
    {
        using var command = Command(sql);
        return command.ExecuteScalar() as long? ?? 0;
    }

    /// <summary>Sets one column of one row. Table and column are the code's own words, never a caller's.</summary>
    public void Set(string table, string id, string column, object value) =>
        Run(FormattableStringFactory.Create($"UPDATE {table} SET {column} = {{0}} WHERE id = {{1}}", value, id));

    /// <summary>
    /// Whoever has just been deleted is not to lie about in it until the next start, nor in a damaged file that was set
    /// aside. That one stays while there are other families: it may hold the last that is left of them.
    /// </summary>
    /// <param name="parent">The id of the parent who has deleted somebody.</param>
    public void DeleteSpare(string parent)
    {
        File.Delete(spare);
        if (Number($"SELECT count(*) FROM parents WHERE id <> {parent}") == 0)
            File.Delete(Damaged);
    }

    /// <summary>A damaged file that was set aside waits for whoever might mend it, but not for ever: families lie in it.</summary>
    public void DeleteDamaged(DateTimeOffset now)
    {
        if (File.Exists(Damaged) && now - File.GetLastWriteTimeUtc(Damaged) > DamagedLifetime)
            File.Delete(Damaged);
    }

    /// <summary>
    /// Reads all of it, and begins it anew if it is damaged: a copy that was made while somebody wrote may else show its holes
    /// only months later.
    /// </summary>
    public void Check() =>
        Transact(() =>
            Schema.Run(connection!, "PRAGMA integrity_check(1)") is not "ok" and var fault
                ? throw new SqliteException($"{fault}", Disk.SqliteCorrupt)
                : true
        );

    /// <summary>Copies a database while its server runs, and answers what is wrong with the copy, if anything is.</summary>
    public static string? Copy(string file, string to)
    {
        var draft = $"{to}.draft";
        File.Delete(draft);
        Disk.CreatePrivateFile(draft);
        try
        {
            using (var original = Connect(file))
            using (var copy = Connect(draft))
            {
                // Waits for its turn, which the copying itself would not. Meanwhile the server can be read, and its writers wait.
                using var turn = original.BeginTransaction(deferred: true);
                Schema.Run(original, "SELECT count(*) FROM sqlite_schema");
                original.BackupDatabase(copy);
                if (Schema.Run(copy, "PRAGMA integrity_check(1)") is not "ok" and var fault)
                    return $"{fault}";
                // Should it ever take the original's place, each device has to log in again, and then tells what it lacks.
                Schema.Run(copy, "DELETE FROM sessions");
            }
            File.Move(draft, to, overwrite: true);
            return null;
        }
        finally
        {
            File.Delete(draft);
        }
    }

    public void Dispose()
    {
        lock (turn)
        {
            KeepSpare();
            connection?.Dispose();
        }
    }

    void RunAll(List<Errand> all)
    {
        lock (turn)
            if (all.Count == 1 || !TryTogether(all))
                all.ForEach(RunAlone);
    }

    /// <summary>In one transaction. If the database itself is in trouble, nothing is done at all.</summary>
    bool TryTogether(List<Errand> all)
    {
        try
        {
            TryTo(() => all.ForEach(RunAmongOthers));
            return true;
        }
        catch (Exception)
        {
            return false;
        }
    }

    /// <summary>Whoever is refused takes nobody else along.</summary>
    void RunAmongOthers(Errand errand)
    {
        var before = undoings.Count;
        Run($"SAVEPOINT errand");
        try
        {
            errand.Work();
        }
        catch (Exception fault) when (fault is not SqliteException)
        {
            Run($"ROLLBACK TO errand");
            Undo(before);
            errand.Fault = ExceptionDispatchInfo.Capture(fault);
        }
        Run($"RELEASE errand");
    }

    void RunAlone(Errand errand)
    {
        errand.Fault = null;
        try
        {
            TryTwice(errand.Work);
        }
        catch (Exception fault)
        {
            errand.Fault = ExceptionDispatchInfo.Capture(fault);
        }
    }

    void TryTwice(Action work)
    {
        try
        {
            TryTo(work);
        }
        catch (SqliteException fault) when (Disk.IsDamage(fault))
        {
            BeginAnew(fault.Message);
            TryTo(work);
        }
    }

    void TryTo(Action work)
    {
        // Opened late and tried anew each time, so that a full disk neither stops the start nor needs another.
        if (connection is null)
        {
            if (IsGone && File.Exists(spare))
                BeginAnew("It was gone.");
            connection = Open(file);
            KeepSpare();
        }
        undoings.Clear();
        using var transaction = connection.BeginTransaction();
        try
        {
            work();
            transaction.Commit();
        }
        catch
        {
            Undo();
            throw;
        }
    }

    void Undo(int from = 0)
    {
        undoings[from..].ForEach(undo => undo());
        undoings.RemoveRange(from, undoings.Count - from);
    }

    /// <summary>
    /// Sets a damaged file aside, and takes over what can still be read of it. Parents and children that cannot come from the
    /// spare file.
    /// </summary>
    void BeginAnew(string reason)
    {
        log?.Invoke($"The database is damaged and is begun anew. {reason}");
        Close();
        // Left behind, it would be played back into the new file.
        File.Delete($"{file}-journal");
        // Until it is whole it has another name: whoever is cut short here finds all that there was, and begins again.
        var draft = $"{file}.draft";
        File.Delete(draft);
        File.Delete($"{draft}-journal");
        using (var anew = Open(draft))
        {
            var rescue = new Rescue(anew, log);
            var hasAllChildren = IsGone || TakeOver(file);
            TakeOver(spare);
            rescue.Finish(hasAllChildren);

            bool TakeOver(string source)
            {
                using var opened = File.Exists(source) ? Connect(source) : null;
                return opened != null && rescue.TakeOver(opened);
            }
        }
        File.Delete($"{draft}-journal");
        if (IsGone)
            File.Move(draft, file, overwrite: true);
        else
        {
            // Its days are counted from now on, however long nobody has played.
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
            File.Replace(draft, file, Damaged);
        }
    }

    /// <summary>Writes down again who the families are: a device from which one has logged out does not know it any more.</summary>
    public void KeepSpare()
    {
        lock (turn)
            if (connection != null)
                WriteSpare();
    }

    void WriteSpare()
    {
        var written = File.GetLastWriteTimeUtc(file);
        if (File.GetLastWriteTimeUtc(spare) == written)
            return;
        var draft = $"{spare}.draft";
        try
        {
            File.Delete(draft);
            Disk.CreatePrivateFile(draft);
            // On a connection of its own: a full disk must not spoil the other one.
            using (var copying = Connect(draft))
            using (var command = copying.CreateCommand())
            {
                command.CommandText = """
                    ATTACH @file AS whole;
                    BEGIN;
                    CREATE TABLE parents AS SELECT * FROM whole.parents;
                    CREATE TABLE children AS SELECT * FROM whole.children;
                    COMMIT;
                    """;
                command.Parameters.AddWithValue("@file", file);
                command.ExecuteNonQuery();
            }
            File.SetLastWriteTimeUtc(draft, written);
            File.Move(draft, spare, overwrite: true);
        }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException)
        {
            log?.Invoke($"The spare file of accounts is not up to date. {fault.Message}");
            File.Delete(draft);
        }
    }

    SqliteCommand Command(FormattableString sql)
    {
        if (!turn.IsHeldByCurrentThread)
            throw new InvalidOperationException("The database is used outside a transaction.");
        var command = connection!.CreateCommand();
        object[] names = [.. Enumerable.Range(0, sql.ArgumentCount).Select(index => $"@p{index}")];
        command.CommandText = string.Format(sql.Format, names);
        for (var index = 0; index < names.Length; index++)
            command.Parameters.AddWithValue((string)names[index], sql.GetArgument(index) ?? DBNull.Value);
        return command;
    }

    static KeyValuePair<string, JsonNode?> Cell(SqliteDataReader reader, int column) =>
        new(
            reader.GetName(column),
            reader.GetValue(column) switch
            {
                long number => number,
                string text => text,
                byte[] bytes => Convert.ToBase64String(bytes),
                _ => (JsonNode?)null,
            }
        );

    void Close()
    {
        connection?.Dispose();
        connection = null;
    }

    static SqliteConnection Open(string path)
    {
        Disk.CreatePrivateFolder(Path.GetDirectoryName(Path.GetFullPath(path))!);
        Disk.CreatePrivateFile(path);
        var opened = Connect(path);
        try
        {
            Schema.Prepare(opened);
            return opened;
        }
        catch
        {
            opened.Dispose();
            throw;
        }
    }

    static SqliteConnection Connect(string file)
    {
        var settings = new SqliteConnectionStringBuilder { DataSource = file, Pooling = false };
        var connection = new SqliteConnection(settings.ToString());
        connection.Open();
        return connection;
    }
}

/// <summary>Reads the cells of a row that cannot be null.</summary>
static class Cells
{
    public static string Text(this JsonObject row, string column) => (string)row[column]!;

    public static long Number(this JsonObject row, string column) => (long)row[column]!;
}
