using System.Security.Cryptography;
using System.Text;

namespace Corvanta.Backend.Outbox;

/// <summary>Puts letters into the outbox folder. A letter whose transaction fails is taken out again.</summary>
sealed class Postbox(Database database, ServerOptions options)
{
    const int IdLength = 16;
    const string Moment = "yyyyMMdd-HHmmss";

    /// <summary>The same letter once more takes the place of the first: nobody wants to leaf through both.</summary>
    /// <param name="family">The id of the parent whom it concerns, and who may have another address by the time it is read.</param>
    public void Post(Letter letter, string family)
    {
        Disk.CreatePrivateFolder(options.OutboxFolder);
        var words = Encoding.UTF8.GetBytes($"{family}\n{letter.To}\n{letter.Subject}\n{letter.Text}");
        var id = $"{letter.Kind}-{Convert.ToHexStringLower(SHA256.HashData(words))[..IdLength]}";
        var name = $"{NextMoment().ToString(Moment)}-{id}";
        var before = Directory.GetFiles(options.OutboxFolder, $"*-{id}.txt");
        var heading =
            $"To: {letter.To}\nSubject: {letter.Subject}\nDate: {options.Time.GetUtcNow():R}\nFamily: {family}\n";
        if (letter.Child is { } child)
            heading += $"Child: {child}\n";
        if (letter.Page is { } page)
        {
            Write($"{name}.pdf", page.ToBytes());
            heading += $"Attachment: {name}.pdf\n";
        }
        Write($"{name}.txt", Encoding.UTF8.GetBytes($"{heading}\n{letter.Text}\n"));
        Array.ForEach(before, Burn);
    }

    /// <summary>Deletes the letters of a kind to this address.</summary>
    public void Burn(string kind, string address) => Burn(letter => letter.StartsWith($"To: {address}\n"), kind);

    /// <summary>Deletes letters, with what they bring along. What they say is no longer to lie about.</summary>
    /// <param name="isMeant">Is given the whole text of each.</param>
    public void Burn(Predicate<string> isMeant, string kind = "*")
    {
        // Whoever has read it may have tidied the whole folder away.
        if (!Directory.Exists(options.OutboxFolder))
            return;
        foreach (var file in Directory.GetFiles(options.OutboxFolder, $"*-{kind}-*.txt"))
            if (isMeant(Read(file)))
                Burn(file);
    }

    /// <summary>
    /// For what could not go in its time, because another program showed it or the plug was pulled. Of whom nobody has known
    /// for a month has been deleted, and not only lost with a damaged file.
    /// </summary>
    public void Sweep()
    {
        if (!Directory.Exists(options.OutboxFolder))
            return;
        var known = database.Transact(() =>
        {
            // Nobody is halfway through a letter.
            foreach (var page in Directory.GetFiles(options.OutboxFolder, "*.pdf"))
                if (!File.Exists(Path.ChangeExtension(page, "txt")))
                    Delete(page);
            return database
                .Rows($"SELECT id FROM parents UNION SELECT id FROM children")
                .ConvertAll(row => row.Text("id"));
        });
        var oldest = options.Time.GetUtcNow() - Database.DamagedLifetime;
        foreach (var file in Directory.GetFiles(options.OutboxFolder, "*.txt"))
            if (File.GetLastWriteTimeUtc(file) < oldest && OwnersOf(Read(file)).Except(known).Any())
                Burn(file);
    }

    // The latest letter is the one with the latest name, also where the clock has been wrong for a while.
    DateTime NextMoment() =>
        Directory
            .GetFiles(options.OutboxFolder, "*.txt")
            .Select(file => MomentOf(Path.GetFileName(file)).AddSeconds(1))
            .Append(options.Time.GetUtcNow().UtcDateTime)
            .Max();

    // None for what somebody else has put there.
    static DateTime MomentOf(string name) =>
        DateTime.TryParseExact(name[..Math.Min(name.Length, Moment.Length)], Moment, null, default, out var moment)
            ? moment
            : default;

    static IEnumerable<string> OwnersOf(string letter) =>
        from line in letter.Split("\n\n")[0].Split('\n')
        where line.StartsWith("Family: ") || line.StartsWith("Child: ")
        select line.Split(": ")[1];

    static void Burn(string file)
    {
        Delete(file);
        Delete(Path.ChangeExtension(file, "pdf"));
    }

    // What another program keeps to itself, or has tidied away, is nobody's for now.
    static string Read(string file)
    {
        try
        {
            return File.ReadAllText(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }

    // On Windows, a file cannot go while another program shows it.
    static void Delete(string file)
    {
        try
        {
            File.Delete(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }

    void Write(string name, byte[] content)
    {
        var path = Path.Combine(options.OutboxFolder, name);
        var draft = $"{path}.draft";
        database.OnFailure(() => File.Delete(draft));
        database.OnFailure(() => File.Delete(path));
        using (var file = File.OpenHandle(draft, FileMode.CreateNew, FileAccess.Write))
        {
            RandomAccess.Write(file, content, 0);
            RandomAccess.FlushToDisk(file);
        }
        File.Move(draft, path);
    }
}

/// <summary>A letter; its <paramref name="Kind"/> goes into the name of its file.</summary>
/// <param name="Child">The id of the one of whom it tells.</param>
sealed record Letter(string Kind, string To, string Subject, string Text, PdfPage? Page = null, string? Child = null);
