namespace VEM.SceneManagement;

/// <summary>
/// Makes a presenter a sub-screen of the screens that host this type. Its constructor may take its view, what its host has (the
/// root's model and view, by class or interface), and new things such as its own model. A parameter with a default value keeps
/// that where the host has no such thing.
/// </summary>
/// <param name="type">A value of the host's enum of sub-screens.</param>
/// <param name="template">Its root is an <see cref="IBaseSubView"/>. Sub-screens that name the same template share one view.</param>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class SubScreenAttribute(object type, string template) : Attribute
{
    public Enum Type { get; } = (Enum)type;
    public string Template => template;
}
