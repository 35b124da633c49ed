namespace VEM.Equipment;

/// <summary>The view that all equipment sub-screens share: the status window and, beside it, the panel of the current sub-screen.</summary>
[FromTemplate]
public sealed class EquipTopView : SubViewBase
{
    public const string Layout = "Assets/Prefabs/View/Equip/EquipTopView.prefab";

    SlidingWindow window = null!;

    /// <summary>The parent of the sub-screens' panels.</summary>
    SceneObject roots = null!;

    VEMTextLabel NotHaveText = null!;
    ButtonWrapper clearFilterBtn = null!;

    [FromTemplate]
    public EquipStatusView StatusView { get; private set; } = null!;

    [FromTemplate]
    public EquipListView EquipListView { get; private set; } = null!;

    public override void Initialize()
    {
        StatusView.Initialize();
        EquipListView.Initialize();
    }

    /// <summary>
    /// Creates the panel of a sub-screen when it is first opened. The panel is hidden until <see cref="ActiveRoot"/> shows it.
    /// </summary>
    public T AddPanel<T>(Template template)
        where T : Component
    {
        var panel = template.Instantiate<T>(roots);
        panel.Object.SetActive(false);
        return panel;
    }

    /// <summary>Shows the panel of one sub-screen, and hides the others.</summary>
    public void ActiveRoot(Component panel)
    {
        foreach (SceneObject root in roots.Children)
            root.SetActive(root == panel.Object);
    }

    /// <summary>Shows the reason why a list is empty. Without a text, the label is hidden.</summary>
    /// <param name="isFiltered">Whether to show a button that removes the filter.</param>
    public void SetNotHaveText(string text, bool isFiltered = false)
    {
        NotHaveText.SetTextOrHide(text);
        clearFilterBtn.Object.SetActive(isFiltered);
    }

    public Observable<Unit> OnClearFilter => clearFilterBtn.OnClick;

    public Task ShowWindow() => window.Show();

    public Task HideWindow() => window.Hide();
}
