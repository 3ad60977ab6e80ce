using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Corvanta.Look;

/// <summary>Where in the sources a drawing begins, as the symbols beside the program tell.</summary>
static class Whereabouts
{
    const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>As "src/Look/Cast/Pellix.cs:40"; only the method's name where there are no symbols.</summary>
    public static string Of(Delegate drawing)
    {
        var method = Innermost(drawing).Method;
        var symbols = Path.ChangeExtension(method.Module.Assembly.Location, "pdb");
        return File.Exists(symbols) && Find(method, symbols) is { } place
            ? place
            : $"{method.DeclaringType}.{method.Name}";
    }

    static string? Find(MethodInfo method, string symbols)
    {
        using var file = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(symbols));
        var reader = file.GetMetadataReader();
        var handle = (MethodDefinitionHandle)MetadataTokens.EntityHandle(method.MetadataToken);
        foreach (var point in reader.GetMethodDebugInformation(handle).GetSequencePoints())
            if (!point.IsHidden)
                return $"{InProject(reader.GetString(reader.GetDocument(point.Document).Name))}:{point.StartLine}";
        return null;
    }

    // Released builds know no other folder than the project's own; Directory.Build.props calls it "/_/".
    static string InProject(string path) =>
        path.StartsWith("/_/") ? path[3..] : Path.GetRelativePath(Path.Combine(ContentFolder.Root, ".."), path);

    // A puppet's part or an area's piece hands its drawing to another that only frames it.
    static Delegate Innermost(Delegate drawing) => DrawingIn(drawing.Target) is { } inner ? Innermost(inner) : drawing;

    static Delegate? DrawingIn(object? bag)
    {
        if (bag == null)
            return null;
        var things = Array.ConvertAll(bag.GetType().GetFields(Any), field => field.GetValue(bag));
        return things.OfType<Delegate>().FirstOrDefault(IsDrawing)
            ?? (IsMadeUp(bag) ? things.Select(DrawingIn).FirstOrDefault(found => found != null) : null);
    }

    static bool IsDrawing(Delegate call) =>
        call.Method.GetParameters() is [{ ParameterType: var first }, ..] && first == typeof(SKCanvas);

    static bool IsMadeUp(object closure) => closure.GetType().Name.StartsWith("<>");
}
