namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// One front of the temple. Through its door one sees what is behind, and whoever comes nearer is there: the next front
/// has grown to the size of this one.
/// </summary>
/// <param name="number">Counted from 0. Each has a crest and a light of its own; behind the last one is the party.</param>
/// <param name="ground">Answers a finger that lands beside everything.</param>
sealed class Temple(int number, Component ground) : Component
{
    const float SizeWhenGone = 2.5f;

    static readonly Rgba[] lights = ["#FFFFFF", "#FFE3CC", "#D9C6EE"];

    readonly SpriteRenderer left = new(TempleParts.Slab) { Order = 1 };
    readonly SpriteRenderer right = new(TempleParts.Slab) { Order = 1, FlipX = true };

    bool IsParty => number == TempleParts.Doors;

    /// <summary>Small, in the door of the one before it.</summary>
    public void WaitInDoor()
    {
        Object.Position = new Vector3(TempleParts.DoorMiddle * (1 + TempleParts.SizeInDoor), 0);
        Object.LocalScale = new Vector3(TempleParts.SizeInDoor, TempleParts.SizeInDoor, 1);
    }

    public Beat Open(float seconds) =>
        Wait.All(
            left.MoveBy(new Vector2(-TempleParts.SlabWidth, 0), seconds).Eased(Ease.InOutSine),
            right.MoveBy(new Vector2(TempleParts.SlabWidth, 0), seconds).Eased(Ease.InOutSine)
        );

    /// <summary>The child is led through.</summary>
    public void PassBy(float seconds)
    {
        // In step with the next one, so that this always fills the door.
        this.MoveTo(Vector2.Zero, seconds).Eased(Ease.InOutSine);
        this.ScaleTo(1 / TempleParts.SizeInDoor, seconds)
            .Eased(Ease.InOutSine)
            .Then(this.ScaleTo(SizeWhenGone, 0.4f).Eased(Ease.InQuad))
            .Then(Object.Destroy);
    }

    public Beat ComeNear(float seconds) =>
        Wait.All(
            this.MoveTo(TempleParts.DoorMiddle, seconds).Eased(Ease.InOutSine),
            this.ScaleTo(1, seconds).Eased(Ease.InOutSine)
        );

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = -10 * (number + 1), Colour = IsParty ? Rgba.White : lights[number] });
        Object
            .Put(
                "Front",
                new SpriteRenderer(IsParty ? PartyParts.Scenery : TempleParts.Front) { Order = 2 },
                Own(TempleParts.Corner)
            )
            .With(ground);
        if (IsParty)
            return;
        Object.Put("Left slab", left, Own(TempleParts.LeftSlab));
        Object.Put("Right slab", right, Own(TempleParts.RightSlab));
        Object.Put("Crest", new SpriteRenderer(TempleParts.Crests[number]) { Order = 3 }, Own(TempleParts.Crest));
    }

    static Vector2 Own(Vector2 place) => place - TempleParts.DoorMiddle;
}
