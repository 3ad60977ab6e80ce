/*
 * Turns a method, field or type into an excerpt: a sum over its content and the symbols it leads
 * to. Read chooses by kind of handle, and the Write overloads add instructions, raw bytes or the
 * meaning of a word to the shared sum and links. Words go through the file's Explain, so their
 * meaning is worked out by another scribe and kept. Links are not followed here; whoever takes the
 * excerpt does that. The sum depends on order, so rearranging these steps changes the results.
 */
using System.Reflection;
using System.Reflection.Metadata;

namespace Corvanta.Look;

/// <summary>
/// Writes one excerpt. What the compiler numbers anew after every edit is left out: numbers in the names it made up, and
/// the tokens of members.
/// </summary>
sealed partial class CodeScribe(CodeFile file)
{
    readonly MetadataReader names = file.Names;
    readonly List<Symbol> links = [];
    /// <summary>
    /// Must not become readonly: Add would then change a copy of this struct, and the sum would
    /// stay as it began.
    /// </summary>
    Fingerprint sum = new();

    public Excerpt Read(EntityHandle handle)
    {
        switch (handle.Kind)
        {
            case HandleKind.MethodDefinition:
                ReadMethod((MethodDefinitionHandle)handle);
                break;
            case HandleKind.FieldDefinition:
                ReadField((FieldDefinitionHandle)handle);
                break;
            case HandleKind.TypeDefinition:
                ReadType(names.GetTypeDefinition((TypeDefinitionHandle)handle));
                break;
        }
        return new Excerpt(sum.Sum, [.. links]);
    }

    void ReadMethod(MethodDefinitionHandle handle)
    {
        var method = names.GetMethodDefinition(handle);
        // Without a body there is nothing to sum up or link, and the excerpt stays as empty as it
        // began.
        if (file.BodyOf(method) is not { } body)
            return;
        Write(Instruction.AllOf(body));
        // The instructions do not show where a try begins or what handles it. Kind, start and
        // handler share one number: a finally of kind 2, with its try at 1 and handler at 10,
        // gives 2 << 60 | 1 << 30 | 10.
        foreach (var region in body.ExceptionRegions)
            sum.Add((ulong)region.Kind << 60 | (ulong)region.TryOffset << 30 | (uint)region.HandlerOffset);
        // Entering such a type's code may run its static constructor first, though no instruction
        // calls it.
        if (!HasOnlyInitialisers(method.GetDeclaringType()))
            LinkConstructor(method.GetDeclaringType());
    }

    // Of a static field's class only the initialisers that speak of it matter, not those of its neighbours.
    void ReadField(FieldDefinitionHandle handle)
    {
        var field = names.GetFieldDefinition(handle);
        if ((field.Attributes & FieldAttributes.Static) == 0)
            return;
        var type = field.GetDeclaringType();
        if (!HasOnlyInitialisers(type))
            LinkConstructor(type);
        else
            foreach (var initialiser in file.InitialisersOf(type))
                if (Array.Exists(initialiser, step => step.Word == handle))
                    Write(initialiser);
    }

    // An object's virtual methods may be called by whoever gets it, and its interfaces may bring some along.
    void ReadType(TypeDefinition type)
    {
        // Constants are copied into the code that uses them, but enum members and the like can
        // still be looked up by name, so name and value both count.
        foreach (var field in type.GetFields())
            if (names.GetFieldDefinition(field).GetDefaultValue() is { IsNil: false } value)
                WriteConstant(names.GetFieldDefinition(field).Name, names.GetConstant(value));
        foreach (var method in type.GetMethods())
            if (IsCalledUnseen(names.GetMethodDefinition(method)))
                links.Add(new Symbol(file, method));
        foreach (var stand in type.GetMethodImplementations())
            Write(names.GetMethodImplementation(stand).MethodBody);
        if (!type.BaseType.IsNil)
            Write(type.BaseType);
        foreach (var ability in type.GetInterfaceImplementations())
            Write(names.GetInterfaceImplementation(ability).Interface);
    }

    /// <summary>
    /// A constructor without parameters can be reached by new T() in generic code, where no
    /// instruction names it.
    /// </summary>
    bool IsCalledUnseen(MethodDefinition method) =>
        (method.Attributes & MethodAttributes.Virtual) != 0
        || (names.StringComparer.Equals(method.Name, ".ctor") && method.GetParameters().Count == 0);

    /// <summary>
    /// Without BeforeFieldInit the static constructor may do more than fill fields, so it has to be
    /// taken whole. In a generic type it names its fields by member references, which the file's
    /// Split does not recognise as places to cut.
    /// </summary>
    bool HasOnlyInitialisers(TypeDefinitionHandle handle)
    {
        var type = names.GetTypeDefinition(handle);
        return (type.Attributes & TypeAttributes.BeforeFieldInit) != 0 && type.GetGenericParameters().Count == 0;
    }

    void LinkConstructor(TypeDefinitionHandle type)
    {
        if (file.StaticConstructorOf(type) is { } constructor)
            links.Add(new Symbol(file, constructor));
    }

    void WriteConstant(StringHandle name, Constant constant)
    {
        sum.Add(names.GetString(name));
        Write(names.GetBlobReader(constant.Value));
    }

    void Write(BlobReader bytes)
    {
        while (bytes.RemainingBytes > 0)
            sum.Add(bytes.ReadByte());
    }

    /// <summary>
    /// A token's number is left at 0 by Instruction, so what it stands for is written instead.
    /// Strings must be sorted out before the cast, since a string's handle is not an entity's.
    /// </summary>
    void Write(IEnumerable<Instruction> steps)
    {
        foreach (var (code, number, word) in steps)
        {
            sum.Add((ulong)code);
            sum.Add(number);
            if (word.Kind == HandleKind.UserString)
                sum.Add(names.GetUserString((UserStringHandle)word));
            else if (!word.IsNil)
                Write((EntityHandle)word);
        }
    }

    void Write(EntityHandle word)
    {
        var (meaning, others) = file.Explain(word);
        // The word's whole meaning enters as one number, and its links keep their order, which
        // CodeTrail relies on when it numbers them.
        sum.Add(meaning);
        links.AddRange(others);
    }
}
