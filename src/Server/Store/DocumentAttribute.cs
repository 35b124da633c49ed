using System.Reflection;

namespace VEM.Server;

/// <summary>Marks a class as something that the world's file keeps. The name is its key there: the class may be renamed, the name never.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class DocumentAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>All kinds of documents by their names. Two of one name keep the server from starting.</summary>
    internal static IReadOnlyDictionary<string, Type> Kinds { get; } =
        typeof(DocumentAttribute).Assembly.GetTypes().Where(type => type.IsDefined(typeof(DocumentAttribute))).ToDictionary(NameOf);

    internal static string NameOf(Type type) =>
        type.GetCustomAttribute<DocumentAttribute>()?.Name
        ?? throw new InvalidOperationException($"{type.Name} is not marked as a [Document].");
}
