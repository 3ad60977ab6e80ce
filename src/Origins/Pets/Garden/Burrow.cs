namespace Corvanta.PetRoom;

/// <summary>A door behind a lawn. At night there is light behind it, and whoever lives there is seen asleep.</summary>
/// <param name="isInWall">Else it has a mound of its own.</param>
public sealed class Burrow(Meadow meadow, bool isInWall) : Component, IPressed
{
    const float SleeperSize = 0.62f;

    // The second lies half on the first.
    static readonly Vector2[] places = [new(0.06f, 0.15f), new(-0.36f, 0.42f), new(0.38f, 0.46f), new(0, 0.62f)];

    readonly List<SpriteRenderer> sleepers = [];
    readonly SpriteRenderer door = new(GardenScenery.Door);
    readonly SpriteRenderer mound = new(GardenScenery.Mound);
    StageObject inside = null!;

    public Vector2 Here => Object.Position.AsVector2();

    /// <summary>For the rest of the night.</summary>
    public void TakeIn(Bunny bunny)
    {
        door.Sprite = GardenScenery.LitDoor;
        var place = places[Math.Min(sleepers.Count, places.Length - 1)];
        var sleeper = new SpriteRenderer(PetBunnies.Asleep[bunny.Kind])
        {
            Masking = Masking.Inside,
            Order = -sleepers.Count,
        };
        sleepers.Add(inside.Put(bunny.Name, sleeper, place).Sized(SleeperSize));
        sleeper.ScaleYTo(SleeperSize * 1.07f, Chance.Range(1.2f, 1.7f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    /// <summary>Night falls, but not on the light in the door.</summary>
    public void Darken(Rgba colour, float seconds)
    {
        if (!isInWall)
            mound.TintTo(colour, seconds);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        if (sleepers.Count == 0)
        {
            pointer.Sparkle();
            return;
        }
        sleepers.ForEach(sleeper => sleeper.PunchTurn(4, 0.6f, vibrato: 5));
        Find.First<PetManager>()?.Play("BunnySleep");
    }

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(meadow.Size, meadow.Size, 1);
        Object.Add(new SortingGroup { Order = meadow.OrderBehind });
        if (!isInWall)
            Object.Put("Mound", mound);
        Object.Put("Door", door);
        inside = Object.Put("Inside", new SortingGroup { Order = 1 }).Object;
        inside.Put("Opening", new Mask(GardenScenery.Opening));
        Object.Add(new BoxCollider(1.5f, 1.1f) { Offset = new(0, 0.5f) });
    }
}
