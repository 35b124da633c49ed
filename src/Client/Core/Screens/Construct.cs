using System.Reflection;

namespace VEM.SceneManagement;

/// <summary>Creates objects whose type is only known at run time, above all the presenters of screens and sub-screens.</summary>
static class Construct
{
    /// <summary>
    /// Calls a type's only public constructor. Each parameter gets the first object of <paramref name="offers"/> that fits. If none fits,
    /// it gets its default value, or a new model.
    /// </summary>
    public static T New<T>(Type type, params object[] offers)
    {
        ConstructorInfo constructor = type.GetConstructors().Single();
        return (T)constructor.Invoke([.. constructor.GetParameters().Select(Supply)]);

        object? Supply(ParameterInfo wanted) =>
            offers.FirstOrDefault(wanted.ParameterType.IsInstanceOfType)
            ?? (wanted.HasDefaultValue ? wanted.DefaultValue : NewModel(wanted.ParameterType));

        object NewModel(Type model) =>
            model.IsSubclassOf(typeof(Component)) || model.GetConstructor([]) is not { } create
                ? throw new InvalidOperationException($"{type.Name} asks for a {model.Name}, and nobody has one for it.")
                : create.Invoke([]);
    }
}
