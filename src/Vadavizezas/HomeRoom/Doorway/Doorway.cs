using Corvanta.Look.Cast;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The door to the mission area as a thing of paper: a frame that folds up, and a leaf that slides into the floor.</summary>
public sealed class Doorway : Component
{
    public const string SlideUp = "DoorSlideUp";
    public const string SlideDown = "DoorSlideDown";
    public const string Open = "DoorSlideDownIdle";

    /// <summary>Within the opening: the picture of the next area, then whoever flies by, then the leaf.</summary>
    public const int PreviewOrder = 1;
    public const int VisitorOrder = 2;

    const int LeafOrder = 3;
    const float Sunk = -5.3f;
    const float SignAway = 3;

    static readonly StateChart leaf = new StateChart()
        .State(new KeyedClip("Shut").Y((0, 0)))
        .State(new KeyedClip(SlideDown).Y((0, 0), (0.15f, 0.1f), (0.7f, Sunk)))
        .Then(Open)
        .State(new KeyedClip(Open).Y((0, Sunk)))
        .Triggered(new KeyedClip(SlideUp).Y((0, Sunk), (0.7f, Sunk), (1.15f, 0), (1.25f, -0.2f), (1.35f, 0)));

    StageObject sign = null!;

    public static Asset[] Needs => [DoorwayScenery.Sheet, Bots.Front];

    /// <summary>The middle of the opening, from the threshold.</summary>
    public static Vector2 Middle => new(0, DoorwayScenery.Size.Y / 2);

    /// <summary>What is put below it shows only through the door.</summary>
    public StageObject Opening { get; private init; } = null!;

    public Animator Leaf { get; private init; } = null!;

    public Particles Glow { get; private init; } = null!;

    public BoxCollider Reach { get; } =
        new()
        {
            Size = DoorwayScenery.Size * 1.15f,
            Offset = Middle,
            Enabled = false,
        };

    public RoomInteractable Interactable { get; } = new() { Role = CueRole.Wanted, Enabled = false };

    public static Doorway PutIn(StageObject room)
    {
        var door = room.Put("Door Parent", new SortingGroup { Order = Depth.Door }, DoorwayScenery.Threshold).Object;
        // Square, with its corners behind the frame. A mask would be the dearest thing in the room.
        var gap = new Box(new(-DoorwayScenery.Size.X / 2, 0), new(DoorwayScenery.Size.X / 2, DoorwayScenery.Size.Y));
        var opening = new StageObject("Opening", door.Put("Gap", new SortingGroup { Clip = gap }).Object);
        opening.PutSprite("Outside", DoorwayScenery.Outside, default, 0);
        var leafPaper = opening.PutSprite("Leaf", DoorwayScenery.Leaf, default, LeafOrder);
        door.PutSprite("Frame", DoorwayScenery.Frame, default, 1);
        var sparkles = ParticleKind.Sparkles with { Area = DoorwayScenery.Size * 1.1f };
        var doorway = new Doorway
        {
            Opening = opening,
            Leaf = leafPaper.Object.Add(new Animator(leaf)),
            Glow = door.Put("Glow", new Particles(sparkles) { Order = 2 }, Middle),
            sign = room.PutSprite("Sign", DoorwayScenery.Sign, DoorwayScenery.SignHook, Depth.Door - 1).Object,
        };
        doorway.Interactable.tapFeedback = opening;
        doorway.Interactable.InteractionScale = 1.04f;
        door.Add(doorway.Reach);
        door.Add(doorway.Interactable);
        (door.IsOn, doorway.sign.IsOn) = (false, false);
        return door.Add(doorway);
    }

    public void Stand() => (Object.IsOn, sign.IsOn) = (true, true);

    /// <summary>The frame folds up from the floor, and its sign drops on two threads.</summary>
    public Beat FoldUp()
    {
        Stand();
        Object.LocalScale = new Vector3(1, 0.02f, 1);
        sign.LocalPosition += new Vector3(0, SignAway, 0);
        sign.MoveTo(DoorwayScenery.SignHook, 0.5f).After(0.3f).Eased(Ease.OutBack).Then(sign.PunchTurn(4, 0.9f, 4));
        Particles.Burst(ParticleKind.Dust, DoorwayScenery.Threshold);
        return Object.ScaleYTo(1, 0.6f).Eased(Ease.OutBack);
    }

    /// <summary>Swells once, as a hint.</summary>
    public Beat Pulse() =>
        Object.ScaleTo(1.1f, 0.25f).Eased(Ease.Linear).Then(Object.ScaleTo(1, 0.25f).Eased(Ease.Linear));
}
