namespace Corvanta.PetRoom;

/// <summary>Which bunnies a child has. A kind is a number in the order of <see cref="PetBunnies.All"/>.</summary>
public static class BunnyList
{
    /// <summary>The playing child's setting that says, with 1, that the newest bunny has just been caught, and is to be shown to the others.</summary>
    public static string CATCH_NEW_PET => nameof(CATCH_NEW_PET) + Constants.USER_CHILD_PROFILE_ID;

    public static int Count => PetBunny.Names.Length;

    /// <summary>The child's newest one, which may still hide.</summary>
    public static int LatestCaught => PetSaveManager.LoadPetSaveData().ListBunnyType.FirstOrDefault();

    /// <summary>The kind that the child is given next. None if it has them all.</summary>
    public static int? Next => NextOf(PetSaveManager.LoadPetSaveData());

    /// <summary>The child has that many bunnies now, and the newest is to be caught.</summary>
    public static void SetBunnyToCatchForLevel(int level)
    {
        if (level > Count)
        {
            Log.Warning($"There are no {level} kinds of bunnies to give, only {Count}.");
            return;
        }
        var pets = PetSaveManager.LoadPetSaveData();
        var kinds = pets.ListBunnyType;
        kinds.RemoveRange(0, Math.Clamp(kinds.Count - level, 0, kinds.Count));
        while (kinds.Count < level)
        {
            kinds.Insert(0, NextOf(pets)!.Value);
            pets.NextBunnyType = Chance.Range(0, Count);
        }
        pets.AvailableBunnies = kinds.Count;
        pets.IsItTimeToCatchBunny = true;
        PetSaveManager.SavePetUserData(pets);
    }

    static int? NextOf(PetSaveData pets) =>
        Enumerable
            .Range(pets.NextBunnyType, Count)
            .Select(kind => (int?)(kind % Count))
            .FirstOrDefault(kind => !pets.ListBunnyType.Contains(kind!.Value));
}
