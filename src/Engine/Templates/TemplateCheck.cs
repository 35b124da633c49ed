/*
 * Builds a template under the given parent, collects its problems as texts and destroys the
 * instance again. Run gathers what the build reports, then Visit walks the finished tree, each
 * object before its children, and Link lets components check their references. All three add to
 * one list, which is empty if nothing was found.
 */
namespace VEM.Engine;

/// <summary>Builds a template and returns its errors.</summary>
public static class TemplateCheck
{
    /// <param name="isPart">Whether it is made for use in other templates. These complete it, and it is checked with them.</param>
    public static List<string> Run(string path, SceneObject parent, bool isPart = false)
    {
        var problems = new List<string>();
        TemplatePlan.Unbound = isPart ? null : problem => problems.Add(problem.Message);
        try
        {
            Template template = Templates.Get(path) ?? throw new FileNotFoundException($"{path}: there is no such template.");
            SceneObject scene = template.Instantiate(parent);
            if (!isPart)
                Visit(scene, problems);
            scene.DestroyNow();
        }
        catch (Exception error) when (error is TemplateException or FileNotFoundException)
        {
            problems.Add(error.Message);
        }
        finally
        {
            // The callback is static, so without this, later builds could still add to this list.
            TemplatePlan.Unbound = null;
        }
        return problems;
    }

    static void Visit(SceneObject scene, List<string> problems)
    {
        foreach (Component component in scene.Components)
        {
            // If the count grows, say from 2 to 3, a required member is missing, and the component
            // isn't linked because that could depend on it.
            int known = problems.Count;
            foreach (TemplateMember member in ComponentTypes.Marked(component.GetType()))
            {
                // An empty list counts as unfilled, just like null.
                if (!member.IsOptional && !member.IsFilled(component))
                    problems.Add($"{scene.Source}: nothing fills {member.Name} of {component.GetType().Name}.");
            }
            if (problems.Count == known && component is ITemplateLink link)
                Link(link, scene, problems);
        }
        foreach (SceneObject child in scene.Children)
            Visit(child, problems);
    }

    static void Link(ITemplateLink link, SceneObject scene, List<string> problems)
    {
        // Caught here, so that one bad reference doesn't end the walk.
        try
        {
            link.Link();
        }
        catch (Exception error) when (error is FormatException or ArgumentException)
        {
            problems.Add($"{scene.Source}: {error.Message}");
        }
    }
}
