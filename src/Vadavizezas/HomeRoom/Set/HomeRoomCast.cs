using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;
using static Corvanta.Look.Screens.HomeRoomScenery;
using Scenery = Corvanta.Look.Screens.HomeRoomScenery;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Builds the room and knows no story: every scene that plays there begins with this.</summary>
public static class HomeRoomCast
{
    const float RobinsSize = 1.04f;

    public static Asset[] Needs =>
        [
            Scenery.Sheet,
            Look.Screens.FeatureScenery.Sheet,
            Look.Screens.CupboardScenery.Sheet,
            SimpleClock.Sounds,
            Robin.Front,
            Widget.Kit,
            FUEHand.Template,
            .. Doorway.Needs,
            .. ScatterbotCollectionHandler.Needs,
            .. PaperCover.Needs,
            .. AudioObject.Needs,
        ];

    public static HomeRoomBindings PutOn(StageObject stage, HomeRoomSettings settings)
    {
        var room = new StageObject("Room", stage) { IsOn = false };
        var camera = room.Put("Camera", new Camera());
        camera.Object.LocalPosition = new Vector3(0, 0, -10);
        var rug = PutScenery(room);
        var table = RobinsTable.PutIn(room);
        var robin = PutRobin(room, table, settings);
        var doorway = Doorway.PutIn(room);
        var framing = stage.Add(new HomeRoomCameraController(camera));
        var transition = stage.Add(new HomeRoomSceneTransition(stage.Put("Cover", new PaperCover(Colour.Teal))));
        var bindings = new HomeRoomBindings
        {
            settings = settings,
            Room = room,
            homeRoomCamera = camera,
            cameraController = framing,
            sceneTransitionHandler = transition,
            backButtons = PutBackButtons(room),
            robinHandler = robin,
            pellixIdleController = stage.Add(new HomeRoomPellixIdleController(robin.robinAnimator, settings)),
            TableAnimator = table,
            Rug = rug,
            featureHandler = stage.Add(new HomeRoomFeatureHandler(settings)),
            missionAreaDoorHandler = stage.Add(new HRMissionAreaDoorHandler(doorway)),
            HrMissionAreaPreview = stage.Add(new HRMissionAreaPreview(doorway)),
            scatterbotCollectionHandler = stage.Add(new ScatterbotCollectionHandler(room, robin)),
            scaffoldingHandler = stage.Add(new HomeroomScaffoldingHandler()),
        };
        PutFeatures(bindings);
        return stage.Add(bindings);
    }

    /// <summary>Answers the rug.</summary>
    static StageObject PutScenery(StageObject room)
    {
        room.PutSprite("Wall", Wall, Corner, Depth.Wall);
        room.PutSprite("View", View, WindowCentre, Depth.View);
        room.PutSprite("Curtains", Curtains, WindowCentre, Depth.Curtains).Puffs();
        RobinsHammock.PutIn(room);
        room.PutSprite("Blocks", Blocks, BlocksFoot, Depth.Floor).Swings(push: 150, TapBlocks);
        PutHook(room, LampHook)
            .PutSprite("Lamp", Lamp, default, Depth.Floor)
            .With(new BoxCollider { Size = new(1.5f, 1.3f), Offset = new(0, -1.9f) })
            .Swings(push: 120, TapLamp);
        room.PutSprite("Leaves", Leaves, Corner, Depth.Frame);
        room.PutSprite("Valance", Valance, Corner, Depth.Frame);
        return room.PutSprite("Rug", Rug, RugCentre, Depth.Rug).Puffs();
    }

    /// <summary>What hangs on it is never quite still.</summary>
    static StageObject PutHook(StageObject room, Vector2 at)
    {
        var hook = new StageObject("Hook", room) { LocalPosition = new Vector3(at, 0), LocalAngle = -1.2f };
        hook.TurnTo(1.2f, 2.6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        return hook;
    }

    static void PutFeatures(HomeRoomBindings bindings)
    {
        bindings.featureHandler.blackBoardFeature = ChalkboardCast.PutIn(bindings);
        bindings.featureHandler.clockCalendarFeature = CupboardCast.PutIn(bindings);
        bindings.environmentHandler = HomeRoomEnvironmentHandler.PutIn(bindings);
    }

    // He comes up through the table top: nothing of him shows below it.
    static PellixRobinHandler PutRobin(StageObject room, Animator table, HomeRoomSettings settings)
    {
        var aboveTheTable = new Box(new(-4, -0.08f), new(4, 6));
        var hatch = room.Put(
            "Hatch",
            new SortingGroup { Order = Depth.Robin, Clip = aboveTheTable },
            TableTop + new Vector2(0, 0.07f)
        );
        var figure = hatch.Object.Put("Robin", new Actor(Robin.Front).SpeaksAs("Robin")).Sized(RobinsSize).Object;
        var animator = figure.Add(new Animator(RobinMoves.Chart));
        figure.Add(new BoxCollider { Size = new(2.2f, 3.7f), Offset = new(0, 1.85f) });
        hatch.Object.IsOn = false;
        return room.Parent!.Add(
            new PellixRobinHandler(settings)
            {
                robinParent = hatch.Object,
                robinAnimator = animator,
                interactable = figure.Add(new RoomInteractable { tapFeedback = figure }),
                tableInteractable = table.Object.Need<RoomInteractable>(),
                PellixRobinDialogueSync = figure.Add(new PellixRobinDialogueSync(animator)),
            }
        );
    }

    static HRWorldSpaceBackButtonController PutBackButtons(StageObject room)
    {
        var canvas = room.Put("Buttons", new Canvas { Order = Depth.Buttons });
        var corner = Canvas.Spot(104, 104);
        var leave = canvas.PutRoundButton(Sign.Family, corner, Colour.Teal);
        var close = canvas.PutRoundButton(Sign.Back, corner, Colour.Coral, CueRole.Wanted);
        (leave.Object.IsOn, close.Object.IsOn) = (false, false);
        leave.TakesEscape = close.TakesEscape = true;
        return room.Add(new HRWorldSpaceBackButtonController(leave, close));
    }

    public static SpriteRenderer PutSprite(
        this StageObject parent,
        string name,
        Sprite sprite,
        Vector2 at,
        int order
    ) => parent.Put(name, new SpriteRenderer(sprite) { Order = order }, at);

    // Whatever a child touches answers.
    static StageObject Puffs(this SpriteRenderer cloth)
    {
        cloth.Object.Add(new RoomInteractable { tapFeedback = cloth.Object });
        return cloth.Object;
    }

    static void Swings(this SpriteRenderer prop, float push, HomeroomAudioDB.NAME sound)
    {
        var spring = prop.Object.Add(new Springy());
        prop.Object.Add(new RoomInteractable { TapNameSFX = sound }).OnTouch += () => spring.Nudge(push);
    }
}
