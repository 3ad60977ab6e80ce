namespace Corvanta.Stage;

/// <summary>Where microphones come from: the machine, or a test.</summary>
public interface IMicrophones
{
    IReadOnlyList<string> Names { get; }

    /// <summary>None if it cannot be opened.</summary>
    IRecording? Open(string name);
}

/// <summary>An open microphone. Disposing of it closes it.</summary>
public interface IRecording : IDisposable
{
    /// <summary>Takes what has been heard since the last call, mono at <see cref="Microphone.Rate"/>; answers how much.</summary>
    int Read(Span<float> samples);
}

public enum Permission
{
    NotAsked,
    Granted,
    Refused,
    RefusedForGood,
}

/// <summary>The way to the child's voice. It stays shut until a grown-up has allowed it.</summary>
public static class Microphone
{
    public const int Rate = 16000;

    const string PermissionKey = "MicrophonePermission";

    public static IMicrophones? Source
    {
        get => Theatre.Keep<State>().Source;
        set => Theatre.Keep<State>().Source = value;
    }

    /// <summary>Empty on a machine without one.</summary>
    public static IReadOnlyList<string> Names => Source?.Names ?? [];

    /// <summary>The grown-up's last answer, kept between runs. Whoever shows the question sets it.</summary>
    public static Permission Permission
    {
        get => (Permission)Settings.GetInt(PermissionKey);
        set => Settings.SetInt(PermissionKey, (int)value);
    }

    /// <summary>Opens the named microphone, or the first. None without permission or without a microphone.</summary>
    public static IRecording? Listen(string? name = null) =>
        Permission == Permission.Granted && Names is [var first, ..] ? Source!.Open(name ?? first) : null;

    sealed class State
    {
        public IMicrophones? Source { get; set; }
    }
}
