namespace VEM.Widgets;

/// <summary>A button that can be on or off.</summary>
public class VEMToggleButton : SelectButton
{
    /// <summary>Whether the toggle can only be on alone, such as "all".</summary>
    public bool IsExclusive { get; set; }

    public override Observable<Unit> OnClick => base.OnClick.WithoutDoubles();

    protected override void Start() => IsOver = false;
}

public class VEMToggleSwitchButton : VEMToggleButton
{
    public VEMToggleSwitchButton() => PushAnim = true;
}

/// <summary>The toggle with which the player chooses whether to use an item. It shows the item and how many are left.</summary>
[FromTemplate]
public sealed class VEMToggleUseItemButton : VEMToggleSwitchButton
{
    SpriteView itemIcon = null!;
    VEMTextLabel itemCount = null!;

    public void UpdateItemCount(int count) => itemCount.SetText(count.ToString());

    /// <summary>Loads and shows the icon. It is hidden until it is loaded.</summary>
    public Task UpdateItemIcon(string path) => itemIcon.UpdateRender(path);

    public void SetInteractable(bool value) => interactable = value;
}
