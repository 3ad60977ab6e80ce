namespace Corvanta.Services.AudioData;

/// <summary>How loud the playing child likes music and effects. Both are 1 at first, and while no child plays.</summary>
public interface IAudioDataService
{
    float GetSfxVolume();

    float GetMusicVolume();

    void SetMusicVolume(float volume);

    void SetSfxVolume(float volume);
}
