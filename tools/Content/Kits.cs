using System.Reflection;

namespace VEM.ContentBuilding;

/// <summary>All kits. A new kit project must be listed here and referenced by this project.</summary>
static class Kits
{
    // The slowest come first.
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
