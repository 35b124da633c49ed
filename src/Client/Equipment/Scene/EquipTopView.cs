namespace VEM.Equipment;

/// <summary>The one view of all equipment sub-screens: the status window, and beside it the panel of the one in front.</summary>
[FromTemplate]
public sealed class EquipTopView : SubViewBase
{
    public const string Layout = "Assets/Prefabs/View/Equip/EquipTopView.prefab";

    SlidingWindow window = null!;

    /// <summary>Holds the panels of the sub-screens.</summary>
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

    /// <summary>For a sub-screen that brings its panel only when it is opened. The panel stays hidden until <see cref="ActiveRoot"/>.</summary>
    public T AddPanel<T>(Template template)
        where T : Component
    {
        var panel = template.Instantiate<T>(roots);
        panel.Object.SetActive(false);
        return panel;
    }

    /// <summary>Shows one sub-screen's panel and hides the others.</summary>
    public void ActiveRoot(Component panel)
    {
        foreach (SceneObject root in roots.Children)
            root.SetActive(root == panel.Object);
    }

    /// <summary>Says why a list is empty; without a text it hides.</summary>
    /// <param name="isFiltered">Whether a button offers to take the filter away.</param>
    public void SetNotHaveText(string text, bool isFiltered = false)
    {
        NotHaveText.SetTextOrHide(text);
        clearFilterBtn.Object.SetActive(isFiltered);
    }

    public Observable<Unit> OnClearFilter => clearFilterBtn.OnClick;

    public Task ShowWindow() => window.Show();

    public Task HideWindow() => window.Hide();
}
