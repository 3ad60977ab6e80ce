namespace Corvanta.Core.Tests.Classic;

public sealed class PhotoTests
{
    [Theory]
    [InlineData(false, 192, 0)]
    [InlineData(true, 1087, 719)]
    public void A_photo_is_the_middle_of_what_the_camera_sees_upright(bool isUpsideDown, int column, int row)
    {
        using var frame = new Texture(1280, 720);
        frame[column, row] = Rgba.White;
        using var photo = ProfileHandlingBackendMethods.TakePhoto(frame, isUpsideDown);
        Assert.Equal((896, 720), (photo.Width, photo.Height));
        Assert.Equal(Rgba.White, photo[0, 0]);
    }
}
