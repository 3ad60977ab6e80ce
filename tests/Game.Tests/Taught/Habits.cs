using System.Collections.Concurrent;
using System.Reflection;

namespace Corvanta.Game.Tests;

static class Habits
{
    // Some ask in every frame.
    static readonly ConcurrentDictionary<Type, HashSet<Habit>> known = new();

    public static bool Has(this Type storyboard, Habit habit) =>
        known
            .GetOrAdd(
                storyboard,
                static type => [.. type.GetCustomAttributes<HabitsAttribute>().SelectMany(each => each.Habits)]
            )
            .Contains(habit);

    public static bool Has(this PlayedGame game, Habit habit) => game.GetType().Has(habit);
}
