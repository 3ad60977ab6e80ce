namespace Corvanta.AddressablesImplementation;

/// <summary>Fetches the content that the classic games want in place before the first of them opens.</summary>
public sealed class AddressablesDependencyPreloader : Component
{
    public const string PRELOAD_LABEL = "preload";

    /// <summary>Every frame of a download, from 0 to 1.</summary>
    public event Action<float>? OnDownloadProgress;

    /// <summary>The bytes that are still to be downloaded.</summary>
    public static Task<long> GetPreloadSizeAsync() => Task.FromResult(Packages.MissingBytes(PRELOAD_LABEL));

    /// <inheritdoc cref="Packages.AddressesOf"/>
    public static Task<List<string>?> GetPreloadResourceLocationsAsync() => Packages.AddressesOf(PRELOAD_LABEL);

    /// <param name="onComplete">Is told whether all is in place.</param>
    public Story PreloadDependencies(Action<bool>? onComplete)
    {
        Log.Info("Addressables dependencies started downloading!");
        var download = Packages.Download(PRELOAD_LABEL);
        while (!download.IsOver)
        {
            OnDownloadProgress?.Invoke(download.Fraction);
            yield return Wait.Frame;
        }
        Log.Info(
            $"Addressables dependencies download completed with{(download.Succeeded ? "success" : "fail")} event!"
        );
        onComplete?.Invoke(download.Succeeded);
    }
}
