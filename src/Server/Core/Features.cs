namespace VEM.Server;

/// <summary>
/// Marks the classes with which a feature extends the server: endpoints, a listener of deeds, its part of the home screen. The
/// server finds them by their interfaces and creates one object of each, so they need no registration.
/// </summary>
public interface IFeature;

/// <summary>The objects of all features of one server, sorted by the names of their classes.</summary>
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
