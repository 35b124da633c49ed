namespace VEM.SceneManagement;

/// <summary>
/// Marks a presenter as a sub-screen. Its constructor can take the sub-screen's view, objects of the screen that shows it (such as the
/// screen's model and view, by class or interface), and new objects such as its own model. A parameter with a default value keeps the
/// default if the screen has no such object.
/// </summary>
/// <param name="type">The value that stands for this sub-screen in the screen's enum.</param>
/// <param name="template">
/// The path of the view's template. Its root is an <see cref="IBaseSubView"/>. Sub-screens with the same template share one view.
/// </param>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public class SubScreenAttribute(object type, string template) : Attribute
{
    public Enum Type { get; } = (Enum)type;
    public string Template => template;

    /// <summary>The sub-screen's presenter; null if it is the marked class itself.</summary>
    public virtual Type? Presenter => null;
}

/// <summary>
/// Adds a sub-screen to the screen whose root presenter it marks. Use it for a presenter that several screens show, so that it needn't know
/// them.
/// </summary>
/// <inheritdoc cref="SubScreenAttribute" path="/param"/>
public sealed class SubScreenAttribute<TPresenter>(object type, string template) : SubScreenAttribute(type, template)
    where TPresenter : PresenterBase
{
    public override Type Presenter => typeof(TPresenter);
}
