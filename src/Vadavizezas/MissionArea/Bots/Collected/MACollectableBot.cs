using Corvanta.Dovodizudud.BotReward;
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Look;
using Corvanta.Look.Cast;

namespace Corvanta.Dovodizudud.MissionArea.Pouch;

/// <summary>A rescued bot, in the pouch or at home. It takes no taps until its <see cref="HRTappableBot"/> is told to.</summary>
public sealed class MACollectableBot(Animator botAnimator) : Component
{
    /// <summary>With its feet on its object. Among a scene's needs it brings costumes and sounds too.</summary>
    public static Template Template { get; } = Make("Collected bot", isPuzzleBot: false);

    public static Template PuzzleTemplate { get; } = Make("Collected puzzle bot", isPuzzleBot: true);

    public bool IsPuzzleBot { get; init; }

    public Animator BotAnimator => botAnimator;

    /// <summary>The whole figure sorts as one, whatever it wears.</summary>
    public void UpdateSortingOrder(int order) => Object.Need<SortingGroup>().Order = order;

    static Template Make(string name, bool isPuzzleBot) =>
        new(
            name,
            bot =>
            {
                var animator = BotFigure.Build(bot, BotFigure.Collected);
                bot.Add(new MACollectableBot(animator) { IsPuzzleBot = isPuzzleBot });
                if (isPuzzleBot)
                    BotFigure.Patch(animator);
                var touch = bot.Add(new CircleCollider(.8f) { Offset = new(0, .75f), Enabled = false });
                bot.Add(new HRTappableBot(animator, touch));
            },
            Bots.Front,
            new Later(BotRewardDataContainer.Sheet),
            HRTappableBot.Sounds
        );
}
