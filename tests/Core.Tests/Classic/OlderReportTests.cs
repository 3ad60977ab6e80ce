using Corvanta.Core.Tests.Profiles;

namespace Corvanta.Core.Tests.Classic;

public sealed class OlderReportTests : FamilyTest
{
    [Fact]
    public void A_childs_photo_is_kept_and_sent_under_its_own_name()
    {
        SignUp(5);
        ProfileToGameFlow.ProfileToGameFlow.TakeInChild();
        using var photo = new Texture(4, 4);

        Game.Show.Finish(
            ProfileHandlingBackendMethods.SaveNewProfilePic(Constants.USER_CHILD_PROFILE_ID, photo.ToPng())
        );

        Assert.Single(Directory.GetFiles(Folders.Data, "ProfilePic.png", SearchOption.AllDirectories));
        var sent = Wire.To("uploadFile").Single().Body;
        Assert.Contains("profile-image", sent);
        Assert.Contains(Constants.USER_CHILD_PROFILE_ID, sent);
    }
}
