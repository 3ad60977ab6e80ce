using Corvanta.MicPermission;

namespace Corvanta.Core;

/// <summary>
/// What a grown-up has answered for microphone and camera counts for its own family. It leaves with the login, so that the
/// next family is asked itself, and comes back with it.
/// </summary>
static class Consent
{
    static readonly string[] settings =
    [
        AndroidMicPermissionStrategy.Permission,
        Microphone.PermissionSetting,
        Webcam.PermissionSetting,
    ];

    public static void PutAway(string parentId) => Move(from: "", to: parentId);

    public static void TakeBack(string parentId) => Move(from: parentId, to: "");

    static void Move(string from, string to)
    {
        foreach (var setting in settings)
            if (Settings.Has(setting + from))
            {
                Settings.SetInt(setting + to, Settings.GetInt(setting + from));
                Settings.Delete(setting + from);
            }
    }
}
