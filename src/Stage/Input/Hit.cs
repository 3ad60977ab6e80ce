namespace Corvanta.Stage;

/// <summary>What a ray has met, and how far from its start.</summary>
public readonly record struct Hit(StageObject Object, float Distance = 0);
