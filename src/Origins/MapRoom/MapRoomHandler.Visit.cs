using Corvanta.HQ;

namespace Corvanta.MapRoom;

// What happens from the moment the child comes in.
public sealed partial class MapRoomHandler
{
    const string VedudScene = "VedudInMapRoom";
    const float SecondsToRecognise = 2.5f;
    const float NewLocationUnlockIntroDelay = 2;
    const float RoomSize = Camera.UsualSize;
    const float CloseUpSize = 2.5f;

    // So close that nothing beside the room shows while it shakes.
    const float ShakingSize = 4.7f;

    static readonly Vector2 below = new(-6.2f, -9);

    // From here a beginner can see most of what is open.
    static readonly GlobePlace firstSight = new(-70, 20);
    static readonly Vector2 vodosPlace = new(4, -2.4f);
    static readonly Vector2 stonesPlace = new(4, 0);

    bool isBackFromWorld;
    Routine? visit;
    SceneLoad? vedud;

    /// <summary>The word-popping game is due, and the globe is locked until it was played.</summary>
    static bool IsHeroPopDue => DataSystem.IsRevoVerGrade();

    /// <summary>0 before the child's first visit, 1 until it has chosen its first world.</summary>
    static int FirstTime
    {
        get => Settings.GetInt($"FirstTime{DataSystem.ChildID}");
        set => Settings.SetInt($"FirstTime{DataSystem.ChildID}", value);
    }

    // Each child counts its own sessions.
    static bool IsFirstOfSession =>
        Settings.GetInt("CurrentSession", -1) < DataSystem.Session
        || Settings.GetText("CurrentSessionChild") != DataSystem.ChildID;

    void BeginVisit()
    {
        visit?.Stop();
        (offeredPlace, justOpened, isHomeMeant) = (null, null, false);
        ClearGlobe();
        visit = StartRoutine(Visit());
    }

    Story Visit()
    {
        ambience.Sleep();
        sphere.Object.LocalScale = new Vector3(0, 0, 1);
        if (IsHeroPopDue)
        {
            yield return Wait.For(LockGlobe());
            yield break;
        }
        if (FirstTime < 1)
            yield return Wait.For(Introduce());
        else
            yield return Wait.For(WarmUp());
        silence.BeginAnew();
        while (true)
        {
            yield return silence.Lasts(share: 0.5f);
            Beckon();
            yield return Wait.For(silence.Next());
            if (!IsLeaving)
                yield return Wait.For(Prompt());
        }
    }

    /// <summary>The very first time, Pellix shows the child round.</summary>
    Story Introduce()
    {
        IsPellixOnScreen = true;
        var intro = Object.Put("Intro", new AnalyticsMapRoomIntroVideoEvents()).Object;
        yield return Wait.Seconds(1);
        pellix.Object.IsOn = true;
        SFXPlayer.Play("PellixUp");
        yield return pellix.MoveTo(below with { Y = -4.7f }, 0.5f, local: true).Eased(Ease.OutBack);
        yield return Wait.For(Tell("Pellix_FirstTimeMapRoom_01"));
        ambience.WakeUp();
        yield return Wait.For(LightUp(firstSight));
        pellix.Play("surprise");
        yield return Wait.For(Tell("Pellix_FirstTimeMapRoom_02"));
        PutNames();
        vodo.VodoIdle();
        pellix.Play("point");
        yield return Wait.For(Tell("Pellix_FirstTimeMapRoom_03"));
        yield return Wait.For(PutDots());
        // It has seen all, also if it goes home or flies off before the last word.
        FirstTime = 1;
        pellix.Play("cheer");
        yield return Wait.For(Tell("Pellix_FirstTimeMapRoom_04"));
        SFXPlayer.Play("PellixDown");
        yield return pellix.MoveTo(below, 0.5f, local: true).Eased(Ease.InBack);
        pellix.Object.IsOn = false;
        IsPellixOnScreen = false;
        intro.Destroy();
        ShowWhereTheChildIs();
    }

    Story WarmUp()
    {
        var isNew = World.IsNewLocationUnlocked;
        if (isNew)
            yield return Wait.For(CutToVodo());
        ambience.WakeUp();
        vodo.VodoIdle();
        var isFirstOfSession = IsFirstOfSession;
        if (isFirstOfSession)
            vodo.PlayVodoOn();
        // Old ways would hide what is new.
        if (isFirstOfSession || isNew)
            DataSystem.ClearAllChildTravel();
        yield return Wait.For(LightUp(Current.Place));
        Settings.SetInt("CurrentSession", DataSystem.Session);
        Settings.SetText("CurrentSessionChild", DataSystem.ChildID);
        if (isFirstOfSession && FirstTime > 1 && !isNew)
            DialoguePlayer.Say($"WarmsUp_{Chance.Range(0, 3)}");
        PutNames();
        yield return Wait.For(PutDots());
        ShowWhereTheChildIs();
        if (!isNew)
            ShowVedud();
        if (isNew)
            yield return Wait.For(ShowNewLocation());
        else if (IsBackFromBunnies())
            yield return Wait.For(bunnies.Thank());
        else if (isBackFromWorld)
            yield return Wait.For(ShowWhereItWas());
        if (IsOpenToTaps)
            yield return Wait.For(OfferPlace(mayCallHome: !isNew, mayTurn: true));
    }

