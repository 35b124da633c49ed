namespace VEM.Widgets;

public interface IButtonModel
{
    ReadOnlyReactiveProperty<bool> Interactable { get; }
    ReadOnlyReactiveProperty<bool> Active { get; }
    IButtonModel SetInteractable(bool value);
    IButtonModel SetActive(bool value);
}

public interface IBadgeModel
{
    ReadOnlyReactiveProperty<bool> Badged { get; }
    ReadOnlyReactiveProperty<int> BadgeCount { get; }
    IBadgeModel SetBadged(bool value);
    IBadgeModel SetBadgeCount(int value);
}

/// <summary>The state of a button in a screen's model.</summary>
public class ButtonModel : ModelBase, IButtonModel, IBadgeModel
{
    readonly ReactiveProperty<bool> interactable = new(true);
    readonly ReactiveProperty<bool> isActive = new(false);
    readonly ReactiveProperty<bool> badged = new(false);
    readonly ReactiveProperty<int> badgeCount = new(0);

    public ReadOnlyReactiveProperty<bool> Interactable => interactable;
    public ReadOnlyReactiveProperty<bool> Active => isActive;
    public ReadOnlyReactiveProperty<bool> Badged => badged;
    public ReadOnlyReactiveProperty<int> BadgeCount => badgeCount;

    public IButtonModel SetInteractable(bool value)
    {
        interactable.Value = value;
        return this;
    }

    public IButtonModel SetActive(bool value)
    {
        isActive.Value = value;
        return this;
    }

    public IBadgeModel SetBadged(bool value)
    {
        badged.Value = value;
        return this;
    }

    public IBadgeModel SetBadgeCount(int value)
    {
        badgeCount.Value = value;
        return this;
    }
}
