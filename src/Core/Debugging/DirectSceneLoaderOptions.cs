namespace Corvanta.Core;

/// <summary>The account with which a developer's copy logs in by itself. None is built in.</summary>
public sealed record DirectSceneLoaderOptions(string Username = "", string Password = "", int ChildProfileIndex = 1)
{
    /// <summary>Without the login: fit for the log.</summary>
    public override string ToString() => $"Child {ChildProfileIndex}";
}
