/*
 * On the first frame it decides by the scene's name and two launch flags whether to log in, and
 * LoginToRun then finds the name and password to use. Separately, AfterResponse takes in the
 * outcome of web calls: a success resets the ping counter, and a failure may start a ping, send an
 * alert, or both. The counter is the state that keeps a lost connection from causing a ping and an
 * alert for each failed call.
 */
using System.Text.Json.Nodes;
using Corvanta.ServerSystem;
using static Corvanta.Core.ClassicWays;
using static Corvanta.Core.ParentAccount;
using static Corvanta.Core.ParentReports;

namespace Corvanta.Core;

/// <summary>In a classic scene: logs the remembered parent in, and alerts the makers to calls that fail.</summary>
public sealed class ProfileCreationStateController : Component
{
    static readonly string[] scenesWithoutLogin = ["Bootstrapper", "WorldToWorldLoading", "DummyMapRoom"];
    static readonly string[] expectedRefusals = ["401", "404", "406"];
    static readonly string[] signsOfNoConnection = ["destination", "Unknown"];

    /// <summary>Pings since the last call that went well.</summary>
    public int serverPingCounter { get; private set; }

    /// <summary>Shown while the login is under way.</summary>
    public StageObject? pellixLoadingObject { get; init; }

    public void Init() => LoginSequence().Forget(this);

    public async Task LoginSequence()
    {
        if (LoginToRun() is not var (username, password))
            return;
        pellixLoadingObject?.IsOn = true;
        await AutoLogin(username, password);
        // The object may have been destroyed during the login, hence OrNone after the await.
        pellixLoadingObject.OrNone()?.IsOn = false;
    }

    public void AfterResponse(int state, WebRequest request, WebAnswer answer)
    {
        if (answer.Succeeded)
            serverPingCounter = 0;
        else
            SendErrorAlertToCustomerIO(state, request, answer);
    }

    protected override void OnFirstFrame()
    {
        // This return comes before the flags are cleared, so they stay set for the next scene that
        // has this component.
        if (scenesWithoutLogin.Contains(Scenes.Active.Name))
            return;
        if (Constants.LAUNCH_ONLY_PROFILE_SELECTION)
            DestroySyncing();
        else if (!Constants.LAUNCH_WORLD_SCREEN)
            Init();
        // Both flags hold for one scene only. Without this, later scenes would skip the login too.
        Constants.LAUNCH_ONLY_PROFILE_SELECTION = Constants.LAUNCH_WORLD_SCREEN = false;
    }

    /// <summary>
    /// The saved login goes first, if its setting is 1. Otherwise the last version must be older
    /// and the parent logged in, or the result is null and no login runs. Versions compare by
    /// number, so "1.9.0" is older than "1.10.0", and a missing setting counts as "0.0.0".
    /// </summary>
    static (string Username, string Password)? LoginToRun()
    {
        if (Settings.GetInt(UsePlayerPrefsLoginData) == 1)
            return (ProtectedStore.GetText(SavedUsername), ProtectedStore.GetText(SavedPassword));
        var isOutdated =
            Version.TryParse(Settings.GetText(PlatformAppVersion, "0.0.0"), out var last)
            && last < Version.Parse(Device.AppVersion);
        var parent = ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;
        return isOutdated && parent.IsLoggedIn ? (parent.Username, parent.Password) : null;
    }

    void SendErrorAlertToCustomerIO(int state, WebRequest request, WebAnswer answer)
    {
        string[] complaints = [answer.Error!, answer.Headers.GetValueOrDefault("STATUS", "")];
        // An expected refusal, such as a status with "404" in it, ends here: no ping, no alert,
        // and the counter stays as it is.
        if (complaints.Any(complaint => expectedRefusals.Any(complaint.Contains)))
            return;
        foreach (var _ in complaints.Where(complaint => signsOfNoConnection.Any(complaint.Contains)))
        {
            // While a ping is counted, further connection failures send no alert. The first
            // failure pings and still goes on to the alert if only one complaint shows the sign.
            // If both do, the second pass finds the counter at 1 and returns.
            if (serverPingCounter != 0)
                return;
            serverPingCounter++;
            PingToServer().Forget(this);
        }
        // The query holds the session, which is nothing for an outside service.
        var alert = new JsonObject
        {
            ["failure_point"] = $"state: {state} url: {request.Address.Split('?')[0]}",
            ["error"] = answer.Error,
        };
        if (answer.Text != "")
            alert["text"] = answer.Text;
        Server.SendDataToCustomerIO("server_alert", alert).Forget(this);
    }
}
