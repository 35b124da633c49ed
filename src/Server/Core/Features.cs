namespace VEM.Server;

/// <summary>
/// A class with which a feature takes part in the server: endpoints, a listener of deeds, a share of the home screen. The server
/// finds it by its interfaces and makes one of it, so no list has to name it.
/// </summary>
public interface IFeature;

/// <summary>All features of one world, in the order of their names.</summary>
public sealed class Features
{
    readonly IFeature[] all;

    internal Features(IEnumerable<IFeature> extras) =>
        all = [
            .. typeof(Features)
                .Assembly.GetTypes()
                .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IFeature)))
                .OrderBy(type => type.FullName, StringComparer.Ordinal)
                .Select(type => (IFeature)Activator.CreateInstance(type)!),
            .. extras,
        ];

    public IEnumerable<T> All<T>()
        where T : IFeature => all.OfType<T>();
}
