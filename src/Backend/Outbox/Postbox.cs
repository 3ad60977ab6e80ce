using System.Security.Cryptography;
using System.Text;

namespace Corvanta.Backend.Outbox;

/// <summary>Puts letters into the outbox folder. A letter whose transaction fails is taken out again.</summary>
sealed class Postbox(Database database, ServerOptions options)
{
    const int IdLength = 16;

    /// <summary>The same letter once more takes the place of the first: nobody wants to leaf through both.</summary>
    /// <param name="family">The id of the parent whom it concerns, and who may have another address by the time it is read.</param>
    public void Post(Letter letter, string family)
    {
        Disk.CreatePrivateFolder(options.OutboxFolder);
        var now = options.Time.GetUtcNow();
        var words = Encoding.UTF8.GetBytes($"{family}\n{letter.To}\n{letter.Subject}\n{letter.Text}");
        var id = $"{letter.Kind}-{Convert.ToHexStringLower(SHA256.HashData(words))[..IdLength]}";
        var name = $"{now:yyyyMMdd-HHmmss}-{id}";
        var before = Directory.GetFiles(options.OutboxFolder, $"*-{id}.txt");
        if (before.Any(file => Path.GetFileNameWithoutExtension(file) == name))
            return;
        var heading = $"To: {letter.To}\nSubject: {letter.Subject}\nDate: {now:R}\nFamily: {family}\n";
        if (letter.Child is { } child)
            heading += $"Child: {child}\n";
        if (letter.Page is { } page)
        {
            Write($"{name}.pdf", page.ToBytes());
            heading += $"Attachment: {name}.pdf\n";
        }
        Write($"{name}.txt", Encoding.UTF8.GetBytes($"{heading}\n{letter.Text}\n"));
        try
        {
            Array.ForEach(before, Burn);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // On Windows, a page cannot go while another program shows it.
        }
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
            if (isMeant(File.ReadAllText(file)))
                Burn(file);
    }

    // On Windows, a page cannot go while another program shows it. It then goes with the next one.
    static void Burn(string file)
    {
        File.Delete(file);
        foreach (var page in Directory.GetFiles(Path.GetDirectoryName(file)!, "*.pdf"))
            try
            {
                if (!File.Exists(Path.ChangeExtension(page, "txt")))
                    File.Delete(page);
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
