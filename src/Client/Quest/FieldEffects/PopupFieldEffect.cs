/*
 * Turns the field effects of the waves into two lists, one for each side, and shows them in a
 * popup. The model builds both lists once, when it is created; the view then fills
 * FieldEffectListsView from them and fits the window.
 */
namespace VEM.Quest;

/// <summary>The field effects of all waves, separated by the side on which they act.</summary>
public sealed class PopupFieldEffectModel(IEnumerable<FieldEffectEntity>? waves, string closeSe = Se.Cancel) : ReadingPopupModel(closeSe)
{
    const int OnAllies = 1;
    const int OnEnemies = 2;

    public ListModel AllyListModel { get; } = ListOf(waves, OnAllies);
    public ListModel EnemyListModel { get; } = ListOf(waves, OnEnemies);
    public bool IsEmpty => AllyListModel.ListItems.Count + EnemyListModel.ListItems.Count == 0;

    /// <summary>
    /// Merges effects with the same id into one row, in order of first appearance. An effect in
    /// waves 1 and 3 gives one row with the waves [1, 3], and its texts come from the first
    /// occurrence. Null waves or a null effect list add no rows, and effects with another target
    /// type are left out.
    /// </summary>
    static ListModel ListOf(IEnumerable<FieldEffectEntity>? waves, int side)
    {
        (FieldEffectListEntity Effect, int[] Waves)[] effects =
        [
            .. from wave in waves ?? []
            from effect in wave.field_effect_list ?? []
            where effect.target_type == side
            group (effect, wave.wave) by effect.field_effect_id into same
            select (same.First().effect, same.Select(each => each.wave).ToArray()),
        ];
        var list = new ListModel(CustomeEventType.Click);
        // Despite its name, isBottom is true for each row but the last: of three rows, 0 and 1 get
        // it.
        list.SetListItems([
            .. effects.Select((each, i) => new PopupFieldEffectListItemModel(each.Effect, each.Waves, isBottom: i < effects.Length - 1)),
        ]);
        return list;
    }
}

[FromTemplate]
public sealed class PopupFieldEffectView : PopupViewBase
{
    FieldEffectListsView lists = null!;

    public override Task UpdateView(IModel model)
    {
        lists.UpdateView((PopupFieldEffectModel)model);
        FitWindow(lists.Lists);
        return base.UpdateView(model);
    }
}

/// <summary>Lists the field effects of a stage's battles.</summary>
public class PopupFieldEffectPresenter()
    : PopupPresenterBase<PopupFieldEffectModel, PopupFieldEffectView>("Assets/Prefabs/Popup/Quest/PopupFieldEffect.prefab");
