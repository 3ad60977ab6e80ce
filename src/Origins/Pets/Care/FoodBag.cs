using Corvanta.PetFoodInventory;

namespace Corvanta.PetRoom;

/// <summary>A crate in the shed. A tap on it throws a piece of its food to the bunnies; a finger can also carry one to somebody.</summary>
public sealed class FoodBag(int slot, PetManager room) : Component, IPressed, IClicked, IDragBegun, IDragged, IDragEnded
{
    const float Size = 0.78f;
    const int MostShown = 6;

    readonly List<SpriteRenderer> foods = [];
    readonly Cue cue = Cue.Tap(CueRole.Toy);
    readonly List<Pointer> fingers = [];
    FoodPiece? inHand;

    public string FoodName => room.Food.Stock[slot].name;

    public bool IsEmpty => room.Food.Stock[slot].sprites == 0;

    /// <summary>What is left of a portion lies in front, bitten. All is grey while nobody would take it.</summary>
    public void Refresh()
    {
        var portion = FoodDB.GetFoodByName(FoodName)?.Pieces ?? 1;
        var (whole, rest) = Math.DivRem(room.Food.Stock[slot].sprites, portion);
        var colour = room.Food.IsEnough ? (Rgba)"#9F9F9F" : Rgba.White;
        foreach (var (number, food) in foods.Index())
        {
            food.Enabled = number < whole + Math.Sign(rest);
            food.Sprite = Foods.Picture(FoodName, number == 0 && rest > 0 ? portion - rest : 0);
            food.Colour = colour;
        }
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        room.Shed.KeepOpen();
        this.PunchTurn(6, 0.4f, vibrato: 6);
        room.Play(room.Food.IsEnough ? "BroomTap" : "FoodTap");
    }

    void IClicked.OnClicked(Pointer pointer)
    {
        if (inHand == null && room.IsInGame)
            room.Food.Give(this);
        room.Shed.Refresh();
    }

    void IDragBegun.OnDragBegun(Pointer pointer)
    {
        // Small hands take it with thumb and finger.
        fingers.Add(pointer);
        if (fingers.Count > 1 || !room.IsInGame)
            return;
        inHand = room.Food.TakeOut(this);
        inHand?.PickUp();
        room.Shed.Refresh();
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        room.Shed.KeepOpen();
        if (pointer == fingers[0])
            inHand?.Follow(pointer.InWorld);
    }

    void IDragEnded.OnDragEnded(Pointer pointer)
    {
        fingers.Remove(pointer);
        if (fingers.Count > 0)
            return;
        inHand?.LetGo();
        inHand = null;
    }

    protected override void OnCreated()
    {
        Object.Put("Back", new SpriteRenderer(ShedDrawings.CrateBack));
        for (var number = 0; number < MostShown; number++)
        {
            var (row, column) = Math.DivRem(number, 3);
            var place = new Vector2((column - 1) * 0.27f + row * 0.1f - 0.05f, 0.5f + row * 0.16f);
            var food = new SpriteRenderer(Foods.Picture(FoodName)) { Order = 2 - row };
            foods.Add(Object.Put(FoodName, food, place).Sized(Size));
            food.Object.LocalAngle = (1 - column) * 14 + row * 7;
        }
        Object.Put("Front", new SpriteRenderer(ShedDrawings.Crate) { Order = 3 });
        Object.Add(new BoxCollider(1.22f, 1.36f) { Offset = new(0, 0.55f) });
        Object.Add(cue);
    }

    protected override void Update() =>
        cue.Role = room.IsFoodWanted && !room.Food.IsEnough ? CueRole.Wanted : CueRole.Toy;
}
