using System.Runtime.InteropServices;
using Corvanta.ServerSystem;
using SkiaSharp;

namespace Corvanta.Core;

// A child's own photo in place of an avatar, for a device with a camera.
public sealed partial class ProfileHandlingBackendMethods
{
    const float SideCutOff = 0.15f;

    /// <summary>The middle of what the camera sees. From one that is held upside down it is turned.</summary>
    public static Texture TakePhoto(Texture frame, bool imageflipped = false)
    {
        var side = (int)MathF.Round(SideCutOff * frame.Width);
        var picture = frame.Copy(new SKRectI(side, 0, frame.Width - side, frame.Height));
        if (!imageflipped)
            return picture;
        var pixels = picture.ReadPixels();
        MemoryMarshal.Cast<byte, int>(pixels.AsSpan()).Reverse();
        picture.WritePixels(pixels);
        return picture;
    }

    /// <summary>Keeps it in the child's folder and sends it to the server.</summary>
    public static async Task SaveNewProfilePic(string profId, Texture picture)
    {
        await Files.Save(PictureOf(profId), picture.ToPng());
        await UploadProfilePicToServer(profId);
    }

    public static Task UploadProfilePicToServer(string profId) =>
        Upload(
            PictureOf(profId),
            Constants.USER_PROFILE_PIC + Constants.IMAGE_FORMAT,
            ServerAPI.upLoadFile,
            new("profID", profId),
            new("folder", Constants.USER_SUBFOLDER_PROFILE),
            new("uploadType", "profile-image")
        );

    static string PictureOf(string profId) =>
        Folders.Inside(
            Folders.Data,
            Constants.USER_FOLDER_NAME,
            profId,
            Constants.USER_SUBFOLDER_PROFILE,
            Constants.USER_PROFILE_PIC + Constants.IMAGE_FORMAT
        );
}
