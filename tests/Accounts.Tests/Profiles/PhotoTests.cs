using SkiaSharp;
using static Corvanta.Accounts.Tests.AtTheTrain;

namespace Corvanta.Accounts.Tests;

public sealed class PhotoTests : IDisposable
{
    readonly Visit visit = Of("Mila");
    readonly Texture room = Texture.Drawn(1280, 720, canvas => canvas.Clear(SKColors.Green));
    readonly PretendWebcam camera;

    public PhotoTests() => Webcam.Source = camera = new PretendWebcam(room);

    static string[] Photos => Directory.GetFiles(Folders.Data, "ProfilePic.png", SearchOption.AllDirectories);

    static bool IsPhoto => Wagon(0, "Child/Rider").Need<Image>().Sprite!.Name == "photo in a flower";

    public void Dispose()
    {
        visit.Dispose();
        room.Dispose();
    }

    [Fact]
    public void A_childs_photo_reaches_the_server_and_rides_on_the_train_after_a_restart()
    {
        OpenCamera();
        visit.Click("Allow");
        Photograph();
        visit.Wire.Spoil("uploadFile", "500");
        visit.Click("Save");
        Assert.True(Visit.Reads("cannot reach"));

        visit.Wire.Mend();
        visit.Show.PlayUntil(() => GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE);
        visit.Click("Save");
        visit.Show.PlayUntil(() => IsPhoto);

        Assert.Contains(Children[0].profID, visit.Wire.To("uploadFile")[^1].Body);
        using (var kept = Texture.Load(Photos.Single()))
            Assert.Equal((896, 720, room[0, 0]), (kept.Width, kept.Height, kept[0, 0]));
        visit.Game.Restart().PlayToFirstScreen();
        visit.Show.Play(1);
        Assert.True(IsPhoto);
    }

    [Fact]
    public void An_avatar_takes_the_place_of_a_photo_here_and_at_the_server_and_a_deleted_child_leaves_none()
    {
        OpenCamera();
        visit.Click("Allow");
        Photograph();
        visit.Click("Save");
        OpenWheel();
        visit.Click("Fox");
        visit.Click("Save");
        visit.Show.Play(1);
        Assert.False(IsPhoto);
        Assert.Empty(Photos);
        Assert.Equal(2, visit.Wire.To("uploadFile").Count);

        OpenCamera();
        Photograph();
        visit.Click("Save");
        Assert.Single(Photos);
        visit.Tap(Wagon(0, "Tools/Delete"));
        visit.PassCheck();
        Assert.Empty(Photos);
    }

    /// <summary>Where there is no photo of them, a child that cannot read looks for its avatar.</summary>
    [Fact]
    public void Photographed_children_can_be_told_apart_on_another_device()
    {
        foreach (var name in new[] { "Ada", "Tom" })
        {
            visit.Show.Play(1);
            visit.Click("Add");
            visit.PassCheck();
            visit.Fill("Child's name", name);
            visit.Click("Age");
            visit.Hand.Tap(Find.All<TextRenderer>().Last(text => text.Text == "3 years"));
            visit.Click("Picture");
            visit.Click("Photo");
            if (name == "Ada")
                visit.Click("Allow");
            Photograph();
            visit.Click("Save");
        }

        var avatars = ModuleRegistry.Instance.GetModule<IAvatarService>();
        Assert.Equal(2, Photos.Length);
        Assert.Distinct(Children.Select((_, index) => avatars.GetSpriteIdForChildIndex(index)));
    }

    [Fact]
    public void Only_a_grown_up_can_allow_the_first_photo_and_a_no_leaves_the_camera_shut()
    {
        visit.Click("Add");
        visit.PassCheck();
        visit.Click("Picture");
        visit.Click("Photo");
        Assert.True(Visit.Reads("Do you allow Corvanta to use the camera?"));

        visit.Click("Don't Allow");

        visit.Show.Play(1);
        Assert.Null(Find.First<TakePictureView>());
        Assert.Null(Webcam.Open());
        visit.Click("Photo");
        Assert.True(Visit.Reads("Do you allow"));
    }

    [Fact]
    public void Without_a_camera_only_drawn_pictures_are_offered()
    {
        camera.IsPluggedIn = false;
        OpenWheel();
        Assert.DoesNotContain(Find.All<Control>(), control => control.Object.Name == "Photo");
        visit.Click("Fox");
    }

    [Fact]
    public void A_camera_that_is_pulled_out_is_waited_for()
    {
        OpenCamera();
        visit.Click("Allow");
        camera.IsPluggedIn = false;
        visit.Show.Play(1);
        Assert.True(Visit.Reads("not plugged in"));

        camera.IsPluggedIn = true;
        visit.Show.Play(3);
        Assert.False(Visit.Reads("not plugged in"));
        Photograph();
        visit.Click("Save");
        Assert.Single(Photos);
    }

    [Fact]
    public void The_camera_is_off_behind_another_window_unless_that_is_the_systems_own_question()
    {
        OpenCamera();
        camera.IsAwaited = true;
        visit.Click("Allow");
        visit.Show.Play(1);

        Input.Feed(new FocusChange(false));
        visit.Show.Play(1);
        Assert.True(camera.IsOn);
        camera.IsAwaited = false;
        visit.Show.Play(10);
        Assert.False(camera.IsOn);
        Assert.False(Visit.Reads("not plugged in"));
        Input.Feed(new FocusChange(true));
        visit.Show.Play(1);

        Assert.True(camera.IsOn);
        Photograph();
        Assert.False(camera.IsOn);
    }

    void Photograph()
    {
        visit.Click("Take Picture");
        // The page has yet to leave.
        visit.Show.Play(1);
    }

    void OpenWheel()
    {
        visit.Show.Play(1);
        visit.Tap(Wagon(0, "Tools/Edit"));
        visit.PassCheck();
        visit.Click("Picture");
    }

    void OpenCamera()
    {
        OpenWheel();
        visit.Click("Photo");
    }
}
