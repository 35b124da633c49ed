using System.Collections.Concurrent;
using System.Reflection;

namespace VEM.SceneManagement;

/// <summary>A sub-screen, as its <see cref="SubScreenAttribute"/> describes it.</summary>
public sealed record SubScreen(Enum Type, string Template, Type Presenter)
{
    /// <summary>
    /// Whether views and presenters are kept when the player leaves a sub-screen. Tests switch it off, to compare kept views with new ones.
    /// </summary>
    public static bool AreKept { get; set; } = true;

    static readonly ConcurrentDictionary<Assembly, Dictionary<Enum, SubScreen>> declared = [];

    /// <summary>Returns the sub-screen for which a member of a screen's enum stands.</summary>
    internal static SubScreen Find(Enum type) =>
        Beside(type).GetValueOrDefault(type) ?? throw new InvalidOperationException($"No [SubScreen] names {NameOf(type)}.");

    static Dictionary<Enum, SubScreen> Beside(Enum type) => declared.GetOrAdd(type.GetType().Assembly, Read);

    /// <summary>Makes this sub-screen replace the declared one of the same type, until the result is disposed of. Only for tests.</summary>
    public IDisposable StandIn()
    {
        Beside(Type)[Type] = this;
        return Disposable.Create(() => declared.TryRemove(Type.GetType().Assembly, out _));
    }

    /// <summary>Returns all sub-screens that are declared in an assembly.</summary>
    public static IEnumerable<SubScreen> In(Assembly assembly) =>
        from presenter in assembly.GetTypes()
        where presenter.IsSubclassOf(typeof(PresenterBase))
        from attribute in presenter.GetCustomAttributes<SubScreenAttribute>()
        select new SubScreen(attribute.Type, attribute.Template, attribute.Presenter ?? presenter);

    static Dictionary<Enum, SubScreen> Read(Assembly assembly)
    {
        Dictionary<Enum, SubScreen> screens = [];
        foreach (SubScreen screen in In(assembly))
            if (!screens.TryAdd(screen.Type, screen))
                throw new InvalidOperationException(
                    $"{NameOf(screen.Type)} stands for two sub-screens: {screens[screen.Type].Presenter.Name} and {screen.Presenter.Name}."
                );
        return screens;
    }

    /// <summary>Returns the name of an enum's member together with that of the enum, because many screens have a <c>Detail</c>.</summary>
    static string NameOf(Enum type) => $"{type.GetType().Name}.{type}";
}
