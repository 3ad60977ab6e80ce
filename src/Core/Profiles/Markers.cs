namespace Mirolune.ProfileSystem.Data;

/// <summary>What a login sends. Like the requests below, its record is the game's own.</summary>
public interface ILoginApiRequest : IServerApiRequest;

public interface ISignupApiRequest : IServerApiRequest;

public interface ICreateChildProfileApiRequest : IServerApiRequest;

public interface IEditChildProfileRequest : IServerApiRequest;

public interface ICreateChildProfileResponse : IServerApiResponse;

public interface IEditChildProfileResponse : IServerApiResponse;
