namespace VEM.Items;

/// <summary>One group of a pack's contents: a heading with stars and a rate, followed by the rows.</summary>
[FromTemplate]
public sealed class GroupItemDetailView : Component
{
    SceneObject head = null!;
    VEMTextLabel titleText = null!;
    RarityView rarityView = null!;
    VEMTextLabel RateText = null!;
    Grid ItemRoot = null!;

    [FromTemplate]
    Template rowTemplate = null!;

    /// <summary>Creates the rows, and adjusts the height to them.</summary>
    public GroupItemView[] UpdateView(PopupGroupItemDetailModel pack, GroupItemDetailModel group, string heading)
    {
        bool hasStars = pack.Item.GroupItemType is GroupItemType.Random or GroupItemType.SelectUnit;
        titleText.SetTextOrHide(heading);
        rarityView.UpdateRarity(hasStars ? group.Rarity : 0, group.Rarity, isForceActive: false);
        RateText.SetTextOrHide(group.Rate < 0 ? "" : FormattableString.Invariant($"{group.Rate}%"));

        int lines = (group.ItemList.Count + ItemRoot.Columns - 1) / ItemRoot.Columns;
        ItemRoot.Place.Size = ItemRoot.Place.Size with { Y = lines * (rowTemplate.Size.Y + ItemRoot.Gap.Y) };
        Place.Size = Place.Size with { Y = head.Place.Size.Y + ItemRoot.Place.Size.Y };
        return [.. group.ItemList.Select(entry => rowTemplate.Instantiate<GroupItemView>(ItemRoot.Object).Show(entry, pack))];
    }
}
