/*
 * Shows a moon that is either asleep or up, and lets that state decide what a tap does: explain
 * that it is locked, or fly there. It wakes on creation if the reward level suffices, or through
 * Unlock when the room still has the waking to show. The flight shares the room's IsLeaving flag,
 * which blocks other taps and can call the flight off.
 */
using Corvanta.LoadingScreens;

namespace Corvanta.MapRoom;

/// <summary>The moon over the globe. It wakes with the sixth of the place rewards, and then one can fly there.</summary>
sealed class MoonHandler(MapRoomHandler room) : Component, IDestination, IPressed
{
    const string World = "Moon";
    const int moonUnlockLevel = 6;
    const float moonMaxScale = 1.2f;

    readonly SpriteRenderer moon = new(MapRoomScenery.MoonAsleep);
    readonly Cue cue = Cue.Tap(CueRole.Toy);
    bool isSpeaking;

    public static int Level => Rewards.Locations.LocationRewardLevel;

    /// <summary>
    /// The current world is looked up only once the moon is up; a sleeping one is no destination.
    /// </summary>
    public bool IsElsewhere => IsUp && GameConstantsTrainer.COUNTRY_ORDER[Constants.CURRENT_SELECTED_WORLD] != World;

    /// <summary>It is awake.</summary>
    public bool IsUp { get; private set; }

    public int Appeal => MapRoom.Appeal.Of(World);

    public void OnPressed(Pointer pointer)
    {
        Log.Info("Tapped on Moon object");
        SFXPlayer.Play("Tap");
        if (room.IsLeaving || room.IsPellixOnScreen)
            pointer.Sparkle();
        else
            StartRoutine(IsUp ? FlyThere() : TellWhenItOpens());
    }

    /// <summary>The child has just earned it.</summary>
    public Story Unlock()
    {
        yield return Wait.Seconds(1);
        SFXPlayer.Play("RedAlarm");
        yield return moon.Shake(0.08f, 1);
        WakeUp();
        yield return moon.PunchScale(0.3f, 0.8f);
        yield return Wait.Seconds(DialoguePlayer.Say("Moon"));
    }

    public void PlayScaffolding() => moon.PunchScale(0.25f, 0.8f, vibrato: 4);

    protected override void OnCreated()
    {
        Settings.SetInt(Destination.loadMoon, 0);
        Object.Put("Moon", moon).TurnTo(4, 2.6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Object.Add(new CircleCollider(1.1f));
        Object.Add(cue);
        // While the unlocking is still to be shown the moon stays asleep, so that Unlock can wake
        // it before the child's eyes.
        if (Level >= moonUnlockLevel && !MapRoomHandler.IsMoonToUnlock)
            WakeUp();
    }

    protected override void Update() =>
        cue.Role =
            !IsUp ? CueRole.Toy
            : room.IsOpenToTaps && room.Means(this) ? CueRole.Wanted
            : CueRole.Exit;

    void WakeUp()
    {
        IsUp = true;
        moon.Sprite = MapRoomScenery.Moon;
        Object.ScaleTo(moonMaxScale, 0.5f).Eased(Ease.OutBack);
    }

    Story TellWhenItOpens()
    {
        // The flag holds until the speech is over, so repeated taps do not start it over itself.
        if (isSpeaking)
            yield break;
        isSpeaking = true;
        SFXPlayer.Play("LockedLocationTapped");
        yield return moon.Punch(new Vector2(0.15f, 0), 0.6f);
        yield return Wait.Seconds(DialoguePlayer.Say("PellixLockedSubLocationTap2"));
        isSpeaking = false;
    }

    Story FlyThere()
    {
        // Set before the first wait, so that a second tap in mid-flight only sparkles.
        room.IsLeaving = true;
        // Swells to 1.8, which is 1.5 times 1.2, and returns to its waking size.
        yield return Object.ScaleTo(1.5f * moonMaxScale, 0.1f);
        yield return Object.ScaleTo(moonMaxScale, 0.1f);
        // Waits for the speech, but no longer than two seconds.
        yield return Wait.Seconds(Math.Min(2, DialoguePlayer.Say("Moon")));
        // The child may have turned back meanwhile.
        if (!room.IsLeaving)
            yield break;
        Settings.SetInt(Destination.loadMoon, 1);
        room.LoadWorld(World);
    }
}
