namespace VEM.Engine;

/// <summary>A component whose attributes name other things. The check of templates lets it look for them.</summary>
interface ITemplateLink
{
    /// <exception cref="FormatException">Something that it names is not there.</exception>
    void Link();
}
