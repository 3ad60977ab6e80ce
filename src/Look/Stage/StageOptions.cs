namespace Corvanta.Look.Stage;

/// <summary>
/// How to run a scene. Seconds 0 = until the window is closed. Strip and Shot are files for twelve moments or the
/// last moment; the scene then runs in even steps, however slow the machine is.
/// </summary>
public sealed record StageOptions(
    int Width = 1280,
    int Height = 720,
    float Seconds = 0,
    string Strip = "",
    string Shot = "",
    bool VSync = true
)
{
    /// <summary>Pictures are being taken.</summary>
    public bool Filming => Strip != "" || Shot != "";
}
