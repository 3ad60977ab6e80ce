using Corvanta.ServerSystem;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>How fetching a book went.</summary>
public enum Delivery
{
    /// <summary>All of it is on the device.</summary>
    Whole,

    /// <summary>It isn't there, or is damaged.</summary>
    Broken,

    /// <summary>Nobody answers, or the line broke.</summary>
    CutOff,
}

/// <summary>Fetches a book from the game server. What has come half, or is damaged, leaves nothing behind.</summary>
static class StoryBookDownloadThread
{
    const float Patience = 600;

    // Some hosts of content turn away whoever is no browser.
    const string Browser =
        "Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) "
        + "Chrome/58.0.3029.110 Safari/537.3";

    public static async Task<Delivery> Fetch(string book)
    {
        var address = $"{ServerAPI.SERVER}{ServerAPI.GetStoryZip}?story={Uri.EscapeDataString(book)}";
        var answer = await Web.Send(
            new(HttpMethod.Get, address) { TimeLimit = Patience, Headers = { ["User-Agent"] = Browser } }
        );
        if (!answer.Succeeded)
        {
            Log.Warning($"The book {book} cannot be fetched. {answer.Error}");
            return answer.Status == 0 ? Delivery.CutOff : Delivery.Broken;
        }
        var archive = BookFolder.PathOf($"{book}.zip");
        return await Files.Save(archive, answer.Bytes) && await Workers.Run(() => TryToUnpack(archive, book))
            ? Delivery.Whole
            : Delivery.Broken;
    }

    static bool TryToUnpack(string archive, string book)
    {
        try
        {
            BookFolder.Unpack(archive, book);
            return true;
        }
        catch (Exception error) when (error is InvalidDataException || Files.IsDiskTrouble(error))
        {
            Log.Warning($"What has come of the book {book} is no whole book. {error.Message}");
            return false;
        }
        finally
        {
            Files.Delete(archive);
        }
    }
}
