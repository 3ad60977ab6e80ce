using Corvanta.Origins.Tests.Children;
using Corvanta.PetRoom;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.ProgressionSystem.Schema;

namespace Corvanta.Origins.Tests.Pets;

public sealed class BunnyListTests : ClassicTest
{
    static PetSaveData Pets => PetSaveManager.LoadPetSaveData();

    [Fact]
    public void A_bunny_that_a_child_is_given_is_kept_and_waits_to_be_caught()
    {
        LoadChild();
        Give(1);
        Assert.Equal([0], Pets.ListBunnyType);
        Assert.True(PetSaveManager.IsItTimeToCatchBunny());

        Give(2);
        var next = BunnyList.Next;
        Give(3);
        var three = Pets.ListBunnyType.ToArray();
        Assert.Equal(next, three[0]);
        Assert.Equal(3, three.Distinct().Count());
        Assert.Equal((0, three[0]), (three[^1], BunnyList.LatestCaught));

        Give(BunnyList.Count + 1);
        Assert.Equal(three, Pets.ListBunnyType);

        PetSaveManager.SetTimeToCatchBunny(false);
        Give(2);
        Assert.Equal(three[1..], Pets.ListBunnyType);
        Assert.Equal((2, true), (Pets.AvailableBunnies, Pets.IsItTimeToCatchBunny));

        LoadChild(1);
        Assert.Empty(Pets.ListBunnyType);
    }

    static void Give(int level) => LevelUp.ProcessRewards([Reward.Pet(level)]);
}
