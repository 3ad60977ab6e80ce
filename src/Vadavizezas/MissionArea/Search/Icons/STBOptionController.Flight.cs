using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.MissionArea.SpotTheBot;

public enum OptionSide
{
    LEFT,
    RIGHT,
    MIDDLE,
}

// Out of a bot's curl, and back into it.
public sealed partial class STBOptionController
{
    const float PulseSeconds = .2f;
    const float SizeInAntenna = .08f;

    /// <summary>All badges of an offer fly out of a bot's curl, which holds them by their strings from then on.</summary>
    public static void FlyOut(IReadOnlyList<STBOptionController> options, StageObject bot, StageObject curl, int order)
    {
        var height = curl.Position.Y - bot.Position.Y;
        foreach (var (i, option) in options.Index())
        {
            var side =
                options.Count == 1 ? OptionSide.MIDDLE
                : i == 0 ? OptionSide.LEFT
                : OptionSide.RIGHT;
            option.Object.IsOn = true;
            option.Object.Position = bot.Position + height * Vector3.UnitY;
            option.HoldBy(curl, order);
            option.ShowIcon(side, ICON_X, ICON_Y - height, 1);
        }
    }

    /// <summary>Start, bend and end of a flight.</summary>
    /// <param name="deviate">It swerves sideways, for a flight that would be a straight line.</param>
    public static Vector3[] GetCatmullPathFrom(Vector3 start, Vector3 end, float xPos, bool deviate) =>
        [start, new(deviate ? start.X + xPos / 4 : end.X, float.Lerp(start.Y, end.Y, deviate ? .6f : .3f), end.Z), end];

    /// <summary>Flies out from where it is: so far to its side, and so far up.</summary>
    public void ShowIcon(OptionSide side, float iconX, float iconY, float iconScaleFactor, Action? completed = null)
    {
        var (isMiddle, way) = (side == OptionSide.MIDDLE, side == OptionSide.LEFT ? -iconX : iconX);
        var end = Object.Position + new Vector3(isMiddle ? 0 : way, iconY, -2);
        var seconds = variableSettings.OptionsFlyOutDuration;
        MoveIcon(end, seconds, isMiddle ? .2f : way / 4, isMiddle, iconX, iconScaleFactor, completed);
        Sound.OptionAppear.Play();
    }

    public void MoveIcon(
        Vector3 end,
        float seconds,
        float displacement,
        bool deviate,
        float iconX,
        float iconScaleFactor,
        Action? completed = null
    )
    {
        var start = new Vector3(Object.Position.X + displacement, Object.Position.Y - .2f, end.Z);
        var size = Object.LocalScale.X * iconScaleFactor;
        Object.LocalScale = new(0, 0, 1);
        // A child who is still tapping the bot has not chosen what passes under its finger.
        touch.Enabled = false;
        this.ScaleTo(size, variableSettings.OptionsFlyOutDuration - .1f);
        this.MoveAlong([.. GetCatmullPathFrom(start, end, iconX, deviate)], seconds)
            .Then(() => StartRoutine(LockInRoutine(completed)));
    }

    public Story LockInRoutine(Action? completed = null)
    {
        touch.Enabled = true;
        var size = Object.LocalScale.X;
        yield return this.ScaleTo(.9f * size, PulseSeconds);
        yield return this.ScaleTo(1.1f * size, PulseSeconds);
        yield return this.ScaleTo(size, PulseSeconds);
        completed?.Invoke();
    }

    /// <summary>To a place in the world. It goes on with its parent, if that moves.</summary>
    public void MoveToAntenna(Vector3 antennaPos, bool front)
    {
        Settle();
        Sound.OptionsMoveIntoAntenna.Play();
        Object.Position += new Vector3(0, 0, front ? -.1f : .1f);
        var seconds = variableSettings.OptionsCenterOnAntennaDuration;
        var goal = Object.Parent?.ToLocal(antennaPos) ?? antennaPos;
        this.MoveTo(goal.AsVector2(), seconds, local: true).Eased(Ease.InOutSine);
        this.ScaleBy(SizeInAntenna, seconds).Eased(Ease.InQuad);
    }

    void Settle()
    {
        StopAllRoutines();
        Tweens.Of(Object).Kill();
    }
}
