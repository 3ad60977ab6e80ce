using Corvanta.Onboarding.Muc;
using Mirolune.ProfileSystem.Utils;

namespace Corvanta.Managers.Profile;

/// <summary>Does its work through the profile library.</summary>
public sealed partial class ProfileManager : IProfileManager
{
    const int NotKnown = 404;

    readonly IUserDataService _userDataService = ModuleRegistry.Instance.GetModule<IUserDataService>();

    public ProfileManager(IEndPointDataResolver resolver)
    {
        ProfileSystem.Initialize(resolver);
        // A scene that is opened by itself never passes the entry, which would do this.
        if (_userDataService.IsLoggedIn)
            _userDataService.LoadSessionInfo();
    }

    static IAvatarService Avatars => ModuleRegistry.Instance.GetModule<IAvatarService>();

    UserData Family => _userDataService.UserData;

    public async Task<ProfileManagerLoginResponse> Login(string username, string password)
    {
        var (login, session) = await ProfileSystem.Authenticate(new CorvantaLoginApiRequest(username, password));
        if (login is ServerErrorResponse refusal)
            return Failed<ProfileManagerLoginResponse>("Login", refusal);
        var list = await ProfileSystem.GetChildProfiles();
        if (list is ServerErrorResponse failure)
            return Failed<ProfileManagerLoginResponse>("Child Profile Query", failure);
        _userDataService.OnUserLogin(username, password, session, (LoginApiResponse)login);
        _userDataService.OnChildDataFetched((GetChildProfilesResponse)list);
        Farewell.CallOff();
        ProfileHandlingBackendMethods.AnnounceLogin(fromSignup: false);
        return new() { Status = true };
    }

    public async Task<ProfileManagerRegisterResponse> RegisterParent(
        string parentName,
        string email,
        float timeOut,
        string selectedAccent,
        string childName,
        int age,
        int selectedAvatarId
    )
    {
        if (await Registration.SignUpAndLogIn(parentName, email, selectedAccent, _userDataService) is var (step, error))
            return Failed<ProfileManagerRegisterResponse>(step, error);
        var child = await CreateChild(new NewChild(childName, age, timeOut, selectedAccent, IsFirst: true));
        if (!child.Status)
            return Failed<ProfileManagerRegisterResponse>(
                "Child Profile Creation",
                new(child.ErrorMessage, child.ErrorCode),
                "Get Child Profiles Failed"
            );
        Registration.Finish();
        ProfileHandlingBackendMethods.AnnounceLogin(fromSignup: true);
        _userDataService.OnSelectChildProfile(IndexOf(child.ProfileId));
        Welcome(child.ProfileId, selectedAvatarId);
        return new() { Status = true };
    }

    public async Task<ProfileManagerCreateChildResponse> CreateChild(
        string childName,
        int age,
        float timeOut,
        int selectedAvatarId
    )
    {
        var child = await CreateChild(new NewChild(childName, age, timeOut, Family.User?.accent, IsFirst: false));
        if (child.Status)
            Welcome(child.ProfileId, selectedAvatarId);
        return child;
    }

    public async Task<ProfileManagerDeleteChildResponse> DeleteProfile(int childIndex)
    {
        var id = Family.AllChildProfiles[childIndex].profID;
        var request = new CorvantaDeleteChildProfileRequest(id);
        // If only the answer was lost, the next list will tell.
        if (await ProfileSystem.DeleteChildProfile(request) is ServerErrorResponse refusal)
            return Failed<ProfileManagerDeleteChildResponse>("Delete Child Profile", refusal);
        Farewell.Keep(request.farewell);
        return await FetchChildren() is { } failure
            ? Failed<ProfileManagerDeleteChildResponse>("Child Profile Query", failure)
            : new() { Status = true };
    }

    public async Task<ProfileManagerEditChildResponse> EditChildProfile(
        int childIndex,
        string childName,
        int age,
        float timeOut,
        int selectedAvatarId
    )
    {
        var child = Family.AllChildProfiles[childIndex];
        // What the form does not show may have changed on another device.
        var request = new CorvantaEditChildProfileRequest
        {
            profID = child.profID,
            name = childName,
            age = age,
            timeOut = timeOut,
            accent = Family.User?.accent,
        };
        if (await ProfileSystem.EditChildProfile(request) is ServerErrorResponse refusal)
            return Failed<ProfileManagerEditChildResponse>("Edit Child Profile", refusal, "Edit Child Profile Failed");
        if (IndexOf(child.profID) is >= 0 and var index)
        {
            Avatars.SetAvatarForChildIndexAsync(index, selectedAvatarId).Forget(this);
            UpdateChildProfileData(Family.AllChildProfiles[index], childName, age, timeOut);
        }
        return new() { Status = true };
    }

    public async Task<ProfileManagerForgotPasswordResponse> OnForgotPassword(string username) =>
        await ProfileSystem.ForgotPassword(new ForgotPasswordRequest { email = username }) is ServerErrorResponse error
            ? new()
            {
                ErrorMessage = error.ErrorMessage,
                ErrorCode = error.ResponseCode,
                State =
                    error.ResponseCode == NotKnown
                        ? LoginStatusTextType.NoUserWithEmail
                        : LoginStatusTextType.ErrorForgotPassword,
            }
            : new() { Status = true };

    static T Failed<T>(string step, ServerErrorResponse error, string? message = null)
        where T : ProfileManagerResponse, new()
    {
        MRLogger.Log($"[ProfileManager] {step} Error\n\n{error.ErrorMessage}", LogLevel.Warning);
        return new T { ErrorMessage = message ?? error.ErrorMessage, ErrorCode = error.ResponseCode };
    }

    /// <summary>Answers the failure, if there is one.</summary>
    async Task<ServerErrorResponse?> FetchChildren()
    {
        var parent = Family.UserId;
        var response = await ProfileSystem.GetChildProfiles();
        // Whoever has logged in meanwhile must not be given these children.
        if (response is GetChildProfilesResponse list && Family.UserId == parent)
            _userDataService.OnChildDataFetched(list);
        return response as ServerErrorResponse;
    }

    void Welcome(string profileId, int avatarId)
    {
        Avatars.SetAvatarForChildIndex(IndexOf(profileId), avatarId);
        _userDataService.OnCreateNewChildProfile(profileId);
    }

    void UpdateChildProfileData(ChildProfileData child, string childName, int age, float timeOut)
    {
        (child.name, child.age, child.timeOut) = (childName, age, (int)timeOut);
        _userDataService.OnChildDataUpdated();
    }

    int IndexOf(string profileId) => Family.AllChildProfiles.FindIndex(child => child.profID == profileId);
}
