namespace Mirolune.AnalyticsSystem;

/// <summary>
/// Carries the cache to the server for all pipelines: one parcel at a time, oldest first. A parcel leaves the cache only
/// when the server has taken it or will never take it.
/// </summary>
sealed class Courier : IDisposable
{
    const float LongestPause = 30;
    const float RestBetweenRounds = 3600;
    const int MostRounds = 6;

    AnalyticsSystem? firstPipeline;
    bool isUnderWay;
    bool isIdle;
    int silences;
    double pausesUntil;
    double looksAgainAt;

    public Courier()
    {
        Theatre.Current.On(FrameStage.EndOfFrame, Update);
        Traces.Deleted += who => Cache.Forget(who).Forget();
    }

    public AnalyticsEventCache Cache { get; } = new(Path.Combine(Folders.Data, "analyticsEventCache.dat"));

    /// <summary>Who is logged in now; none before the services have started.</summary>
    public static UserData? Login =>
        ModuleRegistry.ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.UserData;

    public void Take(Parcel parcel)
    {
        Cache.Put(parcel);
        isIdle = false;
    }

    /// <summary>Ends a pause. What earlier runs have left goes by the first pipeline that asks.</summary>
    public void SetOut(AnalyticsSystem pipeline)
    {
        firstPipeline ??= pipeline;
        (pausesUntil, isIdle) = (0, false);
    }

    public void Dispose() => Cache.SaveAtClosing();

    // These say nothing against the parcel: the line, the key, the session or the server as a whole is at fault.
    static bool IsSilence(int status) => status is 0 or 401 or 403 or 408 or 429 or 502 or 503 or 504 or 507;

    void Update()
    {
        Cache.SaveIfDue();
        var now = Clock.RealTime;
        if (isUnderWay || !Cache.IsLoaded || now < pausesUntil || (isIdle && now < looksAgainAt))
            return;
        var next = NextParcel();
        // A rest ends, or the family whose parcels wait logs in, without anybody saying so.
        (isIdle, looksAgainAt) = (next == null, now + .25);
        if (next != null && (next.Sender ?? firstPipeline) is { } pipeline)
            Deliver(next, pipeline).Forget();
    }

    Parcel? NextParcel()
    {
        var (login, now) = (Login, Clock.RealTime);
        foreach (var parcel in Cache.Parcels)
            if (now >= parcel.RestsUntil && parcel.First.MayGoWith(login))
                return parcel;
        return null;
    }

    async Task Deliver(Parcel parcel, AnalyticsSystem pipeline)
    {
        isUnderWay = true;
        var response = await pipeline.Post(parcel);
        isUnderWay = false;
        silences = IsSilence(response.StatusCode) ? silences + 1 : 0;
        if (response.StatusCode == 200)
            Cache.Drop(parcel);
        else if (silences > 0)
            pausesUntil = Clock.RealTime + Math.Min(LongestPause, Backoff(Math.Min(silences, 5)));
        else
            RetryOrGiveUp(parcel, response.StatusCode, pipeline.MaxRetries);
        pipeline.Report(parcel, response);
    }

    // A refusal gets one round of retries. A server that stumbles over a parcel may be mended, and gets some more.
    void RetryOrGiveUp(Parcel parcel, int status, int maxRetries)
    {
        Cache.SetRetryCount(parcel, parcel.RetryCount + 1);
        var (rounds, retry) = Math.DivRem(parcel.RetryCount, maxRetries + 1);
        if (rounds < (status >= 500 ? MostRounds : 1))
        {
            parcel.RestsUntil = Clock.RealTime + (retry == 0 ? RestBetweenRounds : Backoff(retry));
            return;
        }
        Log.Warning($"The server does not take \"{parcel.First.Name}\" (status {status}): it is given up.");
        Cache.Drop(parcel);
    }

    static double Backoff(int retry) => AnalyticsSystem.CalculateBackoffDelay(retry).TotalSeconds;
}
