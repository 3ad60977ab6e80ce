/*
 * Works out what a metadata handle means: a part of the sum that does not depend on token numbers,
 * and links to the code of ours behind it. Explain picks the way by the kind of handle.
 * Definitions of methods and most fields become links without their names, while references to
 * members add name and signature and are then searched for in our assemblies. WriteType and
 * WriteName do the same for types, here and for the signature reader.
 */
using System.Reflection;
using System.Reflection.Metadata;

namespace Corvanta.Look;

sealed partial class CodeScribe
{
    /// <summary>Names what is not ours, and links what is.</summary>
    public Excerpt Explain(EntityHandle word)
    {
        switch (word.Kind)
        {
            case HandleKind.TypeDefinition or HandleKind.TypeReference:
                WriteType(word, isUsed: true);
                break;
            case HandleKind.TypeSpecification:
                Read(names.GetTypeSpecification((TypeSpecificationHandle)word).Signature);
                break;
            case HandleKind.MethodDefinition:
                ExplainMethod((MethodDefinitionHandle)word);
                break;
            case HandleKind.FieldDefinition:
                ExplainField((FieldDefinitionHandle)word);
                break;
            case HandleKind.MethodSpecification:
                var method = names.GetMethodSpecification((MethodSpecificationHandle)word);
                // The generic method comes first and its type arguments after it. They count as
                // used, since the method may create them or call their members.
                Write(method.Method);
                var arguments = names.GetBlobReader(method.Signature);
                // The header has to be read to get past it to the count of arguments.
                arguments.ReadSignatureHeader();
                ReadTypes(ref arguments, arguments.ReadCompressedInteger(), areUsed: true);
                break;
            case HandleKind.MemberReference:
                ExplainMember(names.GetMemberReference((MemberReferenceHandle)word));
                break;
            case HandleKind.StandaloneSignature:
                Write(names.GetBlobReader(names.GetStandaloneSignature((StandaloneSignatureHandle)word).Signature));
                break;
        }
        return new Excerpt(sum.Sum, [.. links]);
    }

    void ExplainMethod(MethodDefinitionHandle handle)
    {
        var method = names.GetMethodDefinition(handle);
        // The name stays out of the sum, so renaming a method does not change it.
        links.Add(new Symbol(file, handle));
        // Calling a constructor may bring an object into being, so its type is linked too, and
        // with it the virtual methods that others may call on it.
        if (names.StringComparer.Equals(method.Name, ".ctor"))
            WriteType(method.GetDeclaringType(), isUsed: true);
    }

    void ExplainField(FieldDefinitionHandle handle)
    {
        var field = names.GetFieldDefinition(handle);
        // The name of built-in data is a hash over it.
        if ((field.Attributes & FieldAttributes.HasFieldRVA) != 0)
            sum.Add(names.GetString(field.Name));
        // In fields of its own the compiler keeps delegates, which the next steps make.
        else if ((field.Attributes & FieldAttributes.Static) == 0 || !IsMadeUp(field.GetDeclaringType()))
            links.Add(new Symbol(file, handle));
    }

    void ExplainMember(MemberReference member)
    {
        var name = names.GetString(member.Name);
        sum.Add(name);
        // A generic or array type has a signature of its own, which Explain reads with its
        // arguments as used. For a plain type, use is assumed just for a constructor.
        if (member.Parent.Kind == HandleKind.TypeSpecification)
            Write(member.Parent);
        else
            WriteType(member.Parent, isUsed: name == ".ctor");
        var signature = names.GetBlobReader(member.Signature);
        var parameters = ReadMember(ref signature);
        // The call does not show in its metadata which resource it opens, so the bytes of them all
        // go into the sum: changing any one changes it.
        if (name == "GetManifestResourceStream")
            Write(file.Resources());
        // Every overload with this name and number of parameters is linked, as Members does not
        // tell them apart further.
        if (file.FindType(member.Parent) is { } type)
            links.AddRange(type.File.Members(type, name, parameters));
    }

    void WriteType(EntityHandle handle, bool isUsed)
    {
        if (handle.Kind == HandleKind.TypeReference)
        {
            var type = names.GetTypeReference((TypeReferenceHandle)handle);
            sum.Add(names.GetString(type.Name));
            // A nested type adds the names of the types around it, which are not themselves used
            // by that.
            if (type.ResolutionScope.Kind == HandleKind.TypeReference)
                WriteType(type.ResolutionScope, isUsed: false);
        }
        else if (handle.Kind == HandleKind.TypeDefinition)
            WriteName(names.GetTypeDefinition((TypeDefinitionHandle)handle).Name);
        if (isUsed && file.FindType(handle) is { } ours)
            links.Add(ours);
    }

    bool IsMadeUp(TypeDefinitionHandle type) => names.GetString(names.GetTypeDefinition(type).Name).StartsWith("<>");

    /// <summary>
    /// "&lt;Run&gt;b__12_0" is summed as "&lt;Run&gt;b___", while a name such as "Vector2" keeps
    /// its digit.
    /// </summary>
    void WriteName(StringHandle handle)
    {
        var name = names.GetString(handle);
        sum.Add(name.Contains('<') ? string.Concat(name.Where(letter => !char.IsAsciiDigit(letter))) : name);
    }
}
