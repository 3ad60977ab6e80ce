/*
 * Gives a waiting screen its signal by one of three ways: at once on the origin platform, through
 * catalogue and bundle downloads when online, or after a popup that holds Sync itself as its
 * callback.
 */
using Corvanta.Bundles;

namespace Corvanta.ServerSystem;

/// <summary>Starts the download for a screen that waits for <see cref="DownloadController.OnAllBundlesDownloaded"/>.</summary>
public sealed class SyncBundles
{
    readonly ServerConfig serverConfig = ServerConfig.Current;

    public SyncBundles() => Log.Info("Sync initialized!");

    public void Sync()
    {
        var modules = ModuleRegistry.Instance;
        if (modules.GetModule<IPlatformDataService>().CurrentPlatform == Constants.PLATFORM_ORIGIN)
        {
            DownloadController.OnAllBundlesDownloaded?.Invoke();
            return;
        }
        // Must precede InitConfig, or AllBundleDownloaded could still answer for an earlier run.
        ServerConfig.ResetDownload();
        if (GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE)
            serverConfig.InitConfig(downloadBundles: true).Forget(serverConfig);
        else
            modules.GetModule<INetworkCheckManager>().ShowInternetConnectionPopup(Sync);
    }
}
