namespace VEM.SceneManagement;

/// <summary>
/// Makes a presenter a sub-screen of the screens that host this type. Its constructor can take its view, objects of its host (such as the
/// host's model and view, by class or interface), and new objects such as its own model. A parameter with a default value keeps it if the
/// host has no such object.
/// </summary>
/// <param name="type">A value of the host's enum of sub-screens.</param>
/// <param name="template">
/// The path of the view's template. Its root is an <see cref="IBaseSubView"/>. Sub-screens with the same template share one view.
/// </param>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class SubScreenAttribute(object type, string template) : Attribute
{
    public Enum Type { get; } = (Enum)type;
    public string Template => template;
}
