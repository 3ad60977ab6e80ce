using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;
using Corvanta.Look.Cast;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.Homeroom;

// While the door stands open, bots show themselves behind it.
public sealed partial class HRMissionAreaDoorHandler
{
    const float SmallBot = 0.42f;
    const float BigBot = 1.15f;

    static readonly Vector2[] leftOfTheDoor = [new(-1.5f, 0.6f), new(-1.5f, 1.6f), new(-1.5f, 2.6f)];
    static readonly Vector2[] rightOfTheDoor = [new(1.5f, 0.9f), new(1.5f, 2), new(1.5f, 3.1f)];
    static readonly Vector2[] wings = [new(-2.1f, 0.9f), new(2.1f, 0.9f)];
    static readonly Vector2 onThePath = new(0, 0.35f);
    static readonly string[] botColours = Bots.Colours.Split(' ');

    bool isCloseUpOpen;

    public bool CanShowScaffolding() => isShowing && !isCloseUpOpen && !Countdown.IsTooLateToInvite;

    protected override void OnEnabled()
    {
        ZoomedInFeature.OnFeatureZoomIn += DisableScaffolding;
        ZoomedInFeature.OnFeatureZoomOut += EnableScaffolding;
    }

    protected override void OnDisabled()
    {
        ZoomedInFeature.OnFeatureZoomIn -= DisableScaffolding;
        ZoomedInFeature.OnFeatureZoomOut -= EnableScaffolding;
    }

    void EnableScaffolding(ZoomedInFeature _) => isCloseUpOpen = false;

    void DisableScaffolding(ZoomedInFeature _) => isCloseUpOpen = true;

    Story RunScaffolding()
    {
        var settings = Bindings.settings;
        while (true)
        {
            yield return Wait.Seconds(1);
            for (var run = 0; run < settings.NumberOfTimesScaffolding1RunsBeforeScaffolding2; run++)
                yield return Wait.For(Hint(settings.delayBeforeMADoorScaffolding1, ShowBotsScaffolding1()));
            yield return Wait.For(Hint(settings.delayBeforeMADoorScaffolding2, ShowBotsScaffolding2()));
        }
    }

    Story Hint(float delay, Story show)
    {
        yield return Wait.Seconds(delay);
        yield return Wait.Until(CanShowScaffolding);
        // By itself, so that bots in the air finish their flight when the hints are stopped.
        var showing = StartRoutine(show);
        var cue = doorway.Object.Add(Cue.Hint());
        yield return showing;
        cue.Destroy();
    }

    Story ShowBotsScaffolding1()
    {
        SFX_TwoBotsBehindDoor.Play();
        var (from, to) = Chance.Value <= 0.5f ? (leftOfTheDoor, rightOfTheDoor) : (rightOfTheDoor, leftOfTheDoor);
        yield return Wait.All(FlyPast(Chance.Range(0.5f, 1)), FlyPast(0));

        Beat FlyPast(float delay)
        {
            var bot = GetBot(SmallBot, from.Random());
            bot.FacesLeft = from == rightOfTheDoor;
            bot.Play("walk");
            return bot.JumpTo(to.Random(), 0.4f, Chance.Range(2f, 5), hops: 4, local: true)
                .After(delay)
                .Then(bot.Object.Destroy);
        }
    }

    Story ShowBotsScaffolding2()
    {
        SFX_OneBotBehindDoor.Play();
        var bot = GetBot(BigBot, wings.Random());
        yield return bot.JumpTo(onThePath, 0.7f, 1, hops: 2, local: true);
        bot.Play("wave");
        yield return Wait.Seconds(1.4f);
        yield return bot.JumpTo(wings.Random(), 0.7f, 0.5f, local: true);
        bot.Object.Destroy();
    }

    Actor GetBot(float size, Vector2 at)
    {
        var bot = new Actor(Bots.Front) { Order = Doorway.VisitorOrder, HasShadow = false };
        return doorway.Opening.Put("Bot", bot.Wear(botColours.Random()), at).Sized(size);
    }
}
