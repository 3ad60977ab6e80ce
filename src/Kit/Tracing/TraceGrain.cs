namespace Corvanta.PerfectTracingTool;

public enum TraceGrain
{
    /// <summary>Fine lines along the stroke.</summary>
    Paint,

    /// <summary>Threads across it.</summary>
    Thread,
}
