namespace Corvanta.Stage;

public interface IRecording : IDisposable
{
    /// <summary>Takes what has been heard since the last call, mono at <see cref="Microphone.Rate"/>; answers how much.</summary>
    int Read(Span<float> samples);
}

/// <summary>The way to the child's voice.</summary>
public sealed class Microphone : Sense<Microphone, IRecording>
{
    public const string PermissionSetting = "MicrophonePermission";
    public const int Rate = 16000;

    private protected override string PermissionKey => PermissionSetting;

    /// <summary>Opens the named microphone, or the first. None without permission or without a microphone.</summary>
    public static IRecording? Listen(string? name = null) => Hold(new Ear(names => name ?? names[0]));

    sealed class Ear(Func<IReadOnlyList<string>, string> choose) : Held(choose), IRecording
    {
        public int Read(Span<float> samples) => Device?.Read(samples) ?? 0;
    }
}
