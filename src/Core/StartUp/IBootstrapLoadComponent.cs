namespace Corvanta.Bootstrap;

/// <summary>A component whose work the start-up waits for.</summary>
public interface IBootstrapLoadComponent
{
    Task Load();
}
