using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Corvanta.Stage;

/// <summary>
/// The machine as the game's rules see it. They were made for a tablet, so every desktop answers as one: ten inches,
/// lying still, without a buzzer or a keyboard on the screen.
/// </summary>
public static class Device
{
    public const string Platform = "Android";
    public const string Manufacturer = "Desktop";
    public const float ScreenInches = 10;
    public const bool CanVibrate = false;
    public const bool ShowsKeyboard = false;

    /// <summary>Somebody asked to see a page or folder, or to write a letter; the window hands it to the system.</summary>
    public static event Action<Uri> LinkOpened
    {
        add => Theatre.Keep<State>().LinkOpened += value;
        remove => Theatre.Keep<State>().LinkOpened -= value;
    }

    public static string Model => $"{Manufacturer} {RuntimeInformation.OSArchitecture}";

    public static string SystemVersion => RuntimeInformation.OSDescription;

    /// <summary>Three numbers, as in "3.0.0".</summary>
    public static string AppVersion { get; } = typeof(Device).Assembly.GetName().Version!.ToString(3);

    /// <summary>Virtual pixels to the inch.</summary>
    public static float Dpi => Screen.Size.Length() / ScreenInches;

    public static Vector3 Tilt => Vector3.Zero;

    /// <summary>Keeps the screen from going to sleep; otherwise the system decides.</summary>
    public static bool StaysAwake
    {
        get => Theatre.Keep<State>().StaysAwake;
        set => Theatre.Keep<State>().StaysAwake = value;
    }

    /// <summary>Whether the machine is on any network. The back end inside the game needs none.</summary>
    public static bool IsOnNetwork => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>
    /// Random, made at the first use: it tells nothing about the machine or the family. Where the state folder was copied to,
    /// it is another one.
    /// </summary>
    public static string Id
    {
        get
        {
            if (!Settings.Has(IdKey))
                Settings.SetText(IdKey, Guid.NewGuid().ToString("N"));
            return Settings.GetText(IdKey);
        }
    }

    static string IdKey => $"DeviceId {Environment.MachineName} {Folders.Settings}";

    /// <summary>Only pages and letters: an address from a server must not start a program.</summary>
    public static void OpenLink(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme is "http" or "https" or "mailto")
            Guard.Raise(Theatre.Keep<State>().LinkOpened, link);
        else
            Log.Warning($"\"{address}\" is no link that can be opened.");
    }

    /// <summary>A PDF, in the system's own reader, from where it can be printed.</summary>
    public static void OpenPage(string path)
    {
        if (Directory.Exists(path) || (path.EndsWith(".pdf") && File.Exists(path)))
            Guard.Raise(Theatre.Keep<State>().LinkOpened, new Uri(Path.GetFullPath(path)));
        else
            Log.Warning("The page that was to be shown is not there.");
    }

    sealed class State
    {
        public Action<Uri>? LinkOpened { get; set; }
        public bool StaysAwake { get; set; }
    }
}
