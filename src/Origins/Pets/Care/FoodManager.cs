using Corvanta.PetFoodInventory;
using Inventory = Corvanta.PetFoodInventory.PetFoodInventory;

namespace Corvanta.PetRoom;

/// <summary>Throws food to whoever is hungriest. Three pieces lie about at a time, and no more.</summary>
public sealed class FoodManager(PetManager room) : Component
{
    const int MostPieces = 3;

    static readonly Vector2[] places = [Screen.Spot(420, 1126), Screen.Spot(700, 1148), Screen.Spot(960, 1118)];

    readonly List<FoodPiece> pieces = [];
    readonly Inventory inventory = Inventory.Filled();

    public IReadOnlyList<Inventory.Food> Stock => inventory.Entries;

    /// <summary>Nobody would take more now.</summary>
    public bool IsEnough => pieces.Count >= MostPieces || room.FindHungryBunny().Count == 0;

    /// <summary>False if nothing came out.</summary>
    public bool Give(FoodBag bag)
    {
        if (pieces.Count >= MostPieces)
            return false;
        if (room.FindNearestHungryBunny(places[0]) is not { } bunny)
        {
            room.FindTooMuchFoodBunnies().ForEach(each => each.PlayTooMuchAnim());
            return false;
        }
        if (!inventory.Spend(bag.FoodName))
            return false;
        var place = Array.Find(places, each => !pieces.Exists(piece => piece.Here == each));
        var piece = new StageObject(bag.FoodName) { LocalPosition = bag.Object.Position }.Add(
            new FoodPiece(bag.FoodName)
        );
        pieces.Add(piece);
        piece.StartRoutine(piece.FallTo(place));
        bunny.Serve(piece);
        room.Dialogue.NoteHelp();
        return true;
    }

    /// <summary>One that nobody has taken.</summary>
    public FoodPiece? FindNearestFood(Bunny bunny) =>
        pieces
            .Where(piece => piece.IsReady && (piece.TakenBy == null || piece.TakenBy == bunny))
            .MinBy(piece => Vector2.Distance(piece.Here, bunny.Here));

    public void OnDestroyFood(FoodPiece piece)
    {
        pieces.Remove(piece);
        piece.Object.Destroy();
    }

    public void ClearAway() => pieces.ToList().ForEach(OnDestroyFood);

    public static bool CheckIfMagicFood(string name) => FoodDB.IsMagical(name);
}
