/*
 * Builds the three rooms side by side on one strip and wires up what a tap in them does. Cast
 * makes the back button, then the rig that carries the rooms, then the rooms themselves, and last
 * the event check. Play then runs that check; if no event comes of it, rig.Begin wakes the opening
 * room and lets the child move on. Doors turn the strip through rig.GoTo, while other exits load
 * another scene, and both wait for rig.IsAtRest.
 */
using Corvannta.HQ;
using Corvanta.HQ.Memories;
using Corvanta.Look.Widgets;
using Corvanta.MapRoom;
using Corvanta.PetRoom;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.ProgressionSystem.LostCompass;
using Corvanta.Zadarid.MiniMission;
using Corvanta.Zadarid.Passport;
using static Corvanta.Core.LoadSceneWithCanvasFading;
using Key = Corvanta.ProgressionSystem.LostCompass.Key;
using Rooms = Corvanta.HQ.HQRotationController.Scene;

namespace Corvanta.HQ;

/// <summary>The travellers' home: a room, to its left the garden where the key hangs, and to its right the maps.</summary>
/// <param name="first">Opens there, instead of where the child has been last.</param>
[Scene("HQ-3in1")]
[Scene("HQ")]
[Scene("HQ KeyHanger", Rooms.KeyHanger)]
[Scene("HQ MapRoom", Rooms.MapRoom)]
[NeedsTraveller(5)]
public sealed class HeadquartersScene(Rooms first) : Room
{
    /// <summary>
    /// PutMemories centres its pictures with 1.5f and treats places 0 and 3 as the ends, so those
    /// numbers change along with this one.
    /// </summary>
    const int MemoriesOnTheLine = 4;
    const int LevelOfTheGarland = 3;

    /// <summary>
    /// This one stands in the middle room and is the one the rig sends off before the strip turns;
    /// the garden has its own.
    /// </summary>
    readonly PellixInHQ pellix = new();
    readonly PellixInHQ pellixAtKey = new();
    readonly PetInHQ pet = new();
    readonly HQVodoInterface vodo = new();
    readonly Key key = new(KeyBitLevelInfo.Usual);
    readonly List<HQThing> things = [];
    /// <summary>
    /// Works out the opening room when the scene is constructed, and the rig does so again on its
    /// first frame. Both must reach the same room, or the sheet of the visible one would be among
    /// those put off.
    /// </summary>
    readonly Later nextDoor = new(SheetsNextDoor(first));
    HQRotationController rig = null!;
    ProgressEventCheckHandler check = null!;
    HQBackButton back = null!;

    public HeadquartersScene()
        : this(Rooms.None) { }

    /// <summary>
    /// The sheets in nextDoor are taken out of the list and nextDoor itself goes in front. The rig
    /// waits for nextDoor.IsThere before it turns the strip.
    /// </summary>
    protected override IEnumerable<Asset> Needs => AllThatIsThere.Except(nextDoor.Sheets).Prepend(nextDoor);

    static IEnumerable<Asset> AllThatIsThere =>
        [
            HQScenery.Sheet,
            KeyHangerScenery.Sheet,
            Memory.Sheet,
            Widget.Kit,
            .. HQRotationController.Needs,
            .. PellixInHQ.Needs,
            .. HQVodoInterface.Needs,
            .. PetInHQ.Needs,
            .. GlassKey.Needs,
            .. ZoreCollectionEventView.Needs,
            .. MapRoomHandler.Needs,
        ];

    protected override void Cast()
    {
        // The globe has cameras of its own.
        Put("Camera", new Camera { Layers = 1 << Object.Layer }).Object.Tag = Camera.MainTag;
        Put("Volumes", new ChildsVolumes());
        back = HQBackButton.PutOn(Put("Back button", new Canvas { Order = PlayedGame.ButtonsOrder }));
        // Must come before Furnish, which hangs each room on rig.Object and registers it with the
        // rig.
        rig = Put("Rig", new HQRotationController(back, pellix, nextDoor) { First = first });
        Furnish(Rooms.KeyHanger, PutKeyHanger);
        Furnish(Rooms.MapRoom, room => MapRoomHandler.PutIn(room, back));
        Furnish(Rooms.HQ, PutRoom);
        // IsManual leaves the start to Play. Until rig.Begin is called from here, IsAtRest stays
        // false and the doors do not react.
        check = Put(
            "Event check",
            new ProgressEventCheckHandler
            {
                IsManual = true,
                ZoreCollectionEventView = Put("Zore", new ZoreCollectionEventView()),
                OnResumeWithoutEvent = { rig.Begin },
            }
        );
    }

