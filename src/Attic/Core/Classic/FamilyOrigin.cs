using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>Through which shop or campaign a family has found the game.</summary>
public static class FamilyOrigin
{
    const string Amazon = "Amazon";

    static string Shop => Device.Manufacturer == Amazon ? "amazon" : "googleplay";

    extension(ProfileHandlingBackendMethods)
    {
        /// <summary>Opens the page on which a parent can sign up in a browser, if there is one.</summary>
        public static void Register()
        {
            if (GameSettings.Current.RegistrationPage is not "" and var page)
                Device.OpenLink($"{page}?utm_source={Shop}&utm_medium=platformapp&utm_campaign={Shop}_platformapp");
        }

        /// <summary>Tells the server where a parent comes from who is about to sign up.</summary>
        public static Task<WebAnswer> GetAbTestVersionForSignUp()
        {
            var campaign = GameConstantsTrainer.IAD_CAMPAIGN;
            (string, string)[] origin =
                campaign == ""
                    ? [("utm_source", Shop), ("utm_medium", "platformapp"), ("utm_campaign", $"{Shop}_platformapp")]
                    :
                    [
                        ("utm_term", GameConstantsTrainer.IAD_KEYWORD),
                        ("utm_source", "apple"),
                        ("utm_medium", "cpc_app"),
                        ("utm_campaign", campaign),
                    ];
            return ClassicPosts.Post(
                ServerAPI.GetCurrentABtest,
                [
                    ("signup_device", Device.Model),
                    ("signup_os", Device.Platform.ToLowerInvariant()),
                    ("signup_os_version", Device.SystemVersion),
                    ("signup_game_version", Device.AppVersion),
                    ("signup_adID", GameConstantsTrainer.AD_ID),
                    .. origin,
                    ("utm_abtestversion", "post_FTUE"),
                ]
            );
        }
    }
}
