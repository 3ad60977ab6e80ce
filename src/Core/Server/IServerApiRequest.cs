namespace Mirolune.ApiManager;

/// <summary>What a call sends: its public members are the body.</summary>
public interface IServerApiRequest
{
    /// <summary>Implement it explicitly, so that it stays out of the body. Of two with one name, the later wins.</summary>
    RequestHeader[] Headers => [];
}
