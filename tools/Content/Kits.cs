using System.Reflection;

namespace VEM.ContentBuilding;

/// <summary>Every kit of the kit projects. A new project is named here and referenced by this one.</summary>
static class Kits
{
    // What takes longest begins first.
    static readonly string[] names =
    [
        "Portraits",
        "Cutins",
        "Entrances",
        "Posters",
        "Stills",
        "EventLooks",
        "Sounds",
        "SmallFigures",
        "Sceneries",
        "Enemies",
        "Raids",
        "Inlays",
        "Items",
    ];

    public static IEnumerable<IContentKit> All =>
        names
            .SelectMany(name => Assembly.Load(name).GetExportedTypes())
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IContentKit)))
            .Select(type => (IContentKit)Activator.CreateInstance(type)!);
}
