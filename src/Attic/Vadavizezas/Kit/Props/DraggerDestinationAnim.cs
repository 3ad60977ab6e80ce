namespace Corvanta.PerfectTracingTool;

/// <summary>Marks the object at which a traced stroke ends.</summary>
public sealed class DraggerDestinationAnim : Component;
