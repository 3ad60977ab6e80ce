using System.Runtime.InteropServices;
using Corvanta.ServerSystem;
using SkiaSharp;

namespace Corvanta.Core;

/// <summary>A child's own photo in place of an avatar.</summary>
public static class ProfilePictures
{
    const float SideCutOff = 0.15f;
    const string PictureName = Constants.USER_PROFILE_PIC + Constants.IMAGE_FORMAT;

    extension(ProfileHandlingBackendMethods)
    {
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

        /// <summary>Where a child's photo lies, if it has one.</summary>
        public static string? FindProfilePic(string profId) =>
            Folders.IsPlainName(profId) && PictureOf(profId) is var path && Files.Exists(path) ? path : null;

        /// <summary>Keeps it in the child's folder and sends it to the server. Answers whether both are done.</summary>
        public static async Task<bool> SaveNewProfilePic(string profId, byte[] png) =>
            await Files.Save(PictureOf(profId), png) && await UploadProfilePicToServer(profId, png);

        public static async Task<bool> UploadProfilePicToServer(string profId, byte[] png) =>
            (
                await ClassicPosts.Upload(
                    png,
                    PictureName,
                    ServerAPI.upLoadFile,
                    new("profID", profId),
                    new("folder", Constants.USER_SUBFOLDER_PROFILE),
                    new("uploadType", "profile-image")
                )
            ).Succeeded;

        /// <summary>Takes it off this device, if there is one.</summary>
        public static void DeleteProfilePic(string profId)
        {
            try
            {
                if (FindProfilePic(profId) is { } path)
                    Files.Delete(path);
            }
            catch (Exception error) when (Files.IsDiskTrouble(error))
            {
                Log.Warning($"A child's photo cannot be deleted. {error.Message}");
            }
        }
    }

    static string PictureOf(string profId) =>
        Folders.Inside(Folders.Data, Constants.USER_FOLDER_NAME, profId, Constants.USER_SUBFOLDER_PROFILE, PictureName);
}
