using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Corvanta.Stage;

/// <summary>
/// Finds what carries an attribute by reading an assembly's tables. Asking every class would load them all at each
/// start, and keep them for as long as the game runs.
/// </summary>
static class Announced
{
    public static IEnumerable<Type> Classes<TAttribute>(Assembly assembly)
        where TAttribute : Attribute =>
        Bearers<TAttribute>(assembly)
            .Where(bearer => bearer.Kind == HandleKind.TypeDefinition)
            .Select(bearer => assembly.ManifestModule.ResolveType(MetadataTokens.GetToken(bearer)));

    /// <summary>Static fields and properties, public or not.</summary>
    public static IEnumerable<MemberInfo> Statics<TAttribute>(Assembly assembly)
        where TAttribute : Attribute
    {
        var tables = TablesOf(assembly);
        foreach (var bearer in Bearers<TAttribute>(assembly))
            if (bearer.Kind == HandleKind.FieldDefinition)
                yield return assembly.ManifestModule.ResolveField(MetadataTokens.GetToken(bearer))!;
            else if (bearer.Kind == HandleKind.PropertyDefinition)
            {
                var property = tables.GetPropertyDefinition((PropertyDefinitionHandle)bearer);
                var getter = assembly.ManifestModule.ResolveMethod(
                    MetadataTokens.GetToken(property.GetAccessors().Getter)
                )!;
                yield return getter.DeclaringType!.GetProperty(
                    tables.GetString(property.Name),
                    BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic
                )!;
            }
    }

    // Each once, however often it carries the attribute.
    static IEnumerable<EntityHandle> Bearers<TAttribute>(Assembly assembly)
    {
        var tables = TablesOf(assembly);
        return tables
            .CustomAttributes.Select(tables.GetCustomAttribute)
            .Where(attribute =>
                tables.StringComparer.Equals(ClassMadeBy(attribute.Constructor), typeof(TAttribute).Name)
            )
            .Select(attribute => attribute.Parent)
            .Distinct();

        StringHandle ClassMadeBy(EntityHandle constructor) =>
            constructor.Kind == HandleKind.MethodDefinition
                ? NameOf(tables.GetMethodDefinition((MethodDefinitionHandle)constructor).GetDeclaringType())
                : NameOf(tables.GetMemberReference((MemberReferenceHandle)constructor).Parent);

        StringHandle NameOf(EntityHandle type) =>
            type.Kind switch
            {
                HandleKind.TypeDefinition => tables.GetTypeDefinition((TypeDefinitionHandle)type).Name,
                HandleKind.TypeReference => tables.GetTypeReference((TypeReferenceHandle)type).Name,
                _ => default,
            };
    }

    static unsafe MetadataReader TablesOf(Assembly assembly) =>
        assembly.TryGetRawMetadata(out var start, out var length)
            ? new(start, length)
            : throw new NotSupportedException($"{assembly} was not loaded from a file.");
}
