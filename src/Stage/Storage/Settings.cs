using System.Text;

namespace Corvanta.Stage;

/// <summary>
/// Small values that outlast the run: whole numbers, numbers and texts by key. A key holds one kind; asked for
/// another, it answers the fallback. Changes are saved by themselves at the end of the frame.
/// </summary>
public static class Settings
{
    static Drawer Drawer => Theatre.Keep<PlainDrawer>();

    /// <summary>A snapshot.</summary>
    public static IReadOnlyList<string> Keys => Drawer.Keys;

    public static bool Has(string key) => Drawer[key] != null;

    public static int GetInt(string key, int fallback = 0) => Drawer[key] as int? ?? fallback;

    public static float GetNumber(string key, float fallback = 0) => Drawer[key] as float? ?? fallback;

    public static string GetText(string key, string fallback = "") => Drawer[key] as string ?? fallback;

    public static void SetInt(string key, int value) => Drawer[key] = value;

    public static void SetNumber(string key, float value) => Drawer[key] = value;

    public static void SetText(string key, string? value) => Drawer[key] = value ?? "";

    public static void Delete(string key) => Drawer[key] = null;

    public static void DeleteAll() => Drawer.Clear();

    /// <summary>For whoever must know that it is on the disk.</summary>
    public static Task<bool> Save() => Drawer.Save();

    sealed class PlainDrawer() : Drawer("settings.json")
    {
        protected override string Unwrap(string stored) => stored;

        protected override byte[] Wrap(string json) => Encoding.UTF8.GetBytes(json);
    }
}
