namespace Corvanta.Stage;

/// <summary>Where cameras come from: the machine, or a test.</summary>
public interface IWebcams
{
    IReadOnlyList<string> Names { get; }

    /// <summary>None if it cannot be opened.</summary>
    ILiveView? Open(string name);
}

/// <summary>An open camera. Disposing of it closes it.</summary>
public interface ILiveView : IDisposable
{
    WebcamState State { get; }

    /// <summary>It is held so that its pictures stand on their heads.</summary>
    bool IsUpsideDown { get; }

    /// <summary>A new texture of what it sees, which belongs to the caller; none if that is no newer than the last.</summary>
    Texture? Read();
}

public enum WebcamState
{
    Clear,

    /// <summary>The system asks its own question first.</summary>
    Awaited,

    /// <summary>The system lets the game see nothing.</summary>
    Forbidden,

    /// <summary>The camera has been pulled out.</summary>
    Lost,
}

/// <summary>The way to the child's picture. It stays shut until a grown-up has allowed it.</summary>
public static class Webcam
{
    const string PermissionKey = "CameraPermission";

    public static IWebcams? Source
    {
        get => Theatre.Keep<State>().Source;
        set => Theatre.Keep<State>().Source = value;
    }

    /// <summary>Empty on a machine without one.</summary>
    public static IReadOnlyList<string> Names => Source?.Names ?? [];

    /// <inheritdoc cref="Microphone.Permission"/>
    public static Permission Permission
    {
        get => (Permission)Settings.GetInt(PermissionKey);
        set => Settings.SetInt(PermissionKey, (int)value);
    }

    /// <summary>Opens the last one, which is what was plugged in for it. None without permission or without a camera.</summary>
    public static ILiveView? Open() =>
        Permission == Permission.Granted && Names is [.., var last] ? Source!.Open(last) : null;

    sealed class State
    {
        public IWebcams? Source { get; set; }
    }
}
