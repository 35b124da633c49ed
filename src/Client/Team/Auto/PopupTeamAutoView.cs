namespace VEM.Team;

/// <summary>
/// The popup with the conditions for forming a team automatically. Each kind of condition has a row of buttons, and the window's height
/// depends on the number of rows.
/// </summary>
[FromTemplate]
public sealed class PopupTeamAutoView : PopupViewBase
{
    readonly List<FilterGroupView> rows = [];

    VerticalLayout rowRoot = null!;

    [FromTemplate]
    Template rowTemplate = null!;

    /// <summary>The window's height without any row.</summary>
    public float FrameHeight { get; set; }

    /// <summary>Raised with the row in which the player has pressed a button.</summary>
    public Observable<FilterGroupView> OnChange => rows.Select(row => row.OnChange).Merge();

    public void UpdateType(IEnumerable<FilterGroup> groups)
    {
        foreach (FilterGroup group in groups)
        {
            rows.Add(rowTemplate.Instantiate<FilterGroupView>(rowRoot.Object));
            rows[^1].Offer(group);
        }
        window.Place.Size = window.Place.Size with { Y = FrameHeight + rows.Sum(row => row.Place.Size.Y + rowRoot.Spacing) };
    }

    public void Show(FilterFlags selected) => rows.ForEach(row => row.Show(selected));

    public void LockRows() => rowRoot.Object.GetOrAdd<CanvasGroup>().CatchesHits = false;

    /// <summary>Lets no touch close the popup, except that of the confirm button. The back key still does.</summary>
    public void InitTutorial()
    {
        // The area beside the window is enabled when the popup has opened.
        OpenedCallBack += () => block?.UpdateInteractable(false);
        btns[DialogButton.Close].UpdateInteractable(false);
        btns[DialogButton.No].UpdateInteractable(false);
    }
}