    /// <summary>
    /// The country from which the child comes. It stays open if a game that the child does not know waits next door. Else it
    /// has only a look, and is called to nothing there: it would go to and fro between the same two games.
    /// </summary>
    Story ShowWhereItWas()
    {
        isBackFromWorld = false;
        var stays = NextIdea.Now == NextIdea.Flight && Current.OtherWorlds.Any(Appeal.IsOfUnknownGame);
        var touches = Input.Presses;
        StartRoutine(ZoomInto(Current, isForALook: !stays));
        yield return Wait.Until(() => Mask.HasSettled);
        if (stays)
            yield break;
        yield return Wait.Any(Wait.Seconds(SecondsToRecognise), Wait.Until(() => !Mask.HasSettled));
        // Nothing folds up under its finger.
        if (Mask.HasSettled && Input.Presses != touches)
            yield break;
        Mask.ZoomOut();
        yield return Wait.Until(() => !Mask.IsOpen);
    }

    /// <summary>The globe grows out of the dark, turning.</summary>
    Story LightUp(GlobePlace view)
    {
        SFXPlayer.Play("MapEnter");
        sphere.Colour = new Rgba(0.4f, 0.38f, 0.55f);
        sphere.TintTo(Rgba.White, 1.4f);
        Globe.Facing = view with { Longitude = view.Longitude - 150 };
        Globe.Show(view, 1.8f);
        yield return sphere.Object.ScaleTo(1, 0.9f).Eased(Ease.OutBack);
        yield return Wait.Seconds(0.9f);
        Globe.IsInteractive = true;
    }

    /// <summary>Vodo has found something, and everybody looks at him.</summary>
    Story CutToVodo()
    {
        yield return Wait.Seconds(NewLocationUnlockIntroDelay);
        vodo.PlayRadar();
        yield return LookAt(vodosPlace, CloseUpSize, 0.7f);
        yield return Say("NewLocationSpeak");
        yield return LookAt(Vector2.Zero, RoomSize, 0.6f);
    }

    static Tween LookAt(Vector2 place, float size, float seconds)
    {
        var camera = Camera.Main;
        Tweens.Of(camera.Object).Kill();
        camera.Object.MoveTo(place, seconds);
        return camera.ZoomTo(size, seconds);
    }

    /// <summary>Turns to what the child has earned, and lets it see it open.</summary>
    Story ShowNewLocation()
    {
        // A quick child may have opened a country meanwhile, and even seen it there.
        yield return Wait.Until(() => IsOpenToTaps);
        if (!World.IsNewLocationUnlocked)
            yield break;
        var name = justOpened = DataSystem.CurrentWorldToUnlock();
        Log.Info($"<color=red>Show New Location {name}</color>");
        if (name == "Moon")
        {
            yield return Wait.For(moon.Unlock());
            NoteLocationSeen(name);
            yield break;
        }
        if (name == null || WorldLocationsDB.Find(name) is not { } country)
            yield break;
        vodo.PlayNewLocation();
        Globe.IsInteractive = false;
        yield return Globe.Show(country.Place, 1.2f);
        Globe.IsInteractive = true;
        if (!country.IsWithoutMap)
        {
            SelectCountry(country);
            yield break;
        }
        var clouds = CoverWithClouds(country, isOpening: true);
        yield return Wait.Seconds(0.8f);
        yield return Say($"PellixNewLocation_{Chance.Range(0, 6)}");
        yield return Wait.For(clouds.Disappear());
        NoteLocationSeen(name);
    }

    /// <summary>Stones are coming: the globe goes dark, and only they can be tapped.</summary>
    Story LockGlobe()
    {
        yield return Wait.Seconds(0.5f);
        yield return sphere.Object.ScaleTo(1, 0.5f);
        SFXPlayer.Play("MapGoesDark");
        sphere.TintTo(new Rgba(0.3f, 0.28f, 0.42f), 0.6f);
        ambience.Alert();
        yield return Wait.Seconds(1.5f);
        asteroid.Enter();
        Camera.Main.Size = ShakingSize;
        foreach (var camera in _mapCameras.Append(Camera.Main))
            camera.Object.Shake(0.22f, 1);
        yield return Wait.For(vodo.PlayDanger());
        SFXPlayer.Play("MapDisappears");
        sphere.Object.ScaleTo(0, 0.5f).Eased(Ease.InBack);
        yield return LookAt(stonesPlace, CloseUpSize, 0.9f);
        silence.BeginAnew();
        while (true)
        {
            yield return Wait.For(silence.Next());
            asteroid.CallAttention(silence.MaySpeak);
            yield return hand.Tap(
                asteroid,
                at: Picking.ToWorld(Camera.Main.ToScreen(asteroid.Object.Position), hand.Object)
            );
        }
    }

    /// <summary>At every second grade the talking robot joins, until the child has played with it or sent it away twice.</summary>
    void ShowVedud()
    {
        var suffix = $"{DataSystem.ChildID}{DataSystem.CurrentGrade}";
        if (
            DataSystem.CurrentGrade % 2 == 1
            && Settings.GetInt(Constants.VEDUD_COMPLETED + suffix) == 0
            && Settings.GetInt(Constants.VEDUD_SKIP + suffix) != 2
            && Theatre.Current.Options.Repertoire.Contains(VedudScene)
        )
            vedud = Scenes.LoadInBackground(VedudScene, LoadMode.Additive);
    }

    // Vodo may be answering a tap.
    static Story Tell(string line)
    {
        yield return Wait.While(() => Vodo.IsSpeaking);
        yield return Say(line);
    }

    static Beat Say(string line) => Wait.Seconds(DialoguePlayer.Say(line));
}
