namespace Corvanta.Services.AudioData;

/// <summary>A line as it is spoken in one accent.</summary>
public sealed record AccentAudioData(string Accent, SoundClip AudioClip);
