/*
 * Puts a tappable bot on a berth and takes it from sitting up to lying asleep. PutInto builds the
 * actor with its collider, animator and this component. A press then runs GoToSleep, adds to the
 * bedtime handler's count and raises the tap event, and the release raises the lift event.
 * GoToSleep can also be called from outside, which tucks the bot in without counting it or raising
 * an event. The static events keep their subscribers in one State under Theatre.Keep, so the bots
 * share them.
 */
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;

namespace Corvanta.Vadavizeza.TimeOut;

/// <summary>A bot that sits up in bed until it is pressed.</summary>
public sealed class BotTucking : InteractableObject
{
    const float SitsUp = 0.26f;

    static readonly StateChart chart = new StateChart()
        .State("Awake")
        .On("Tuckin", to: "sleep", blend: 0.4f)
        .State(Bots.Front.Clip("sleep"));

    readonly Vector2 pillow;

    BotTucking(Vector2 pillow) => (this.pillow, Draggable, Role) = (pillow, false, CueRole.Wanted);

    public static event Action? OnBotTapInTimeOut
    {
        add => Theatre.Keep<State>().Tapped += value;
        remove => Theatre.Keep<State>().Tapped -= value;
    }

    public static event Action? OnBotTapLiftInTimeOut
    {
        add => Theatre.Keep<State>().Lifted += value;
        remove => Theatre.Keep<State>().Lifted -= value;
    }

    public bool IsAsleep { get; private set; }

    public Actor Actor => Object.Need<Actor>();

    /// <summary>It slides under the blanket, and cannot be touched again.</summary>
    public void GoToSleep()
    {
        (IsAsleep, Actor.Pin("body").Need<BoxCollider>().Enabled) = (true, false);
        // Fidgeting may have left the eyes turned to a random spot.
        Actor.Gaze = default;
        Actor.Play("sleep");
        Object.Need<Animator>().Fire("Tuckin");
        this.MoveTo(pillow, 0.45f).Eased(Ease.InOutBack);
    }

    internal static BotTucking PutInto(StageObject room, Berth berth)
    {
        var pillow = Screen.Spot(berth.X, berth.Y);
        // Starts 0.26 above the pillow; GoToSleep later moves it down onto the pillow itself.
        var actor = room.Put("Bot", new Actor(Bots.Front) { HasShadow = false }, pillow + new Vector2(0, SitsUp));
        actor.Wear(berth.Shell).Object.LocalScale *= berth.Size;
        actor.Pin("hat").Put("Cap", new SpriteRenderer(BedtimeScenery.Caps[berth.Cap]));
        // So low that a finger which was slower than its hop still finds it.
        actor.Pin("body").Add(new BoxCollider { Size = new(1.5f, 2.5f), Offset = new(0, 0.3f) });
        actor.Object.Add(new Animator(chart));
        return actor.Object.Add(new BotTucking(pillow));
    }

    protected override void OnStartPointerDown()
    {
        GoToSleep();
        // Counted before the lift is raised, because the lift's handler reads the count to choose
        // how long to wait.
        HomeRoomTimeOutHandler.NO_OF_BOT_TAPPED++;
        Theatre.Keep<State>().Tapped?.Invoke();
    }

    protected override void OnStartPointerUp() => Theatre.Keep<State>().Lifted?.Invoke();

    /// <summary>
    /// A broken-off hold counts as a lift. The tap has stopped the bedtime routine, and only the
    /// lift starts it again.
    /// </summary>
    protected override void OnHoldInterrupted() => OnStartPointerUp();

    sealed class State
    {
        public Action? Tapped { get; set; }
        public Action? Lifted { get; set; }
    }
}
