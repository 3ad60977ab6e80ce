/*
 * Picks bunnies by what they need, for food, water and cleaning up, out of the list that the rest
 * of the class fills.
 */
namespace Corvanta.PetRoom;

// Who wants something most.
public sealed partial class PetManager
{
    /// <summary>The hungriest first: those who want something or, if nobody does, all who could eat.</summary>
    public List<Bunny> FindHungryBunny() =>
        Needy(bunny => !bunny.Status.IsTooMuchFood && !bunny.HoldsFood, bunny => bunny.Status.HungerLevel);

    public Bunny? FindNearestHungryBunny(Vector2 place) => Nearest(FindHungryBunny(), place);

    public Bunny? FindNearestThirstyBunny(Vector2 place) =>
        Nearest(Needy(bunny => !bunny.Status.IsTooMuchWater, bunny => bunny.Status.ThirstLevel), place);

    public List<Bunny> FindTooMuchFoodBunnies() => bunnies.FindAll(bunny => bunny.Status.IsTooMuchFood);

    public List<Bunny> FindTooMuchWaterBunnies() => bunnies.FindAll(bunny => bunny.Status.IsTooMuchWater);

    /// <summary>
    /// One on the pile's own lawn comes first, however far off, since false sorts before true;
    /// distance decides only after that. Null if nobody is free.
    /// </summary>
    internal Bunny? NearestTo(PoopController pile) =>
        bunnies
            .Where(bunny => !bunny.IsBusy && !bunny.IsBelow && !bunny.IsHome && !bunny.IsAsleep && !bunny.HoldsFood)
            .OrderBy(bunny => bunny.Meadow != pile.Meadow)
            .ThenBy(bunny => Vector2.Distance(bunny.Here, pile.Here))
            .FirstOrDefault();

    static Bunny? Nearest(List<Bunny> candidates, Vector2 place) =>
        candidates.MinBy(bunny => Vector2.Distance(bunny.Here, place) * bunny.Meadow.Index);

    /// <summary>
    /// A level below zero is a want, and the lowest comes first. Levels 3, -2 and -5 give -5, -2;
    /// levels 3 and 1 give 1, 3. Empty if nobody qualifies.
    /// </summary>
    List<Bunny> Needy(Predicate<Bunny> isCandidate, Func<Bunny, float> level)
    {
        var candidates = bunnies.FindAll(bunny => isCandidate(bunny) && !bunny.IsHome).OrderBy(level).ToList();
        return candidates.FindAll(bunny => level(bunny) < 0) is [_, ..] needy ? needy : candidates;
    }
}
