namespace Corvanta.MapRoom;

/// <summary>Clouds asleep over a place that opens next. Tapped, they tell when; then they part.</summary>
/// <param name="isOpening">They are about to part, and no tap is told to come back later.</param>
sealed class LockedClouds(MapRoomHandler room, bool isOpening = false) : Component, IPressed
{
    const float SecondsBetweenTaps = 1.5f;

    readonly SpriteRenderer cloud = new(MapRoomScenery.Cloud);
    int lockedCloudTapCount;
    double canTapAt;

    public void OnPressed(Pointer pointer)
    {
        if (isOpening || Clock.Time < canTapAt)
        {
            pointer.Sparkle();
            return;
        }
        canTapAt = Clock.Time + SecondsBetweenTaps;
        StartRoutine(AnswerTap());
    }

    /// <summary>They drift apart, and a place lies open.</summary>
    public Story Disappear()
    {
        cloud.Sprite = MapRoomScenery.CloudAwake;
        SFXPlayer.Play("CloudsAppear");
        yield return cloud.PunchScale(0.25f, 0.5f);
        yield return Wait.All(
            cloud.MoveBy(new Vector2(2.2f, 0.8f), 1).Eased(Ease.InCubic),
            cloud.ScaleTo(0, 1).Eased(Ease.InCubic)
        );
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        var breath = new StageObject("Breath", Object);
        breath.ScaleTo(new Vector2(1.03f, 0.97f), 1.8f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        breath.Put("Cloud", cloud);
        Object.Add(new BoxCollider(1.9f, 1.3f) { Offset = new(0, 0.5f) });
        Object.Add(Cue.Tap(CueRole.Toy));
    }

    Story AnswerTap()
    {
        SFXPlayer.Play("LockedLocationTapped");
        cloud.Sprite = MapRoomScenery.CloudAwake;
        cloud.Punch(new Vector2(0.16f, 0), 0.6f);
        // Pellix is not to be interrupted, nor is a flight.
        if (!room.IsPellixOnScreen && !room.IsLeaving)
            StartRoutine(TellWhen());
        yield return Wait.Seconds(SecondsBetweenTaps);
        cloud.Sprite = MapRoomScenery.Cloud;
    }

    Story TellWhen()
    {
        Find.First<Vodo>()?.PlayLockedLocation();
        yield return Wait.Seconds(1);
        if (lockedCloudTapCount++ % 2 != 0)
            yield break;
        yield return Wait.While(() => DialoguePlayer.Instance is { IsPlaying: true });
        DialoguePlayer.Say("LockLocation");
    }
}
