namespace Corvanta.Kit;

/// <summary>
/// Nobody hears the same remark again and again, also who goes on touching the same. All who talk ask this first; whatever was
/// touched still moves and clinks. Letters and words are no remarks: who is asked for them always says them.
/// </summary>
sealed class Earshot
{
    bool isTouch;

    public Earshot()
    {
        Theatre.Current.On(FrameStage.Bodies, Touch);
        Theatre.Current.On(FrameStage.Pointer, () => isTouch = false);
    }

    /// <summary>The scene's.</summary>
    public Guide? Guide { get; set; }

    /// <summary>It would only be a remark at a touch, and the child has heard that.</summary>
    public static bool IsSpared =>
        Theatre.Keep<Earshot>()
            is { isTouch: true, Guide: { IsDestroyed: false, Tutor: { IsOver: false, MayAnswer: false } } };

    void Touch()
    {
        // What the hand taps is to be heard.
        isTouch = Input.Help == null;
        if (Input.PressBegan && !Nap.IsAsleep && Guide is { IsDestroyed: false } guide)
            guide.NoteTouch();
    }
}
