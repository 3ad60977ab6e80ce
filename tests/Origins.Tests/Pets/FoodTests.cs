using Corvanta.Origins.Tests.Children;
using Inventory = Corvanta.PetFoodInventory.PetFoodInventory;

namespace Corvanta.Origins.Tests.Pets;

public sealed class FoodTests : ClassicTest
{
    [Fact]
    public void An_empty_crate_first_takes_something_else_and_a_full_one_nothing()
    {
        var shed = Inventory.Filled();
        Assert.Equal(8, shed.Entries.Count);
        Assert.False(shed.GiveFood("Carrot"));
        Assert.True(shed.Spend("Carrot"));
        Assert.True(shed.GiveFood("Carrot"));

        while (shed.Spend("Peas")) { }
        Assert.False(shed.GiveFood("Peas"));
        Assert.Equal(0, Inventory.Load().Entries[5].sprites);
    }

    [Fact]
    public void Crates_hold_so_many_foods_of_each_type_and_one_that_is_magical()
    {
        var shed = Inventory.Empty();
        string[] taken = [.. Foods.Where(shed.GiveFood)];
        Assert.Equal(Foods, taken);
        Assert.All(shed.Entries, entry => Assert.Equal((1, 6), (entry.sprites, entry.stack_limit)));
    }

    static string[] Foods => [.. PetFoodInventory.FoodDB.All.Select(food => food.Name)];
}
