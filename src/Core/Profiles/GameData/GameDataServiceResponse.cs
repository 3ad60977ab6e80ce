namespace Mirolune.ProfileSystem.GameDataService;

/// <summary>How something asked of a child's game data went.</summary>
public class GameDataServiceResponse
{
    public bool Status;
    public string ErrorMessage = "";
}

public sealed class GameDataInitializeResponse : GameDataServiceResponse
{
    /// <summary>The server's body as it came.</summary>
    public string ApiResponse = "";
}

public sealed class GameDataServiceReadResponse<T> : GameDataServiceResponse
{
    public T? Obj;
}
