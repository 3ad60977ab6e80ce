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
    /// <summary>Each class with the name that is the attribute's first value, and loaded only when it is asked for.</summary>
    public static IEnumerable<(string Name, Func<Type> Class)> NamedClasses<TAttribute>(Assembly assembly)
        where TAttribute : Attribute
    {
        var tables = TablesOf(assembly);
        foreach (var attribute in Uses<TAttribute>(tables))
        {
            var values = tables.GetBlobReader(attribute.Value);
            // The format's mark.
            values.ReadUInt16();
            yield return (
                values.ReadSerializedString()!,
                () => assembly.ManifestModule.ResolveType(MetadataTokens.GetToken(attribute.Parent))
            );
        }
    }

    /// <summary>Static fields and properties, public or not.</summary>
    public static IEnumerable<MemberInfo> Statics<TAttribute>(Assembly assembly)
        where TAttribute : Attribute
    {
        var tables = TablesOf(assembly);
        foreach (var attribute in Uses<TAttribute>(tables))
            if (attribute.Parent.Kind == HandleKind.FieldDefinition)
                yield return assembly.ManifestModule.ResolveField(MetadataTokens.GetToken(attribute.Parent))!;
            else
            {
                var property = tables.GetPropertyDefinition((PropertyDefinitionHandle)attribute.Parent);
                var getter = assembly.ManifestModule.ResolveMethod(
                    MetadataTokens.GetToken(property.GetAccessors().Getter)
                )!;
                yield return getter.DeclaringType!.GetProperty(
                    tables.GetString(property.Name),
                    BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic
                )!;
            }
    }

    // A query over the tables' own values would have to be compiled at each start.
    static IEnumerable<CustomAttribute> Uses<TAttribute>(MetadataReader tables)
    {
        foreach (var handle in tables.CustomAttributes)
        {
            var attribute = tables.GetCustomAttribute(handle);
            if (tables.StringComparer.Equals(ClassMadeBy(attribute.Constructor), typeof(TAttribute).Name))
                yield return attribute;
        }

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
