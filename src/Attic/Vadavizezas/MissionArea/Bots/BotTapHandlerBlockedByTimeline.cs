using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>Lets a bot that a timeline leads answer a tap, by a motion, a swell, or one after the other.</summary>
public sealed class BotTapHandlerBlockedByTimeline : Component, IPressed
{
    Routine? reaction;

    public AnimationSettings? animationSettings { get; init; }
    public CodeAnimationSettings? codeAnimationSettings { get; init; }

    void IPressed.OnPressed(Pointer pointer)
    {
        if (reaction is not { IsRunning: true })
            reaction = StartRoutine(React());
    }

    protected override IEnumerable<string> CheckWiring() =>
        animationSettings is { animationNames: [] } ? ["No animations provided."] : [];

    Story React()
    {
        if (animationSettings is { animationNames: [_, ..] } motions)
        {
            Sound.BotTap1.Play();
            yield return motions.animator.Play(Chance.Pick(motions.animationNames));
        }
        if (codeAnimationSettings is not var (target, increment, seconds))
            yield break;
        var usual = target.LocalScale.AsVector2();
        Object.Get<Animator>()?.Enabled = false;
        Sound.BotTap1.Play();
        yield return target.ScaleTo(usual + new Vector2(increment), seconds).Eased(Ease.Linear);
        yield return Wait.Seconds(seconds);
        yield return target.ScaleTo(usual, seconds).Eased(Ease.Linear);
        Object.Get<Animator>()?.Enabled = true;
    }

    /// <summary>One of these states is played.</summary>
    public sealed record AnimationSettings(Animator animator, string[] animationNames);

    /// <summary>The target swells, stays and shrinks, each for the duration.</summary>
    public sealed record CodeAnimationSettings(
        StageObject targetTransform,
        float scaleIncrement = .2f,
        float duration = .2f
    );
}
