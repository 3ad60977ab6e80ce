using static Corvanta.Backend.Tests.Reach;

namespace Corvanta.Backend.Tests;

/// <summary>One sample for each route. A route without one fails every test that goes through them all.</summary>
static class Samples
{
    public static Sample Of(string route, Family family) =>
        All(family).SingleOrDefault(sample => sample.Route == route)
        ?? throw new InvalidOperationException($"Add a sample for the route {route}.");

    /// <summary>Gives the content host a file for each of its samples.</summary>
    public static void Publish(TestBackend backend)
    {
        foreach (var folder in new[] { "GameTables", "Versions", "ResourceDirectory" })
            backend.Publish($"{folder}/build/release/Android/file.txt", "text");
        backend.Publish("file.txt", "text");
        backend.Publish("Versions/Version1/Tables/Rhymes.txt", "text");
        backend.Publish("ResourceDirectory/StoryBook/BeetleBakery.zip", "text");
    }

    /// <summary>A family with something in every table.</summary>
    public static async Task<Family> BusyFamily(TestBackend backend, string name)
    {
        var family = await backend.SignUp(name);
        foreach (
            var path in new[] { "users/saveGameData", "vadavizezas/progress", "users/uploadFile", "users/analytics" }
        )
            (await Of($"POST {path}", family).Send(backend, family.Session)).Good();
        return family;
    }

    public static object Progress(string child, int games, string stamp, bool opened = false) =>
        new
        {
            ChildId = child,
            CompletedOpeningExperience = opened,
            CurriculumProgression = new
            {
                CurriculumState = new { CurrentStage = "B", TotalGamesCompleted = games },
                GamesPlayed = new { GamesPlayed = new[] { new { Game = "FrogChoir", PlayedCount = 2 } } },
            },
            CollectedScatterbots = new { CollectedScatterBotsData = Array.Empty<object>() },
            timestamp = new { timestamp = stamp },
        };

    public static object Event(string childId, string email) =>
        new
        {
            gameId = 2,
            eventName = "game_started",
            childId,
            email,
            eventProperties = new { grade = 1 },
        };

