namespace VEM.Engine;

/// <summary>
/// A member that is set by a template. Parts are found by the <c>id</c> of an element below (lists by several of them), values by an
/// attribute.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class FromTemplateAttribute : Attribute
{
    /// <summary>Whether a template may leave it out.</summary>
    public bool Optional { get; set; }
}
