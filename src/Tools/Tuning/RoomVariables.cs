/*
 * Puts a VariablesDebugger on the stage while a certain room is the scene, and takes it away when
 * another is loaded. The two BuiltIn properties give a room and a way to its record to GroupFor,
 * whose template creates this component. Show does the work, both for the scene already there and
 * for later ones.
 */
using Corvanta.Dovodizudud;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Widgets;
using Corvanta.MissionArea;
using Mirolune.DebugToolkit.Runtime.Data;
using Mirolune.DebugToolkit.Runtime.Impl;

namespace Corvanta.Tools;

/// <summary>Opens the variables of a room whenever the child is in it.</summary>
sealed class RoomVariables(string room, Func<object> record) : Component
{
    StageObject? panel;

    [BuiltIn("Home room variables")]
    public static DebugToolSettings HomeRoom => GroupFor(HomeRoomScene.SceneName, () => HomeRoomSettings.Usual);

    // Each visit has a record of its own.
    [BuiltIn("Mission area variables")]
    public static DebugToolSettings MissionArea =>
        GroupFor(MissionAreaManager.SceneName, () => Find.First<MissionAreaManager>()!.VariableSettings);

    protected override void OnEnabled() => Scenes.Loaded += Show;

    /// <summary>
    /// The room may have been loaded before this component began to listen. Should both calls come,
    /// Show removes the first panel.
    /// </summary>
    protected override void OnFirstFrame() => Show(Scenes.Active);

    protected override void OnDisabled() => Scenes.Loaded -= Show;

    static DebugToolSettings GroupFor(string room, Func<object> record)
    {
        var template = new Template(room, made => made.Add(new RoomVariables(room, record)), Widget.Kit);
        return new(
            [new TemplateDebugTool($"{room} variables", template)],
            new(matchAny: true, new StringDebugContextData(room))
        );
    }

    void Show(Scene scene)
    {
        panel.OrNone()?.Destroy();
        // The record is asked for here and not earlier, because the mission area's manager can be
        // found only once its scene is there. The name built from the room also names the save
        // file.
        if (scene.Name == room)
            panel = Object.Put("Variables", new VariablesDebugger($"{room}Variables", record())).Object;
    }
}
