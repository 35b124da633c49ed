using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace VEM.Server.Tests;

/// <summary>
/// Finds out which fields of other assemblies are read by compiled code, and which ones are set. A field is identified by the name of its
/// record and its own name.
/// </summary>
sealed class FieldUse
{
    const int TwoBytes = 0xFE;

    static readonly Dictionary<int, OpCode> opCodes = typeof(OpCodes)
        .GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => (int)(ushort)code.Value);

    /// <summary>Instructions that push 0 or null. A field that is only set to these values stays as empty as before.</summary>
    static readonly OpCode[] nothing = [OpCodes.Ldc_I4_0, OpCodes.Ldnull];

    public FieldUse(params IEnumerable<string> assemblies)
    {
        foreach (string assembly in assemblies)
            Read(assembly);
    }

    public HashSet<(string Record, string Field)> Reads { get; } = [];
    public HashSet<(string Record, string Field)> Fills { get; } = [];

    void Read(string assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly));
        MetadataReader metadata = file.GetMetadataReader();
        foreach (MethodDefinition method in metadata.MethodDefinitions.Select(metadata.GetMethodDefinition))
        {
            if (method.RelativeVirtualAddress != 0)
                Read(file.GetMethodBody(method.RelativeVirtualAddress).GetILReader(), metadata);
        }
    }

    void Read(BlobReader body, MetadataReader metadata)
    {
        (OpCode First, OpCode Second) before = default;
        while (body.RemainingBytes > 0)
        {
            int value = body.ReadByte();
            OpCode code = opCodes[value == TwoBytes ? (value << 8) | body.ReadByte() : value];
            if (code.OperandType == OperandType.InlineField)
            {
                if (NameOf(MetadataTokens.EntityHandle(body.ReadInt32()), metadata) is not { } field)
                    continue;
                if (code == OpCodes.Ldfld || code == OpCodes.Ldflda)
                    Reads.Add(field);
                else if (code == OpCodes.Stfld && !IsNothing(before.First, before.Second))
                    Fills.Add(field);
            }
            else
            {
                int size = code.OperandType == OperandType.InlineSwitch ? 4 * body.ReadInt32() : SizeOf(code.OperandType);
                body.Offset += size;
            }
            before = (before.Second, code);
        }
    }

    /// <summary>
    /// Returns whether a field is only set to 0 or null. If a jump precedes the instruction, another value is also possible, as in
    /// <c>isOpen ? "" : text</c>.
    /// </summary>
    static bool IsNothing(OpCode before, OpCode pushed) => nothing.Contains(pushed) && before.FlowControl != FlowControl.Branch;

    static (string, string)? NameOf(EntityHandle handle, MetadataReader metadata) =>
        handle.Kind == HandleKind.MemberReference
        && metadata.GetMemberReference((MemberReferenceHandle)handle) is { Parent.Kind: HandleKind.TypeReference } field
            ? (metadata.GetString(metadata.GetTypeReference((TypeReferenceHandle)field.Parent).Name), metadata.GetString(field.Name))
            : null;

    static int SizeOf(OperandType operand) =>
        operand switch
        {
            OperandType.InlineNone => 0,
            OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
            OperandType.InlineVar => 2,
            OperandType.InlineI8 or OperandType.InlineR => 8,
            _ => 4,
        };
}
