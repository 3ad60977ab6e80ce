using Corvanta.Look.Cast;

namespace Corvanta.Services.Avatar;

/// <summary>The picture that each child has chosen. An index is a place in the family's list of children.</summary>
public interface IAvatarService
{
    /// <summary>The first avatar stands in for an id that nobody knows.</summary>
    Sprite GetSpriteForPicId(int picId);

    Sprite GetSpriteForChildIndex(int index);

    void SetAvatarForChildIndex(int index, int selectedAvatarId);

    /// <summary>Ends when the save is through; nobody has to wait for it.</summary>
    Task SetAvatarForChildIndexAsync(int index, int selectedAvatarId);

    /// <summary>1 until the child has chosen.</summary>
    int GetSpriteIdForChildIndex(int index);

    /// <summary>What is shown in place of the avatar, if the child has been photographed on this device.</summary>
    ChildPhoto? GetPhotoForChildIndex(int index);

    /// <summary>
    /// Keeps the photo and sends it to the server; with none, the avatar takes its place at both. Answers whether the
    /// server has it too. What has not changed is not sent again.
    /// </summary>
    Task<bool> SetPhotoForChildIndexAsync(int index, ChildPhoto? photo);
}
