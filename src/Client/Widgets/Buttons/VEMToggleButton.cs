namespace VEM.Widgets;

/// <summary>Something that is on or off by itself.</summary>
public class VEMToggleButton : SelectButton
{
    /// <summary>In its group it is on alone, such as "all".</summary>
    public bool IsExclusive { get; set; }

    protected override void Start() => IsOver = false;
}

public class VEMToggleSwitchButton : VEMToggleButton
{
    public VEMToggleSwitchButton() => PushAnim = true;
}

/// <summary>Chooses whether an item is used, and shows it with the count left.</summary>
[FromTemplate]
public sealed class VEMToggleUseItemButton : VEMToggleSwitchButton
{
    SpriteView itemIcon = null!;
    VEMTextLabel itemCount = null!;

    public void UpdateItemCount(int count) => itemCount.SetText(count.ToString());

    /// <summary>The icon is hidden until it is loaded.</summary>
    public Task UpdateItemIcon(string path) => itemIcon.UpdateRender(path);

    public void SetInteractable(bool value) => interactable = value;
}
