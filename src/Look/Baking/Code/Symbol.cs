using System.Reflection.Metadata;

namespace Corvanta.Look;

/// <summary>A method, type or field of ours.</summary>
readonly record struct Symbol(CodeFile File, EntityHandle Handle)
{
    /// <summary>The one that it belongs to, or is.</summary>
    public Symbol Type =>
        Handle.Kind switch
        {
            HandleKind.MethodDefinition => this with
            {
                Handle = File.Names.GetMethodDefinition((MethodDefinitionHandle)Handle).GetDeclaringType(),
            },
            HandleKind.FieldDefinition => this with
            {
                Handle = File.Names.GetFieldDefinition((FieldDefinitionHandle)Handle).GetDeclaringType(),
            },
            _ => this,
        };

    public Excerpt Read() => File.Read(Handle);
}

/// <summary>What a piece of code says by itself, summed up, and which others it speaks of, in order.</summary>
sealed record Excerpt(ulong Sum, Symbol[] Links);
