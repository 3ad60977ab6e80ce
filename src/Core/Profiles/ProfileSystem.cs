using Mirolune.ApiManager.Utilities;
using Mirolune.FileIO;
using Mirolune.FileIO.Impl;
using Mirolune.LocalDataStore;
using Mirolune.LocalDataStore.Impl;
using Mirolune.ProfileSystem.Apis.Impl;
using Mirolune.ProfileSystem.ApiService;
using Mirolune.ProfileSystem.GameDataService;
using Mirolune.ProfileSystem.GameDataService.Impl;
using Mirolune.ProfileSystem.SessionHandler;
using Mirolune.ProfileSystem.SessionHandler.Impl;
using Mirolune.ProfileSystem.Utils;
using ChildsGameData = Mirolune.ProfileSystem.GameDataService.IGameDataService;

namespace Mirolune.ProfileSystem;

/// <summary>
/// The parent's account, the children and their game data, on the server. A call that fails answers a
/// <see cref="ServerErrorResponse"/>; only one that lacks its table or its session throws.
/// </summary>
public static class ProfileSystem
{
    /// <summary>None until a login has succeeded or a remembered one is handed back.</summary>
    public static ISessionHandler? SessionHandler => Kept.SessionHandler;

    /// <summary>By the child's id.</summary>
    public static Dictionary<string, ChildsGameData> GameDataServices => Kept.GameDataServices;

    /// <summary>The child of this id may have other records now than those that were read before.</summary>
    public static event Action<string> GameDataFetched
    {
        add => Kept.GameDataFetched += value;
        remove => Kept.GameDataFetched -= value;
    }

    public static IFileIOService FileIOService { get; } = new FileIOService();

    public static ILocalDataStoreService LocalDataStoreService => Kept.LocalDataStoreService;

    static State Kept => Theatre.Keep<State>();

    static IEndPointDataResolver Table =>
        Kept.EndPointDataResolver ?? throw new InvalidOperationException("The profile library is not initialised.");

    static ISessionHandler LoggedIn => SessionHandler ?? throw new InvalidOperationException("Nobody is logged in.");

    /// <summary>The first table stays, unless another is forced.</summary>
    public static void Initialize(IEndPointDataResolver resolver, bool forceReInit = false)
    {
        if (Kept.EndPointDataResolver != null && !forceReInit)
            return;
        Kept.EndPointDataResolver = resolver;
        Kept.GameDataApiService = new GameDataApiService(resolver);
    }

    /// <param name="sessionId">The bare id, as the server gave it.</param>
    public static void SetSessionHandler(string? sessionId, string userId, User? user) =>
        Kept.SessionHandler = new UrlSessionHandler(sessionId, userId, user);

    /// <summary>A refused login answers no handler, and leaves the earlier session in place.</summary>
    public static async Task<(IServerApiResponse Response, ISessionHandler? Handler)> Authenticate(
        IServerApiRequest request
    )
    {
        var response = await AskForSession(request);
        if (response is not LoginApiResponse login)
            return (response, null);
        SetSessionHandler(login.session_id, login.uid, login.user);
        return (login, SessionHandler);
    }

    public static Task<IServerApiResponse> SignUpParent(ISignupApiRequest request)
    {
        var (address, converter) = Row("SignUpParent");
        return new SignUpParentServerApi(address, request, converter).Execute<SignupParentResponse>();
    }

    public static Task<IServerApiResponse> ForgotPassword(IServerApiRequest request)
    {
        var (address, converter) = Row("ForgotPassword");
        return new ForgotPasswordApi(address, request, converter).Execute<EmptyResponse>();
    }

    /// <summary>Brings the family and each child's game data in step with the server before it answers.</summary>
    public static async Task<IServerApiResponse> GetChildProfiles()
    {
        var (address, converter) = Row("GetChildProfiles");
        var parent = LoggedIn.UserId;
        var api = new GetChildProfilesApi(address, new EmptyRequest(), LoggedIn, converter);
        var response = await api.Execute<GetChildProfilesResponse>();
        // Whoever has logged in meanwhile has nothing to do with these children.
        if (response is not GetChildProfilesResponse list || SessionHandler?.UserId != parent)
            return response;
        await FamilyRoll.Join(list, SessionHandler);
        foreach (var child in list.numberofProfiles)
            await BringInStep(child.profID);
        return response;
    }

