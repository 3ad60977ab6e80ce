namespace Corvanta.ServerSystem;

/// <summary>The object that stands for the network on the stage. It brings the <see cref="ServerConfig"/> with it.</summary>
public sealed class NetworkManager : Component
{
    /// <summary>The one that was made last.</summary>
    public static ref NetworkManager? networkManger => ref Theatre.Keep<State>().Of<NetworkManager?>(null);

    protected override void OnCreated()
    {
        networkManger = this;
        Object.Add(new ServerConfig());
    }

    sealed class State : Pigeonholes;
}
