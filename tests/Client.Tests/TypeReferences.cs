using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Runtime.CompilerServices;

namespace VEM.Tests;

/// <summary>A line of source code, and a type of the same assembly that it refers to.</summary>
readonly record struct TypeReference(string File, int Line, Type Type);

/// <summary>
/// Finds out which types of an assembly each of its source files refers to. It reads the compiled code and its debug symbols.
/// </summary>
/// <remarks>Constants leave no trace in compiled code, so a member of an enum that is only cast to a number isn't found.</remarks>
sealed class TypeReferences(Assembly assembly)
{
    const BindingFlags Members =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>The kind of debug information that contains the source file of a type without code.</summary>
    static readonly Guid typeDefinitionDocuments = new("932E74BC-DBA9-4478-8D46-0F32A7BAB3D8");

    static readonly Dictionary<int, OpCode> opCodes = typeof(OpCodes)
        .GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => (int)(ushort)code.Value);

    readonly MetadataReader symbols = MetadataReaderProvider
        .FromPortablePdbStream(File.OpenRead(Path.ChangeExtension(assembly.Location, ".pdb")))
        .GetMetadataReader();

    readonly Dictionary<Type, string[]> files = [];

    /// <summary>
    /// Returns the source files of a type: several if it is partial. A nested type without code of its own has the files of the type around
    /// it.
    /// </summary>
    public string[] FilesOf(Type type)
    {
        if (files.TryGetValue(type, out string[]? known))
            return known;
        string[] own = [.. Methods(type).SelectMany(Lines).Select(line => line.File).Concat(FilesWithoutCode(type)).Distinct()];
        return files[type] = own.Length > 0 || type.DeclaringType is null ? own : FilesOf(type.DeclaringType);
    }

    IEnumerable<string> FilesWithoutCode(Type type) =>
        from handle in symbols.GetCustomDebugInformation(MetadataTokens.EntityHandle(type.MetadataToken))
        let information = symbols.GetCustomDebugInformation(handle)
        where symbols.GetGuid(information.Kind) == typeDefinitionDocuments
        from document in ReadNumbers(symbols.GetBlobReader(information.Value))
        select NameOf(MetadataTokens.DocumentHandle(document));

    static List<int> ReadNumbers(BlobReader blob)
    {
        List<int> numbers = [];
        while (blob.RemainingBytes > 0)
            numbers.Add(blob.ReadCompressedInteger());
        return numbers;
    }

    string NameOf(DocumentHandle document) => symbols.GetString(symbols.GetDocument(document).Name);

    static IEnumerable<MethodBase> Methods(Type type) => [.. type.GetMethods(Members), .. type.GetConstructors(Members)];

    /// <summary>Returns the source line of each part of a method's code.</summary>
    List<(int Offset, string File, int Line)> Lines(MethodBase method)
    {
        // The body of an async method or an iterator is in a class of its own.
        if (method.GetCustomAttribute<StateMachineAttribute>() is { } machine)
            return Lines(machine.StateMachineType.GetMethod("MoveNext", Members)!);
        var handle = (MethodDefinitionHandle)MetadataTokens.EntityHandle(method.MetadataToken);
        return
        [
            .. from point in symbols.GetMethodDebugInformation(handle).GetSequencePoints()
            where !point.IsHidden
            select (point.Offset, NameOf(point.Document), point.StartLine),
        ];
    }

    /// <summary>
    /// Returns all references in a type's code. References in its fields and base types count for the first of its files.
    /// </summary>
    public IEnumerable<TypeReference> Of(Type type)
    {
        string file = FilesOf(type).FirstOrDefault("");
        return InDeclaration(type)
            .Select(named => (file, 1, named))
            .Concat(Methods(type).SelectMany(method => InMethod(method, file)))
            .SelectMany(reference => Parts(reference.Item3).Select(part => new TypeReference(reference.Item1, reference.Item2, part)))
            .Where(reference => reference.Type.Assembly == assembly);
    }

    static IEnumerable<Type> InDeclaration(Type type) =>
        [
            type.BaseType ?? typeof(object),
            .. type.GetInterfaces(),
            .. InConstraints(type.GetGenericArguments()),
            .. InAttributes(type),
            .. type.GetProperties(Members).SelectMany(InAttributes),
            .. type.GetFields(Members).SelectMany(InAttributes),
            // Leave out fields that the compiler has generated: the code that uses them refers to the same types.
            .. type.GetFields(Members).Where(field => !IsGenerated(field) && !IsGenerated(type)).Select(field => field.FieldType),
        ];

    static bool IsGenerated(MemberInfo member) => member.IsDefined(typeof(CompilerGeneratedAttribute));

    static IEnumerable<Type> InConstraints(Type[] arguments) =>
        arguments.Where(argument => argument.IsGenericParameter).SelectMany(argument => argument.GetGenericParameterConstraints());

    static IEnumerable<Type> InAttributes(MemberInfo member) => member.GetCustomAttributesData().SelectMany(InAttribute);

    static IEnumerable<Type> InAttribute(CustomAttributeData attribute) =>
        [
            attribute.AttributeType,
            .. attribute.ConstructorArguments.SelectMany(InArgument),
            .. attribute.NamedArguments.SelectMany(named => InArgument(named.TypedValue)),
        ];

    static IEnumerable<Type> InArgument(CustomAttributeTypedArgument argument) =>
        argument.Value switch
        {
            Type type => [type],
            IEnumerable<CustomAttributeTypedArgument> many => many.SelectMany(InArgument),
            _ => [argument.ArgumentType],
        };

    IEnumerable<(string File, int Line, Type Type)> InMethod(MethodBase method, string fileOfType)
    {
        List<(int Offset, string File, int Line)> lines = Lines(method);
        (int Offset, string File, int Line) head = lines.FirstOrDefault((0, fileOfType, 1));
        IEnumerable<Type> declared =
        [
            .. InSignature(method),
            .. InAttributes(method),
            .. method.GetParameters().SelectMany(parameter => parameter.GetCustomAttributesData()).SelectMany(InAttribute),
            .. InConstraints(GenericArguments(method)),
            .. method.GetMethodBody()?.LocalVariables.Select(local => local.LocalType) ?? [],
        ];
        foreach (Type type in declared)
            yield return (head.File, head.Line, type);
        foreach ((int offset, MemberInfo member) in MembersIn(method))
        {
            (int Offset, string File, int Line) place = lines.LastOrDefault(line => line.Offset <= offset, head);
            foreach (Type type in InMember(member))
                yield return (place.File, place.Line, type);
        }
    }

    static Type[] GenericArguments(MethodBase method) => method.IsGenericMethod ? method.GetGenericArguments() : [];

    static IEnumerable<Type> InSignature(MethodBase method) =>
        [.. method.GetParameters().Select(parameter => parameter.ParameterType), (method as MethodInfo)?.ReturnType ?? typeof(void)];

    static IEnumerable<Type> InMember(MemberInfo member) =>
        member switch
        {
            Type type => [type],
            FieldInfo field => [field.DeclaringType!, field.FieldType],
            MethodBase method => [method.DeclaringType!, .. InSignature(method), .. GenericArguments(method)],
            _ => [],
        };

    /// <summary>Returns the types and members that a method's code uses.</summary>
    static IEnumerable<(int Offset, MemberInfo Member)> MembersIn(MethodBase method)
    {
        byte[] code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (int at = 0; at < code.Length; )
        {
            int start = at;
            OpCode opCode = opCodes[code[at] == 0xFE ? code[at++] << 8 | code[at++] : code[at++]];
            if (
                opCode.OperandType is OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineType
            )
            {
                int token = BitConverter.ToInt32(code, at);
                yield return (
                    start,
                    method.Module.ResolveMember(token, method.DeclaringType!.GetGenericArguments(), GenericArguments(method))!
                );
            }
            at += opCode.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }

    /// <summary>Returns the types of which a type consists, such as a generic type and its arguments.</summary>
    static IEnumerable<Type> Parts(Type type) =>
        type.HasElementType ? Parts(type.GetElementType()!)
        : type.IsGenericParameter ? []
        : type.IsConstructedGenericType ? [type.GetGenericTypeDefinition(), .. type.GetGenericArguments().SelectMany(Parts)]
        : [type];
}
