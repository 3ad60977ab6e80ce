namespace Corvanta.PetRoom;

/// <summary>A crate in the shed. A tap on it throws a piece of its food to the bunnies.</summary>
public sealed class FoodBag(int slot, PetManager room) : Component, IPressed
{
    const float Size = 0.78f;
    const int MostShown = 6;

    readonly List<SpriteRenderer> foods = [];
    readonly Cue cue = Cue.Tap(CueRole.Toy);

    public string FoodName => room.Food.Stock[slot].name;

    public bool IsEmpty => room.Food.Stock[slot].sprites == 0;

    /// <summary>It lies grey while nobody would take it.</summary>
    public void Refresh()
    {
        var colour = room.Food.IsEnough ? (Rgba)"#9F9F9F" : Rgba.White;
        foreach (var (number, food) in foods.Index())
        {
            food.Enabled = number < room.Food.Stock[slot].sprites;
            food.Colour = colour;
        }
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        room.Shed.KeepOpen();
        room.Dialogue.StopImmediately("ShedScaffolding");
        this.PunchTurn(6, 0.4f, vibrato: 6);
        room.Play(room.Food.Give(this) ? "FoodTap" : "BroomTap");
        room.Shed.Refresh();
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
