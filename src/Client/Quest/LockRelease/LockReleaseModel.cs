namespace VEM.Quest;

/// <summary>Something that was unlocked, and the link to it.</summary>
public interface ILockReleaseModel : IListItemModel
{
    string NameText { get; }
    int MoveType { get; }
    int MoveValue1 { get; }
    int MoveValue2 { get; }
    int MoveValue3 { get; }

    /// <param name="index">The position in the list, which is also the row's id.</param>
    void InjectData(int index, ContentsUnlockListEntity entity);
}

public sealed class LockReleaseModel : ModelBase, ILockReleaseModel
{
    readonly ReactiveProperty<int> id = new(0);
    ContentsUnlockListEntity content = new();

    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;
    public string NameText => content.name;
    public int MoveType => content.move_type;
    public int MoveValue1 => content.move_value_1;
    public int MoveValue2 => content.move_value_2;
    public int MoveValue3 => content.move_value_3;

    public int GetIdValue() => id.Value;

    public void InjectData(int index, ContentsUnlockListEntity entity)
    {
        id.Value = index;
        content = entity;
    }
}
