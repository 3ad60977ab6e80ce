using Corvanta.Dovodizudud.BotSystem;

namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>The kinds of bot that can be searched for.</summary>
public sealed record ScatterBotTypes
{
    public IReadOnlyList<ScatterBotData> botData { get; init; } =
    [new(Dovodizudud.BotSystem.Bot.Template, BotFigure.Searching, BotFigure.Collected)];
}

/// <summary>A kind of bot, with its moves while it hides and once it is collected.</summary>
public sealed record ScatterBotData(Template botTemplate, StateChart animator, StateChart animatorCollection);
