using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Stage;
using Corvanta.Look.Worlds;

namespace Corvanta.Show;

/// <summary>Looks for faults that are easy to make and hard to see.</summary>
public static class Checks
{
    /// <summary>Prints every fault. Returns 1 if there is any.</summary>
    public static int Run()
    {
        var faults = Motion.Faults(CastParade.All).ToList();
        faults.AddRange(AreaSheets.Check());
        faults.AddRange(AreaSheets.CheckBake());
        faults.AddRange(WorldCheck.Run().Faults);
        faults.ForEach(Console.WriteLine);
        Console.WriteLine($"{faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    }
}
