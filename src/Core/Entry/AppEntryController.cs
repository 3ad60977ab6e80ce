/*
 * Decides at the start which flow state comes first: the forced update, the choice of a child or
 * the login. Entering starts an asynchronous chain that fetches the configuration, compares
 * versions and then asks whether somebody is logged in.
 */
using Corvanta.Bootstrap.AppFlow.State;
using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.Onboarding.AppFlow.State;
using Corvanta.Services.VersionUpdate.Data;

namespace Corvanta.Bootstrap.AppFlow.Controller;

/// <summary>Fetches the configuration and chooses the first screen.</summary>
public sealed class AppEntryController : IAppFlowStateController
{
    /// <summary>A number left out is lower than any: 1.2.0 is newer than 1.2.</summary>
    public static bool ShouldShowForceUpdatePopup(ForceUpdateConfig? config) =>
        config != null && config.ForceUpdateVersion > config.CurrentAppVersion;

    /// <summary>
    /// Returns before the choice is made; the switch to the next state comes later, from the
    /// running task.
    /// </summary>
    public void Enter(IAppFlowState? state) => ChooseFirstScreen().Forget(this);

    static async Task ChooseFirstScreen()
    {
        await Farewell.Finish();
        var configuration = ModuleRegistry.Instance.GetModule<IAwsConfigService>();
        var user = ModuleRegistry.Instance.GetModule<IUserDataService>();
        // The version check below reads what this fetches. A null version configuration counts as
        // no update needed.
        await configuration.FetchConfig();
        // Asked before the login, so an outdated app stops at the update screen whether or not
        // somebody is logged in.
        if (ShouldShowForceUpdatePopup(configuration.GetVersionUpdateConfig()))
            MainFlow.SwitchTo(new ForceUpdateState(), new ForceUpdateController());
        else if (user.IsLoggedIn)
        {
            user.LoadSessionInfo();
            MainFlow.SwitchTo(new ChildProfileSelectionState(), new ChildProfileSelectionStateController());
        }
        else
            MainFlow.SwitchTo(new SignupLoginState(), new SignupLoginStateController());
    }
}
