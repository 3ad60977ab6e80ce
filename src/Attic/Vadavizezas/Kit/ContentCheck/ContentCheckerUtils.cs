namespace Corvanta;

/// <summary>For developers: tries whether each entry of a list of content can be loaded.</summary>
public static class ContentCheckerUtils
{
    /// <summary>In the data folder.</summary>
    public const string ContentCheckerFilename = "ContentChecker.json";

    /// <summary>Answers the entries that failed. A list that cannot be read fails the task.</summary>
    public static async Task<ContentCheckerDataContainer> LoadAndCheckContentData(
        Func<bool> cancelCheck,
        Action<ContentCheckerData, bool> onChecked
    )
    {
        var file = Path.Combine(Folders.Data, ContentCheckerFilename);
        var entries = await Workers.Run(() => RecordJson.Read<ContentCheckerDataContainer>(File.ReadAllText(file)));
        var failed = new ContentCheckerDataContainer();
        await CheckAssetsToLoad(
            entries ?? throw new InvalidDataException("The list is empty."),
            failed,
            cancelCheck,
            onChecked
        );
        return failed;
    }

    public static async Task CheckAssetsToLoad(
        ContentCheckerDataContainer assetsToLoad,
        ContentCheckerDataContainer failedAssets,
        Func<bool> cancelCheck,
        Action<ContentCheckerData, bool> onChecked
    )
    {
        foreach (var entry in assetsToLoad.Data.TakeWhile(_ => !cancelCheck()))
        {
            var isSound = await ContentLoader.Load<object>(entry.Address) != null;
            if (!isSound)
            {
                entry.FailReason = "It cannot be loaded.";
                failedAssets.Data.Add(entry);
            }
            onChecked(entry, isSound);
        }
    }
}