    static Sample[] All(Family family)
    {
        var (email, password, userId, _, profID) = family;
        var (userID, childId, nothing) = (email, profID, new { });
        return
        [
            new(
                "POST users/createParentalAccountSimple",
                Door,
                new
                {
                    name = "Bo",
                    email,
                    password,
                    utm_term = "",
                }
            ),
            new("POST users/authenticate", Door, new { userID, password }),
            new("POST users/resetpassword", Door, new { email }),
            new("POST users/logout", OwnFamily, nothing),
            new("POST users/update", OwnFamily, new { space_left = "20 MB", RatingPopupAutoDisplayed = 1 }),
            new("POST users/updateCurrentABtest", NamedFamily, new { email, name = "Bo" }),
            new("POST users/UpdateAppStoreCountry", OwnFamily, new { countrycode = "NZ" }),
            new("POST users/tracking", OwnFamily, new { utm_source = "friend" }),
            new("GET users/analytics", OwnFamily, new { userID }),
            new(
                "POST users/UpdatePlayerFeedback",
                OwnFamily,
                new
                {
                    userID,
                    rating = "4",
                    feedback = "Lovely",
                }
            ),
            new("GET users/GetPlayerFeedback", OwnFamily, new { userID }),
            new("POST users/deleteAccount", OwnFamily, new { email }),
            new("POST users/farewells", Public, new { known = "a,b" }),
            new("GET users/getNumberOfChildProfilesInParentalAccount", OwnFamily, nothing),
            new(
                "POST users/createChildProfile",
                OwnFamily,
                new
                {
                    name = "Bo",
                    age = 4,
                    timeOut = 15.5,
                    userId,
                    email,
                }
            ),
            new(
                "POST users/editChildProfile",
                NamedFamily,
                new
                {
                    profID,
                    name = "Bo",
                    age = 4,
                    passport = 2,
                }
            ),
            new("POST users/deleteChildProfile", NamedFamily, new { profID }),
            new("POST users/UpdateCurrentLevelData", NamedFamily, new { profID, level = 3 }),
            new("POST users/updateCurrentWorldData", NamedFamily, new { profID, world = 3 }),
            new("POST users/UpdatePassport", NamedFamily, new { profID, passport = 3 }),
            new("POST users/UpdateChildProfileCurrentReward", NamedFamily, new { profID, reward = "Image1|" }),
            new("POST users/UpdateStemGameData", NamedFamily, new { profID, StemGameData = "{ a : 1 }" }),
            new("POST users/UpdateHeroPointData", NamedFamily, new { profID, HeroPointData = "{ a :1}" }),
            new("POST users/getCurrentWorldData", NamedFamily, new { profID }),
            new("GET users/getBucketInfo", Public, new { age = 4 }),
            new("GET users/getGameData", NamedFamily, new { ProfileId = profID }),
            new(
                "POST users/saveGameData",
                NamedFamily,
                new { ProfileId = profID, Data = new { Key = "A", Value = "{}" } }
            ),
            new("GET artApp", OwnFamily, nothing),
            new(
                "POST artApp/new",
                OwnFamily,
                new
                {
                    activity_name = "AUS_Dot_1",
                    count = "3",
                    time_spent = "125",
                }
            ),
            new("GET vadavizezas/progresssynctime", NamedFamily, new { ChildId = profID }),
            new("GET vadavizezas/progress", NamedFamily, new { ChildId = profID }),
            new("POST vadavizezas/progress", NamedFamily, Progress(profID, 1, "2027-01-04T08:00:00Z")),
            new("POST users/CreateAndSendCertificate", NamedFamily, new { profID, CertificateType = "GradeComplete" }),
            new("POST vadavizezas/generatepdf", NamedFamily, new { childId }),
            new("POST game/SendStoryPDF", OwnFamily, new { email, story = "Beetle Bakery" }),
            new("POST users/sendInvite", OwnFamily, new { email = "friend@example.org" }),
            new("POST users/uploadFile", NamedFamily, new { profID, folder = "ProfileData" }) { File = "Pic.png" },
            new("POST users/uploadCertificateData", NamedFamily, new { profID, folder = "ArtApp" })
            {
                File = "Artwork.png",
            },
            new("POST users/UploadVoiceData", OwnFamily, new { category = "cat" }) { File = "Audio.wav" },
            new("GET users/UploadHearMeGameData", OwnFamily, new { listen = 1 }),
            new("POST users/UploadHearMeGameData", OwnFamily, new { question = "cat", question_type = "WORD_EASY" })
            {
                File = "Audio.wav",
            },
            new("POST users/report_bug", OwnFamily, new { comment = "The frog\nis gone" }),
            new("POST users/listFiles", NamedFamily, new { profID }),
            new("GET users/listFiles", OwnFamily, nothing),
            new("GET users/checkDirectoryOnServer", OwnFamily, nothing),
            new("POST users/analytics", OwnFamily, new { LoggedIn = "1" }),
            new("POST users/pedagogy", OwnFamily, new { P1_Game_L1_Score = "1" }),
            new("POST users/UpdateLoadingData", OwnFamily, new { restart_loading_pop_shown = true }),
            new("POST users/UpdateWordPairProfileTable", NamedFamily, new { profID, WPID_1 = "2" }),
            new("POST analytics/origins", NamedFamily, new { data = new[] { new { profId = profID } } }),
            new(
                "PUT analytics/vadavizezas",
                NamedFamily,
                new { Email = email, SessionData = new { ProfileId = profID } }
            ),
            new("POST api/v1/analytics/create-analytics", NamedFamily, Event(childId, email)),
            new("POST api/v1/Analytics/create-analytics-list", NamedFamily, Event(childId, email)) { InList = true },
            new(
                "POST api/v1/CommonUtilities/save-assetdownloaddetails",
                Public,
                new { DeviceId = "d", Duration = 1.5 }
            ),
            new("POST api/v1/events", Public, new { name = "server_alert", data = "{}" }),
            new("POST users/getCurrentABtest", Public, new { signup_os = "android" }),
            new("POST ping", Public, nothing),
            new("GET probe", Public, nothing),
            new("GET mr_config_live.txt", Public, nothing),
            new("GET mr_config_Staging.txt", Public, nothing),
            new("GET Live/*", Public, nothing),
            new("GET GameTables/*", Public, nothing),
            new("GET Versions/*", Public, nothing),
            new("GET ResourceDirectory/*", Public, nothing),
            new("GET game/GetWordListTable", Public, new { table = "Rhymes" }),
            new("GET game/getStoryZip", Public, new { story = "BeetleBakery" }),
        ];
    }
}
