namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Brings the chalkboard and the cupboard into the room: both at once, or one after the other.</summary>
public sealed class HomeRoomFeatureHandler(HomeRoomSettings homeroomSettings) : Component
{
    const string WarmUp = "WarmUp";

    bool warmUp;

    public static event Action<List<HomeRoomFeature>>? OnFeaturesInitialized
    {
        add => Events.Of<Action<List<HomeRoomFeature>>?>(null) += value;
        remove => Events.Of<Action<List<HomeRoomFeature>>?>(null) -= value;
    }

    public HomeRoomFeature? blackBoardFeature { get; set; }
    public bool blackBoardEnabled { get; set; } = true;
    public HomeRoomFeature? clockCalendarFeature { get; set; }
    public bool clockCalendarEnabled { get; set; } = true;

    /// <summary>Those that take part, the cupboard first.</summary>
    public List<HomeRoomFeature> ActiveFeatures { get; private set; } = [];

    /// <param name="warmUp">They are there at once. If not, they wait for <see cref="RevealFeatures"/>.</param>
    public void SetActiveFeatures(bool warmUp)
    {
        (this.warmUp, ActiveFeatures) = (warmUp, []);
        SetActiveFeature(clockCalendarFeature, clockCalendarEnabled);
        SetActiveFeature(blackBoardFeature, blackBoardEnabled);
        if (warmUp)
            InitalizeFeatures(instantly: true);
    }

    public void SetActiveFeature(HomeRoomFeature? feature, bool enabled)
    {
        if (feature == null || !enabled)
        {
            feature?.Object.IsOn = false;
            return;
        }
        feature.Animator.Set(WarmUp, warmUp);
        ActiveFeatures.Add(feature);
    }

    public void InitalizeFeatures(bool instantly)
    {
        foreach (var feature in ActiveFeatures)
            Initalize(feature, instantly);
        Events.Tell<List<HomeRoomFeature>>(nameof(OnFeaturesInitialized), ActiveFeatures, this);
    }

    public Story RevealFeatures()
    {
        if (TakesPart(blackBoardFeature))
        {
            HomeroomAudioDB.NAME.SFX_BlackboardFall.Play();
            yield return Wait.For(WaitTillFeatureIsInitialized(blackBoardFeature!));
        }
        yield return Wait.Seconds(homeroomSettings.cupboardOpenDelay);
        if (TakesPart(clockCalendarFeature))
            yield return Wait.For(WaitTillFeatureIsInitialized(clockCalendarFeature!));
        Events.Tell<List<HomeRoomFeature>>(nameof(OnFeaturesInitialized), ActiveFeatures, this);
    }

    public Story WaitTillFeatureIsInitialized(HomeRoomFeature feature)
    {
        var isThere = false;
        feature.OnFeatureInitalized += Arrive;
        Initalize(feature, instantly: false);
        while (!isThere && feature.Object.IsActive)
            yield return Wait.Frame;
        feature.OnFeatureInitalized -= Arrive;

        void Arrive() => isThere = true;
    }

    bool TakesPart(HomeRoomFeature? feature) => feature != null && ActiveFeatures.Contains(feature);

    void Initalize(HomeRoomFeature feature, bool instantly)
    {
        feature.Animator.Set(WarmUp, warmUp);
        feature.InitalizeFeature(instantly);
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
