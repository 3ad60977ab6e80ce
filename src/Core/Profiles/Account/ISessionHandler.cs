namespace Mirolune.ProfileSystem.SessionHandler;

/// <summary>The session of the parent who is logged in.</summary>
public interface ISessionHandler
{
    /// <summary>The whole query: "?session_id=" and the server's id.</summary>
    string SessionId { get; }

    string UserId { get; }

    User? User { get; }

    /// <summary>Appends <see cref="SessionId"/> to an address that has no query yet.</summary>
    void InjectSessionInApi(IServerApi api);
}
