namespace Corvanta.AudioTool;

/// <summary>Something went wrong in what a sound set off.</summary>
public sealed class AudioToolException(string? message = null, Exception? cause = null) : Exception(message, cause);
