namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A clip, and how it is to be played.</summary>
public sealed record AudioContainer(SoundClip Clip, float Volume = 1, bool Loop = false);
