using Corvanta.Dovodizudud.BotReward;
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.MissionArea;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Look;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Welcomes the bots of a trip: in the order in which they were rescued, and as they sat in the pouch.</summary>
public sealed class ScatterbotCollectionHandler(StageObject room, PellixRobinHandler robin) : Component
{
    const float BotSize = 1.05f;
    const float BelowTheStage = -7;

    static readonly SoundTable thanks = SoundTable.Named(nameof(ScatterbotCollectionHandler));
    static readonly string[] celebrations = ["Bot_ExcitedCelebrated", "Bot_Celebrate_01", "Bot_Celebrate_02"];
    static readonly string[] idles = ["Bot_InsidePouchIdle-01", "Bot_InsidePouchIdle-02", "Bot_InsidePouchIdle-03"];
    static readonly Vector2 inTheHammock = Screen.Spot(1250, 752);
    static readonly Vector2 rurizusPlace = Screen.Spot(440, 1160);

    /// <summary>In the order in which they are taken: where each bot lands, and what it calls out.</summary>
    static readonly (Vector2 At, HomeroomAudioDB.NAME Call)[] places =
    [
        (Screen.Spot(1290, 1130), SFX_Scatterbot1),
        (inTheHammock, SFX_Scatterbot2),
        (Screen.Spot(1070, 1080), SFX_Scatterbot3),
        (Screen.Spot(1510, 1090), SFX_Scatterbot4),
        (Screen.Spot(860, 1180), SFX_Scatterbot5),
        (Screen.Spot(1700, 1180), SFX_Scatterbot6),
        (Screen.Spot(650, 1185), SFX_Scatterbot7),
    ];

    readonly SoundSource rurizusVoice = new();
    Actor? rurizu;
    bool isHurried;

    public static event Action? OnCollectionComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static Asset[] Needs => [MACollectableBot.Template, Look.Cast.Rurizu.Front, thanks];

    /// <summary>Bots of a trip that was broken off count, but are not shown.</summary>
    public static void HandleScatterbotCollectionAfterFrontDoor()
    {
        Trip.PickUpStraggler();
        if (Trip.Pouch.Count > 0)
            Trip.BringBotsHome();
    }

    public void ShowRurizu()
    {
        if (rurizu != null)
            return;
        var figure = new Actor(Look.Cast.Rurizu.Front) { Order = Depth.Floor + 20 };
        rurizu = room.Put("Rurizu", figure.SpeaksAs("Rurizu"), rurizusPlace).Sized(0.85f);
        rurizu.Object.Add(new RoomInteractable()).OnTouch += () => figure.Play("hop");
    }

    /// <summary>The child has heard enough. The bots come all the same.</summary>
    public void Hurry() => isHurried = true;

    /// <param name="force">For testers: so many bots more, which are not counted.</param>
    public Story HandleScatterbotCollection(int force = 0)
    {
        isHurried = false;
        var welcome = StartRoutine(Trip.Pouch.Count + force == 0 ? ComeHomeAlone() : ComeHomeWithBots(force));
        yield return Wait.While(() => welcome.IsRunning && !isHurried);
        welcome.Stop();
        rurizusVoice.Stop();
        Events.Raise(nameof(OnCollectionComplete), this);
    }

    protected override void OnCreated() => room.Add(rurizusVoice);

    Story ComeHomeAlone()
    {
        rurizu?.Play("wave");
        if (!Countdown.IsTooLateToInvite)
            yield return robin.SayDialogue(PellixRobinAudioDB.NAME.RobinGivesDoor5);
        yield return Wait.Seconds(0.5f);
    }

    Story ComeHomeWithBots(int force)
    {
        var bots = Trip.Pouch.Looks().Concat(Samples(force)).Take(places.Length).ToList();
        Trip.ForgetGames();
        Trip.BringBotsHome();
        foreach (var (i, rescued) in bots.Index())
            StartRoutine(JumpIn(rescued, i));

        SFX_RobinScatterbotCollectionMoves.Play();
        rurizu?.Play("cheer");
        yield return robin.PellixRobinDialogueSync.VictoryTalkingEnumSync(
            AudioHandler.PellixRobinAudio.GetRobinHappy()
        );
        rurizu?.Play("wave");
        yield return rurizusVoice.Play(thanks["Rurizu_ThankYou"]);
    }

    Story JumpIn(RescuedBot rescued, int number)
    {
        // One after another, so that each is seen and heard, and no frame has to make them all.
        yield return Wait.Seconds(0.3f * number);
        var (place, call) = places[number];
        var bot = MACollectableBot.Template.Copy(room).Need<MACollectableBot>().Sized(BotSize);
        var toy = bot.Object.Need<HRTappableBot>();
        var idle = idles.Random();
        bot.Object.LocalPosition = new Vector3(place.X, BelowTheStage, 0);
        bot.UpdateSortingOrder(Depth.Floor + (int)(-4 * place.Y));
        BotFigure.Paint(bot.Object, rescued.Colour);
        (Object.Get<BotRewardCostumeController>() ?? Object.Add(new BotRewardCostumeController()))
            .SetBot(bot.Object)
            .TransformBot(rescued.Game);
        toy.SetIdleAnimation(idle);

        call.Play();
        bot.JumpTo(place, 1 + Chance.Value, 0.5f + 0.3f * Chance.Value, local: true).Then(Land);
        foreach (var move in (string[])["FC_HR_SlideIn", celebrations.Random()])
        {
            yield return bot.BotAnimator.Play(move);
            // Tapped meanwhile, it laughs, and comes to rest by itself.
            if (bot.BotAnimator.StateName != move)
                yield break;
        }
        bot.BotAnimator.Play(idle);

        void Land()
        {
            toy.ToggleInteraction(true);
            SFX_ScatterbotsBounce.Play();
            if (place == inTheHammock)
                RobinsHammock.TakeIn(room, bot);
            Particles.Burst(ParticleKind.Stars, place + new Vector2(0, 1));
        }
    }

    static IEnumerable<RescuedBot> Samples(int count) =>
        BotRewardDataContainer
            .Default.BotCostumeAccordingToGamesArray.Take(count)
            .Select((costume, colour) => new RescuedBot { Game = costume.GameName, Colour = colour });

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
