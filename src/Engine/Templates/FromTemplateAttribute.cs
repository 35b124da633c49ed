namespace VEM.Engine;

/// <summary>
/// Marks what a template sets. A part is found by the <c>id</c> of an element below (a list by several of them), a value by an attribute.
/// On a class it marks every field for a part (an object, a place, a component, or several of them) that isn't <c>readonly</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property)]
public sealed class FromTemplateAttribute : Attribute
{
    /// <summary>Whether a template may leave it out.</summary>
    public bool Optional { get; set; }
}
