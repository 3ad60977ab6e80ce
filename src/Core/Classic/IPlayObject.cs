namespace Corvanta.Core;

/// <summary>The thing in a classic world that starts its game.</summary>
public interface IPlayObject
{
    void LoadGameScene();
}
