namespace VEM.Engine;

/// <summary>A component whose attributes refer to other objects. The check of templates uses this to verify them.</summary>
interface ITemplateLink
{
    /// <exception cref="FormatException">Something that it names is not there.</exception>
    void Link();
}
