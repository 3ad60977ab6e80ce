using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Look;
using Corvanta.Look.Cast;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>The paper lantern that every kind of bot shows, and the states of its animator.</summary>
public static class BotFigure
{
    /// <summary>From its feet to the top of its curl, at scale 1.</summary>
    public const float Height = 1.55f;

    static readonly string[] shells = Bots.Colours.Split(' ');

    /// <summary>Of a bot that hides, is found and offers games.</summary>
    public static StateChart Searching { get; } =
        Chart(
                ("Idle1", "look-about"),
                ("Idle2", "titter"),
                ("Idle3", "sway"),
                ("Idle4", "bob"),
                ("Peek1", "peek-about"),
                ("Peek2", "peek-wave"),
                ("Peek3", "giggle"),
                ("Wiggle", "wiggle"),
                ("Land", "land"),
                ("Tap2", "cheer"),
                ("TapScale", "startle"),
                ("TapOnBot", "hello"),
                ("HesitantWalk_Full", "tiptoe"),
                ("Hesitant_Start", "wiggle"),
                ("Hesitant_End", "tiptoe"),
                ("OptionIdle", "offer"),
                ("OptionTapOnMe_1", "show-one"),
                ("OptionTapOnMe_2", "show-both"),
                ("AntennaUp", "curl-up"),
                ("AntennaDown", "curl-down"),
                ("Transition", "wind-up"),
                ("TransitionBack", "curl-down"),
                ("Success", "cheer"),
                ("RefuseRun", "leave"),
                ("EdgeScreen", "wave"),
                ("FlyLoop", "fly")
            )
            .State("GivesOptions", Clip("conjure"))
            .Then("OptionIdle")
            .State("RunLeft1", Clip("run"))
            .Entered(animator => animator.Object.Need<Actor>().FacesLeft = true)
            .Left(animator => animator.Object.Need<Actor>().FacesLeft = false)
            .State("RunRight1", Clip("run"));

    /// <summary>Of the puzzle bot: the same, but loose in its joints while it waits.</summary>
    public static StateChart Puzzled { get; } =
        Searching
            .States.Where(state => state.Name is not ("Idle1" or "Idle2" or "GivesOptions" or "RefuseRun"))
            .Aggregate(
                Chart(
                    ("Idle1", "fly"),
                    ("Idle2", "muddled"),
                    ("RefuseRun", "wave"),
                    ("PuzzleBotLeave", "leave"),
                    ("Motherboard_In", "curl-down"),
                    ("Motherboard_Running", "fly"),
                    ("Motherboard_Happy", "party"),
                    ("Motherboard_HappyIn", "dance")
                ),
                (chart, state) => chart.State(state.Name, state.Clip)
            )
            .State("GivesOptions", Clip("conjure"))
            .Then("OptionIdle");

    /// <summary>Of a rescued bot, in the pouch and at home.</summary>
    public static StateChart Collected { get; } =
        Chart(
            ("Bot_InsidePouchIdle-01", "look-about"),
            ("Bot_InsidePouchIdle-02", "titter"),
            ("Bot_InsidePouchIdle-03", "sway"),
            ("Bot_CelebrateIntroPouch-03", "party"),
            ("Bot_ExcitedCelebrated", "cheer"),
            ("Bot_Celebrate_01", "dance"),
            ("Bot_Celebrate_02", "wave"),
            ("Bot_Surprised", "surprise"),
            ("FC_HR_SlideIn", "arrive"),
            ("FC_MA_Laugh", "giggle"),
            ("FlyLoop", "fly")
        );

    public static Motion Clip(string motion) => Bots.Front.Clip(motion);

    /// <summary>Gives a bot the colour that goes with a number. A puzzle bot keeps its patches.</summary>
    public static void Paint(StageObject bot, int variant)
    {
        if (bot.Get<Bot>() is not { IsPuzzleBot: true } && bot.Get<MACollectableBot>() is not { IsPuzzleBot: true })
            bot.GetInChildren<Actor>(includeInactive: true)?.Wear(shells.Looped(variant));
    }

    /// <summary>The puzzle bot is put together from parts of others.</summary>
    internal static void Patch(Animator figure) =>
        figure
            .Object.Need<Actor>()
            .Wear("teal")
            .Wear("coral", on: "armR")
            .Wear("marigold", on: "curl")
            .Wear("lilac", on: "footL");

    /// <summary>Turns what stands on a bot's feet about its middle: so many times, clockwise.</summary>
    internal static Tween Somersault(StageObject figure, int turns, float seconds) =>
        Tween
            .Over(
                figure,
                seconds,
                share =>
                {
                    var (sin, cos) = float.SinCosPi(2 * turns * share);
                    figure.LocalAngle = -360 * turns * share % 360;
                    figure.LocalPosition = new Vector3(-sin, 1 - cos, 0) * Height / 2;
                }
            )
            .Eased(Ease.InOutSine);

    /// <summary>Makes an object a bot that sorts as one, with its feet on the object. It answers the animator.</summary>
    internal static Animator Build(StageObject bot, StateChart states, string speaker = "Bots")
    {
        bot.Add(new SortingGroup());
        return bot.Put("Figure", new Actor(Bots.Front)).SpeaksAs(speaker).Object.Add(new Animator(states));
    }

    static StateChart Chart(params (string State, string Motion)[] states) =>
        states.Aggregate(new StateChart(), (chart, each) => chart.State(each.State, Clip(each.Motion)));
}
