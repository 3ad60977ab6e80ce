using System.Text.Json;
using System.Text.Json.Nodes;
using Corvanta.ServerSystem;
using static Corvanta.Core.ClassicPosts;

namespace Corvanta.Core;

/// <summary>What the makers hear of a family, and of a server that is out of reach.</summary>
public static class ParentReports
{
    const float SecondsToTheNextTry = 10;

    static readonly (string, string)[] nothingMore = [];

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    extension(ProfileHandlingBackendMethods)
    {
        public static Task<WebAnswer> InviteParents(string email) =>
            PostInSession(ServerAPI.sendInvite, ("email", email));

        /// <summary>
        /// While the server is silent or in trouble the newest record waits, and is tried again. Older ones are dropped.
        /// </summary>
        public static async Task PostUserAnalyticsToServer(params (string Name, string Value)[] fields)
        {
            var waiting = Theatre.Keep<WaitingRecord>();
            waiting.Fields = fields;
            while (
                waiting.Fields == fields
                && await PostInSession(ServerAPI.PostUserAnalytics, fields) is { Status: 0 or >= 500 }
            )
                await Wait.RealSeconds(SecondsToTheNextTry);
        }

        public static Task<WebAnswer> PostPlayerFeedback(
            int stars,
            string feedback,
            bool sendFeedback,
            string recommend
        )
        {
            (string, string)[] rating = sendFeedback ? [("rating", $"{stars}"), ("feedback", feedback)] : [];
            return PostInSession(
                ServerAPI.PostUserFeedback,
                [
                    ("userID", Family.UserData.Username),
                    .. rating,
                    ("device", Device.Model),
                    ("os", Device.Platform.ToLowerInvariant()),
                    ("os_version", Device.SystemVersion),
                    ("game_version", Device.AppVersion),
                    ("adID", GameConstantsTrainer.AD_ID),
                    ("recommend", recommend),
                ]
            );
        }

        /// <summary>Brings <see cref="GameConstantsTrainer.PLAYER_RATING"/> up to date, if the server answers with sense.</summary>
        public static async Task GetUserRatingInfo()
        {
            var address = ServerAPI.SERVER + ServerAPI.GetUserFeedback + SessionWeb.Query;
            var answer = await AnswerOf(heard => Server.GetDataFromServer(address, heard));
            try
            {
                if (
                    answer.Succeeded
                    && JsonNode.Parse(answer.Text) is JsonObject record
                    && int.TryParse($"{record["rating"]}", out var stars)
                )
                    GameConstantsTrainer.PLAYER_RATING = stars;
            }
            catch (JsonException)
            {
                Log.Warning("The parent's rating cannot be read.");
            }
        }

        /// <summary>What a child waits for while classic content is fetched.</summary>
        /// <param name="loadingTime">In seconds, like the last.</param>
        public static Task PostLoadingDataToServer(int loadingTime, int percentage, int timeOnCurrentPercentage) =>
            PostInSession(
                ServerAPI.UpdateLoadingData,
                ("loading_screen_time_spent", $"{loadingTime}"),
                ("loading_screen_percent", $"{percentage}"),
                ("time_spent_on_current_percent", $"{timeOnCurrentPercentage}")
            );

        public static Task PostRestartLoadingDataToServer(bool appeared) =>
            PostInSession(ServerAPI.UpdateLoadingData, ("restart_loading_pop_shown", $"{appeared}"));

        /// <summary>Tells the makers whether a server that could not be reached answers a ping.</summary>
        public static Task PingToServer()
        {
            var address = ServerAPI.SERVER + ServerAPI.Ping;
            return Server.PostDatatoServer(address, AfterGettingServerPingResponse);

            void AfterGettingServerPingResponse(bool success, WebAnswer answer)
            {
                var alert = new JsonObject
                {
                    ["failure_point"] = $"state: 58 url: {address}",
                    ["error"] = answer.Error,
                    ["PingToServer_Successfull"] = success,
                };
                if (answer.Text != "")
                    alert["text"] = answer.Text;
                Server.SendDataToCustomerIO("server_alert", alert).Forget();
            }
        }
    }

    internal static void TellOfLogin(bool fromSignup)
    {
        // Until they are asked, parents count as not recommending the game.
        PostPlayerFeedback(0, "", sendFeedback: false, "Not Likely").Forget();
        var accent = Family.UserData.User?.accent is null or "" or "0" ? "us" : Family.UserData.User.accent;
        PostUserAnalyticsToServer([("LoggedIn", "1"), .. fromSignup ? [("AccentSelected", accent)] : nothingMore])
            .Forget();
    }

    sealed class WaitingRecord
    {
        public (string Name, string Value)[] Fields { get; set; } = [];
    }
}
