namespace Corvanta.Managers.Network;

/// <summary>A component that has something to do when the no-internet popup comes or goes. It only has to be on stage.</summary>
public interface IConnectionPopupListener
{
    /// <summary>The moment to hold back guidance.</summary>
    void OnPopupShown() { }

    /// <summary>Somebody wants to try again: the moment to ask for a missing session.</summary>
    void OnTryingAgain() { }

    /// <summary>Somebody has given up: the moment to put away download bars, or to leave.</summary>
    void OnGivenUp() { }
}
