/*
 * Draws one effect of the range list, setting each part on every call so that nothing from a
 * previously drawn item remains.
 */
namespace VEM.Equipment;

[FromTemplate]
public sealed class PopupEquipEnchantListItemView : ListItemViewBase<PopupEquipEnchantListItemModel>
{
    SceneObject enchantBackground = null!;
    SceneObject overEnchantBackground = null!;
    SpriteView effectIcon = null!;
    VEMTextLabel effectNameText = null!;
    VEMTextLabel effectValueText = null!;
    Image roleImage = null!;

    /// <summary>One icon for each role, starting with role 1.</summary>
    [FromTemplate]
    Sprite[] roleSprites = [];

    SceneObject grayPlateRoot = null!;

    protected override void Draw(PopupEquipEnchantListItemModel row)
    {
        EquipEnchantSkillEffectModel effect = row.Effect;
        enchantBackground.SetActive(row.IsNormalEnchant);
        overEnchantBackground.SetActive(!row.IsNormalEnchant);
        // The icon is not awaited, so the texts appear without waiting for it.
        effectIcon.UpdateRender(EquipEnchantElementView.IconPath(effect.IconId)).Forget();
        effectNameText.SetText(effect.SkillName);
        // A minimum of 1, a maximum of 5 and the unit % give "1%～5%".
        effectValueText.SetText($"{effect.MinValue}{effect.SkillEffectUnit}～{effect.MaxValue}{effect.SkillEffectUnit}");
        // Role 1 takes sprite 0. Role 0 or a role beyond the array gives null, and the next line
        // then hides the image.
        roleImage.Sprite = roleSprites.ElementAtOrDefault(effect.RoleId - 1);
        roleImage.Object.SetActive(roleImage.Sprite is not null);
        grayPlateRoot.SetActive(effect.IsGray);
    }
}
