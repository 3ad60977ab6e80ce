using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using static Corvanta.Dovodizudud.OpeningExperience.MissionArea.OEMAAudioDB.AudioEvent;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The moves of a bot that a script leads, with their sounds. All others are <see cref="BotAnims"/>.</summary>
public sealed class OEBotAnimationController(Animator Animator, OEMAVariableSettings VariableSettings) : Component
{
    readonly BotAnims anims = new(Animator);
    Routine? _peepOutRoutine;

    public bool IsPeeping => _peepOutRoutine is { IsRunning: true };

    public void PlayIdle() => anims.PlayIdle(2);

    /// <summary>Comes nearer on tiptoe, and grows as it does.</summary>
    public Beat ApproachPlayer(float botScaleFactor)
    {
        Sound.BotWalkTowardsUser.Play();
        anims.PlayHesitentWalkFull();
        return Object.ScaleBy(botScaleFactor, VariableSettings.timeToMoveBotTowardsCam);
    }

    public Beat Reveal(Vector3 place)
    {
        Object.WorldZ(place.Z);
        return Object.MoveTo(place.AsVector2(), VariableSettings.timeToMoveBotTowardsCam);
    }

    public Story ShowSuccess()
    {
        Sound.BotTrusty.Play();
        Sound.SFX_BotAntennaDown.Play();
        anims.PlayTransitionBack();
        yield return Wait.Seconds(0.5f);
        yield return anims.PlaySuccess();
        PlayIdle();
    }

    /// <summary>Looks out of its hiding place for a while, and drops back.</summary>
    public void PeepOut(float peepAmount, Action? done = null) =>
        _peepOutRoutine = StartRoutine(PeepOutRoutine(peepAmount, done));

    /// <summary>It stays where it is, and whoever waits for a peep to end waits in vain.</summary>
    public void BringBotToCamera()
    {
        Tweens.Of(Object).Kill();
        _peepOutRoutine?.Stop();
    }

    Story PeepOutRoutine(float peepAmount, Action? done)
    {
        var (home, up) = (Object.LocalPosition.AsVector2(), peepAmount * Angles.Direction(90 + Object.LocalAngle));
        SFX_BotPeepOut.Play();
        Stretch();
        yield return Rise(1.1f, 0.3f);
        yield return Rise(0.9f, 0.1f);
        yield return Rise(1, 0.1f);
        yield return anims.PlayPeek(1);
        PlayIdle();
        yield return Wait.Seconds(OEMAVariableSettings.botPeepOutTime);
        Stretch();
        SFX_BotReturn.Play();
        yield return Rise(1.1f, 0.1f);
        yield return Rise(0, 0.25f);
        done?.Invoke();

        Tween Rise(float share, float seconds) => Object.MoveTo(home + share * up, seconds, local: true);
    }

    void Stretch() => Object.PunchScale(new Vector2(0, 0.1f * Object.LocalScale.Y), 0.4f);
}
