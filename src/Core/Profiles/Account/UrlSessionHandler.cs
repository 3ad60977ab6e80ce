namespace Mirolune.ProfileSystem.SessionHandler.Impl;

/// <summary>A session that travels in the address.</summary>
public sealed class UrlSessionHandler(string? sessionId, string userId, User? user) : ISessionHandler
{
    public string SessionId { get; } = "?session_id=" + sessionId;

    public string UserId => userId;

    public User? User => user;

    public void InjectSessionInApi(IServerApi api) => api.UpdateEndpoint(api.EndPoint + SessionId);
}
