using Microsoft.Data.Sqlite;

namespace Corvanta.Backend.Storage;

/// <summary>Fills a new database with what can still be read of others. Of two with one id, the first stays.</summary>
sealed class Rescue(SqliteConnection into, Action<string>? log)
{
    /// <summary>Answers whether it has all children.</summary>
    public bool TakeOver(SqliteConnection source)
    {
        // Otherwise nothing at all is read of a file that was cut short.
        Run(source, "PRAGMA writable_schema = ON");
        // Rows come before those to whom they belong.
        Run(into, "PRAGMA foreign_keys = OFF");
        try
        {
            var known = TablesOf(into);
            return TablesOf(source)
                .FindAll(known.Contains)
                .FindAll(table => TakeOver(source, table))
                .Contains("children");
        }
        catch (SqliteException fault) when (!Disk.TakesNothing(fault))
        {
            // Not even its beginning is left.
            return false;
        }
    }

    /// <summary>Leaves out what belongs to nobody.</summary>
    /// <param name="hasAllChildren">
    /// Or else each family has to log in again: its game then tells of the children whom the server lacks.
    /// </param>
    public void Finish(bool hasAllChildren)
    {
        Run(into, "PRAGMA foreign_keys = ON");
        if (!hasAllChildren)
            Run(into, "DELETE FROM sessions");
        foreach (var table in TablesOf(into))
            Run(into, $"DELETE FROM {table} WHERE rowid IN (SELECT rowid FROM pragma_foreign_key_check('{table}'))");
    }

    bool TakeOver(SqliteConnection source, string table)
    {
        using var transaction = into.BeginTransaction();
        var fault = Copy(source, table, "ASC");
        if (fault != null)
        {
            log?.Invoke($"Some of what it held of {table} is lost. {fault.Message}");
            // Back to the damaged page from the other end.
            Copy(source, table, "DESC");
        }
        transaction.Commit();
        return fault == null;
    }

    SqliteException? Copy(SqliteConnection source, string table, string order)
    {
        using var reading = source.CreateCommand();
        reading.CommandText = $"SELECT * FROM {table} ORDER BY rowid {order}";
        using var writing = into.CreateCommand();
        try
        {
            using var row = reading.ExecuteReader();
            var columns = Enumerable.Range(0, row.FieldCount).Select(row.GetName).ToList();
            writing.CommandText = $"""
                INSERT OR IGNORE INTO {table} ({string.Join(", ", columns)})
                VALUES ({string.Join(", ", columns.Select(column => $"@{column}"))})
                """;
            var cells = columns.ConvertAll(column => writing.Parameters.AddWithValue($"@{column}", null));
            while (row.Read())
            {
                for (var column = 0; column < cells.Count; column++)
                    cells[column].Value = row.GetValue(column);
                writing.ExecuteNonQuery();
            }
            return null;
        }
        catch (SqliteException fault) when (!Disk.TakesNothing(fault))
        {
            return fault;
        }
    }

    static List<string> TablesOf(SqliteConnection connection)
    {
        using var command = connection.CreateCommand();
        command.CommandText = "SELECT name FROM sqlite_schema WHERE type = 'table'";
        using var row = command.ExecuteReader();
        List<string> names = [];
        while (row.Read())
            names.Add(row.GetString(0));
        return names;
    }

    static void Run(SqliteConnection connection, string sql)
    {
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }
}
