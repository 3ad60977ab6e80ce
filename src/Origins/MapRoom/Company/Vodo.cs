namespace Corvanta.MapRoom;

/// <summary>The room's robot. He hears of new places before anybody else, and each tap in a row surprises him anew.</summary>
sealed class Vodo : Component, IPressed
{
    const float SecondsToForget = 15;

    static readonly SoundTable tapOnVodo = SoundTable.Named("MapRoom.Vodo.tapOnVodo");
    static readonly VodoMood[] tapMoods = [VodoMood.Happy, VodoMood.Idle, VodoMood.Happy, VodoMood.Pointing];

    readonly SoundSource audioSource = new();
    readonly SpriteRenderer picture = new(MapRoomScenery.Of(VodoMood.Asleep));
    Routine? acting;
    int tapCounter = -1;
    double lastTap;

    public static bool IsSpeaking => Find.First<Vodo>() is { audioSource.IsPlaying: true };

    public static Asset[] Needs => [tapOnVodo];

    /// <summary>The last of his answers shows the child where to tap.</summary>
    public event Action? Pointed;

    public void OnPressed(Pointer pointer)
    {
        Log.Info("Vodo tapped!");
        SFXPlayer.Play("VodoTap");
        picture.PunchScale(new Vector2(0.12f, -0.12f), 0.5f);
        var reactions = tapMoods.Length;
        if (Clock.Time - lastTap > SecondsToForget)
            ResetCounter();
        if (audioSource.IsPlaying || tapCounter == reactions - 1)
            return;
        (tapCounter, lastTap) = (tapCounter + 1, Clock.Time);
        Act(tapMoods[tapCounter], 1.6f);
        var lines = tapOnVodo.Entries.Where(entry => entry.Name.StartsWith($"Tap{tapCounter}_")).ToList();
        if (lines.Count > 0 && DialoguePlayer.Instance is not { IsPlaying: true })
            Speak(Chance.Pick(lines).Next());
        if (tapCounter == reactions - 1)
            Guard.Raise(Pointed, this);
    }

    /// <summary>The next tap is the first again.</summary>
    public void ResetCounter() => tapCounter = -1;

    public void VodoIdle()
    {
        acting?.Stop();
        picture.Sprite = MapRoomScenery.Of(VodoMood.Idle);
    }

    public void PlayVodoOn()
    {
        SFXPlayer.Play("Vodo_On");
        Act(VodoMood.Happy, 1.2f);
        picture.JumpTo(Vector2.Zero, 0.5f, 0.6f, local: true);
    }

    /// <summary>His radar has found a place.</summary>
    public void PlayRadar()
    {
        SFXPlayer.Play("VodoAlert");
        Act(VodoMood.Alarmed, 1.4f);
        picture.JumpTo(Vector2.Zero, 0.25f, 0.9f, hops: 3, local: true);
    }

    public void PlayNewLocation()
    {
        SFXPlayer.Play("Vodo_NewLocationUnlocked");
        Act(VodoMood.Happy, 2);
        picture.JumpTo(Vector2.Zero, 0.5f, 1, hops: 2, local: true);
    }

    public void PlayLockedLocation()
    {
        SFXPlayer.Play("VodoLockedArea");
        Act(VodoMood.Alarmed, 1.2f);
    }

    /// <summary>Stones are coming; they have used up his strength.</summary>
    public Story PlayDanger()
    {
        SFXPlayer.Play("Vodo_DangerAlarm");
        Act(VodoMood.Alarmed, 3);
        yield return picture.Shake(0.06f, 2.6f);
        SFXPlayer.Play("Vodo_NoFuel");
        acting?.Stop();
        picture.Sprite = MapRoomScenery.Of(VodoMood.Asleep);
    }

    protected override void OnCreated()
    {
        Object.Add(audioSource);
        Object.Put("Picture", picture);
        Object.Add(new BoxCollider(2.3f, 2.6f) { Offset = new(0, 1.2f) });
        Object.Add(Cue.Tap(CueRole.Toy));
    }

    void Speak(Take take)
    {
        audioSource.Group = take.Group;
        audioSource.Play(take.Clip);
    }

    void Act(VodoMood mood, float seconds)
    {
        acting?.Stop();
        acting = StartRoutine(Show());

        Story Show()
        {
            picture.Sprite = MapRoomScenery.Of(mood);
            yield return Wait.Seconds(seconds);
            picture.Sprite = MapRoomScenery.Of(VodoMood.Idle);
        }
    }
}
