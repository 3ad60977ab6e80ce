using Microsoft.Data.Sqlite;

namespace Corvanta.Backend.Storage;

/// <summary>
/// The tables. A file's version is the number of steps it has taken: add a step, never change one. Whoever opens an older copy
/// of the game once more goes on with the newer file, so a step takes nothing away that older ones need.
/// </summary>
static class Schema
{
    // A rollback journal, unlike a write-ahead log, lets a full disk still be read.
    const string Settings = """
        PRAGMA journal_mode = TRUNCATE;
        PRAGMA synchronous = FULL;
        PRAGMA foreign_keys = ON;
        PRAGMA secure_delete = ON;
        PRAGMA cache_size = -256;
        """;

    // A column that the game reads or writes by name is spelt as the game spells it.
    static readonly string[] Steps =
    [
        """
            CREATE TABLE parents (
                id TEXT PRIMARY KEY,
                email TEXT NOT NULL UNIQUE,
                name TEXT NOT NULL,
                password_hash TEXT NOT NULL,
                offered_hash TEXT,
                offered_at TEXT,
                created_at TEXT NOT NULL,
                accent TEXT,
                country TEXT NOT NULL DEFAULT '',
                rating INTEGER NOT NULL DEFAULT 0,
                space_left TEXT NOT NULL DEFAULT '',
                RatingPopupAutoDisplayed INTEGER NOT NULL DEFAULT 0,
                utm_inappabtesting TEXT NOT NULL DEFAULT '15_1',
                utm_source TEXT NOT NULL DEFAULT '',
                utm_medium TEXT NOT NULL DEFAULT '',
                utm_campaign TEXT NOT NULL DEFAULT '',
                utm_term TEXT NOT NULL DEFAULT '',
                utm_abtestversion TEXT NOT NULL DEFAULT ''
            ) STRICT;

            CREATE TABLE sessions (
                hash TEXT PRIMARY KEY,
                parent TEXT NOT NULL REFERENCES parents ON DELETE CASCADE,
                used_at TEXT NOT NULL
            ) STRICT;
            CREATE INDEX sessions_of_parent ON sessions (parent);

            CREATE TABLE children (
                position INTEGER PRIMARY KEY,
                id TEXT NOT NULL UNIQUE,
                parent TEXT NOT NULL REFERENCES parents ON DELETE CASCADE,
                data_id TEXT NOT NULL,
                data_updated_at TEXT NOT NULL,
                name TEXT NOT NULL,
                age INTEGER NOT NULL,
                CurrentPlatform TEXT NOT NULL,
                InitialStageAssigned TEXT NOT NULL,
                CurrentGrade TEXT NOT NULL,
                picture TEXT NOT NULL DEFAULT '',
                language TEXT NOT NULL DEFAULT 'en',
                timeOut INTEGER NOT NULL DEFAULT 0,
                difficulty TEXT NOT NULL DEFAULT '0',
                launchKidOnlyScreen INTEGER NOT NULL DEFAULT 1,
                level INTEGER NOT NULL DEFAULT 1,
                maxLevel INTEGER NOT NULL DEFAULT 1,
                world INTEGER NOT NULL DEFAULT 1,
                world_level INTEGER NOT NULL DEFAULT 0,
                progression_level INTEGER NOT NULL DEFAULT -1,
                isCurrentWorldComplete INTEGER NOT NULL DEFAULT 0,
                latestChildSession INTEGER NOT NULL DEFAULT 0,
                passport INTEGER NOT NULL DEFAULT 0,
                stampsCollected TEXT NOT NULL DEFAULT '',
                reward TEXT NOT NULL DEFAULT '',
                StemGameData TEXT NOT NULL DEFAULT '',
                HeroPointData TEXT NOT NULL DEFAULT ''
            ) STRICT;
            CREATE INDEX children_of_parent ON children (parent);

            CREATE TABLE game_data (
                child TEXT NOT NULL REFERENCES children (id) ON DELETE CASCADE,
                key TEXT NOT NULL,
                value TEXT NOT NULL,
                PRIMARY KEY (child, key)
            ) STRICT;

            CREATE TABLE progress (
                child TEXT PRIMARY KEY REFERENCES children (id) ON DELETE CASCADE,
                stamp TEXT NOT NULL,
                games_completed INTEGER NOT NULL,
                stage TEXT,
                opening_completed INTEGER NOT NULL,
                curriculum TEXT NOT NULL,
                bots TEXT NOT NULL
            ) STRICT;

            CREATE TABLE uploads (
                parent TEXT NOT NULL REFERENCES parents ON DELETE CASCADE,
                child TEXT REFERENCES children (id) ON DELETE CASCADE,
                path TEXT NOT NULL,
                saved_at TEXT NOT NULL,
                content BLOB NOT NULL,
                PRIMARY KEY (parent, path)
            ) STRICT;
            CREATE INDEX uploads_of_child ON uploads (child);

            CREATE TABLE reports (
                id INTEGER PRIMARY KEY,
                received_at TEXT NOT NULL,
                kind TEXT NOT NULL,
                parent TEXT REFERENCES parents ON DELETE CASCADE,
                child TEXT REFERENCES children (id) ON DELETE CASCADE,
                body TEXT NOT NULL
            ) STRICT;
            CREATE INDEX reports_of_parent ON reports (parent);
            CREATE INDEX reports_of_child ON reports (child);
            """,
        """
            ALTER TABLE reports ADD COLUMN receipt TEXT;
            CREATE INDEX reports_by_receipt ON reports (receipt) WHERE receipt IS NOT NULL;
            """,
        """
            CREATE TABLE art (
                parent TEXT NOT NULL REFERENCES parents ON DELETE CASCADE,
                name TEXT NOT NULL,
                count INTEGER NOT NULL,
                time_spent INTEGER NOT NULL,
                PRIMARY KEY (parent, name)
            ) STRICT;
            """,
        // Earlier games told it before there was an account with which it could go.
        """
            UPDATE reports SET body = json_remove(body, '$.eventProperties.child_name')
            WHERE kind = 'event' AND json_valid(body) AND body LIKE '%"child_name"%';
            """,
        // They are told with each list of children.
        """
            CREATE INDEX IF NOT EXISTS farewells ON reports (parent) WHERE kind IN ('farewell', 'hearsay');
            """,
    ];

    public static void Prepare(SqliteConnection connection)
    {
        Run(connection, Settings);
        using var transaction = connection.BeginTransaction();
        var version = (long)Run(connection, "PRAGMA user_version")!;
        for (; version < Steps.Length; version++)
            Run(connection, $"{Steps[version]} PRAGMA user_version = {version + 1};");
        transaction.Commit();
    }

    public static object? Run(SqliteConnection connection, string script)
    {
        using var command = connection.CreateCommand();
        command.CommandText = script;
        return command.ExecuteScalar();
    }
}
