namespace Mirolune.RemoteConfig;

/// <summary>Fetches the values of all remote variables, always those of the production environment.</summary>
public sealed class RemoteConfigFetcher(string productionEnvironmentId = "", bool shouldFetchOnAppStart = true)
{
    /// <summary>The one that is built in under this class's full name, or else a plain one.</summary>
    public static RemoteConfigFetcher Instance =>
        BuiltIn.Find<RemoteConfigFetcher>(typeof(RemoteConfigFetcher).FullName!) ?? Plain;

    static RemoteConfigFetcher Plain { get; } = new();

    public void FetchAtAppStart()
    {
        if (shouldFetchOnAppStart)
            Fetch();
    }

    public void Fetch() => FetchAsync().Forget(this);

    public Task FetchAsync() => Outside.RemoteConfiguration.Fetch(productionEnvironmentId);
}
