using Corvanta.ServerSystem;

namespace Corvanta.Core;

// For a host that has the facts of the worlds as single files.
public sealed partial class SyncingZipLevelResources
{
    const int WorldsWithFacts = 8;

    static readonly (string Folder, string Ending, bool IsNumbered)[] kinds =
    [
        ("CSVs", ".csv", false),
        ("Audio", ".ogg", true),
        ("Images", Constants.IMAGE_FORMAT, true),
    ];

    /// <summary>Of the next level to be fetched. A file that is there already is not fetched again.</summary>
    public async Task DownloadFactoid()
    {
        if (!HasFactoids(Family.ResourceDownloadLevel))
            return;
        var number = $"_Factoid_{FirstFactoid(Family.ResourceDownloadLevel)}";
        foreach (var kind in kinds)
        foreach (var world in GameConstantsTrainer.COUNTRY_ORDER.Skip(1).Take(WorldsWithFacts))
            await Insist(() =>
                FetchFile($"Factoids/{kind.Folder}/{world}{(kind.IsNumbered ? number : "")}{kind.Ending}")
            );
    }

    static async Task<bool> FetchFile(string file)
    {
        var path = Path.Combine(Folder, file);
        if (Files.Exists(path))
            return true;
        WebAnswer? answer = null;
        await Server.GetDataFromServer($"{Host}ResourceDirectory/{file}", (WebAnswer heard) => answer = heard);
        return answer is { Succeeded: true } && await Files.Save(path, answer.Bytes);
    }
}
