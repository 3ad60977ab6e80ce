using System.Reflection;
using System.Runtime.CompilerServices;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Compiles the curriculum on a worker while its tables load. Left to the first offer, that costs several frames.</summary>
static class WarmUp
{
    const BindingFlags Declared =
        BindingFlags.DeclaredOnly
        | BindingFlags.Public
        | BindingFlags.NonPublic
        | BindingFlags.Instance
        | BindingFlags.Static;

    static bool isCompiled;

    public static Task Start() => Task.WhenAll(Workers.Run(CompileMethods), Workers.Run(WriteRecords));

    static void CompileMethods()
    {
        // Once is enough for all theatres of a process.
        if (Interlocked.Exchange(ref isCompiled, true))
            return;
        var methods = typeof(WarmUp)
            .Assembly.GetTypes()
            .Where(type => type.Namespace == typeof(WarmUp).Namespace)
            .SelectMany(type => type.GetMethods(Declared));
        foreach (
            var method in methods.Where(method => method.GetMethodBody() != null && !method.ContainsGenericParameters)
        )
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }

    static void WriteRecords()
    {
        var progress = new VadavizezasProgressionData();
        var flow = progress.CurriculumProgression;
        flow.CurriculumState.LastPickedGamesData.Add(new());
        flow.SkippedCompetencies.Add("", 0);
        flow.BlacklistGames.BlacklistGamesData.Add(new());
        flow.GamesPlayed.GamesPlayed.Add(new());
        GeneralJson.Write(progress);
        RecordJson.Write(progress);
        new Pupil().Restore(new Pupil { User = new() }.Snapshot());
    }
}