    public static Task<IServerApiResponse> CreateChildProfile(ICreateChildProfileApiRequest apiRequest)
    {
        var (address, converter) = Row("CreateChildProfile");
        var api = new CreateChildProfileServerApi(address + SessionWeb.Query, apiRequest, converter);
        return api.Execute<CreateChildProfileResponse>();
    }

    public static Task<IServerApiResponse> EditChildProfile(IEditChildProfileRequest request)
    {
        var (address, converter) = Row("EditChildProfile");
        return new EditChildServerApi(address, LoggedIn, request, converter).Execute<EditChildProfileResponse>();
    }

    public static Task<IServerApiResponse> DeleteChildProfile(IServerApiRequest request)
    {
        var (address, converter) = Row("DeleteChildProfile");
        return new DeleteChildProfileApi(address, request, LoggedIn, converter).Execute<DeleteChildProfileResponse>();
    }

    /// <summary>Makes the child's service, unless it has one or its id is no name for a folder.</summary>
    public static void InitGameDataService(string childId)
    {
        if (!Folders.IsPlainName(childId) || GameDataServices.ContainsKey(childId))
            return;
        var store = new LocalDataStoreService(FileIOService, Folders.Data);
        var strategy = new PreferLastUpdatedDataStrategy(store);
        GameDataServices[childId] = new GameDataService.Impl.GameDataService(
            store,
            Kept.GameDataApiService,
            childId,
            strategy
        );
    }

    /// <summary>From the device. None for a child that is not known.</summary>
    public static GameDataServiceReadResponse<T>? GetGameDataForKey<T>(string childProfileId, string key) =>
        GameDataServices.GetValueOrDefault(childProfileId)?.Get<T>(key);

    /// <inheritdoc cref="GetGameDataForKey"/>
    public static async Task<GameDataServiceReadResponse<T>?> GetGameDataForKeyAsync<T>(
        string childProfileId,
        string key
    ) => GameDataServices.TryGetValue(childProfileId, out var service) ? await service.GetAsync<T>(key) : null;

    /// <summary>To the device and then to the server, now or when it can be reached again.</summary>
    public static Task SaveGameDataForKey<T>(string childProfileId, string key, T data) =>
        GameDataServices.GetValueOrDefault(childProfileId)?.Save(key, data) ?? Task.CompletedTask;

    /// <summary>The call of a login, without its effect.</summary>
    internal static Task<IServerApiResponse> AskForSession(IServerApiRequest request)
    {
        var address = Table.Address("Authenticate");
        Log.Info($"endpoint: {address} | request: a login");
        var api = new LoginProfileServerApi(address, request, RequestType.Post, new JsonDataConverter());
        return api.Execute<LoginApiResponse>();
    }

    static (string Address, IDataConverter Converter) Row(string key) => (Table.Address(key), Table.Converter(key));

    static async Task BringInStep(string childId)
    {
        InitGameDataService(childId);
        if (await GameDataServices[childId].Initialize() is { Status: false } failure)
            Log.Warning($"A child's game data stays as it is on this device. {failure.ErrorMessage}");
        else
            Kept.GameDataFetched?.Invoke(childId);
    }

    sealed class State
    {
        public Action<string>? GameDataFetched { get; set; }

        public IEndPointDataResolver? EndPointDataResolver { get; set; }

        public ISessionHandler? SessionHandler { get; set; }

        public GameDataApiService GameDataApiService { get; set; } = new(Utils.EndPointDataResolver.OfTheGame);

        public Dictionary<string, ChildsGameData> GameDataServices { get; } = [];

        public ILocalDataStoreService LocalDataStoreService { get; } =
            new LocalDataStoreService(FileIOService, Folders.Data);
    }
}
