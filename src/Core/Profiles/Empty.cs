namespace Mirolune.ProfileSystem.Data;

/// <summary>For a call that sends nothing.</summary>
public sealed class EmptyRequest : IServerApiRequest;

/// <summary>A call was accepted, and there is no more to say.</summary>
public sealed class EmptyResponse : ServerApiResponse;
