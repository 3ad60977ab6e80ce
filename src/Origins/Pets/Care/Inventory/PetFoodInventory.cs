using Corvanta.PetRoom;

namespace Corvanta.PetFoodInventory;

/// <summary>What lies in the crates of the shed. All children of the device share it, and each visit finds it full.</summary>
public sealed class PetFoodInventory
{
    const int Crates = 8;

    static string Path => Folders.Inside(Folders.Data, "PetFoodInventoryDebug.json");

    readonly Inventory inventory;

    PetFoodInventory(Inventory inventory) => this.inventory = inventory;

    /// <summary>In the order of the crates.</summary>
    public IReadOnlyList<Food> Entries => inventory.petFood;

    /// <summary>For whom it has to last.</summary>
    public static int Bunnies => PetSaveManager.LoadPetSaveData().AvailableBunnies;

    /// <summary>As a visit begins.</summary>
    public static PetFoodInventory Filled()
    {
        var filled = new PetFoodInventory(new());
        filled.inventory.petFood.AddRange(FoodDB.All.Take(Crates).Select(food => Full(food, food.StackLimit)));
        filled.Save();
        return filled;
    }

    public static PetFoodInventory Empty()
    {
        var empty = new PetFoodInventory(new());
        empty.Save();
        return empty;
    }

    /// <summary>As it was left; empty if there is none.</summary>
    public static PetFoodInventory Load() => new(Files.Read(Path, RecordJson.Read<Inventory>) ?? new());

    /// <summary>False if there is none left.</summary>
    public bool Spend(string name)
    {
        if (Find(name) is not { sprites: > 0 } entry)
            return false;
        entry.sprites--;
        Save();
        return true;
    }

    /// <summary>One more unit, if there is room. An empty crate first takes something else.</summary>
    public bool GiveFood(string name)
    {
        var food = FoodDB.GetFoodByName(name) ?? throw new ArgumentException($"There is no food \"{name}\".");
        if (Find(name) is { } entry)
        {
            if (entry.sprites == 0 || entry.sprites + food.Pieces > entry.stack_limit)
                return false;
            entry.sprites += food.Pieces;
        }
        else if (!TryPutIntoCrate(food))
            return false;
        Save();
        return true;
    }

    static Food Full(FoodDB.Food food, int units) => new(food.Name, food.Pieces * units, food.Pieces * food.StackLimit);

    bool TryPutIntoCrate(FoodDB.Food food)
    {
        var entries = inventory.petFood;
        if (entries.Count < Crates)
        {
            if (!FoodDB.CanGiveThisType(food, entries))
                return false;
            entries.Add(Full(food, 1));
            return true;
        }
        var empty = entries.FindIndex(entry => entry.sprites == 0);
        if (empty < 0 || !FoodDB.CanGiveThisType(food, entries.Where(entry => entry.sprites > 0)))
            return false;
        entries[empty] = Full(food, 1);
        return true;
    }

    Food? Find(string name) => inventory.petFood.Find(entry => entry.name == name);

    void Save() => Files.Save(Path, RecordJson.Write(inventory)).Forget();

    public sealed class Food(string name, int sprites, int stack_limit)
    {
        public Food()
            : this("", 0, 0) { }

        public string name = name;

        /// <summary>Pieces that are left.</summary>
        public int sprites = sprites;

        public int stack_limit = stack_limit;
    }

    public sealed class Inventory
    {
        public int numberOfBunnies = 1;
        public List<Food> petFood = [];
    }
}
