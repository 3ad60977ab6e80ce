using Corvanta.Look.Cast;

namespace Corvanta.MapRoom;

/// <summary>The room's robot. He hears of new places before anybody else, and each tap in a row surprises him anew.</summary>
sealed class Vodo : Component, IPressed
{
    const float SecondsToForget = 15;

    // At the third tap he smiles before he speaks.
    const int Smile = 2;

    static readonly SoundTable tapOnVodo = SoundTable.Named("MapRoom.Vodo.tapOnVodo");
    static readonly string[] answers = ["wave", "hop", "cheer", "point"];

    readonly SoundSource audioSource = new();
    readonly Actor figure = new(Friends.Vodo);
    int tapCounter = -1;
    double lastTap;

    public static bool IsSpeaking => Find.First<Vodo>() is { audioSource.IsPlaying: true };

    public static Asset[] Needs => [tapOnVodo, Friends.Vodo];

    /// <summary>The last of his answers shows the child where to tap.</summary>
    public event Action? Pointed;

    public void OnPressed(Pointer pointer)
    {
        Log.Info("Vodo tapped!");
        SFXPlayer.Play("VodoTap");
        figure.PunchScale(new Vector2(0.1f, -0.1f), 0.4f);
        if (Clock.Time - lastTap > SecondsToForget)
            ResetCounter();
        // The stone is the thing to tap.
        if (DataSystem.IsRevoVerGrade())
            return;
        if (audioSource.IsPlaying || tapCounter == answers.Length - 1)
            return;
        (tapCounter, lastTap) = (tapCounter + 1, Clock.Time);
        figure.Play(answers[tapCounter]);
        if (tapCounter == Smile)
            SFXPlayer.Play("Vodo_Smile");
        var lines = tapOnVodo.Entries.Where(entry => entry.Name.StartsWith($"Tap{tapCounter}_")).ToList();
        if (lines.Count > 0)
            StartRoutine(Speak(Chance.Pick(lines).Next(), after: tapCounter == Smile ? 1 : 0));
        if (tapCounter == answers.Length - 1)
            Guard.Raise(Pointed, this);
    }

    /// <summary>The next tap is the first again.</summary>
    public void ResetCounter() => tapCounter = -1;

    public void VodoIdle() => figure.Play("idle");

    public void PlayVodoOn()
    {
        SFXPlayer.Play("Vodo_On");
        figure.Play("wake");
        StartRoutine(Think());

        static Story Think()
        {
            yield return Wait.Seconds(1);
            SFXPlayer.Play("Vodo_Processing");
        }
    }

    /// <summary>His radar has found a place.</summary>
    public void PlayRadar()
    {
        SFXPlayer.Play("VodoAlert");
        figure.Play("idle");
        figure.Play("surprise");
    }

    public void PlayNewLocation()
    {
        SFXPlayer.Play("Vodo_NewLocationUnlocked");
        figure.Play("cheer");
    }

    public void PlayLockedLocation()
    {
        SFXPlayer.Play("VodoLockedArea");
        figure.Play("surprise");
    }

    /// <summary>Stones are coming. He jumps up, and that has used up his strength.</summary>
    public Story PlayDanger()
    {
        SFXPlayer.Play("Vodo_DangerAlarm");
        figure.Play("idle");
        yield return figure.Play("surprise");
        yield return figure.Play("surprise");
        SFXPlayer.Play("Vodo_NoFuel");
        figure.Play("sleep");
    }

    protected override void OnCreated()
    {
        Object.Add(audioSource);
        Object.Put("Shadow", new SpriteRenderer(MapRoomScenery.Shadow));
        Object.Put("Figure", figure).Object.LocalScale = new Vector3(1.25f, 1.25f, 1);
        figure.Voice = audioSource;
        figure.Play("sleep");
        Object.Add(new BoxCollider(2.3f, 2.6f) { Offset = new(0, 1.2f) });
        Object.Add(Cue.Tap(CueRole.Toy));
    }

    Story Speak(Take take, float after)
    {
        if (after > 0)
            yield return Wait.Seconds(after);
        if (audioSource.IsPlaying || DialoguePlayer.Instance is { IsPlaying: true })
            yield break;
        audioSource.Group = take.Group;
        audioSource.Play(take.Clip);
    }
}
