namespace Corvanta;

/// <summary>A small shake, on top of whatever else moves its target. Stopping kills all the target's moves.</summary>
public class TweenPlayable(StageObject target, float seconds) : PlayableReference
{
    const float Swing = 0.1f;

    public StageObject Target { get; set; } = target;

    public float TweenDuration { get; set; } = seconds;

    public override void Play() => PlayTween(Target, TweenDuration);

    public override void Stop() => Tweens.Of(Target).FindAll(tween => tween.Target == Target).Kill();

    protected virtual void PlayTween(StageObject thing, float duration) =>
        thing
            .NudgeBy(new Vector2(Swing, 0), 0.4f * duration, local: true)
            .Then(thing.NudgeBy(new Vector2(-2 * Swing, 0), 0.4f * duration, local: true))
            .Then(thing.NudgeBy(new Vector2(Swing, 0), 0.2f * duration, local: true));
}
