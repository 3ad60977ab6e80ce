namespace Corvanta.Services.Avatar;

/// <summary>Keeps each child's choice among its game data.</summary>
public sealed class AvatarService : ModuleComponent<IAvatarService>, IAvatarService
{
    const int FirstId = 1;

    public static Template Template { get; } = new("AvatarService", made => made.Add(new AvatarService()));

    public Sprite GetSpriteForPicId(int picId) =>
        AvatarConfig.Default.AvatarData.FirstOrDefault(avatar => avatar.Id == picId)?.Image
        ?? GetSpriteForPicId(FirstId);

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
        ProfileSystem.GetGameDataForKey<UserAvatarData>(ChildId(index), nameof(UserAvatarData))?.Obj?.Id ?? FirstId;

    static string ChildId(int index) =>
        ModuleRegistry.Instance.GetModule<IUserDataService>().UserData.AllChildProfiles[index].profID;
}
