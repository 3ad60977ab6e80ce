using Corvanta.MissionArea.SpotTheBot;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class StoreTests : IDisposable
{
    readonly GameRehearsal game = GameRehearsal.WithFamily(4, 6);
    readonly string[] children;

    public StoreTests()
    {
        children =
        [
            .. ModuleRegistry
                .Instance.GetModule<IUserDataService>()
                .UserData.AllChildProfiles.Select(child => child.profID),
        ];
        DataSystem.SetUserData(SessionWeb.Query, "sam@example.org", children[0], "UK", "Robin");
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_child_has_records_of_its_own_that_outlast_closing_in_the_frame_of_the_save()
    {
        Store.Save(new IgnoredIndicesData { IgnoredIndices = [1] });
        Assert.Empty(Store.Load<IgnoredIndicesData>(children[1]).IgnoredIndices);
        Store.Save(new IgnoredIndicesData { IgnoredIndices = [2] }, children[1]);
        Assert.Equal([1], Store.Load<IgnoredIndicesData>().IgnoredIndices);

        game.Restart().Start();

        Assert.Equal([1, 2], children.SelectMany(child => Store.Load<IgnoredIndicesData>(child).IgnoredIndices));
    }

    [Fact]
    public void A_deed_writes_no_progress_that_it_has_not_changed()
    {
        Store.Save(new CurriculumState { CurrentIndex = 40 });
        Store.Save(new Bookmarks());
        game.Show.Play(1);
        var files = Files.List(Path.GetDirectoryName(Store.GetSavePath(ChildRecords.Unfinished))!);
        foreach (var file in files)
            File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch);

        new LessonMark { Lesson = "Polly" }.Save();
        game.Show.Play(1);

        Assert.Equal(
            ["Bookmarks", "LastUpdatedData"],
            files
                .Where(file => File.GetLastWriteTimeUtc(file) != DateTime.UnixEpoch)
                .Select(Path.GetFileNameWithoutExtension)
        );
    }

    [Fact]
    public void The_user_outlasts_a_restart_and_its_file_holds_no_session()
    {
        var session = SessionWeb.Query.Split('=')[1];

        game.Restart().Start();
        DataSystem.InitUser();

        Assert.Equal((children[0], "UK", 1), (DataSystem.ChildId, DataSystem.Accent, DataSystem.Session));
        Assert.Contains(session, DataSystem.SessionID);
        Assert.DoesNotContain(session, Files.ReadText(Path.Combine(Folders.Data, "User.json")));
    }

    [Fact]
    public void What_a_frame_has_changed_is_kept_as_a_whole_although_the_plug_was_pulled_between_two_files()
    {
        Store.Save(new IgnoredIndicesData { IgnoredIndices = [1] });
        Store.ClearCache();
        game.Show.Finish(
            Files.Save(
                Store.GetSavePath(ChildRecords.Unfinished),
                """{ "IgnoredIndicesData": { "IgnoredIndices": [2] }, "STBSaveData": { "gameName": "Polly" } }"""
            )
        );

        Assert.Equal([2], Store.Load<IgnoredIndicesData>().IgnoredIndices);
        Assert.Equal("Polly", STBSaveData.Take()?.gameName);

        // And only once: what comes later is not undone by the next start.
        Store.Save(new IgnoredIndicesData { IgnoredIndices = [3] });
        game.Restart().Start();
        Assert.Equal([3], Store.Load<IgnoredIndicesData>(children[0]).IgnoredIndices);
        Assert.Equal("", Store.Load<STBSaveData>(children[0]).gameName);
    }

    [Fact]
    public void One_damaged_file_costs_no_progress()
    {
        Store.Save(new CurriculumState { CurrentIndex = 40, TotalGamesCompleted = 30 });
        game.Show.Play(1);
        Store.ClearCache();
        game.Show.Finish(Files.Save(Store.GetSavePath("CurriculumState.json"), "{\"Curr"));

        // As whenever a child has chosen its picture.
        game.Show.Finish(ProfileSystem.GetChildProfiles());

        Assert.Equal(40, Store.Load<CurriculumState>().CurrentIndex);
    }

    [Fact]
    public void A_deleted_record_does_not_come_back()
    {
        Store.Save(new CurriculumState { TotalGamesCompleted = 30 });

        Store.Delete<CurriculumState>();

        Assert.False(Store.SaveExists<CurriculumState>());
        Store.ClearCache();
        Assert.Equal(0, Store.Load<CurriculumState>().TotalGamesCompleted);
    }

    [Fact]
    public void Files_can_stand_in_for_the_server()
    {
        VadavizezasProgressionServer.useMock = true;
        Store.Save(new CurriculumState { CurrentIndex = 40 });
        VadavizezasProgressionData? fetched = null;

        game.Show.Finish(Store.PostProgressionDataToServer());
        game.Show.Finish(Store.GetProgressionFromServer(progress => fetched = progress));

        Assert.Equal(40, fetched?.CurriculumProgression.CurriculumState.CurrentIndex);
        Assert.True(Files.Exists(Path.Combine(Folders.Data, "MockServer", "vadavizezas-progress.json")));
    }
}