    // The first points of all, and a full bit of the key, lead away from here.
    protected override Story Play()
    {
        // The rig chooses its room in OnFirstFrame. If Begin came earlier, the current room would
        // still be None, for which no controllers are registered, and the lookup would throw.
        yield return Wait.Frame;
        yield return Wait.For(check.CheckNow());
    }

    // Nobody sees them before the strip turns.
    static IEnumerable<Sheet> SheetsNextDoor(Rooms first)
    {
        // Memory.Sheet goes with the middle room, since the washing line hangs there.
        var (room, key, map) = (HQScenery.Sheet, KeyHangerScenery.Sheet, MapRoomScenery.Sheet);
        return HQRotationController.WhereItOpens(first) switch
        {
            Rooms.KeyHanger => [room, Memory.Sheet, map],
            Rooms.MapRoom => [room, Memory.Sheet, key],
            _ => [map, key],
        };
    }

    void Furnish(Rooms room, Action<StageObject> furnish)
    {
        // The map room stands at x = 16, and the rig moves to -16 to bring it to the middle.
        var place = new StageObject($"{room}", rig.Object)
        {
            LocalPosition = new Vector3(HQRotationController.PlaceOf(room), 0),
        };
        furnish(place);
        // Add lists the controllers that are in the room at this moment, so the room has to be
        // furnished first.
        rig.Add(room, place);
    }

    void PutRoom(StageObject room)
    {
        room.Put("Wall", new SpriteRenderer(HQScenery.Room), Screen.Spot(0, 0));
        PutThing(
                room,
                NextIdea.Flight,
                HQScenery.MapDoor,
                (0, 2, 2.8f, 4),
                () => rig.GoTo(Rooms.MapRoom),
                isFixed: true
            )
            .Put("Globe", new SpriteRenderer(HQScenery.Globe), HQScenery.GlobeInMapDoor);
        var keyDoor = PutThing(
            room,
            "Key door",
            HQScenery.KeyDoor,
            (0, 2, 2.8f, 4),
            () => rig.GoTo(Rooms.KeyHanger),
            isFixed: true
        );
        keyDoor.Put("Thread", new SpriteRenderer(HQScenery.KeyThread), HQScenery.KeyInKeyDoor);
        // A second, small key, apart from the one in the garden; the director gets it below.
        var keyInDoorway = keyDoor.Put("Key", new Key(KeyBitLevelInfo.Usual), HQScenery.KeyInKeyDoor).Sized(0.3f);
        PutMemories(PutThing(room, "Memories", HQScenery.Memories, (0, 0, 7, 2), Leading("Memories"), isFixed: true));
        var table = PutThing(room, "Vodo", HQScenery.Table, (0, 1.3f, 2.8f, 2.8f), vodo.Tap, role: CueRole.Toy);
        table.Put("Figure", vodo).Object.LocalScale = new Vector3(1.36f, 1.36f, 1);
        PutThing(room, NextIdea.Ticket, HQScenery.Passport, (0.2f, 0.3f, 1.2f, 1), Leading(PassportScene.SceneName))
            .Add(new SpriteRenderer(Mission.Next == null ? HQScenery.PassportSprite : HQScenery.PassportWithTicket));
        PutThing(room, "Easel", HQScenery.Easel, (0, 1.5f, 2.2f, 3.2f), Leading("ArtAppWorldMenu"))
            .Add(new SpriteRenderer(HQScenery.EaselSprite));
        PutThing(room, "Books", HQScenery.Books, (0, 0.6f, 2, 1.3f), Leading("GameStoryBook"))
            .Add(new SpriteRenderer(HQScenery.BooksSprite));
        PutThing(room, "Basket", HQScenery.Basket, (0, 1.2f, 2.4f, 2.5f), VisitPets).Add(pet);
        room.Put("Garland", new SpriteRenderer(HQScenery.Garland), Screen.Spot(960, 100))
            .Object.Add(new HQEnableBasedOnProgression(LevelOfTheGarland));
        room.Put("Valance", new SpriteRenderer(HQScenery.Valance), Screen.Spot(0, 0));
        room.Put("Pellix", pellix, HQScenery.Pellix).Sized(0.8f);
        // Comes last, when things holds all that PutThing has added.
        room.Put("Director", new HQController(pellix, pet, keyInDoorway, things));
    }

