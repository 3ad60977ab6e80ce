namespace Corvanta.ServerSystem;

/// <summary>The classic half's paths. An address is <see cref="SERVER"/>, a path, and mostly <see cref="Constants.SESSION_ID"/>.</summary>
public static class ServerAPI
{
    public const string authenticate = "users/authenticate";
    public const string logout = "users/logout";
    public const string createChildProfile = "users/createChildProfile";
    public const string getNumberOfChildProfilesInParentalAccount = "users/getNumberOfChildProfilesInParentalAccount";
    public const string checkDirectoryOnServer = "users/checkDirectoryOnServer";
    public const string syncDirectory = "users/syncDirectory";
    public const string upLoadFile = "users/uploadFile";
    public const string deleteChildProfile = "users/deleteChildProfile";
    public const string editChildProfile = "users/editChildProfile";
    public const string userAccountFileList = "users/listFiles";
    public const string GetprofileCurrentWorld = "users/getCurrentWorldData";
    public const string UpdateprofileCurrentWorld = "users/updateCurrentWorldData";
    public const string sendInvite = "users/sendInvite";
    public const string invitesCount = "users/invitesCount";
    public const string invitedList = "users/invitedList";
    public const string resetpassword = "users/resetpassword";
    public const string UpdateCurrentLevelData = "users/UpdateCurrentLevelData";
    public const string GetCurrentLevelData = "users/GetCurrentLevelData";
    public const string UpdateWordPairProfileTable = "users/UpdateWordPairProfileTable";
    public const string GetStoryZip = "game/getStoryZip";
    public const string UpdateChildProfileCurrentReward = "users/UpdateChildProfileCurrentReward";
    public const string PostUserFeedback = "users/UpdatePlayerFeedback";
    public const string GetUserFeedback = "users/GetPlayerFeedback";
    public const string PostSignupRequest = "users/createParentalAccountSimple";
    public const string PostUserAnalytics = "users/analytics";
    public const string GetUserAnalytics = "users/analytics";
    public const string GetStampsCollected = "users/GetStampsCollected";
    public const string UpdateStampsCollected = "users/UpdateStampsCollected";
    public const string GetUserPassport = "users/GetPassport";
    public const string UpdateUserPassport = "users/UpdatePassport";
    public const string UpdateUserTrackingFields = "users/tracking";
    public const string PostPedagogyFields = "users/pedagogy";
    public const string UpdateAppStoreCountryName = "users/UpdateAppStoreCountry";
    public const string UpdateLoadingData = "users/UpdateLoadingData";
    public const string UploadVoiceData = "users/UploadVoiceData";
    public const string GetCurrentABtest = "users/getCurrentABtest";
    public const string UpdateCurrentABtest = "users/updateCurrentABtest";
    public const string sendPDF = "game/SendStoryPDF";
    public const string PostAnaytics = "analytics/origins";
    public const string UpdateStemGameLevelData = "users/UpdateStemGameData";
    public const string UpdateHeroPointData = "users/UpdateHeroPointData";
    public const string CreateAndSendCertificate = "users/CreateAndSendCertificate";
    public const string Ping = "ping";
    public const string BucketSystemApi = "users/getBucketInfo";
    public const string DeleteAccount = "users/deleteAccount";
    public const string Farewells = "users/farewells";
    public const string SendBugReport = "users/report_bug";
    public const string GeneratePdf = "vadavizezas/generatepdf";
    public const string UpdateUserData = "users/update";
    public const string ARTWORK = "/users/uploadCertificateData";

    public static string SERVER => GameSettings.Current.Server;
}
