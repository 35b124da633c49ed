namespace VEM.Widgets;

/// <summary>
/// A row that consists of a single icon: a drop, a reward or an enemy. A stamp shows the condition for earning it. The row reports the
/// touches. If the view is used outside of a list, <see cref="Icon"/> reports them instead.
/// </summary>
[FromTemplate]
public class CommonListIconView : ListItemViewBase<PopupQuestDetailListItemModel>
{
    const int EquipmentStars = 3;
    const int MostStars = 5;

    protected IconView icon = null!;
    protected AttributeView attribute = null!;

    [FromTemplate(Optional = true)]
    protected AttributeView? equiptype;

    protected RarityView rarity = null!;
    SpriteView condition = null!;
    SceneObject hasReceived = null!;
    SceneObject bossMark = null!;
    VEMTextLabel countTitle = null!;
    VEMTextLabel countText = null!;
    VEMTextLabel contentCountTitleText = null!;
    VEMTextLabel contentCountText = null!;

    [FromTemplate(Optional = true)]
    SpriteView? roleType;

    [FromTemplate(Optional = true)]
    Sprite[] roleSpriteList = [];

    [FromTemplate(Optional = true)]
    VEMTextLabel? nameText;

    [FromTemplate(Optional = true)]
    AttributeView? weakness;

    /// <summary>The mark of an item that contains other items.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? groupeItemBadge;

    /// <summary>The inner icon, which reports touches when the view is used outside of a list.</summary>
    public IconView Icon => icon;

    /// <summary>Sets whether the icon can be used. If not, it is grey, and neither the icon nor the row reports touches.</summary>
    public void UpdateInteractable(bool interactable)
    {
        icon.UpdateInteractable(interactable);
        eventView.UpdateInteractable(interactable);
    }

    /// <summary>Loads and shows a picture. The background and the data of the icon's touch events change immediately.</summary>
    public Task UpdateIcon(string? path, int id, int type, int rarity, bool isCommon)
    {
        icon.UpdateBg(rarity, isCommon);
        icon.UpdateEventData(id, type);
        return icon.UpdateIcon(path);
    }

    public void UpdateAttribute(int attribute) => this.attribute.UpdateAttribute(attribute);

    /// <param name="part">The slot in which the equipment is worn.</param>
    /// <param name="type">The kind of equipment within that slot.</param>
    public void UpdateEquipType(int part, int type) => equiptype?.UpdateEquipAttribute(part, type);

    public void UpdateRarity(int rarity, int maxRarity) => this.rarity.UpdateRarity(rarity, maxRarity, isForceActive: false);

    public Task UpdateCondition(string? path)
    {
        if (string.IsNullOrEmpty(path))
            condition.UpdateToBlank();
        return condition.UpdateRender(path);
    }

    public void UpdateHasReceived(bool received) => hasReceived.SetActive(received);

    public void UpdateBossMark(bool isBoss) => bossMark.SetActive(isBoss);

    /// <summary>Shows the icon of a role. It is hidden for an id below 1, and doesn't change for a role without a picture.</summary>
    public void UpdateRoleImage(int roleId)
    {
        if (roleId >= roleSpriteList.Length && roleId > 0)
            return;
        if (roleId > 0)
            roleType?.SetSprite(roleSpriteList[roleId]);
        roleType?.Object.SetActive(roleId > 0);
    }

    public virtual void UpdateCountText(PopupQuestDetailListItemModel.eCountType type, string text)
    {
        countTitle.Object.SetActive(false);
        bool isLevel = type == PopupQuestDetailListItemModel.eCountType.Level;
        bool isCount = type == PopupQuestDetailListItemModel.eCountType.HaveCount && text.Length > 0;
        countText.SetTextOrHide(isCount ? $"<size=70%>×</size>{text}" : "");
        contentCountTitleText.SetTextOrHide(isLevel ? "LV" : "");
        contentCountText.SetTextOrHide(isLevel ? text : "");
    }

    public void UpdateCountTextColor(SKColor color) => countText.SetColor(color);

    public virtual void UpdateContentCountTitleText(string? title) => contentCountTitleText.SetTextOrHide(title);

    public virtual void UpdateContentCountText(string? text) => contentCountText.SetTextOrHide(text);

    protected override void Draw(PopupQuestDetailListItemModel item)
    {
        UpdateIcon(item.GetPath(), item.GetIdValue(), (int)item.TabType, item.Rarity, isCommon: false).Forget();
        UpdateCondition(GetCondition(item.ConditionRank)).Forget();
        UpdateRarity(item.TabType == ItemType.Item ? 0 : item.Rarity, item.TabType == ItemType.Equip ? EquipmentStars : MostStars);
        UpdateEquipType(item.EquipPart, item.EquipType);
        groupeItemBadge?.SetActive(item.IsGroupItem);
        UpdateAttribute(item.Attribute);
        UpdateRoleImage(item.Role);
        UpdateHasReceived(item.IsRecieve);
        UpdateBossMark(item.IsBoss);
        nameText?.SetText(item.Name);
        weakness?.UpdateAttribute(item.Weakness);
        UpdateCountText(item.BottomCountType, $"{item.BottomCount}");
    }

    /// <summary>Returns the path of the stamp for the clear rank that a reward requires; "" for none.</summary>
    public static string GetCondition(int rank) =>
        rank switch
        {
            0 => "",
            4 => "Assets/Sprites/Quest/get_rank_s.png",
            5 => "Assets/Sprites/Quest/get_rank_god.png",
            _ => "Assets/Sprites/Quest/get_first.png",
        };

    public void UpdateToBlank()
    {
        icon.UpdateToBlank();
        UpdateAttribute(0);
        UpdateEquipType(0, 0);
        UpdateRarity(0, 0);
        condition.UpdateToBlank();
        UpdateCountText(PopupQuestDetailListItemModel.eCountType.Non, "");
    }
}
