/*
 * Records the actions of a flow state machine as text and replays them into a second machine.
 * Usher writes what it enters and hears into one list, which the recorded and the replayed Usher
 * share, so the two runs can be compared. The replay creates its objects from the type names in
 * the text, and must refuse a type that does not belong to the flow.
 */
using Mirolune.AppFlow.Impl;
using Mirolune.AppFlow.Impl.Serialization;

namespace Corvanta.Attic.Tests;

public sealed class AppFlowExportTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly AppFlowFSM flow = new();

    /// <summary>
    /// Static, because the replayed Usher is built from text and cannot be handed a list.
    /// </summary>
    static List<string> Calls => Theatre.Keep<List<string>>();

    public void Dispose() => show.Dispose();

    [Fact]
    public void An_export_replays_into_another_machine()
    {
        flow.AddController(new Usher { Name = "Ada", Bell = () => { } }, new Foyer());
        flow.SwitchState(new Foyer());
        flow.TriggerEvent(new Gong());
        // Copied before the list is cleared, since the replay fills the same one.
        var first = Calls.ToList();
        var export = flow.ExportActions();
        Calls.Clear();

        using var other = new AppFlowFSM();
        AppFlowActionRunner.ExecuteActions(other, export);

        Assert.Equal(["Ada enters Foyer", "Ada hears Gong"], first);
        // "Ada" can only come from the text here, so the export carries the properties of a
        // controller.
        Assert.Equal(first, Calls);
        Assert.Equal(export, other.ExportActions());
        Assert.Matches("\"TimeStamp\": \"2027-.*Z\"", export);
    }

    [Fact]
    public void A_replay_builds_nothing_but_the_flow_s_own_classes()
    {
        flow.SwitchState(new Foyer());
        flow.SwitchState(new Stalls());
        var forged = flow.ExportActions()
            .Replace(typeof(Stalls).AssemblyQualifiedName!, typeof(MemoryStream).AssemblyQualifiedName);

        using var other = new AppFlowFSM();
        Assert.Throws<FormatException>(() => AppFlowActionRunner.ExecuteActions(other, forged));
        // The switch to Foyer before the forged entry is valid, yet it has not been carried out
        // either.
        Assert.Null(other.CurrentState);
    }

    sealed class Foyer : IAppFlowState;

    sealed class Stalls : IAppFlowState;

    sealed class Gong : IAppFlowEvent;

    sealed class Usher : IAppFlowStateController
    {
        public string Name { get; init; } = "";

        /// <summary>No text can hold it.</summary>
        public Action? Bell { get; init; }

        public void Enter(IAppFlowState? state) => Calls.Add($"{Name} enters {state?.GetType().Name}");

        public void Exit(IAppFlowState? state) { }

        public void OnEventReceived(IAppFlowEvent? flowEvent) => Calls.Add($"{Name} hears {flowEvent?.GetType().Name}");
    }
}
