/*
 * Passes the row heights and upper limit of a new area to the bot, then switches the bot on after
 * a delay. It listens only while enabled.
 */
namespace Corvanta.MissionArea;

/// <summary>Lets a dizzy bot run through each area that is freshly generated.</summary>
public sealed class DrunkBotEvent(MissionAreaManager manager, DrunkBotController drunkBot) : Component
{
    public float eventTriggerDelay { get; init; } = 1;

    protected override void OnEnabled() => manager.MissionAreaGenerated += LoadEvent;

    protected override void OnDisabled() => manager.MissionAreaGenerated -= LoadEvent;

    void LoadEvent(AreaGenerator generator)
    {
        // The bot's list is reused, so without clearing it the rows of earlier areas would pile
        // up.
        drunkBot.YThresholds.Clear();
        drunkBot.YThresholds.AddRange(generator.MidYValues);
        drunkBot.highestY = generator.GroundHeight + drunkBot.lowestY;
        StartRoutine(EventTimer());
    }

    Story EventTimer()
    {
        yield return Wait.Seconds(eventTriggerDelay);
        drunkBot.Object.IsOn = true;
    }
}
