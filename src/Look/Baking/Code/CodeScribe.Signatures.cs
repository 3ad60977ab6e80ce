/*
 * Walks the binary signatures of types, fields and methods and adds what they say to the scribe's
 * sum. ReadType calls itself for whatever a type is built from, and ReadMember uses it for a
 * field's type or a method's return and parameter types. The reader goes by reference through all
 * of them, since each must begin where the one before stopped. The flag for use decides whether
 * WriteType also links the types of ours that it meets.
 */
using System.Reflection.Metadata;

namespace Corvanta.Look;

sealed partial class CodeScribe
{
    void Read(BlobHandle signature)
    {
        var rest = names.GetBlobReader(signature);
        ReadType(ref rest, isUsed: true);
    }

    /// <summary>Answers how many parameters a method has, and -1 for a field.</summary>
    int ReadMember(ref BlobReader rest)
    {
        var header = rest.ReadSignatureHeader();
        if (header.Kind == SignatureKind.Field)
        {
            ReadType(ref rest, isUsed: false);
            return -1;
        }
        if (header.IsGeneric)
            sum.Add((ulong)rest.ReadCompressedInteger());
        var parameters = rest.ReadCompressedInteger();
        // The return type stands before the parameters, hence one more: a method with two
        // parameters has three types to read.
        ReadTypes(ref rest, parameters + 1, areUsed: false);
        return parameters;
    }

    void ReadTypes(ref BlobReader rest, int count, bool areUsed)
    {
        for (; count > 0; count--)
            ReadType(ref rest, areUsed);
    }

    void ReadType(ref BlobReader rest, bool isUsed)
    {
        var code = rest.ReadSignatureTypeCode();
        sum.Add((ulong)code);
        // Codes without a case, such as that of int, have nothing after them that needs reading.
        switch (code)
        {
            case SignatureTypeCode.TypeHandle:
                WriteType(rest.ReadTypeHandle(), isUsed);
                break;
            // Dictionary<string, int> comes as the open type, the count 2, then string and int.
            case SignatureTypeCode.GenericTypeInstance:
                ReadType(ref rest, isUsed);
                ReadTypes(ref rest, rest.ReadCompressedInteger(), isUsed);
                break;
            // A type parameter is known by its position, so renaming T changes nothing.
            case SignatureTypeCode.GenericTypeParameter or SignatureTypeCode.GenericMethodParameter:
                sum.Add((ulong)rest.ReadCompressedInteger());
                break;
            // A modifier stands before the type that it modifies, so reading goes on with that
            // type. The modifier itself is never linked.
            case SignatureTypeCode.RequiredModifier or SignatureTypeCode.OptionalModifier:
                WriteType(rest.ReadTypeHandle(), isUsed: false);
                ReadType(ref rest, isUsed);
                break;
            case SignatureTypeCode.SZArray
            or SignatureTypeCode.Pointer
            or SignatureTypeCode.ByReference
            or SignatureTypeCode.Pinned:
                ReadType(ref rest, isUsed);
                break;
            // After the element type come the rank and two lists, sizes and lower bounds, each led
            // by its own count.
            case SignatureTypeCode.Array:
                ReadType(ref rest, isUsed);
                sum.Add((ulong)rest.ReadCompressedInteger());
                ReadNumbers(ref rest);
                ReadNumbers(ref rest);
                break;
            case SignatureTypeCode.FunctionPointer:
                ReadMember(ref rest);
                break;
        }
    }

    void ReadNumbers(ref BlobReader rest)
    {
        for (var count = rest.ReadCompressedInteger(); count > 0; count--)
            sum.Add((ulong)rest.ReadCompressedInteger());
    }
}
