using System.Reflection;

namespace VEM.ContentBuilding;

/// <summary>The kits beside this program.</summary>
static class Kits
{
    static readonly string[] names = ["Portraits", "SmallFigures", "Items", "Sounds"];

    public static IEnumerable<IContentKit> All =>
        names
            .Where(name => File.Exists(Path.Combine(AppContext.BaseDirectory, name + ".dll")))
            .SelectMany(name => Assembly.Load(name).GetExportedTypes())
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IContentKit)))
            .Select(type => (IContentKit)Activator.CreateInstance(type)!);
}
