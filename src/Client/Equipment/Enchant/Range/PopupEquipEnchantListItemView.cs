namespace VEM.Equipment;

public sealed class PopupEquipEnchantListItemView : ListItemViewBase<PopupEquipEnchantListItemModel>
{
    [FromTemplate]
    SceneObject enchantBackground = null!;

    [FromTemplate]
    SceneObject overEnchantBackground = null!;

    [FromTemplate]
    SpriteView effectIcon = null!;

    [FromTemplate]
    VEMTextLabel effectNameText = null!;

    [FromTemplate]
    VEMTextLabel effectValueText = null!;

    [FromTemplate]
    Image roleImage = null!;

    /// <summary>By role, from 1.</summary>
    [FromTemplate]
    Sprite[] roleSprites = [];

    [FromTemplate]
    SceneObject grayPlateRoot = null!;

    protected override void Draw(PopupEquipEnchantListItemModel row)
    {
        EquipEnchantSkillEffectModel effect = row.Effect;
        enchantBackground.SetActive(row.IsNormalEnchant);
        overEnchantBackground.SetActive(!row.IsNormalEnchant);
        effectIcon.UpdateRender(EquipEnchantElementView.IconPath(effect.IconId)).Forget();
        effectNameText.SetText(effect.SkillName);
        effectValueText.SetText($"{effect.MinValue}{effect.SkillEffectUnit}～{effect.MaxValue}{effect.SkillEffectUnit}");
        roleImage.Sprite = roleSprites.ElementAtOrDefault(effect.RoleId - 1);
        roleImage.Object.SetActive(roleImage.Sprite is not null);
        grayPlateRoot.SetActive(effect.IsGray);
    }
}
