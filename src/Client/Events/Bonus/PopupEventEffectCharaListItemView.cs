/*
 * Draws one row of the bonus list from its model: icon, name, effect text, ownership mark and item
 * bonuses. Draw sets each optional element to shown or hidden, so nothing stays visible from a row
 * drawn earlier.
 */
namespace VEM.Events;

[FromTemplate]
public sealed class PopupEventEffectCharaListItemView : ListItemViewBase<PopupEventEffectCharaSubListItemModel>
{
    CommonIconView charaIconView = null!;
    VEMTextLabel charaNickNameText = null!;
    VEMTextLabel effectText = null!;

    /// <summary>Two marks: for a character that the player doesn't own, and for one that the player owns.</summary>
    SceneObject[] haveIcon = [];

    PopupEventEffectItemContentView[] itemList = [];

    protected override void Draw(PopupEventEffectCharaSubListItemModel row)
    {
        charaIconView.UpdateIcon(row.IconPath, row.GetIdValue(), (int)RewardType.Chara, 0, isCommon: false).Forget();
        charaNickNameText.SetText(row.Label);
        effectText.SetText(row.EffectText);
        effectText.Object.SetActive(!string.IsNullOrWhiteSpace(row.EffectText));
        haveIcon[0].SetActive(!row.IsHave);
        haveIcon[1].SetActive(row.IsHave);
        foreach ((int index, PopupEventEffectItemContentView cell) in itemList.Index())
        {
            // The loop runs over the cells, not the items: with three cells and one item, the last
            // two cells get null and are hidden, and items beyond the last cell are not shown.
            EventEffectItemEntity? item = row.EffectItems.ElementAtOrDefault(index);
            cell.Object.SetActive(item is not null);
            if (item is not null)
                cell.Show(EventItemData.PathOf(item.illust_id), $"+{item.effect_rate}%");
        }
    }
}
