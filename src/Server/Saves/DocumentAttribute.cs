using System.Reflection;

namespace VEM.Server;

/// <summary>
/// Marks a class that is saved in the world's file. The name is its key there: the class can be renamed, but the name must never
/// change.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class DocumentAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>All classes of documents by their names. The server doesn't start when two have the same name.</summary>
    internal static IReadOnlyDictionary<string, Type> Kinds { get; } =
        typeof(DocumentAttribute).Assembly.GetTypes().Where(type => type.IsDefined(typeof(DocumentAttribute))).ToDictionary(NameOf);

    internal static string NameOf(Type type) =>
        type.GetCustomAttribute<DocumentAttribute>()?.Name
        ?? throw new InvalidOperationException($"{type.Name} is not marked as a [Document].");
}
