/*
 * Adds calls to ProfileHandlingBackendMethods that mostly wrap one post in the parent's session:
 * each picks the server path, names the fields and leaves the sending to ClassicPosts. The two
 * uploads go through a helper that first reads the file. Two methods also keep state on the
 * device: the login data for the next version, and a passport number that is still owed to the
 * server. GetUserAnalyticsInfo goes the other way and takes numbers from the server into
 * GameConstantsTrainer.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Corvanta.ServerSystem;
using static Corvanta.Core.ClassicPosts;
using static Corvanta.Core.ParentAccount;

namespace Corvanta.Core;

/// <summary>Reports that no screen sends any more.</summary>
public static class OlderReports
{
    /// <summary>
    /// 1 &lt;&lt; 20 is 1,048,576.
    /// </summary>
    const long BytesOfAMegabyte = 1 << 20;

    static string Playing => Constants.USER_CHILD_PROFILE_ID;

    extension(ProfileHandlingBackendMethods)
    {
        /// <summary>Before the game is replaced by its next version: that one logs the parent in with it.</summary>
        public static Task<bool> SaveLoginDataInPlayerPref()
        {
            // With 1 here, LoginToRun in ProfileCreationStateController takes the saved name and
            // password from the protected store, and does not compare versions.
            Settings.SetInt(UsePlayerPrefsLoginData, 1);
            Settings.SetText(PlatformAppVersion, Device.AppVersion);
            ProtectedStore.SetText(SavedUsername, Constants.USER_NAME);
            ProtectedStore.SetText(
                SavedPassword,
                ModuleRegistry.Instance.GetModule<IUserDataService>().UserData.Password
            );
            // The name and password are set before this call, and its result is what the caller
            // gets. The two plain settings above are written whatever it returns.
            return ProtectedStore.Save();
        }

        public static Task<WebAnswer> GetWorldData(string profId) =>
            PostInSession(ServerAPI.GetprofileCurrentWorld, ("profID", profId));

        public static Task<WebAnswer> GetAccountFileInfo(string profId) =>
            PostInSession(ServerAPI.userAccountFileList, ("profID", profId));

        public static Task PostTrackingFieldsToServer(params (string Name, string Value)[] trackingValues) =>
            PostInSession(ServerAPI.UpdateUserTrackingFields, trackingValues);

        /// <param name="heroPoints">The record as JSON. The server hands it out among other texts.</param>
        public static Task UpdateHeroPointDataForChildProfile(string profId, string heroPoints) =>
            PostInSession(
                ServerAPI.UpdateHeroPointData,
                ("profID", profId),
                ("HeroPointData", heroPoints.Replace('"', ' '))
            );

        public static Task UpdateCurrentRewardDataForChildProfile(string profId, string currentRewards) =>
            PostInSession(ServerAPI.UpdateChildProfileCurrentReward, ("profID", profId), ("reward", currentRewards));

        /// <summary>Until the server has it, the setting "UpdateServerPassportForProfile" and the child's index keep the number.</summary>
        public static async Task PostPassportCollected(int passport)
        {
            var owed = $"UpdateServerPassportForProfile{Constants.USER_CHILD_PROFILE_INDEX}";
            // Stored before the post, so that the number is still on the device if the post fails
            // or the game ends meanwhile. Zero means that nothing is owed.
            Settings.SetInt(owed, passport);
            var answer = await PostInSession(
                ServerAPI.UpdateUserPassport,
                ("profID", Playing),
                ("passport", $"{passport}")
            );
            // Cleared only if the setting still holds this number. If 4 was stored while the
            // answer for 3 was under way, the 4 stays owed.
            if (answer.Succeeded && Settings.GetInt(owed) == passport)
                Settings.SetInt(owed, 0);
        }

        // The division drops the remainder: 1,572,864 free bytes are sent as "1 MB".
        public static Task SendSpaceLeftToServer() =>
            PostInSession(ServerAPI.UpdateUserData, ("space_left", $"{Files.FreeBytes / BytesOfAMegabyte} MB"));

        /// <summary>Takes over the numbers of the test in which the family takes part, if the server names any.</summary>
        public static async Task GetUserAnalyticsInfo()
        {
            var address = ServerAPI.SERVER + ServerAPI.GetUserAnalytics + SessionWeb.Query;
            var answer = await AnswerOf(heard => Server.GetDataFromServer(address, heard));
            // The text must be two whole numbers joined by one underscore: "15_1" gives 15 and 1.
            // With "15", "15_1_2" or "a_1" the condition fails, and both numbers keep the values
            // they had.
            if (
                answer.Succeeded
                && ReadObject(answer.Text)?["tracking_fields"]?["utm_inappabtesting"] is JsonValue test
                && $"{test}".Split('_') is [var number, var variant]
                && int.TryParse(number, out var known)
                && int.TryParse(variant, out var side)
            )
                (GameConstantsTrainer.AB_PLAYER_TEST_NUMBER, GameConstantsTrainer.AB_PLAYER_TEST_CASE) = (known, side);
        }

        /// <param name="path">A recording.</param>
        public static Task UploadAudioData(string path, string readingWord) =>
            Upload(
                path,
                "Audio.wav",
                ServerAPI.UploadVoiceData,
                new("files", "Audio.wav"),
                new("category", readingWord)
            );

        /// <summary>Has the server send the picture on to the parent.</summary>
        public static Task UploadCertificate(string path) =>
            Upload(
                path,
                "Certificate_MissionComplete.jpg",
                ServerAPI.upLoadFile,
                new("folder", "ProfileData"),
                new("profID", Playing),
                new("file", "Certificate_MissionComplete.jpg"),
                new("uploadType", "learning-certificate"),
                new("sendEmail", "true")
            );
    }

    /// <summary>
    /// If the file gives no bytes, nothing is sent and the task ends normally, so the caller can't
    /// tell this from an upload.
    /// </summary>
    static async Task Upload(string path, string name, string to, params FormPart[] fields)
    {
        // The class name is needed here: the bare name would find this method and not the one from
        // the static import.
        if (Files.ReadBytes(path) is { } bytes)
            await ClassicPosts.Upload(bytes, name, to, fields);
    }

    /// <summary>
    /// Gives null both for text that is not JSON and for JSON that is not an object, such as "[1]",
    /// so that callers need only one check.
    /// </summary>
    static JsonObject? ReadObject(string text)
    {
        try
        {
            return JsonNode.Parse(text) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
