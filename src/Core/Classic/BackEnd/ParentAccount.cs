using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.Onboarding.AppFlow.State;
using Corvanta.ServerSystem;
using Zadarid.AppFlow.States;

namespace Corvanta.Core;

/// <summary>The parent's own account: entering and leaving it, and what may be changed in it.</summary>
public static class ParentAccount
{
    /// <summary>The stored setting that is 1 while a login saved across an update waits in the protected store.</summary>
    public const string UsePlayerPrefsLoginData = "UsePlayerPrefsLoginData";

    /// <summary>The stored setting that names the version which last logged in.</summary>
    public const string PlatformAppVersion = "platformAppVersion";

    public const string SavedUsername = "username";
    public const string SavedPassword = "password";

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    extension(ProfileHandlingBackendMethods)
    {
        /// <summary>Logs the remembered parent in anew.</summary>
        public static Task Authenticate() => LogIn(Family.UserData.Username, Family.UserData.Password);

        public static Task AutoLogin(string username, string password)
        {
            MainFlow.SwitchTo(new LoginCachedUserState());
            return LogIn(username, password);
        }

        /// <summary>Server and outside services hear of each login.</summary>
        public static void AnnounceLogin(bool fromSignup)
        {
            // The login that was saved across an update has done its work.
            Settings.SetInt(UsePlayerPrefsLoginData, 0);
            Settings.SetText(PlatformAppVersion, Device.AppVersion);
            AnalyticsScript.SetUserId();
            ParentReports.TellOfLogin(fromSignup);
            AnalyticsScript.instance?.LoggedIn();
            if (fromSignup)
                Outside.Attribution.SendEvent(
                    "OnRegister",
                    new Dictionary<string, string> { ["username"] = Constants.USER_NAME }
                );
        }

        /// <summary>Takes back all that a login has left on the device. What belongs to the device or to a child stays.</summary>
        public static void ForgetLogin()
        {
            // Nothing waits for the answer: a session that the server does not hear of expires by itself.
            var address = ServerAPI.SERVER + ServerAPI.logout + SessionWeb.Query;
            SessionWeb.SendOnce(new(HttpMethod.Post, address) { Body = WebBody.Form() }).Forget();
            Settings.Delete(UsePlayerPrefsLoginData);
            Settings.Delete(PlatformAppVersion);
            ProtectedStore.Delete(SavedUsername);
            ProtectedStore.Delete(SavedPassword);
            Family.OnLogout();
            ProfileSystem.SetSessionHandler(null, "", null);
            VadavizezaUser.Forget();
            Constants.ForgetChild();
            GameConstantsTrainer.PLAYER_RATING = 0;
        }

        /// <summary>Has a new password sent to the parent.</summary>
        public static Task<WebAnswer> ChangePassword() =>
            ClassicPosts.Post(ServerAPI.resetpassword, ("email", Family.UserData.UserId));

        public static async Task<WebAnswer> ReplaceNameAndEmailInServer(string name, string email)
        {
            var parent = Family.UserData;
            var answer = await ClassicPosts.PostInSession(
                ServerAPI.UpdateCurrentABtest,
                ("email", email),
                ("name", name),
                ("password", parent.Password)
            );
            if (!answer.Succeeded)
                return answer;
            // Whoever takes the former address must not find the children under it.
            if (!email.Equals(parent.Username, StringComparison.OrdinalIgnoreCase))
                foreach (var key in ProtectedStore.Keys)
                    if (key.Contains($" {parent.Username} ", StringComparison.OrdinalIgnoreCase))
                        ProtectedStore.Delete(key);
            parent.Username = email;
            parent.User?.name = name;
            Family.OnChildDataUpdated();
            return answer;
        }
    }

    static Task<ProfileManagerLoginResponse> LogIn(string username, string password) =>
        ModuleRegistry.Instance.GetModule<IProfileManager>().Login(username, password);
}
