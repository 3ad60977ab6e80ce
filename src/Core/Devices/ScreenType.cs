namespace Mirolune.DeviceUtilities.Runtime.Data;

/// <summary>A phone's screen is small, a tablet's big.</summary>
public enum ScreenType
{
    Unknown,
    SmallScreen,
    BigScreen,
}
