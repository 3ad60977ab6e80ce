/*
 * Checks in which order the state machine calls its controllers and views. Each Usher writes what
 * it is told into the shared list Calls, then runs an optional action, through which a test can
 * switch the state in the middle of a switch. The tests compare the whole list, so a missing,
 * extra or misplaced call shows.
 */
using Mirolune.AppFlow.Impl;

namespace Corvanta.Core.Tests;

public sealed class AppFlowTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly AppFlowFSM flow = new();

    static List<string> Calls => Theatre.Keep<List<string>>();

    public void Dispose() => show.Dispose();

    /// <summary>
    /// An empty list of states means all states, and "all" is called first although it was added
    /// last. The switch made by "hasty" runs to its end before the outer one resumes, so "slow" is
    /// told to exit Foyer without having entered it, and its entry is then left out.
    /// </summary>
    [Fact]
    public void Controllers_of_all_states_come_first_and_a_switch_from_inside_leaves_the_rest_out()
    {
        flow.AddController(new Usher { Name = "hasty", Entered = () => flow.SwitchState(new Stalls()) }, new Foyer());
        flow.AddController(new Usher { Name = "slow" }, new Foyer());
        flow.AddController(new Usher { Name = "all" }, []);

        flow.SwitchState(new Foyer());

        Assert.Equal(
            [
                "all exits ",
                "all enters Foyer",
                "hasty enters Foyer",
                "all exits Foyer",
                "hasty exits Foyer",
                "slow exits Foyer",
                "all enters Stalls",
            ],
            Calls
        );
        Assert.Equal(typeof(Stalls), flow.CurrentState);
    }

    /// <summary>
    /// The refusal leaves the state at Foyer, and the machine must not go on believing that it is
    /// exiting.
    /// </summary>
    [Fact]
    public void A_switch_from_inside_an_exit_is_refused_and_the_machine_works_on()
    {
        var usher = new Usher { Exited = () => flow.SwitchState(new Foyer()) };
        flow.AddController(usher, new Foyer());
        flow.SwitchState(new Foyer());

        var refusal = Assert.Throws<InvalidOperationException>(() => flow.SwitchState(new Stalls()));

        Assert.Equal(
            ("Cannot change state while exiting another", typeof(Foyer)),
            (refusal.Message, flow.CurrentState)
        );
        // A new Foyer is enough to find the registration, because states are matched by their
        // type.
        flow.RemoveController(usher, new Foyer());
        flow.SwitchState(new Stalls());
        Assert.Equal(typeof(Stalls), flow.CurrentState);
    }

    /// <summary>
    /// The second visit brings its own controller, which takes the place of the first: "old" is not
    /// entered again. The view hears of Foyer after the controller has entered.
    /// </summary>
    [Fact]
    public void Coming_by_again_enters_one_controller_and_then_tells_the_views()
    {
        using var main = new AppFlowEMBService();
        using var views = new StateViewRegistry();
        views.AddViewForState(new Usher { Name = "view" }, typeof(Foyer));

        MainFlow.SwitchTo(new Foyer(), new Usher { Name = "old" });
        MainFlow.SwitchTo(new Stalls());
        MainFlow.SwitchTo(new Foyer(), new Usher { Name = "new" });

        Assert.Equal(
            ["old enters Foyer", "view sees Foyer", "old exits Foyer", "new enters Foyer", "view sees Foyer"],
            Calls
        );
    }

    sealed class Foyer : IAppFlowState;

    sealed class Stalls : IAppFlowState;

    sealed class Usher : IAppFlowStateController, IStateView
    {
        public string Name { get; init; } = "";
        public Action? Entered { get; init; }
        public Action? Exited { get; init; }

        public void Enter(IAppFlowState? state) => Note("enters", state, Entered);

        public void Exit(IAppFlowState? state) => Note("exits", state, Exited);

        public void OnEventReceived(IAppFlowEvent? flowEvent) => Note("hears", flowEvent);

        public void OnStateChange(IAppFlowState state) => Note("sees", state);

        /// <summary>
        /// Notes the call before running the action, so that whatever a nested switch adds comes
        /// after it. A null state leaves the entry ending in a space, as in "all exits ".
        /// </summary>
        void Note(string verb, object? what, Action? then = null)
        {
            Calls.Add($"{Name} {verb} {what?.GetType().Name}");
            then?.Invoke();
        }
    }
}
