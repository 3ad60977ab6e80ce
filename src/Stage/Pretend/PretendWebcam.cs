using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>A camera for runs without a room: it sees the same pictures over and over.</summary>
public sealed class PretendWebcam(params Texture[] pictures) : IDevices<ILiveView>
{
    const int PicturesASecond = 10;

    public bool IsPluggedIn { get; set; } = true;

    /// <summary>The system still asks whether it may be used.</summary>
    public bool IsAwaited { get; set; }

    /// <summary>Somebody sees through it.</summary>
    public bool IsOn { get; private set; }

    public IReadOnlyList<string> Names => IsPluggedIn ? ["Pretend camera"] : [];

    public ILiveView? Open(string name) => (IsOn = IsPluggedIn) ? new View(this, pictures) : null;

    sealed class View(PretendWebcam camera, Texture[] pictures) : ILiveView
    {
        readonly double openedAt = Clock.UnscaledTime;
        int shown = -1;

        public WebcamState State =>
            !camera.IsPluggedIn ? WebcamState.Lost
            : camera.IsAwaited ? WebcamState.Awaited
            : WebcamState.Clear;

        public bool IsUpsideDown => false;

        public Texture? Read()
        {
            var due = (int)((Clock.UnscaledTime - openedAt) * PicturesASecond) % pictures.Length;
            if (due == shown)
                return null;
            shown = due;
            return pictures[due].Copy(new SKRectI(0, 0, pictures[due].Width, pictures[due].Height));
        }

        public void Dispose() => camera.IsOn = false;
    }
}
