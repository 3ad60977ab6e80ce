/*
 * Resolves a reference in this assembly's metadata to the symbol that defines it, in whichever
 * assembly of ours that is. FindType turns a handle into a type, asking the library when another
 * assembly holds it. Members searches such a type by name and parameter count, and goes back to
 * FindType for the base type. A handle has meaning in its own file alone, so the search moves on
 * through the file that the found symbol carries.
 */
using System.Reflection;
using System.Reflection.Metadata;

namespace Corvanta.Look;

// From what code calls a thing to the thing itself, in this file or another.
sealed partial class CodeFile
{
    /// <summary>All overloads that may be meant, of the type itself or of the nearest above it.</summary>
    public Symbol[] Members(Symbol type, string name, int parameters)
    {
        var holder = Names.GetTypeDefinition((TypeDefinitionHandle)type.Handle);
        // A count below zero asks for fields, to match the -1 that ReadMember answers for one.
        Symbol[] found =
            parameters < 0
                ? [.. holder.GetFields().Where(IsNamed).Select(field => new Symbol(this, field))]
                : [.. holder.GetMethods().Where(IsMeant).Select(method => new Symbol(this, method))];
        return found.Length == 0 && !holder.BaseType.IsNil && FindType(holder.BaseType) is { } above
            ? above.File.Members(above, name, parameters)
            : found;

        bool IsNamed(FieldDefinitionHandle field) =>
            Names.StringComparer.Equals(Names.GetFieldDefinition(field).Name, name);
        // Parameter types are not compared: for a call with one argument, Draw(int) and
        // Draw(string) both come back.
        bool IsMeant(MethodDefinitionHandle handle) =>
            Names.GetMethodDefinition(handle) is var method
            && Names.StringComparer.Equals(method.Name, name)
            && ParametersOf(method) == parameters;
    }

    int ParametersOf(MethodDefinition method)
    {
        var signature = Names.GetBlobReader(method.Signature);
        // A generic method has its number of type parameters before the count: for Pick<T>(int,
        // int) the numbers are 1 and 2, and the 1 must be skipped.
        if (signature.ReadSignatureHeader().IsGeneric)
            signature.ReadCompressedInteger();
        return signature.ReadCompressedInteger();
    }

    /// <summary>None if it is not ours.</summary>
    public Symbol? FindType(EntityHandle handle)
    {
        if (handle.Kind == HandleKind.TypeDefinition)
            return new Symbol(this, handle);
        if (handle.Kind == HandleKind.TypeSpecification)
            return GenericTypeOf((TypeSpecificationHandle)handle) is { IsNil: false } generic
                ? FindType(generic)
                : null;
        if (handle.Kind != HandleKind.TypeReference)
            return null;
        var type = Names.GetTypeReference((TypeReferenceHandle)handle);
        var (space, name) = (Names.GetString(type.Namespace), Names.GetString(type.Name));
        // The scope of a nested type's reference is the type around it, so that one is found
        // first. The table of types holds just the outermost ones.
        return type.ResolutionScope.Kind switch
        {
            HandleKind.TypeReference => FindType(type.ResolutionScope) is { } outer
                ? outer.File.Nested(outer, name)
                : null,
            HandleKind.AssemblyReference => library.Find(AssemblyOf(type.ResolutionScope)) is { } other
                ? new Symbol(other, other.types[(space, name)])
                : null,
            _ => null,
        };
    }

    /// <summary>
    /// Box&lt;int&gt; leads to Box&lt;T&gt;, its arguments left unread. Arrays, pointers and the
    /// like give a nil handle, which FindType turns into null.
    /// </summary>
    EntityHandle GenericTypeOf(TypeSpecificationHandle handle)
    {
        var signature = Names.GetBlobReader(Names.GetTypeSpecification(handle).Signature);
        return
            signature.ReadSignatureTypeCode() == SignatureTypeCode.GenericTypeInstance
            && signature.ReadSignatureTypeCode() == SignatureTypeCode.TypeHandle
            ? signature.ReadTypeHandle()
            : default;
    }

    AssemblyName AssemblyOf(EntityHandle reference) =>
        Names.GetAssemblyReference((AssemblyReferenceHandle)reference).GetAssemblyName();

    Symbol Nested(Symbol outer, string name) =>
        new(
            this,
            Names
                .GetTypeDefinition((TypeDefinitionHandle)outer.Handle)
                .GetNestedTypes()
                .First(inner => Names.StringComparer.Equals(Names.GetTypeDefinition(inner).Name, name))
        );
}
