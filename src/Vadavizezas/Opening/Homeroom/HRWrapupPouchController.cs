using Corvanta.Dovodizudud.BotReward;
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.MissionArea;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.Homeroom;
using Corvanta.Look;
using Corvanta.Look.Screens;

namespace Corvanta;

/// <summary>The pouch of the child's own colour, full of bots in the hats that they have won. Each has a hook waiting for it.</summary>
sealed class HRWrapupPouchController(RoomWithHooks room) : Component
{
    const float PouchSize = 0.62f;
    const float SizeInThePouch = 1.08f;
    const float SizeOnTheHook = 0.74f;
    const float SecondsOfJump = 0.6f;
    const float RimHeight = 2.9f;
    const float Apart = 1.12f;
    const float BelowTheStage = -6;

    static readonly Vector2 onTheRug = Screen.Spot(1290, 1160);
    static readonly Vector2 fromHookToFeet = new(0.06f, -1.28f);

    readonly List<MACollectableBot> bots = [];
    MAPouch pouch = null!;

    public static IEnumerable<Asset> Needs =>
        [MACollectableBot.Template, .. MAPouchGroup.All.Select(group => group.Pouch)];

    public IReadOnlyList<MACollectableBot> Bots => bots;

    /// <summary>The next one jumps out, and hangs itself up.</summary>
    public Story JumpHome(int number)
    {
        var bot = bots[number];
        var hook = HookScenery.Places[number];
        ShowCount(OpeningExperienceSaveData.Bots - 1 - number);
        pouch.Cloth.PunchScale(new Vector2(-0.05f, 0.12f), 0.5f, 4);
        bot.Object.SetParent(room.Room);
        bot.UpdateSortingOrder(Depth.Floor + 20);
        bot.BotAnimator.Play("FlyLoop");
        bot.ScaleTo(SizeOnTheHook, SecondsOfJump);
        yield return bot.JumpTo(hook + fromHookToFeet, 1.6f, SecondsOfJump);
        bot.UpdateSortingOrder(Depth.Features - 1);
        Particles.Burst(ParticleKind.Stars, hook);
        room.Hooks[number].Nudge(number % 2 == 0 ? 200 : -200);
        bot.BotAnimator.Play("Bot_ExcitedCelebrated");
        var toy = bot.Object.Need<HRTappableBot>();
        toy.SetIdleAnimation($"Bot_InsidePouchIdle-0{1 + number % 3}");
        toy.ToggleInteraction(true);
    }

    public Tween Leave() => pouch.MoveYTo(BelowTheStage, 0.5f).Eased(Ease.InBack).Then(pouch.Object.Destroy);

    protected override void OnCreated()
    {
        var place = room.Room.Put("Pouch", new SortingGroup { Order = Depth.Floor + 5 }, onTheRug).Sized(PouchSize);
        pouch = MAPouchGroup.Chosen.Pouch.Copy(place.Object).Need<MAPouch>();
        pouch.BotLogo.IsOn = false;
        pouch.SewStars(OpeningExperienceSaveData.Bots);
        pouch.ShowStars(OpeningExperienceSaveData.Bots);
        ShowCount(OpeningExperienceSaveData.Bots);
        var rewards = Object.Add(new BotRewardCostumeController());
        for (var number = 0; number < OpeningExperienceSaveData.Bots; number++)
            Seat(number, rewards);
    }

    void ShowCount(int left) => pouch.UpdateBotNumber([$"{left}", ""]);

    void Seat(int number, BotRewardCostumeController rewards)
    {
        var bot = MACollectableBot
            .Template.Copy(pouch.BotContainerParent)
            .Need<MACollectableBot>()
            .Sized(SizeInThePouch);
        var x = (number - (OpeningExperienceSaveData.Bots - 1) / 2f) * Apart;
        // Each before its left neighbour, whose keepsake would cover its face.
        bot.Object.LocalPosition = new Vector3(x, RimHeight + 0.02f * x * x, -x / 100);
        BotFigure.Paint(bot.Object, HidingBot.ColourOf(number));
        rewards.SetBot(bot.Object).TransformBot(OEBotRewardHandling.GameWonBy(number));
        bot.BotAnimator.Object.Need<Actor>().HasShadow = false;
        bot.BotAnimator.Play("Bot_InsidePouchIdle-02", from: RandomGenerator.value);
        bots.Add(bot);
    }
}
