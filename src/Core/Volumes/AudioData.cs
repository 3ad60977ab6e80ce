namespace Corvanta.Services.AudioData;

/// <summary>The volumes of all children who have played on this device.</summary>
public sealed class AudioData
{
    public List<ChildAudioData>? ChildAudioDatas { get; set; }
}

public sealed class ChildAudioData
{
    public string ChildId { get; set; } = "";

    public float SfxVolume { get; set; } = 1;

    public float MusicVolume { get; set; } = 1;
}
