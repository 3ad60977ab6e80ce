namespace Corvanta.Managers.Network;

/// <summary>Takes up the work that was interrupted for want of a connection.</summary>
public delegate void ResumeAfterConnection();

/// <summary>Knows whether the game is online, and asks a grown-up to connect when it is not.</summary>
public interface INetworkCheckManager
{
    bool IsConnected { get; }

    /// <summary>Only the callback given last is kept.</summary>
    void ShowInternetConnectionPopup(ResumeAfterConnection? resume);

    /// <summary>The callback runs once, a frame later, whether or not the connection is back.</summary>
    void HideInternetConnectionPopup();
}
