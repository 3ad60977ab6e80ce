using Corvanta.Look;

namespace Corvanta.Dovodizudud;

// A mouth that is an animator.
public sealed partial class SimpleDialogueSync
{
    bool isMoving;
    bool isUnscaled;

    public enum SyncType
    {
        Normal,
        Happy,
        SmallSmile,
        SlightFrown,
        Shocked,
    }

    /// <summary>What kind of value the <see cref="talkingParameter"/> is.</summary>
    public enum AnimationType
    {
        BOOL,
        TRIGGER,
        SPEED,
    }

    public DialogueSyncData dialogueSyncData { get; init; } = new();

    public Animator? mouthAnimator { get; set; }

    public AnimationType animationType { get; set; }

    public string talkingParameter { get; set; } = "";

    /// <summary>A bool that is set for as long as it speaks.</summary>
    public string talkStartParameter { get; set; } = "";

    /// <summary>Below this loudness the mouth stands still.</summary>
    public float Threshold { get; set; } = 0.0001f;

    public static string TriggerOf(SyncType type) =>
        type switch
        {
            SyncType.Happy => "HappyTalk",
            SyncType.SmallSmile or SyncType.SlightFrown or SyncType.Shocked => type.ToString(),
            _ => "NormalTalk",
        };

    /// <summary>The face for the next dialogue.</summary>
    public void SetSyncType(SyncType type) =>
        (animationType, talkStartParameter) = (AnimationType.TRIGGER, TriggerOf(type));

    /// <summary>The figure goes on speaking while the game is paused.</summary>
    public void SetTimeScaleIndependent(bool flag)
    {
        if (flag == isUnscaled)
            return;
        isUnscaled = flag;
        mouthAnimator?.Unscaled = flag;
        Object.GetInChildren<Actor>()?.Unscaled = flag;
    }

    public void SetTalkingBool(string name, bool value) => mouthAnimator?.Set(name, value);

    public void SetTalkingFloat(string name, float value) => mouthAnimator?.Set(name, value);

    /// <summary>A face that the mouth does not know is passed over.</summary>
    public void SetTalkingTrigger(string name)
    {
        if (mouthAnimator?.Controller?.HasTrigger(name) == true)
            mouthAnimator.Fire(name);
    }

    void Talk(bool begins)
    {
        if (talkStartParameter != "")
            SetTalkingBool(talkStartParameter, begins);
        if (animationType == AnimationType.BOOL)
            SetTalkingBool(talkingParameter, begins);
        else if (animationType == AnimationType.TRIGGER)
            SetTalkingTrigger(talkingParameter);
        else
            SetTalkingFloat(talkingParameter, begins ? 1 : 0);
        if (!begins)
            mouthAnimator?.Speed = 1;
    }

    void Measure(SoundSource voice)
    {
        if (mouthAnimator == null || isMoving == dialogueSyncData.CalculateInstantaneousAmplitude(voice) >= Threshold)
            return;
        isMoving = !isMoving;
        mouthAnimator.Speed = isMoving ? 1 : 0;
    }
}
