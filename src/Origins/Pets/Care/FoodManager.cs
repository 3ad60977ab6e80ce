using Corvanta.PetFoodInventory;
using Inventory = Corvanta.PetFoodInventory.PetFoodInventory;

namespace Corvanta.PetRoom;

/// <summary>Throws food to whoever is hungriest, or puts it into the child's hand. Three pieces lie about at a time, and no more.</summary>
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
        if (pieces.Count < MostPieces && room.FindHungryBunny().Count == 0)
            room.FindTooMuchFoodBunnies().ForEach(each => each.PlayTooMuchAnim());
        else if (TakeOut(bag) is { } piece)
        {
            Drop(piece, places.MaxBy(place => RoomAt(place, piece)));
            return true;
        }
        return false;
    }

    /// <summary>For the child's hand. None while enough lies about, or if the crate is empty.</summary>
    public FoodPiece? TakeOut(FoodBag bag)
    {
        if (pieces.Count >= MostPieces || !inventory.Spend(bag.FoodName))
            return null;
        var piece = new StageObject(bag.FoodName) { LocalPosition = bag.Object.Position }.Add(
            new FoodPiece(bag.FoodName, room)
        );
        pieces.Add(piece);
        return piece;
    }

    /// <summary>Over a bunny, it is given to that one. Elsewhere it falls on the lawn.</summary>
    public void LetGo(FoodPiece piece)
    {
        if (room.BunnyAt(piece.Here) is { } bunny && bunny.Accept(piece))
            room.Dialogue.NoteHelp();
        else
            Drop(piece, piece.Here);
    }

    /// <summary>The child carries it past: whoever is near and could eat runs after it.</summary>
    public void Tempt(FoodPiece piece)
    {
        if (piece.TakenBy != null)
            return;
        var near = room.FindHungryBunny().FindAll(bunny => bunny.IsFree && bunny.Meadow == piece.Meadow);
        near.MinBy(bunny => Vector2.Distance(bunny.Here, piece.Here))?.Serve(piece);
    }

    /// <summary>One that nobody has taken.</summary>
    public FoodPiece? FindNearestFood(Bunny bunny) =>
        pieces
            .Where(piece => piece.IsReady && (piece.TakenBy == null || piece.TakenBy == bunny))
            .MinBy(piece => Vector2.Distance(piece.Here, bunny.Here));

    public FoodPiece? GetSavedFoodPieceByType(string name) => pieces.Find(piece => piece.Name == name);

    public void OnDestroyFood(FoodPiece piece)
    {
        pieces.Remove(piece);
        piece.Object.Destroy();
    }

    public void ClearAway() => pieces.ToList().ForEach(OnDestroyFood);

    public static bool CheckIfMagicFood(string name) => FoodDB.IsMagical(name);

    // As far as the nearest of the others.
    float RoomAt(Vector2 place, FoodPiece piece) =>
        pieces
            .Where(other => other != piece)
            .Select(other => Vector2.Distance(other.Here, place))
            .DefaultIfEmpty()
            .Min();

    void Drop(FoodPiece piece, Vector2 place)
    {
        piece.FallTo(place);
        if (piece.TakenBy == null)
            room.FindNearestHungryBunny(place)?.Serve(piece);
        room.Dialogue.NoteHelp();
    }
}
