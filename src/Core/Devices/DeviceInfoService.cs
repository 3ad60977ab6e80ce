/*
 * Divides the screen's pixels by its dots per inch and sorts the length of the resulting diagonal
 * into a screen type.
 */
using System.Diagnostics.CodeAnalysis;
using Mirolune.DeviceUtilities.Runtime.Data;

namespace Mirolune.DeviceUtilities.Runtime.Services;

/// <summary>Tells a phone from a tablet by the diagonal of its screen.</summary>
public sealed class DeviceInfoService
{
    const float BIG_SCREEN_DIAGONAL = 7.5f;

    [SuppressMessage("Performance", "CA1822", Justification = "It is found as a module.")]
    public ScreenType GetScreenType() => Classify(Screen.Size, Device.Dpi);

    public string GetScreenTypeStr() => $"{GetScreenType()}";

    /// <summary>
    /// At 240 dpi, 1200 by 1920 pixels are 5 by 8 inches, a diagonal of about 9.4 and so big. A
    /// size of zero gives Unknown.
    /// </summary>
    internal static ScreenType Classify(Vector2 pixels, float dpi) =>
        (pixels / dpi).Length() switch
        {
            >= BIG_SCREEN_DIAGONAL => ScreenType.BigScreen,
            > 0 => ScreenType.SmallScreen,
            _ => ScreenType.Unknown,
        };
}
