namespace Corvanta.Look.Stage;

/// <summary>A value or a word at a moment, and how it is reached.</summary>
public readonly record struct MotionKey(float Time, float Value, string Word, char Ease);
