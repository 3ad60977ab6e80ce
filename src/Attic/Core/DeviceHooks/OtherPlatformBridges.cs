namespace Corvanta.Core;

// Bridges to the services of another kind of device. On this one there is nothing on the other side.

public sealed class iAdIOSBridge : Component;

public sealed class MRUtilityiOSBridge : Component;

public sealed class iPhoneSpeaker : Component
{
    /// <summary>Sound comes from the speaker here anyway.</summary>
    public static void ForceToSpeaker() { }
}
