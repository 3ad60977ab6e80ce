using Corvanta.Look.Cast;
using SkiaSharp;

namespace Corvanta.Services.Avatar;

/// <summary>Keeps each child's choice among its game data.</summary>
public sealed class AvatarService : ModuleComponent<IAvatarService>, IAvatarService
{
    // By where they lie: the folder of a family that has signed up anew gets another name.
    readonly Dictionary<string, ChildPhoto> photos = [];

    public static Template Template { get; } = new("AvatarService", made => made.Add(new AvatarService()));

    public Sprite GetSpriteForPicId(int picId) =>
        AvatarConfig.Default.AvatarData.FirstOrDefault(avatar => avatar.Id == picId)?.Image
        ?? GetSpriteForPicId(AvatarData.First);

    public Sprite GetSpriteForChildIndex(int index) => GetSpriteForPicId(GetSpriteIdForChildIndex(index));

    public void SetAvatarForChildIndex(int index, int selectedAvatarId) =>
        SetAvatarForChildIndexAsync(index, selectedAvatarId).Forget(this);

    public Task SetAvatarForChildIndexAsync(int index, int selectedAvatarId) =>
        ProfileSystem.SaveGameDataForKey(
            ChildId(index),
            nameof(UserAvatarData),
            new UserAvatarData { Id = selectedAvatarId }
        );

    public int GetSpriteIdForChildIndex(int index) =>
        ProfileSystem.GetGameDataForKey<UserAvatarData>(ChildId(index), nameof(UserAvatarData))?.Obj?.Id
        ?? AvatarData.First;

    public ChildPhoto? GetPhotoForChildIndex(int index)
    {
        if (ProfileHandlingBackendMethods.FindProfilePic(ChildId(index)) is not { } path)
            return null;
        if (!photos.TryGetValue(path, out var photo))
            photos[path] = photo = new ChildPhoto(() => Texture.Load(path));
        return photo;
    }

    public async Task<bool> SetPhotoForChildIndexAsync(int index, ChildPhoto? photo)
    {
        var id = ChildId(index);
        if (photo == GetPhotoForChildIndex(index))
            return true;
        var avatar = GetSpriteForChildIndex(index);
        var png = await Workers.Run(() => photo?.ToPng() ?? ToPng(avatar));
        var isSent =
            photo == null
                ? await ProfileHandlingBackendMethods.UploadProfilePicToServer(id, png)
                : await ProfileHandlingBackendMethods.SaveNewProfilePic(id, png);
        if (ProfileHandlingBackendMethods.FindProfilePic(id) is not { } path)
            return isSent;
        // What the server has not got counts as new, so that a second try sends it.
        photos.Remove(path);
        if (isSent && photo != null)
            photos[path] = photo;
        else if (isSent)
            ProfileHandlingBackendMethods.DeleteProfilePic(id);
        return isSent;
    }

    static byte[] ToPng(Sprite avatar)
    {
        var drawn = avatar.Cutout!;
        using var own = drawn.Texture.Copy(SKRectI.Round(drawn.Source));
        return own.ToPng();
    }

    static string ChildId(int index) =>
        ModuleRegistry.Instance.GetModule<IUserDataService>().UserData.AllChildProfiles[index].profID;
}
