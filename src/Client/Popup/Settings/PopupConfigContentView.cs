/*
 * Creates the rows of a tab and merges their events into one stream for each kind. A row's index
 * is its place in the order of the AddRow calls, and the same index selects its value in
 * SetListValue and names it in OnChange. Add the rows before subscribing, because a subscription
 * doesn't cover rows that are added later.
 */
namespace VEM.Popup;

/// <summary>One tab of the settings, with a row for each setting.</summary>
[FromTemplate]
public class PopupConfigContentView : Component
{
    protected readonly List<PopupConfigRow> rows = [];

    /// <summary>The parent of the rows on a tab that doesn't scroll.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? rowRoot;

    ButtonWrapper ResetButton = null!;

    [FromTemplate(Optional = true)]
    ScrollArea? scroll;

    public Observable<Unit> OnClickReset => ResetButton.OnClick;
    public Observable<Setting> OnClickHelp => Observable.Merge(rows.Select(row => row.OnClickHelp));
    public Observable<(int Row, int Value)> OnChange => FromRows(row => row.OnChange, (row, value) => (row, value));

    Observable<TTold> FromRows<TSource, TTold>(Func<PopupConfigRow, Observable<TSource>> source, Func<int, TSource, TTold> tell) =>
        Observable.Merge(rows.Select((row, i) => source(row).Select(value => tell(i, value))));

    public void AddRow(Template template, Setting setting)
    {
        // A template without a row root must have a scroll area, or this fails.
        var row = template.Instantiate<PopupConfigRow>(rowRoot ?? scroll!.Content);
        row.Initialize(setting);
        rows.Add(row);
    }

    /// <summary>Shows the values without raising events.</summary>
    public virtual void SetListValue(IReadOnlyList<int> values)
    {
        // There must be at least one value for each row.
        for (int i = 0; i < rows.Count; i++)
            rows[i].SetStartValue(values[i]);
    }

    public void ResetScrollNormalizedPosition()
    {
        if (scroll is not null)
            scroll.VerticalPosition = 1;
    }
}
