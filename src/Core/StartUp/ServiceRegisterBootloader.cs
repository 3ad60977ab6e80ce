using Corvanta.Managers.DelayedCommand.Impl;
using Corvanta.Managers.Scene.Impl;
using Corvanta.Services.AwsConfigFetch;
using Corvanta.Services.DataService;
using Mirolune.DataService.Attributes.Runtime.Attributes;
using Mirolune.DataService.Attributes.Runtime.Impl;
using Mirolune.DataService.Impl;
using Mirolune.DeviceUtilities.Runtime.Services;
using Mirolune.ProfileSystem.Utils;

namespace Corvanta.Bootstrap.Impl;

/// <summary>Makes the game's services and registers them. Later ones look up earlier ones, so the order matters.</summary>
public sealed class ServiceRegisterBootloader : IBootloader
{
    public async Task<ExitCode> Load()
    {
        await InitializeServices(ModuleRegistry.Instance);
        SceneManager.Template.Copy();
        DelayedCommandManager.Template.Copy();
        AvatarService.Template.Copy();
        return ExitCode.Success;
    }

    static async Task InitializeServices(ModuleRegistry modules)
    {
        modules.RegisterModuleIfNone(new DeviceInfoService());
        var downloads = new TextFileDownloadService();
        modules.RegisterModuleIfNone<ITextFileDownloadService>(downloads);
        modules.RegisterModuleIfNone(new AppFlowEMBService());
        var records = new DefaultDataService<AttributeSerializerModule<SaveLocalAttribute>, CorvantaStorageModule>();
        modules.RegisterModuleIfNone<IDataService>(records);
        var user = new UserDataService();
        await user.Init();
        modules.RegisterModuleIfNone<IUserDataService>(user);
        Accents.Family = () => user.UserData.User?.accent;
        modules.RegisterModule<IPlatformDataService>(new PlatformDataService());
        modules.RegisterModule<IGameDataService>(new GameDataService(user));
        modules.RegisterModule<IAudioDataService>(new AudioDataService(user));
        modules.RegisterModuleIfNone<IAwsConfigService>(new AwsCorvantaConfigService(downloads, records));
        modules.RegisterModuleIfNone<IStateViewRegistry>(new StateViewRegistry());
        modules.RegisterModuleIfNone<IProfileManager>(new ProfileManager(EndPointDataResolver.OfTheGame));
        modules.RegisterModuleIfNone<IAnalyticsService>(new AnalyticsService());
        modules.RegisterModuleIfNone<IRateUsDataService>(new RateUsDataService());
        modules.RegisterModuleIfNone<Bundles.IDownloadMetricsManager>(new Bundles.DownloadMetricsManager());
    }
}
