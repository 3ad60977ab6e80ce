using System.Collections.Concurrent;
using System.Reflection;

namespace Corvanta.Look;

/// <summary>Sums up what a sheet's pixels depend on, so that a changed drawing is a file that does not exist yet.</summary>
static class SheetKey
{
    static readonly Assembly look = typeof(Sheet).Assembly;
    static readonly ConcurrentDictionary<Assembly, string> versions = new();

    public static string Of(Sheet sheet)
    {
        var key = Mix(0xCBF29CE484222325, $"{sheet.Name} {sheet.Zoom} {VersionOf(look)}");
        foreach (var (sprite, draw, hang, area, isCropped) in sheet.Recipes)
        {
            key = Mix(key, VersionOf(draw.Method.Module.Assembly));
            key = Mix(key, $"{sprite.Name} {draw.Method.MetadataToken} {sprite.Lift} {hang} {area} {isCropped}");
        }
        return key.ToString("x16");
    }

    // A drawing may call on any project below its own that can draw too; the others do not count.
    static string VersionOf(Assembly code) =>
        versions.GetOrAdd(
            code,
            static code =>
                code.ManifestModule.ModuleVersionId
                + string.Concat(code == look ? [] : OursBelow(code).Where(CanDraw).Select(VersionOf))
        );

    static IEnumerable<Assembly> OursBelow(Assembly code) =>
        code.GetReferencedAssemblies().Where(name => name.Name!.StartsWith("Corvanta.")).Select(Assembly.Load);

    static bool CanDraw(Assembly code) => code.GetReferencedAssemblies().Any(name => name.Name == look.GetName().Name);

    // FNV-1a: a hash from the cryptography library would load megabytes of it before the first picture.
    static ulong Mix(ulong key, string text)
    {
        foreach (var letter in text)
            key = (key ^ letter) * 0x100000001B3;
        return key;
    }
}
