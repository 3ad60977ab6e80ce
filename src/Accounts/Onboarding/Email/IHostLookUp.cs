namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>Asks the network about a host. Register another as a module to replace the machine's own.</summary>
public interface IHostLookUp
{
    static IHostLookUp Current => ModuleRegistry.Instance.GetModuleOrNull<IHostLookUp>() ?? new HostLookUp();

    /// <summary>0 if there is no such host; none if nobody could be asked.</summary>
    Task<int?> CountAddresses(string host);

    /// <summary>Milliseconds there and back, or -1.</summary>
    Task<long> Ping(string host);
}
