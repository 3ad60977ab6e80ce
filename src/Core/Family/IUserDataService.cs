using Mirolune.ProfileSystem.SessionHandler;

namespace Corvanta.Services.UserData;

/// <summary>Remembers the parent's login and children, and knows which child is playing.</summary>
public interface IUserDataService
{
    bool IsLoggedIn { get; }

    UserData UserData { get; }

    /// <summary>The first child until one is selected; none when logged out, or when the list has grown too short.</summary>
    ChildProfileData? CurrentChild { get; }

    /// <summary>As this device knows them, also of a family that has logged out here.</summary>
    /// <param name="parent">The id, or the address of one whom the server did not know any more by then.</param>
    List<ChildProfileData> ChildrenOf(string parent);

    /// <summary>Changes are saved by themselves. This tells whoever must know whether the last one reached the disk.</summary>
    Task<bool> Saved { get; }

    /// <summary>Reads what was remembered. Half of it is enough: the rest comes with the first answer of the server.</summary>
    Task Init();

    void OnUserLogin(string username, string password, ISessionHandler? sessionHandler, LoginApiResponse response);

    void OnChildDataFetched(GetChildProfilesResponse childProfilesResponse);

    /// <exception cref="ArgumentException">There is no such child.</exception>
    void OnSelectChildProfile(int childIndex);

    /// <summary>Saves what the caller has changed in the record or in one of its children.</summary>
    void OnChildDataUpdated();

    /// <summary>Has this child see the kids-only screen first.</summary>
    void OnCreateNewChildProfile(string profileId);

    /// <summary>Hands the remembered session and children to the profile library.</summary>
    void LoadSessionInfo();

    void OnLogout();
}
