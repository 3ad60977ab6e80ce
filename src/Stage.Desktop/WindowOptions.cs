namespace Corvanta.Stage.Desktop;

/// <summary>The size is for a display of the usual density; a denser one gets as many more pixels.</summary>
public sealed record WindowOptions(string Title, int Width, int Height)
{
    /// <summary>
    /// Wherever there is a graphics card. Without one, OpenGL would be played by the processors, at twice the time and
    /// memory that they need to paint by themselves. CORVANTA_OPENGL=1 or 0 decides otherwise.
    /// </summary>
    public bool UsesOpenGl { get; } =
        Environment.GetEnvironmentVariable("CORVANTA_OPENGL") switch
        {
            "1" => true,
            "0" => false,
            _ => !OperatingSystem.IsLinux()
                || Path.Exists("/dev/dri")
                || Path.Exists("/dev/nvidiactl")
                || Path.Exists("/dev/dxg"),
        };

    /// <summary>Also where the processors play it, and whatever it has done before.</summary>
    public static bool InsistsOnOpenGl => Environment.GetEnvironmentVariable("CORVANTA_OPENGL") == "1";

    /// <summary>A PNG, for the title and the task bar.</summary>
    public string? Icon { get; init; }

    /// <summary>Each picture is shown between two of the display's, so that nothing tears.</summary>
    public bool WaitsForDisplay { get; init; } = true;
}
