namespace Corvanta.Stage;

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

    /// <summary>The system asks its own question first, or nobody plays.</summary>
    Awaited,

    /// <summary>The system lets the game see nothing.</summary>
    Forbidden,

    /// <summary>The camera has been pulled out.</summary>
    Lost,
}

/// <summary>The way to the child's picture.</summary>
public sealed class Webcam : Sense<Webcam, ILiveView>
{
    public const string PermissionSetting = "CameraPermission";

    private protected override string PermissionKey => PermissionSetting;

    /// <summary>Opens the last one, which is what was plugged in for it. None without permission or without a camera.</summary>
    public static ILiveView? Open() => Hold(new Eye());

    sealed class Eye() : Held(static names => names[^1]), ILiveView
    {
        public WebcamState State => Device?.State ?? (IsResting ? WebcamState.Awaited : WebcamState.Lost);

        // That of the picture that is still shown.
        public bool IsUpsideDown { get; private set; }

        public Texture? Read()
        {
            if (Device?.Read() is not { } picture)
                return null;
            IsUpsideDown = Device.IsUpsideDown;
            return picture;
        }

        // The system's question takes the focus from the window, and would go with the camera.
        public override void Rest()
        {
            if (State != WebcamState.Awaited)
                base.Rest();
        }
    }
}
