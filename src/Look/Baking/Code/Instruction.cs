/*
 * Splits a method's bytes into instructions. AllOf calls Next until no bytes are left, and Next
 * looks up in a table how long the operand is, because one misjudged length would throw off all
 * that follow. Plain operands end up in Number and metadata tokens in Word, so that a reader can
 * replace a token by its meaning.
 */
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Corvanta.Look;

/// <summary>One step of compiled code, with the number or the word that goes with it.</summary>
readonly record struct Instruction(ILOpCode Code, ulong Number, Handle Word)
{
    /// <summary>
    /// Value is a signed short, so the code 0xFE01 comes as -511. The cast to ushort restores it to
    /// match ILOpCode.
    /// </summary>
    static readonly Dictionary<ILOpCode, OperandType> operands = typeof(OpCodes)
        .GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => (ILOpCode)(ushort)code.Value, code => code.OperandType);

    public static IEnumerable<Instruction> AllOf(MethodBodyBlock body)
    {
        var code = body.GetILReader();
        while (code.RemainingBytes > 0)
            yield return Next(ref code);
    }

    static Instruction Next(ref BlobReader rest)
    {
        const int first = 0xFE;
        var code = (ILOpCode)rest.ReadByte();
        // 0xFE announces a code of two bytes: 0xFE and then 0x01 make 0xFE01.
        if ((int)code == first)
            code = (ILOpCode)(first << 8 | rest.ReadByte());
        // Fractions are taken as their raw bits. What is left for the last case is a token of four
        // bytes.
        return operands[code] switch
        {
            OperandType.InlineNone => new(code, 0, default),
            OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => new(
                code,
                rest.ReadByte(),
                default
            ),
            OperandType.InlineVar => new(code, rest.ReadUInt16(), default),
            OperandType.InlineBrTarget or OperandType.InlineI or OperandType.ShortInlineR => new(
                code,
                rest.ReadUInt32(),
                default
            ),
            OperandType.InlineI8 or OperandType.InlineR => new(code, rest.ReadUInt64(), default),
            OperandType.InlineSwitch => new(code, Targets(ref rest), default),
            _ => new(code, 0, MetadataTokens.Handle(rest.ReadInt32())),
        };
    }

    /// <summary>
    /// A switch has a count and then as many jump distances. They are summed into one number, since
    /// an instruction has room for one.
    /// </summary>
    static ulong Targets(ref BlobReader rest)
    {
        var sum = new Fingerprint();
        for (var left = rest.ReadUInt32(); left > 0; left--)
            sum.Add(rest.ReadUInt32());
        return sum.Sum;
    }
}
