using Corvanta.Vadavizeza.EyeExercise;

namespace Corvanta;

/// <summary>Put into any scene, it asks for the eye exercises a second later.</summary>
public sealed class Testing : Component
{
    internal const float Depth = -5;

    internal static void LogDone() => Log.Info("EyeExercise done :::::::::::::::::::::::::::::::::");

    protected override void OnFirstFrame() => this.Invoke(() => EyeExercises.InitExercise(Depth, [], null, LogDone), 1);
}
