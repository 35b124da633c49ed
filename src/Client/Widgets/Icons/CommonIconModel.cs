/*
 * Holds the values of one icon as reactive properties, so that a view can subscribe to them or
 * read them once through the getters. Callers see the properties only as read-only types, and
 * changes go through the setters, which all end in Set. The item's data lives in a nested model of
 * its own, and Dispose comes from ModelBase.
 */
namespace VEM.Widgets;

/// <summary>The data of one icon. The setters return the model, so that calls can be chained.</summary>
public interface ICommonIconModel : IDisposable
{
    IItemModel Item { get; }
    ReadOnlyReactiveProperty<int> Attribute { get; }
    ReadOnlyReactiveProperty<int> Rarity { get; }
    ReadOnlyReactiveProperty<int> MaxRarity { get; }

    /// <summary>The path of the stamp that shows a condition, such as a first clear.</summary>
    ReadOnlyReactiveProperty<string> Condition { get; }
    ReadOnlyReactiveProperty<bool> HasReceived { get; }

    int GetAttributeValue();
    int GetRarityValue();
    string GetConditionValue();
    bool GetHasReceivedValue();
    int GetMaxRarityValue();

    ICommonIconModel SetAttributeValue(int attribute);
    ICommonIconModel SetRarityValue(int rarity);
    ICommonIconModel SetMaxRarityValue(int max);
    ICommonIconModel SetConditionValue(string condition);
    ICommonIconModel SetHasReceivedValue(bool received);
}

public sealed class CommonIconModel : ModelBase, ICommonIconModel
{
    readonly ReactiveProperty<int> attribute = new(0);
    readonly ReactiveProperty<int> rarity = new(0);
    readonly ReactiveProperty<int> maxRarity = new(0);
    readonly ReactiveProperty<string> condition = new("");
    readonly ReactiveProperty<bool> hasReceived = new(false);

    /// <summary>
    /// Created together with this model and never replaced, so a reference to it stays valid for as
    /// long as the model is used.
    /// </summary>
    public IItemModel Item { get; } = new ItemModel();
    /// <summary>
    /// This is the field itself under a read-only type, not a copy, so subscribers see what the
    /// setters write.
    /// </summary>
    public ReadOnlyReactiveProperty<int> Attribute => attribute;
    public ReadOnlyReactiveProperty<int> Rarity => rarity;
    public ReadOnlyReactiveProperty<int> MaxRarity => maxRarity;
    public ReadOnlyReactiveProperty<string> Condition => condition;
    public ReadOnlyReactiveProperty<bool> HasReceived => hasReceived;

    public int GetAttributeValue() => attribute.Value;

    public int GetRarityValue() => rarity.Value;

    public string GetConditionValue() => condition.Value;

    public bool GetHasReceivedValue() => hasReceived.Value;

    public int GetMaxRarityValue() => maxRarity.Value;

    /// <summary>
    /// The parameter hides the field of the same name, so "this." is needed to reach the property.
    /// </summary>
    public ICommonIconModel SetAttributeValue(int attribute) => Set(this.attribute, attribute);

    public ICommonIconModel SetRarityValue(int rarity) => Set(this.rarity, rarity);

    public ICommonIconModel SetMaxRarityValue(int max) => Set(maxRarity, max);

    public ICommonIconModel SetConditionValue(string condition) => Set(this.condition, condition);

    public ICommonIconModel SetHasReceivedValue(bool received) => Set(hasReceived, received);

    /// <summary>
    /// Writes the value, which notifies the subscribers before the call returns, and gives back
    /// this same model. In SetRarityValue(4).SetMaxRarityValue(5), subscribers therefore see the
    /// rarity change before the maximum does.
    /// </summary>
    CommonIconModel Set<T>(ReactiveProperty<T> property, T value)
    {
        property.Value = value;
        return this;
    }
}
