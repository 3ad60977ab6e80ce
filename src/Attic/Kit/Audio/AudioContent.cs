namespace Corvanta.Audio.Common;

/// <summary>How loud a named sound plays, and in which group of the mixer.</summary>
public record AudioContent(string name, float volume, string output);