    StageObject PutThing(
        StageObject room,
        string name,
        Vector2 place,
        (float X, float Y, float Width, float Height) area,
        Action tapped,
        bool isFixed = false,
        CueRole role = CueRole.Exit
    )
    {
        var thing = new HQThing(tapped)
        {
            Area = Box.Around(new(area.X, area.Y), new(area.Width, area.Height)),
            IsFixed = isFixed,
            Role = role,
        };
        things.Add(thing);
        return room.Put(name, thing, place).Object;
    }

    // The newest ones, and one that is still to come.
    static void PutMemories(StageObject line)
    {
        // With 6 told, first is 3: the line shows 3, 4 and 5, and 6 as locked. With none told all
        // four are locked, and with all told the last four show. Clamp throws if there are fewer
        // than four memories.
        var open = Memory.CountTold;
        var first = Math.Clamp(open - MemoriesOnTheLine + 1, 0, Memory.All.Count - MemoriesOnTheLine);
        line.Put("Line", new SpriteRenderer(HQScenery.WashingLine));
        for (var place = 0; place < MemoriesOnTheLine; place++)
        {
            var memory = Memory.All[first + place];
            var picture = first + place < open ? memory.Picture : Memory.Locked;
            line.Put(
                memory.Scene,
                new SpriteRenderer(picture),
                new Vector2((place - 1.5f) * 1.78f, place is 0 or 3 ? 0 : -0.26f)
            ).Object.LocalScale = new Vector3(0.9f, 0.9f, 1);
        }
    }

    void PutKeyHanger(StageObject room)
    {
        room.Put("Garden", new KeyHangerHedge(), Screen.Spot(0, 0));
        var door = room.Put("Door", new KeyHangerDoor(), KeyHangerScenery.Door);
        door.Object.Add(new BoxCollider(2.6f, 4) { Offset = new(0, 2) });
        door.Object.Add(new Tappable { Role = CueRole.Toy })
            .Tapped.Add(() =>
            {
                door.Rattle();
                pellixAtKey.Remark("Little door");
            });
        room.Put(
            "Ribbon",
            new SpriteRenderer(KeyHangerScenery.Ribbon),
            KeyHangerScenery.Key + KeyHangerScenery.RibbonAbove
        );
        room.Put("Key", key, KeyHangerScenery.Key);
        room.Put("Pellix", pellixAtKey, KeyHangerScenery.Pellix).Sized(0.8f);
        // GlassKey builds on the sections and blanks of the key, so the key is put into the room
        // before.
        room.Put("Controller", new KeyHangerController(key.Object.Add(new GlassKey(key)), pellixAtKey, back));
    }

    /// <summary>
    /// IsAtRest is read at the tap, not when the action is made, so taps during a turn do nothing.
    /// </summary>
    Action Leading(string scene) =>
        () =>
        {
            if (rig.IsAtRest)
                LoadNextSceneWithCanvasFade(scene, BLUE);
        };

    void VisitPets()
    {
        pet.JumpDown();
        // While the strip moves, the loader is not even asked and Pellix says nothing; he remarks
        // only when it returns false.
        if (rig.IsAtRest && !PetRoomSceneLoader.LoadSceneIfBunniesAreAvailable())
            pellix.Remark("Shy bunny");
    }
}
