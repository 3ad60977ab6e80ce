namespace Corvanta.Dovodizudud.BotReward;

/// <summary>Dresses rescued bots in what they have won: <c>rewards.SetBot(bot).TransformBot("Polly")</c>.</summary>
public sealed class BotRewardCostumeController(BotRewardDataContainer? botRewardData = null) : Component
{
    StageObject? bot;

    public BotRewardCostumeController SetBot(StageObject next)
    {
        bot = next;
        return this;
    }

    public void TransformBot(string? gameName)
    {
        if (bot.IsAlive())
            new BotTransformation(botRewardData ?? BotRewardDataContainer.Default, bot).TransformBot(gameName);
    }
}
