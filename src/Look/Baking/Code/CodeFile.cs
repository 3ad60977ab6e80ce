/*
 * Opens an assembly's file and answers questions about its metadata, method bodies and resources.
 * The constructor indexes the outermost types by namespace and name, which is how references from
 * other assemblies reach them. Read and Explain hand the work to a CodeScribe, which comes back to
 * this class for bodies, static constructors and the meaning of further words. What they find is
 * kept by handle, so a word used in many methods is worked out once.
 */
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Corvanta.Look;

/// <summary>One assembly, read as data: nothing in it is loaded or run for that.</summary>
sealed partial class CodeFile
{
    readonly CodeLibrary library;
    /// <summary>
    /// Names and the method bodies point into memory that this reader owns, so it must stay open as
    /// long as they are in use.
    /// </summary>
    readonly PEReader file;
    readonly Dictionary<(string Space, string Name), TypeDefinitionHandle> types = [];
    readonly Dictionary<EntityHandle, Excerpt> explained = [];
    readonly Dictionary<EntityHandle, Excerpt> excerpts = [];
    readonly Dictionary<TypeDefinitionHandle, Instruction[][]> initialisers = [];

    public CodeFile(CodeLibrary library, string path)
    {
        this.library = library;
        file = new PEReader(File.OpenRead(path));
        Names = file.GetMetadataReader();
        foreach (var handle in Names.TypeDefinitions)
            if (Names.GetTypeDefinition(handle) is { IsNested: false } type)
                types[(Names.GetString(type.Namespace), Names.GetString(type.Name))] = handle;
    }

    public MetadataReader Names { get; }

    /// <summary>All that a method, type or field of this file says.</summary>
    public Excerpt Read(EntityHandle handle)
    {
        // A scribe adds to one sum and one list of links as it goes, so a handle needs a fresh
        // one.
        if (!excerpts.TryGetValue(handle, out var known))
            excerpts[handle] = known = new CodeScribe(this).Read(handle);
        return known;
    }

    /// <summary>What a word in its code stands for.</summary>
    public Excerpt Explain(EntityHandle word)
    {
        if (!explained.TryGetValue(word, out var known))
            explained[word] = known = new CodeScribe(this).Explain(word);
        return known;
    }

    /// <summary>
    /// An address of zero means that there is no code here, as for abstract methods.
    /// </summary>
    public MethodBodyBlock? BodyOf(MethodDefinition method) =>
        method.RelativeVirtualAddress == 0 ? null : file.GetMethodBody(method.RelativeVirtualAddress);

    /// <summary>All that is built into it: motions, maps.</summary>
    public BlobReader Resources()
    {
        var place = file.PEHeaders.CorHeader!.ResourcesDirectory;
        return file.GetSectionData(place.RelativeVirtualAddress).GetReader(0, place.Size);
    }

    /// <summary>A static constructor, cut after each field that it fills.</summary>
    public Instruction[][] InitialisersOf(TypeDefinitionHandle type)
    {
        // A type without a static constructor is remembered too, with an empty array.
        if (!initialisers.TryGetValue(type, out var known))
            initialisers[type] = known = StaticConstructorOf(type) is { } all ? [.. Split(all, type)] : [];
        return known;
    }

    public MethodDefinitionHandle? StaticConstructorOf(TypeDefinitionHandle type)
    {
        foreach (var method in Names.GetTypeDefinition(type).GetMethods())
            if (Names.StringComparer.Equals(Names.GetMethodDefinition(method).Name, ".cctor"))
                return method;
        return null;
    }

    /// <summary>
    /// With A = 1 and B = 2, the parts are "load 1, store A", "load 2, store B" and the closing
    /// return. For A = B = x the value is copied before the first store, so no cut is made there
    /// and both stores stay in one part with the value they share.
    /// </summary>
    IEnumerable<Instruction[]> Split(MethodDefinitionHandle constructor, TypeDefinitionHandle type)
    {
        var part = new List<Instruction>();
        foreach (var step in Instruction.AllOf(BodyOf(Names.GetMethodDefinition(constructor))!))
        {
            // After a copy, the same value goes to a second field.
            var isLast = step.Code == ILOpCode.Stsfld && part[^1].Code != ILOpCode.Dup && IsOf(type, step.Word);
            part.Add(step);
            if (!isLast)
                continue;
            yield return [.. part];
            part.Clear();
        }
        // What follows the last store, at least the return, is a part as well.
        yield return [.. part];
    }

    /// <summary>
    /// A store into another type's field does not end a part.
    /// </summary>
    bool IsOf(TypeDefinitionHandle type, Handle field) =>
        field.Kind == HandleKind.FieldDefinition
        && Names.GetFieldDefinition((FieldDefinitionHandle)field).GetDeclaringType() == type;
}
