namespace Corvanta.Games.Animals.Beavers;

/// <summary>Another table of <see cref="Decoys"/>, from a server or a file's address.</summary>
sealed class DecoyDownload
{
    /// <summary>The last one that came.</summary>
    public string? Table { get; private set; }

    public async Task GetLocalFileData(string urlCall)
    {
        var answer = await Web.Get(urlCall);
        if (answer.Succeeded)
            Table = answer.Text;
        Log.Info(answer.Succeeded ? $"WWW Ok!: {Table}" : $"WWW Error: {answer.Error}");
    }
}
