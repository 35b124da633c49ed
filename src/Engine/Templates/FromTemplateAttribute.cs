namespace VEM.Engine;

/// <summary>
/// A member that a template fills: a part by the <c>id</c> of an element below (a list by several of them), a value by
/// an attribute.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class FromTemplateAttribute : Attribute
{
    /// <summary>Whether a template may leave it out.</summary>
    public bool Optional { get; set; }
}
