/*
 * Checks what the classic half tells the server and what it keeps in files. The fields start the
 * game and lay the wire first, and then the constructor takes the child in, as C# runs field
 * initialisers before the constructor body. Tests read the outcome from the recorded requests,
 * from saved files or from the lines logged by the show.
 */
using Corvanta.Core;
using Corvanta.OriginDataSystem;
using Corvanta.ServerSystem;
using Corvanta.Vadavizeza.BucketSystem;

namespace Corvanta.Attic.Tests;

public sealed class ServerTests : IDisposable
{
    readonly GameRehearsal game = GameRehearsal.WithFamily();
    readonly Wire wire = Wire.Lay();

    public ServerTests() => ProfileToGameFlow.ProfileToGameFlow.TakeInChild();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The keyword is set in both cases but is sent only along with a campaign. Without one the
    /// source is "googleplay" and the word stays null.
    /// </summary>
    [Theory]
    [InlineData("", "googleplay", null)]
    [InlineData("summer", "apple", "bots")]
    public void The_server_hears_which_campaign_a_parent_comes_from(string campaign, string source, string? word)
    {
        (GameConstantsTrainer.IAD_CAMPAIGN, GameConstantsTrainer.IAD_KEYWORD) = (campaign, "bots");
        Assert.True(game.Show.Finish(ProfileHandlingBackendMethods.GetAbTestVersionForSignUp()).Succeeded);
        var sent = wire.To("getCurrentABtest").Single();
        Assert.Equal((source, word), (sent["utm_source"], sent["utm_term"]));
    }

    [Fact]
    public void The_harness_logs_in_and_uploads_the_picture()
    {
        // The harness takes its account and folders from the settings, so they must name the
        // family that the game has started with.
        GameSettings.Current = GameSettings.Current with
        {
            TestUser = Constants.USER_NAME,
            TestPassword = ModuleRegistry.Instance.GetModule<IUserDataService>().UserData.Password,
            TestFolder = Constants.USER_FOLDER_NAME,
            TestProfile = Constants.USER_CHILD_PROFILE_ID,
        };
        using var painter = new Painter();
        using var picture = painter.Photograph(8, 5);
        var file = $"{Constants.USER_FOLDER_NAME}/{Constants.USER_CHILD_PROFILE_ID}/ProfileData/ProfilePic.png";
        // The picture has to lie at this path before the harness starts, since that is what it
        // uploads.
        game.Show.Finish(Files.Save(Constants.PATH_AT_CREATE_FILE + file, picture.ToPng()));

        new StageObject("Harness").Add(new PostData()).Object.Add(new Example());

        game.Show.PlayUntil(() => game.Show.Lines.Any(line => line.Text.StartsWith("Response : 200")), atMost: 2);
    }

    [Fact]
    public void The_old_record_of_a_family_keeps_its_children_and_never_a_password()
    {
        var family = DataSystemUtility.LoadAppParentAndChildData();
        // The record has eight places, so index 7 below is the last one.
        Assert.Equal(8, family.AllChildProfiles.Count);
        (family.STRING_PASSWORD, family.AllChildProfiles[7].Name) = ("secret", "Noor");

        // The record holds "secret" at this point, and the save must write "-1" instead.
        DataSystemUtility.SaveAppParentAndChildData(family);

        Assert.Equal("Noor", DataSystemUtility.LoadAppParentAndChildData().AllChildProfiles[7].Name);
        // The raw text is checked because loading it back would not show the order of the fields
        // or what was written for the password.
        var file = Files.ReadText(Path.Combine(Folders.Data, "AppParentAndChildData.json"));
        Assert.StartsWith("""{"text":"Login","STRING_USER_NAME":"-1","STRING_PASSWORD":"-1",""", file);
    }

    [Fact]
    public void The_stage_is_the_second_word_of_the_answer()
    {
        game.Show.Finish(BucketSystem.GetBucket(BucketSystem.AGE, "4"));

        Assert.Equal("C", BucketSystem.StageIn(game.Show.Lines[^1].Text));
        // "stage_b_2" splits into "stage", "b" and "2", and the second word in capitals is "B". A
        // single word, a missing field and text that is no JSON give null instead of an exception.
        string[] answers = ["""{"Stage":"stage_b_2"}""", """{"Stage":"b"}""", "{}", "Refused."];
        Assert.Equal(["B", null, null, null], answers.Select(BucketSystem.StageIn));
    }
}
