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
}
