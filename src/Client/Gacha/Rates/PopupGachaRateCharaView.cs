/*
 * Fills one character cell in a row of the rate list, or hides the cell if the row has no
 * character for it.
 */
namespace VEM.Gacha;

/// <summary>One character, and the probability to draw her.</summary>
[FromTemplate]
public sealed class PopupGachaRateCharaView : Component
{
    SpriteView face = null!;
    VEMTextLabel nickName = null!;
    VEMTextLabel charaName = null!;
    VEMTextLabel rate = null!;
    SceneObject pickup = null!;

    /// <param name="unit">Null hides the cell.</param>
    public void Show(GachaRateUnitList? unit)
    {
        // Also shows the cell again if an earlier call with null has hidden it.
        Object.SetActive(unit is not null);
        if (unit is null)
            return;
        // The picture isn't awaited, so the texts below are set without waiting for it.
        face.UpdateRender(new RewardDetail(RewardType.Chara, unit.unit_id) { IllustId = $"{unit.unit_illust_id}" }.GetPath()).Forget();
        nickName.SetText(unit.unit_name);
        charaName.SetText(unit.character_name);
        rate.SetText(FormattableString.Invariant($"{unit.rate}%"));
        pickup.SetActive(unit.pick_up_flg.IsSet());
    }
}
