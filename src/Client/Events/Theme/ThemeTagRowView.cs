namespace VEM.Events;

/// <summary>The tags of a theme, side by side.</summary>
public sealed class ThemeTagRowView : Component
{
    readonly List<ThemeTagView> shown = [];

    [FromTemplate]
    Template tagTemplate = null!;

    /// <summary>Shows the tags. Those of an unknown type are left out.</summary>
    public Task Show(IEnumerable<ThemeData> tags)
    {
        shown.ForEach(tag => tag.Object.DestroyNow());
        shown.Clear();
        ThemeData[] known = [.. tags.Where(tag => Enum.IsDefined(tag.Type))];
        shown.AddRange(known.Select(_ => tagTemplate.Instantiate<ThemeTagView>(Object)));
        return Task.WhenAll(shown.Zip(known, (view, tag) => view.Show(tag)));
    }
}
