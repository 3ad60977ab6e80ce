namespace Corvanta.Managers.Profile;

/// <summary>
/// What the screens do to the account and its children. It keeps <see cref="IUserDataService"/> and the avatars in
/// step with the server. A refusal stands in the answer; an index is a place in the family's list of children.
/// </summary>
public interface IProfileManager
{
    /// <param name="username">The parent's e-mail address.</param>
    Task<ProfileManagerLoginResponse> Login(string username, string password);

    /// <summary>
    /// Makes the account with a password of its own choosing, logs in, makes the first child and selects it. Asked
    /// again after a failure, it goes on where it stopped.
    /// </summary>
    /// <param name="timeOut">Minutes of play at a time.</param>
    Task<ProfileManagerRegisterResponse> RegisterParent(
        string parentName,
        string email,
        float timeOut,
        string selectedAccent,
        string childName,
        int age,
        int selectedAvatarId
    );

    /// <summary>Asked again for the same name after a failure, it makes no twin.</summary>
    Task<ProfileManagerCreateChildResponse> CreateChild(string childName, int age, float timeOut, int selectedAvatarId);

    Task<ProfileManagerDeleteChildResponse> DeleteProfile(int childIndex);

    Task<ProfileManagerEditChildResponse> EditChildProfile(
        int childIndex,
        string childName,
        int age,
        float timeOut,
        int selectedAvatarId
    );

    /// <param name="username">The parent's e-mail address, or the id of a family that this device knows.</param>
    Task<ProfileManagerForgotPasswordResponse> OnForgotPassword(string username);

    /// <summary>
    /// Takes in what the family's other devices have changed. The list of children stays as it is while somebody uses its
    /// indices.
    /// </summary>
    Task RefreshChildren(Func<bool> isInUse);

    /// <summary>The refresh that is under way has ended, or has taken too long.</summary>
    Task ChildrenInStep();
}
