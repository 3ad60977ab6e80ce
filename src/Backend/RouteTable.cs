using Corvanta.Backend.Accounts;
using Corvanta.Backend.Analytics;
using Corvanta.Backend.Children;
using Corvanta.Backend.ContentHost;
using Corvanta.Backend.Hearing;
using Corvanta.Backend.Outbox;
using Corvanta.Backend.Progress;
using Corvanta.Backend.Uploads;

namespace Corvanta.Backend;

/// <summary>Every call the back end answers, and who may make it.</summary>
sealed class RouteTable
{
    const string Get = "GET";
    const string Post = "POST";
    const string Put = "PUT";

    const int FewFields = 8 << 10;

    readonly Sessions sessions;

    // To hash a password takes a processor's time on purpose.
    readonly SemaphoreSlim passwords = new(Math.Max(1, Environment.ProcessorCount / 2));

    // One child is understood at a time. Others wait where they are in no parent's way.
    readonly SemaphoreSlim voices = new(1);

    public RouteTable(ServerOptions options, Database database, Recogniser recogniser)
    {
        sessions = new Sessions(database, options);
        var postbox = new Postbox(database, options);
        var reports = new Reports(database, options.Time);
        var register = new ChildRegister(database);
        var logins = new LoginCalls(database, sessions, postbox, reports, options);
        var accounts = new AccountCalls(database, register, reports, postbox);
        var children = new ChildCalls(database, register, reports, postbox, options);
        var gameData = new GameDataCalls(database, register, options.Time);
        var art = new ArtCalls(database);
        var curriculum = new CurriculumCalls(database, register);
        var analytics = new AnalyticsCalls(database, sessions, register, reports, options);
        var uploads = new UploadCalls(database, register, reports, options.Time);
        var hearing = new HearingCalls(recogniser);
        var letters = new LetterCalls(database, register, postbox, options.Time);
        var content = new ContentCalls(options.ContentFolder, options.PackageSources);

        Routes =
        [
            new(Post, "users/createParentalAccountSimple", logins.SignUp) { Queue = passwords },
            new(Post, "users/authenticate", logins.LogIn) { Queue = passwords },
            new(Post, "users/resetpassword", logins.ResetPassword) { Queue = passwords },
            Family(Post, "users/logout", sessions.Close),
            Family(Post, "users/update", accounts.Update),
            new(Post, "users/updateCurrentABtest", logins.ChangeNameAndEmail)
            {
                Admit = sessions.Admit,
                Queue = passwords,
            },
            Family(Post, "users/UpdateAppStoreCountry", accounts.SetCountry),
            Family(Post, "users/tracking", accounts.SetTracking),
            Family(Get, "users/analytics", AccountCalls.GetTracking),
            Family(Post, "users/UpdatePlayerFeedback", accounts.SaveFeedback),
            Family(Get, "users/GetPlayerFeedback", AccountCalls.GetRating),
            Family(Post, "users/deleteAccount", accounts.Delete),
            new(Post, "users/farewells", accounts.Farewells),
            Family(Get, "users/getNumberOfChildProfilesInParentalAccount", children.List),
            Family(Post, "users/createChildProfile", children.Create),
            Family(Post, "users/editChildProfile", children.Edit),
            Family(Post, "users/deleteChildProfile", children.Delete),
            Family(Post, "users/UpdateCurrentLevelData", children.Setter("level")),
            Family(Post, "users/updateCurrentWorldData", children.Setter("world")),
            Family(Post, "users/UpdatePassport", children.Setter("passport")),
            Family(Post, "users/UpdateChildProfileCurrentReward", children.Setter("reward")),
            Family(Post, "users/UpdateStemGameData", children.Setter("StemGameData")),
            Family(Post, "users/UpdateHeroPointData", children.Setter("HeroPointData")),
            Family(Post, "users/getCurrentWorldData", children.GetWorld),
            new(Get, "users/getBucketInfo", StartingStage.Suggest),
            Family(Get, "users/getGameData", gameData.Get),
            Family(Post, "users/saveGameData", gameData.Save),
            Family(Get, "artApp", art.Get),
            Family(Post, "artApp/new", art.Save),
            Family(Get, "vadavizezas/progresssynctime", curriculum.GetSyncTime),
            Family(Get, "vadavizezas/progress", curriculum.Get),
            Family(Post, "vadavizezas/progress", curriculum.Save),
            Family(Post, "users/CreateAndSendCertificate", letters.SendCertificate),
            Family(Post, "vadavizezas/generatepdf", letters.SendLearningPlan),
            Family(Post, "game/SendStoryPDF", letters.SendStorySheet),
            Family(Post, "users/sendInvite", letters.SendInvitation),
            new(Get, "users/UploadHearMeGameData", hearing.Prepare) { Admit = sessions.Admit, Queue = voices },
            new(Post, "users/UploadHearMeGameData", hearing.Understand)
            {
                Admit = sessions.Admit,
                LargestBody = UploadCalls.LargestUpload,
                Queue = voices,
            },
            Family(Post, "users/listFiles", uploads.ListOfChild),
            Family(Get, "users/listFiles", uploads.ListOfFamily),
            Family(Get, "users/checkDirectoryOnServer", uploads.CheckDirectory),
            .. WhileThereIsRoom(
                options,
                Upload("users/uploadFile", uploads.SaveChildFile),
                Upload("users/uploadCertificateData", uploads.SaveChildFile),
                Upload("users/UploadVoiceData", uploads.SaveVoice),
                Upload("users/report_bug", uploads.SaveBugReport),
                Family(Post, "users/analytics", analytics.Keeper("usage")),
                Family(Post, "users/pedagogy", analytics.Keeper("pedagogy")),
                Family(Post, "users/UpdateLoadingData", analytics.Keeper("loading")),
                Family(Post, "users/UpdateWordPairProfileTable", analytics.Keeper("word pairs")),
                Family(Post, "analytics/origins", analytics.KeepActivities),
                Family(Put, "analytics/vadavizezas", analytics.KeepGameSession),
                new(Post, "api/v1/analytics/create-analytics", analytics.KeepEvent) { Admit = analytics.DemandKey },
                new(Post, "api/v1/Analytics/create-analytics-list", analytics.KeepEvents)
                {
                    Admit = analytics.DemandKey,
                },
                new(Post, "api/v1/CommonUtilities/save-assetdownloaddetails", analytics.KeepDownload)
                {
                    LargestBody = FewFields,
                },
                new(Post, "api/v1/events", analytics.KeepAlert) { Admit = analytics.DemandAlertCredential },
                new(Post, "users/getCurrentABtest", analytics.KeepInstall) { LargestBody = FewFields }
            ),
            new(Post, "ping", _ => Answer.Ok),
            new(Get, "probe", _ => database.Transact(() => Answer.Ok)),
            new(Get, "mr_config_live.txt", content.LiveConfiguration),
            new(Get, "mr_config_Staging.txt", content.StagingConfiguration),
            new(Get, "Live/*", content.CatalogueOrPackage),
            new(Get, "GameTables/*", content.Below("GameTables")),
            new(Get, "Versions/*", content.Below("Versions")),
            new(Get, "ResourceDirectory/*", content.Below("ResourceDirectory")),
            new(Get, "game/GetWordListTable", content.WordList),
            new(Get, "game/getStoryZip", content.StoryBook),
        ];
    }

    public IReadOnlyList<Route> Routes { get; }

    /// <summary>A call that needs a session, and is answered in one transaction for that session's parent.</summary>
    Route Family(string method, string path, Func<Call, Parent, IResult> answer) =>
        new(method, path, call => sessions.Serve(call, answer)) { Admit = sessions.Admit };

    Route Upload(string path, Func<Call, Parent, IResult> answer) =>
        Family(Post, path, answer) with
        {
            LargestBody = UploadCalls.LargestUpload,
        };

    /// <summary>What fills a disk leaves the last of it to accounts and progress.</summary>
    static IEnumerable<Route> WhileThereIsRoom(ServerOptions options, params Route[] routes) =>
        routes.Select(route =>
            route with
            {
                Admit = request =>
                {
                    route.Admit?.Invoke(request);
                    if (!Disk.HasRoom(options.DataFolder, options.Reserve))
                        throw Refusal.NoRoom();
                },
            }
        );
}
