namespace VEM.Missions;

/// <summary>Shows the reward of a day as an icon.</summary>
static class LoginBonusReward
{
    public static Task Show(CommonIconView icon, LoginBonusIconModel day)
    {
        UnitModel unit = day.Unit;
        ItemModel item = day.Item;
        bool isChara = day.RewardType == RewardType.Chara;
        (string path, int id, int rarity) = isChara
            ? (unit.Picture.GetThumbPath(CharaThumbType.ICON_L), unit.GetIdValue(), unit.Rarity)
            : (item.GetPath(), item.GetIdValue(), item.GetRarityValue());
        icon.UpdateAttribute(isChara ? unit.Attribute : 0);
        icon.UpdateRoleImage(isChara ? unit.Role : 0);
        icon.UpdateCampImage(0);
        icon.UpdateRarity(rarity, TypeOf(day.RewardType));
        icon.UpdateCountTitleText("");
        icon.UpdateCountText(isChara || item.GetCountValue() <= 0 ? "" : $"{item.GetCountValue()}");
        return icon.UpdateIcon(path, id, 0, rarity, isCommon: false);
    }

    static ItemType TypeOf(RewardType type) =>
        type switch
        {
            RewardType.Chara => ItemType.Chara,
            RewardType.Equip => ItemType.Equip,
            _ => ItemType.Item,
        };
}
