namespace Corvanta.Game.Tests;

/// <summary>Hears where the guide breaks off without being interrupted by the child.</summary>
sealed class Sentences
{
    // A voice that gives way to another fades for a moment.
    const float LeftOut = 0.25f;

    SoundClip? line;
    float said;
    bool isTouched;

    public List<string> Faults { get; } = [];

    public void Listen(Guide guide)
    {
        var voice = guide.Object.Need<SoundSource>();
        if (line != null && !voice.IsPlaying && !isTouched && said < line.Length - LeftOut)
            Faults.Add($"At {Clock.Time:0.0} s {line.Name} breaks off after {said:0.0} s.");
        line = voice.IsPlaying ? voice.Clip : null;
        isTouched = line != null && (isTouched || Input.IsPressed);
        said = voice.Time;
    }
}
